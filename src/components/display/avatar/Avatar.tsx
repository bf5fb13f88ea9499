import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useProfile } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { Image } from '../image';
import { Text } from '../text';

/** From top to bottom. */
const gradients = [
  ['#FF7084', '#FF4B5A'],
  ['#65CDA0', '#359E67'],
  ['#FFD17E', '#FF9427'],
  ['#CD6AF2', '#9B20EE'],
  ['#4DADFF', '#236EAF'],
] as const;

/** Everybody keeps one pair. People of the chat can have a text for an id: they share the first. */
const gradientOf = (id: unknown) => gradients[Math.abs(Math.trunc(Number(id ?? 0))) % 5] ?? gradients[0];

const hidden = { 'aria-hidden': true };

interface AvatarProps {
  /** The address of a picture. */
  img?: string | null;
  /** Gives the initials where there is no picture. */
  name?: string | null;
  /** The signed-in person when absent. */
  userID?: number | string | null;
  size?: number;
  /** No name stands beside it: it tells by itself whose picture it is. */
  isAlone?: boolean;
  /** Behind the initials, in place of the person's own colours. */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A person's picture in a circle, or their initials. */
export function Avatar(props: AvatarProps) {
  const { img, name, userID, size = 50, isAlone = false, color, containerStyle, textStyle } = props;
  const profile = useProfile();
  const [broken, setBroken] = useState('');
  const circle = [styles.circle, { width: size, height: size, borderRadius: size / 2 }, containerStyle];
  const spoken = isAlone && name ? ({ accessible: true, role: 'img', 'aria-label': name } as const) : hidden;
  return (
    <View {...spoken} style={circle}>
      {img && img !== broken ? (
        <Image source={img} style={styles.picture} onError={() => setBroken(img)} />
      ) : (
        <LinearGradient
          colors={color ? [color, color] : gradientOf(userID ?? profile?.ID)}
          style={[styles.picture, styles.ground]}
        >
          <Text
            originalValue={Utils.getAvatarName(String(name ?? ''))}
            allowFontScaling={false}
            style={[styles.initials, { fontSize: size / 2 - 5 }, textStyle]}
          />
        </LinearGradient>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  ground: { alignItems: 'center', justifyContent: 'center' },
  initials: { color: Colors.white, fontFamily: fontFamily.primary.medium, letterSpacing: 1 },
});
