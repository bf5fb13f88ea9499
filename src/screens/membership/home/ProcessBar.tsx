/*
 * Draws a track from zero points to the start of the diamond level, filled as far as the
 * customer's points reach, with dots where gold and platinum begin. All positions come from
 * getDotPosition, which scales points to the width of the track, so the fill and the dots share
 * one scale. The whole bar is a single accessible element that is read out by its caption.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '../../../components';
import { MembershipLevel, MembershipTypes } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, useNarrow } from '../../../theme';
import { type MembershipSettings, Utils } from '../../../utils';
import { getDotPosition } from './pointsBar';

/** The customer's points on the way to the highest level. */
export function ProcessBar({ amount = 0, settings }: { amount?: number; settings: MembershipSettings }) {
  // The window less the margin on both sides; the dots land in the right place only if the bar is
  // really laid out this wide.
  const track = useWindowDimensions().width - 2 * MainHorizontal;
  const isNarrow = useNarrow();
  // The first entry of REQUIREMENT is where a level starts; undefined if the settings lack it.
  const startOf = (level: MembershipLevel) => settings[level]?.REQUIREMENT?.[0];
  const max = startOf(MembershipLevel.DIAMOND);
  // Without a diamond start there is no scale, and a 0 would end up as a divisor.
  if (!max) return null;
  // For 250 of 1000 points on a track of 300, the dot position is 75 and the fill 85.5. From the
  // maximum on the width is undefined, which becomes 100% below. The floor of 12 leaves room for
  // the round marker, itself 12 wide, when there are no points yet.
  const fill = getDotPosition(amount, max, track).width;
  const caption = [amount, max].map((points) => Utils.formatMoneyByLocale(points)).join(' / ');
  return (
    <View
      accessible
      role="progressbar"
      aria-label={caption}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={amount}
    >
      <Text originalValue={caption} style={styles.caption} />
      <View style={styles.track}>
        <View style={[styles.fill, { width: fill === undefined ? '100%' : Math.max(fill, 12) }]}>
          <View style={styles.current} />
        </View>
        {[MembershipLevel.GOLD, MembershipLevel.PLATINUM].map((level) => {
          const { left } = getDotPosition(startOf(level) ?? 0, max, track);
          // Drops a level with no start, and one that starts at or beyond the maximum, where
          // getDotPosition gives no left.
          if (!startOf(level) || left === undefined) return null;
          return (
            <View key={level} style={[styles.level, { left }]}>
              <View style={styles.dot} />
              {!isNarrow && (
                <Text originalValue={settings[level]?.title_short} maxFontSizeMultiplier={1.3} style={styles.name} />
              )}
            </View>
          );
        })}
        <View style={[styles.dot, styles.last]} />
      </View>
      <View style={styles.ends}>
        <Text
          originalValue={MembershipTypes[MembershipLevel.MEMBER].title_short}
          maxFontSizeMultiplier={1.3}
          style={styles.end}
        />
        <Text
          originalValue={settings[MembershipLevel.DIAMOND]?.title_short}
          maxFontSizeMultiplier={1.3}
          style={styles.end}
        />
      </View>
    </View>
  );
}

/**
 * The literal types that as const keeps are needed for position once this is spread into the
 * styles.
 */
const dot = { position: 'absolute', top: 0, width: 10, height: 10, borderRadius: 5, borderWidth: 2 } as const;
const label = { fontSize: 11, lineHeight: 15, color: '#D3D9E8' } as const;

/**
 * A level's name is 60 wide and starts 25 to the left, so its middle is at 5, the centre of the 10
 * wide dot.
 */
const styles = StyleSheet.create({
  caption: {
    marginBottom: 8,
    fontFamily: fontFamily.primary.medium,
    fontSize: 13,
    lineHeight: 18,
    color: Colors.white,
  },
  track: { height: 10, borderRadius: 4, backgroundColor: Colors.havelockBlue40 },
  fill: { height: 10, borderRadius: 4, backgroundColor: Colors.turquoise },
  current: {
    position: 'absolute',
    top: -1,
    right: 0,
    zIndex: 1,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 3,
    borderColor: Colors.turquoise,
    backgroundColor: Colors.white,
  },
  level: { position: 'absolute', top: 0 },
  dot: { ...dot, borderColor: Colors.curiousBlue, backgroundColor: Colors.white },
  last: { right: 0 },
  name: { ...label, position: 'absolute', top: 18, left: -25, width: 60, textAlign: 'center' },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  end: label,
});
