import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Drawing } from '../../../assets/images';
import { Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import type { RouteLink } from '../../../navigation/navigationRef';
import { Colors, fontFamily } from '../../../theme';
import { type Guards, openGuarded } from '../guards';
import { HomeAccountItemBadgeNew } from './HomeAccountItemBadgeNew';

type HomeAccountItemProps = Guards &
  RouteLink & {
    title: TextKey;
    /** Stands above the title. */
    subTitle?: TextKey;
    icon: Drawing;
    /** The tile is gone after this moment. */
    timeHidden?: number;
    isNew?: boolean;
    /** A label on the left corner. */
    supLeftText?: string;
    testID?: string;
  };

/** So narrow a tile still has room for its longest word: with larger letters the row scrolls. */
const narrowest = 62;

/** A small tile: four stand side by side. */
export function HomeAccountItem(props: HomeAccountItemProps) {
  const { title, subTitle, icon: Icon, screen, params, isNew, supLeftText, testID } = props;
  const { width, fontScale } = useWindowDimensions();
  if (props.timeHidden !== undefined && props.timeHidden < Date.now()) return null;
  const open = () => openGuarded(screen, props, params);
  const side = Math.max((width - 70) / 4, narrowest * fontScale);
  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={open}
      style={({ pressed }) => [styles.tile, { minWidth: side }, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        <Icon width={52} height={52} />
      </View>
      <View style={[styles.texts, { maxWidth: side }]}>
        {subTitle && <Text value={subTitle} numberOfLines={1} style={styles.subTitle} />}
        {subTitle ? (
          <Text value={title} numberOfLines={1} adjustsFontSizeToFit style={styles.title} />
        ) : (
          <Text value={title} numberOfLines={2} style={styles.title} />
        )}
      </View>
      {supLeftText && <HomeAccountItemBadgeNew title={supLeftText} style={styles.left} />}
      {isNew && <HomeAccountItemBadgeNew style={styles.right} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    paddingTop: 10,
    paddingBottom: 10,
    borderRadius: 16,
    backgroundColor: '#FFFFFF0D',
  },
  pressed: { opacity: 0.6 },
  icon: { height: 56, justifyContent: 'center' },
  texts: { minHeight: 36, marginTop: 2, paddingHorizontal: 3, justifyContent: 'center' },
  subTitle: { fontSize: 11, lineHeight: 14, textAlign: 'center', color: Colors.cadetBlue },
  title: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: Colors.white,
  },
  left: { position: 'absolute', top: 4, left: 4 },
  right: { position: 'absolute', top: 4, right: 4 },
});
