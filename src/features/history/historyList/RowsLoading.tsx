/*
 * Draws six placeholder rows that pulse while a list loads. One animated opacity drives the whole
 * block, and an effect starts or stops its loop as the setting for reduced motion changes.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { nativeDriver } from '../../../components/display/motion';
import { t } from '../../../i18n';
import { useReducedMotion } from '../../../platform/scenePlayer/reducedMotion';
import { Colors, Spacing } from '../../../theme';

const rows = [0, 1, 2, 3, 4, 5];

/** The outline of rows that are on their way, so that nothing jumps when they arrive. */
export function RowsLoading({ isDark }: { isDark: boolean }) {
  // Made once and kept across renders, so a new render doesn't interrupt the pulse.
  const [glow] = useState(() => new Animated.Value(1));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    // The loop has no end: counted as an interaction, it would hold back work that waits for
    // interactions to finish.
    const to = (toValue: number) =>
      Animated.timing(glow, { toValue, duration: 700, useNativeDriver: nativeDriver, isInteraction: false });
    // Ends at 1, where it began, so a new round starts without a jump; one round takes 1400 ms.
    const way = Animated.loop(Animated.sequence([to(0.45), to(1)]));
    way.start();
    // Puts the opacity back to 1, so bars that stop halfway don't stay faint.
    return () => way.reset();
  }, [isStill, glow]);

  const bar = [styles.bar, isDark && styles.darkBar];
  return (
    <Animated.View accessible role="progressbar" aria-label={t('common.loading')} style={{ opacity: glow }}>
      {rows.map((row) => (
        <View key={row} style={[styles.row, isDark && styles.darkRow]}>
          <View style={styles.column}>
            <View style={[bar, styles.title]} />
            <View style={[bar, styles.detail]} />
          </View>
          <View style={[bar, styles.amount]} />
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 78,
    marginHorizontal: Spacing.MainHorizontal,
    marginBottom: 5,
    paddingHorizontal: 20,
    borderRadius: 5,
    backgroundColor: Colors.white,
    borderWidth: 1,
    borderColor: Colors.concrete,
  },
  darkRow: { backgroundColor: '#FFFFFF0D', borderColor: '#FFFFFF12' },
  column: { gap: 10 },
  bar: { height: 10, borderRadius: 5, backgroundColor: Colors.gallery },
  darkBar: { backgroundColor: '#FFFFFF26' },
  title: { width: 120 },
  detail: { width: 80 },
  amount: { width: 64 },
});
