/*
 * Draws a bar with a star at its end and the figures below, and tells a screen reader the same as
 * one element. Length and text come from progressOf, the star from isDone, so a full bar alone
 * doesn't light the star.
 */
import { StyleSheet, View } from 'react-native';
import type { Badge } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { isDone, progressOf } from './reward';

interface ProgressProps {
  badge: Badge;
  /** On a white card. */
  isLight?: boolean;
  isLarge?: boolean;
}

/** How far the customer has come with a badge. */
export function Progress({ badge, isLight = false, isLarge = false }: ProgressProps) {
  // The share lies between 0 and 1 for counts from zero up: 12,000 of 25,000 gives 0.48, a width
  // of 48% and a spoken value of 48. Beyond the goal it stays at 1.
  const { share, text } = progressOf(badge);
  const isWon = isDone(badge);
  const Star = isWon
    ? Images.icAchievements[isLarge ? 'ic_star_detail_done' : 'ic_star_done']
    : Images.icAchievements.ic_star;
  const size = isLarge ? 32 : 22;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={text}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share * 100)}
      style={styles.box}
    >
      <View style={styles.row}>
        <View style={[styles.track, isLight && styles.lightTrack]}>
          <View style={[styles.fill, { width: `${share * 100}%` }]} />
        </View>
        <Star width={size} height={size} />
      </View>
      <Text originalValue={text} style={[styles.text, isLarge && styles.largeText, isLight && styles.lightText]} />
    </View>
  );
}

/**
 * lightText comes after largeText in the style list, so its colour wins when both are set.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  track: { flex: 1, height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: '#4A5470' },
  lightTrack: { backgroundColor: '#DDE2EC' },
  fill: { height: 8, borderRadius: 4, backgroundColor: '#14B8A6' },
  text: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '#C9D1E4' },
  largeText: { fontSize: 15, lineHeight: 20, textAlign: 'center', color: '#E3E7F1' },
  lightText: { color: '#5A6072' },
});
