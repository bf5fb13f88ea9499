import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { HistoryItemStyles as card, Image, Status, Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import type { ShownStatus } from '../../../tables';
import { Colors, useWrapping } from '../../../theme';

interface RowCardProps {
  /** What happened, and when. */
  children: ReactNode;
  /** What else there is to know. */
  right: ReactNode;
  /** The right half is the long one. */
  isWide?: boolean;
  onPress?: () => void;
}

/** A row of the history. */
export function RowCard({ children, right, isWide = false, onPress }: RowCardProps) {
  const wrapping = useWrapping();
  const whole = wrapping && styles.whole;
  const frame = [card.itemContainer, styles.card, wrapping];
  const halves = (
    <>
      <View style={[styles.first, whole]}>{children}</View>
      <View style={[styles.second, isWide && styles.wide, whole]}>{right}</View>
    </>
  );
  // What stands in a button that does nothing could not be reached by itself.
  if (!onPress) return <View style={frame}>{halves}</View>;
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [frame, pressed && styles.pressed]}>
      {halves}
    </Pressable>
  );
}

interface CellProps {
  header?: TextKey;
  /** Shown as it is. */
  value?: string;
  /** Beside the value. */
  iconUrl?: string;
  date?: string;
  status?: ShownStatus;
  /** An amount is never cut: it gets smaller. */
  isAmount?: boolean;
  /** Of the value. */
  color?: string;
}

/** A figure or a text with its head, and what belongs to it. */
export const Cell = ({ header, value, iconUrl, date, status, isAmount = false, color }: CellProps) => (
  <>
    {header && <Text value={header} numberOfLines={1} adjustsFontSizeToFit style={card.itemHeader} />}
    <View style={styles.line}>
      {Boolean(iconUrl) && <Image source={iconUrl} style={card.itemImage} />}
      <Text
        originalValue={value}
        numberOfLines={1}
        adjustsFontSizeToFit={isAmount}
        style={[card.itemLabel, styles.value, color !== undefined && { color }]}
      />
    </View>
    {Boolean(date) && <Text originalValue={date} style={[card.itemDate, styles.date]} />}
    {status?.label && <Status label={status.label} backgroundColor={status.color} />}
  </>
);

const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', columnGap: 10, paddingHorizontal: 16, paddingVertical: 14 },
  pressed: { backgroundColor: Colors.wildSand },
  // A date stays on its line.
  first: { flex: 1, minWidth: 135 },
  second: { flex: 1 },
  wide: { flex: 1.7 },
  whole: { flexBasis: '100%' },
  // A value that is missing keeps its place.
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  value: { flexShrink: 1, minWidth: 0 },
  date: { fontSize: 12, lineHeight: 18 },
});
