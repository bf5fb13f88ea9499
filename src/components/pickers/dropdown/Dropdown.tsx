import { useEffect, useRef, useState } from 'react';
import { Pressable, type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, fontFamily } from '../../../theme';
import { Text } from '../../display/text';
import { ScrollRow } from '../../lists/scrollRow';

export interface Filter {
  key: string;
  /** A text key, or the text itself. */
  title: string;
  count?: number;
}

interface DropdownProps<One extends Filter> {
  filters?: readonly One[];
  /** The filter chosen at first. */
  index?: number;
  onChangeValue?: (filter: One, position: number) => void;
  /** With it each chip shows its number. */
  summary?: Partial<Record<string, number>>;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A row of filters, one of them chosen. */
export function Dropdown<One extends Filter>(props: DropdownProps<One>) {
  const { filters = [], index = 0, onChangeValue, summary, disabled = false, containerStyle } = props;
  const [chosen, setChosen] = useState<string>();
  const [first] = useState(index);
  // The filters may come after the first drawing.
  const selected = filters.some((filter) => filter.key === chosen) ? chosen : (filters[first] ?? filters[0])?.key;

  // On a narrow phone the chosen one can lie half outside.
  const row = useRef<ScrollView>(null);
  const [room, setRoom] = useState(0);
  const [places, setPlaces] = useState<Record<string, { x: number; width: number }>>({});
  const place = places[selected ?? ''];
  useEffect(() => {
    if (place && room > 0) row.current?.scrollTo({ x: Math.max(0, place.x + place.width / 2 - room / 2) });
  }, [place, room]);

  return (
    <View style={containerStyle} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <ScrollRow ref={row} role="tablist">
        {filters.map((filter, at) => {
          const isSelected = filter.key === selected;
          const color = isSelected ? styles.chosenText : undefined;
          const choose = () => {
            if (disabled || isSelected) return;
            setChosen(filter.key);
            onChangeValue?.(filter, at);
          };
          return (
            <Pressable
              key={filter.key}
              role="tab"
              aria-selected={isSelected}
              disabled={disabled}
              hitSlop={{ top: 6, bottom: 6 }}
              onPress={choose}
              onLayout={({ nativeEvent: { layout } }) =>
                setPlaces((before) => ({ ...before, [filter.key]: { x: layout.x, width: layout.width } }))
              }
              style={({ pressed }) => [styles.chip, pressed && styles.pressed, isSelected && styles.chosen]}
            >
              <Text value={filter.title} i18nParams={{ count: filter.count ?? 0 }} style={[styles.title, color]} />
              {summary && <Text originalValue={`(${summary[filter.key] || 0})`} style={[styles.count, color]} />}
            </Pressable>
          );
        })}
      </ScrollRow>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 36,
    marginRight: 5,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.wildSand,
  },
  chosen: { backgroundColor: Colors.mariner },
  pressed: { backgroundColor: Colors.mercury },
  title: { fontFamily: fontFamily.primary.medium, fontSize: 12, color: Colors.doveGray },
  count: { fontFamily: fontFamily.primary.medium, fontSize: 10, color: Colors.doveGray },
  chosenText: { color: Colors.white },
});
