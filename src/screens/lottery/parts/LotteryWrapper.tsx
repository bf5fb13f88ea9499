import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { Images } from '../../../assets/images';
import { Image } from '../../../components';
import { getSpacingStatusBar, useDimensions } from '../../../theme';

/** Rays from above, in a box of 100 x 100. */
const rays = 'M50-8L-14 60V92L50-8L14 112H42L50-8L62 112H90L50-8L114 92V56z';

/** The ground of the lottery's screens: a `Wrapper` stands on it with `isClear`. */
export function LotteryWrapper({ children }: { children: ReactNode }) {
  const { width, height } = useDimensions();
  return (
    <View style={styles.ground}>
      <Image aria-hidden source={Images.lottery.bgHeader} resizeMode="cover" style={[styles.picture, { width }]} />
      <View aria-hidden style={styles.rays}>
        <Svg width={width} height={height / 2} viewBox="0 0 100 100" preserveAspectRatio="none">
          <Defs>
            <LinearGradient id="rays" x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor="#FFFFFF" stopOpacity={0.14} />
              <Stop offset="1" stopColor="#FFFFFF" stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={rays} fill="url(#rays)" />
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: '#0032BE' },
  picture: { position: 'absolute', top: 0, height: 200 },
  rays: { position: 'absolute', top: getSpacingStatusBar(), left: 0, right: 0, pointerEvents: 'none' },
});
