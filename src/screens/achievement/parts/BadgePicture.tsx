/*
 * Draws a badge's picture in a square of the given size, with a small mark such as "3x" in the
 * corner for badges that can be won repeatedly. The square keeps its size without a drawing, so
 * the layout around it doesn't move.
 */
import { StyleSheet, View } from 'react-native';
import type { Badge } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { repeatText } from './reward';

/** A badge's drawing, if there is one, with how often it has been won. */
export function BadgePicture({ badge, size }: { badge: Badge; size: number }) {
  // Drawings are looked up in lower case: a type "Winning_Invest" finds "active_winning_invest".
  const key = `active_${badge.Type.toLowerCase()}`;
  const Drawing = Object.hasOwn(Images.icAchievements, key) ? Images.icAchievements[key] : undefined;
  const times = repeatText(badge);
  return (
    <View style={{ width: size, height: size }}>
      {Drawing && <Drawing width={size} height={size} />}
      {times && (
        <View style={styles.times}>
          <Text originalValue={times} maxFontSizeMultiplier={1.2} style={styles.text} />
        </View>
      )}
    </View>
  );
}

/**
 * Width 26 and radius 13 make a circle, which grows into a pill for longer text.
 */
const styles = StyleSheet.create({
  times: {
    position: 'absolute',
    top: 0,
    right: -4,
    minWidth: 26,
    height: 26,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: '#C2410C',
  },
  text: { fontSize: 12, lineHeight: 16, color: '#FFFFFF' },
});
