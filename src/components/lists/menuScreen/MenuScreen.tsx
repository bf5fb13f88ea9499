import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { type Drawing, Images } from '../../../assets/images';
import { navigate, type PlainRoute } from '../../../navigation/navigationRef';
import { Colors, fontFamily, MainHorizontal, useNarrow } from '../../../theme';
import { Image } from '../../display/image';
import { Text } from '../../display/text';
import { HorizontalHeader } from '../../pages/horizontalHeader';
import { Wrapper } from '../../pages/wrapper';

export interface MenuEntry {
  /** Text keys, or texts. */
  title?: string;
  /** The colour of the title. */
  color?: string;
  label: string;
  desc?: string;
  route: PlainRoute;
  /** Fills the card. */
  bgImage?: ImageSourcePropType;
  /** The card's colours, from the upper left. */
  ground?: readonly [string, string];
  /** Stands beside the texts. */
  Picture?: Drawing;
}

interface MenuScreenProps {
  menus?: readonly MenuEntry[];
  /** The button that leads back, when nothing is said. */
  header?: ReactNode;
  /** A text key. */
  heading?: string;
}

/** A screen of large cards, each the way to another screen. */
export function MenuScreen({ menus = [], header = <HorizontalHeader />, heading }: MenuScreenProps) {
  const isNarrow = useNarrow();
  return (
    <Wrapper theme="dark" bgImage={Images.bgHome}>
      {header}
      {heading && (
        <Text role="heading" level={1} value={heading} numberOfLines={1} adjustsFontSizeToFit style={styles.heading} />
      )}
      <View style={styles.list}>
        {menus.map(({ title, color, label, desc, route, bgImage, ground = ['#25272F', '#1B1C22'], Picture }) => (
          <Pressable
            key={route}
            role="button"
            onPress={() => navigate(route)}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <LinearGradient
              colors={ground}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 1 }}
              style={[styles.card, isNarrow && styles.stacked]}
            >
              {bgImage && <Image source={bgImage} resizeMode="cover" style={styles.picture} />}
              <View style={[!isNarrow && styles.texts, Boolean(bgImage) && styles.clear]}>
                {Boolean(title) && <Text value={title} style={[styles.title, { color }]} />}
                <Text value={label} style={styles.label} />
                {Boolean(desc) && <Text value={desc} style={styles.desc} />}
              </View>
              {Picture && <Picture width={84} height={84} />}
            </LinearGradient>
          </Pressable>
        ))}
      </View>
    </Wrapper>
  );
}

const { bold } = fontFamily.primary;

const styles = StyleSheet.create({
  heading: {
    marginTop: 10,
    marginBottom: 20,
    marginHorizontal: MainHorizontal,
    fontFamily: bold,
    fontSize: 26,
    lineHeight: 32,
    color: Colors.white,
  },
  list: { paddingHorizontal: MainHorizontal, gap: 12 },
  pressed: { opacity: 0.8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 112,
    padding: 18,
    borderRadius: 20,
    overflow: 'hidden',
  },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  texts: { flex: 1 },
  // Of what the picture shows at its right.
  clear: { maxWidth: '55%' },
  title: { fontFamily: bold, fontSize: 11, lineHeight: 15, marginBottom: 4 },
  label: { fontFamily: bold, fontSize: 19, lineHeight: 24, color: Colors.white },
  desc: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '#FFFFFFD9' },
});
