/*
 * Shows a gradient box that counts down to the end of a period, either once or in an endless
 * cycle. `endOf` finds the end, `useTimeLeft` turns it into milliseconds once a second, and
 * `Units` draws them. When no period runs, nothing is drawn, not even the title. The state carries
 * the period it was measured for, so a time left over from earlier props is never shown.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors, MainHorizontal, MainVertical } from '../../../theme';
import { Text } from '../../display/text';
import { endOf, type Period } from './period';
import { Units } from './Units';

interface PromotionCountDownProps extends Partial<Period> {
  /** A text key, or the text itself. */
  title?: string;
  /** Draws all that stands over the units. */
  renderTitle?: () => ReactNode;
  /** A period came to its end while it was shown. */
  onComplete?: () => void;
  /** From left to right. */
  colors?: readonly [string, string];
  titleColor?: string;
  timeColor?: string;
  labelColor?: string;
  spacing?: number;
  hideDay?: boolean;
  hideHour?: boolean;
  hideMinute?: boolean;
  hideSecond?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** The milliseconds left of the running period; nothing when none runs. */
function useTimeLeft(period: Period, onComplete?: () => void): number | undefined {
  const { startDate, addTime, durationInterval, hideWhenEnd } = period;
  // The caller builds a new object on each render, so periods are compared by their text. The
  // effect must write its fields in this same order, or every tick would be thrown away and
  // measured again.
  const chosen = JSON.stringify(period);
  const begin = () => {
    const now = Date.now();
    const end = endOf(period, now);
    return { chosen, left: end === undefined ? undefined : end - now };
  };
  const [time, setTime] = useState(begin);
  // Measures again during the render itself when the props change, without waiting for the next
  // tick. It cannot loop, because the new state carries the current text.
  if (time.chosen !== chosen) setTime(begin());
  // Calls the latest `onComplete` without making it a reason to restart the timer.
  const complete = useEffectEvent(() => onComplete?.());

  useEffect(() => {
    const rule = { startDate, addTime, durationInterval, hideWhenEnd };
    const show = (left?: number) => setTime({ chosen: JSON.stringify(rule), left });
    let end = endOf(rule, Date.now());
    if (end === undefined) return undefined;
    // Each tick reads the clock instead of subtracting a second, so late ticks do not add up to an
    // error.
    const timer = setInterval(() => {
      const now = Date.now();
      if (end === undefined) return;
      if (now <= end) {
        show(end - now);
        return;
      }
      // The next end is sought only once the old one has passed. A cycle gets a new one and goes
      // on; a promotion that ends once gets none, so the timer stops and `onComplete` is not
      // called again.
      end = endOf(rule, now);
      complete();
      show(end === undefined ? undefined : 0);
      if (end === undefined) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [startDate, addTime, durationInterval, hideWhenEnd]);

  return time.left;
}

/** Counts down to the end of a promotion. */
export function PromotionCountDown(props: PromotionCountDownProps) {
  // With these defaults the first period ends on 13 August 2020 at 04:00 UTC: 14 days and 4 hours
  // after the start.
  const { startDate = '2020-07-30', addTime = 4, durationInterval = 14, hideWhenEnd = false } = props;
  const {
    title = 'referral_promotion.promotion_countdown',
    renderTitle,
    colors = ['#491688', '#3C1178'],
    titleColor = Colors.white,
  } = props;
  const left = useTimeLeft({ startDate, addTime, durationInterval, hideWhenEnd }, props.onComplete);
  if (left === undefined) return null;

  // Flags that are off leave `false` or `undefined` here, and the filter keeps just the unit
  // names.
  const hidden = [
    props.hideDay && ('days' as const),
    props.hideHour && ('hours' as const),
    props.hideMinute && ('minutes' as const),
    props.hideSecond && ('seconds' as const),
  ].filter((unit) => unit !== undefined && unit !== false);
  return (
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.box, props.containerStyle]}
    >
      {renderTitle ? renderTitle() : <Text value={title} style={[styles.title, { color: titleColor }]} />}
      <Units
        left={left}
        hidden={hidden}
        timeColor={props.timeColor}
        labelColor={props.labelColor}
        spacing={props.spacing}
        style={props.contentStyle}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 65,
    maxWidth: '80%',
    marginHorizontal: MainHorizontal,
    marginVertical: MainVertical,
    paddingHorizontal: 20,
    paddingVertical: 6,
    borderRadius: 10,
    boxShadow: '0 2px 10px #0000001A',
  },
  title: { fontSize: 8, lineHeight: 12, textTransform: 'uppercase', textAlign: 'center' },
});
