import { memo } from 'react';
import { Pressable } from 'react-native';
import type { BlogPost } from '../../api';
import { Animations } from '../../assets/animations';
import { Image, Text } from '../../components';
import { ScenePlayer } from '../../platform/scenePlayer';
import { Utils } from '../../utils';
import { Author } from './Author';
import { BlogStyle as styles } from './BlogStyle';
import { plainText } from './texts';
import { usePost } from './usePost';

/** The newest post: its picture stands above the text. */
export const BlogItemBig = memo(function BlogItemBig({ item }: { item: BlogPost }) {
  const { details, disabled, openDetail } = usePost(item);
  if (disabled) return <ScenePlayer source={Animations.blogItemBig} loop style={styles.placeholderBig} />;
  const picture = details?.pictures.medium_large?.source_url;
  return (
    <Pressable role="link" onPress={openDetail} style={({ pressed }) => [styles.itemBig, pressed && styles.pressed]}>
      {Boolean(picture) && <Image source={picture} style={styles.picture} />}
      <Text originalValue={plainText(item.title?.rendered)} style={styles.titleBig} />
      <Text originalValue={plainText(item.excerpt?.rendered)} numberOfLines={2} style={styles.excerpt} />
      <Author author={details?.author} />
      <Text originalValue={Utils.formatDate(item.date)} style={[styles.date, styles.dateBig]} />
    </Pressable>
  );
});
