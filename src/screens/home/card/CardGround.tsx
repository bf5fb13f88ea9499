/*
 * Fills its parent with a blue gradient and lays a large, faint white mark over it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { mark } from '../../../assets/images/art/logo';

/** The card's blue, with the sign of the house in it. */
export const CardGround = () => (
  <LinearGradient
    colors={['#3064E2', '#2456DE', '#182F9C']}
    start={{ x: 0, y: 0 }}
    end={{ x: 0.9, y: 1 }}
    style={StyleSheet.absoluteFill}
  >
    <Svg viewBox="0 0 100 100" style={styles.mark} aria-hidden>
      <Path d={mark.bar + mark.left + mark.right} fill="#FFFFFF" fillOpacity={0.07} />
    </Svg>
  </LinearGradient>
);

/**
 * The mark begins 24 above the card, so its 220 end at 196, the card's least height.
 */
const styles = StyleSheet.create({ mark: { position: 'absolute', top: -24, right: -34, width: 220, height: 220 } });
