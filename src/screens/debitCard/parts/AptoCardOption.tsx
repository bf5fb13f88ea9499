import { type ImageSourcePropType, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Image, Text } from '../../../components';
import { Colors, fontFamily, MainHorizontal, useNarrow } from '../../../theme';

interface AptoCardOptionProps {
  /** A text key. */
  title: string;
  img: ImageSourcePropType;
  onPress: () => void;
}

/** The gap between two tiles of the card's menu. */
const optionGap = 8;

/** A picture that can be pressed, two of them in a row where there is room. */
export function AptoCardOption({ title, img, onPress }: AptoCardOptionProps) {
  const { width } = useWindowDimensions();
  const isNarrow = useNarrow();
  const half = (Math.min(width, 560) - 2 * MainHorizontal - optionGap) / 2;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.tile,
        { width: isNarrow ? '100%' : half, minHeight: Math.max((half * 6) / 17, 48) },
        pressed && styles.pressed,
      ]}
    >
      <Image source={img} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <Text value={title} style={styles.title} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    marginBottom: optionGap,
    borderRadius: 15,
    overflow: 'hidden',
    // Until the picture is there.
    backgroundColor: '#2E3350',
  },
  pressed: { opacity: 0.8 },
  title: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 13,
    lineHeight: 15,
    textAlign: 'center',
    textTransform: 'capitalize',
    color: Colors.white,
  },
});
