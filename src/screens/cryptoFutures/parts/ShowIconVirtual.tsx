/*
 * Draws a tilted round stamp: two rings and two short lines in SVG, with a translated word laid
 * over them. Touches pass through to whatever lies beneath, and screen readers meet it as one
 * labelled image. The caller's style comes last, so it can move the stamp.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily, getHeightStatusBar, heightHeaderBar, MainHorizontal } from '../../../theme';

/**
 * Equal to the side of the viewBox, so one drawing unit is one point; the text's fixed offset
 * relies on that.
 */
const size = 60;

/** Marks a screen whose money is there to practise with, as a stamp over its corner. */
export const ShowIconVirtual = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View
    pointerEvents="none"
    accessible
    role="img"
    aria-label={t('crypto_futures.demo_mark')}
    style={[styles.mark, style]}
  >
    <Svg width={size} height={size} viewBox="0 0 60 60">
      <Circle cx={30} cy={30} r={27} fill="#3A2A05" fillOpacity={0.85} stroke={Colors.buttercup} strokeWidth={2} />
      <Circle cx={30} cy={30} r={22.5} fill="none" stroke={Colors.buttercup} strokeWidth={1} strokeDasharray="2 3" />
      <Path d="M21 20h18M21 41h18" stroke={Colors.buttercup} strokeWidth={1.5} strokeLinecap="round" />
    </Svg>
    <Text value="crypto_futures.demo" allowFontScaling={false} style={styles.text} />
  </View>
);

/**
 * The text sits in the middle of the stamp: 21 plus half its line height of 18 is 30, half of 60.
 */
const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    zIndex: 2,
    top: heightHeaderBar + getHeightStatusBar(),
    right: MainHorizontal,
    width: size,
    height: size,
    transform: [{ rotate: '12deg' }],
  },
  text: {
    position: 'absolute',
    top: 21,
    width: size,
    textAlign: 'center',
    fontFamily: fontFamily.primary.bold,
    fontSize: 13,
    lineHeight: 18,
    color: Colors.buttercup,
  },
});
