import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../../../components';
import { Colors, fontFamily, useNarrow } from '../../../theme';

interface ProgressSelectProps {
  /** 0 to 100; what is not known colours nothing. */
  value: number;
  /** Given a fraction: 0 when the chosen step is pressed again. */
  onChange: (fraction: number) => void;
  color?: string;
  unfilledColor?: string;
  textColor?: string;
  unfilledTextColor?: string;
  /** Names the steps for whoever can't see what they belong to. */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

const steps = [25, 50, 75, 100];

/** A quarter, a half, three quarters or all of an amount. */
export function ProgressSelect(props: ProgressSelectProps) {
  const { value, onChange, color = Colors.mariner, unfilledColor = '#E8E8E8', label, containerStyle } = props;
  const isNarrow = useNarrow();
  const { textColor = Colors.mariner, unfilledTextColor = '#646464' } = props;
  return (
    <View role="radiogroup" aria-label={label} style={[styles.steps, containerStyle]}>
      {steps.map((step) => {
        const isChosen = value === step;
        return (
          <Pressable
            key={step}
            role="radio"
            aria-label={[label, `${step}%`].filter(Boolean).join(' ')}
            aria-checked={isChosen}
            onPress={() => onChange(isChosen ? 0 : step / 100)}
            style={({ pressed }) => [styles.step, isNarrow && styles.natural, pressed && styles.pressed]}
          >
            <View style={[styles.bar, { backgroundColor: value >= step ? color : unfilledColor }]} />
            <Text
              originalValue={`${step}%`}
              style={[styles.label, { color: isChosen ? textColor : unfilledTextColor }]}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', columnGap: 4 },
  step: { flex: 1, minHeight: 44, justifyContent: 'center', rowGap: 5 },
  // As wide as its number needs.
  natural: { flexBasis: 'auto' },
  pressed: { opacity: 0.6 },
  bar: { height: 5, borderRadius: 3 },
  label: { fontFamily: fontFamily.primary.medium, fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
