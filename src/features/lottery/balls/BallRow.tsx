import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../../../i18n';

interface BallRowProps {
  /** Two digits each. */
  numbers: readonly string[];
  /** What matched, at the same places. */
  hits?: readonly string[];
  style?: StyleProp<ViewStyle>;
  /** The balls. */
  children: ReactNode;
}

/** The balls of one ticket: they are heard together. */
export function BallRow({ numbers, hits = [], style, children }: BallRowProps) {
  const told = numbers
    .map((number, place) => (hits[place] ? t('lottery.ball.matched', { number: Number(number) }) : Number(number)))
    .join(', ');
  return (
    <View accessible={told !== ''} role="img" aria-label={told || undefined} style={[styles.row, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 } });
