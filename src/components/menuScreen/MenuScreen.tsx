import {
  ImageBackground,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Images } from '../../assets/images';
import { navigate } from '../../navigation/navigationRef';
import type { RouteName } from '../../tables';
import { fontFamily } from '../../theme';
import { HorizontalHeader } from '../horizontalHeader';
import { Text } from '../text';
import { Wrapper } from '../wrapper';

export interface MenuEntry {
  /** Text keys, or texts. */
  title?: string;
  /** The colour of the title. */
  color?: string;
  label: string;
  desc?: string;
  route: RouteName;
  bgImage?: ImageSourcePropType;
}

/** A screen of large cards, each the way to another screen. */
export function MenuScreen({ menus = [] }: { menus?: readonly MenuEntry[] }) {
  const { width } = useWindowDimensions();
  // The pictures are 340 by 100.
  const minHeight = (100 * (width - 40)) / 340;
  return (
    <Wrapper theme="dark" bgImage={Images.bgHome}>
      <HorizontalHeader />
      <View style={styles.list}>
        {menus.map(({ title, color, label, desc, route, bgImage }, index) => (
          <Pressable
            key={route}
            role="button"
            onPress={() => navigate(route)}
            style={({ pressed }) => [index === 0 && styles.first, pressed && styles.pressed]}
          >
            <ImageBackground
              source={bgImage}
              resizeMode="cover"
              style={[styles.card, { minHeight }]}
              imageStyle={styles.picture}
            >
              {Boolean(title) && <Text value={title} style={[styles.title, { color }]} />}
              <Text value={label} style={styles.label} />
              {Boolean(desc) && <Text value={desc} style={styles.desc} />}
            </ImageBackground>
          </Pressable>
        ))}
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, gap: 10 },
  first: { marginBottom: 5 },
  pressed: { opacity: 0.8 },
  card: { justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 12 },
  picture: { width: '100%', height: '100%', borderRadius: 10 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 10, marginBottom: 4 },
  label: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 23, color: '#E9E9E9' },
  desc: { fontSize: 11, lineHeight: 15, marginTop: 5, color: '#A5A7AD' },
});
