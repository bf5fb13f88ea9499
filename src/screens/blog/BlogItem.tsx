import { memo } from 'react';
import { Pressable, View } from 'react-native';
import type { BlogPost } from '../../api';
import { Animations } from '../../assets/animations';
import { Image, Text } from '../../components';
import { ScenePlayer } from '../../platform/scenePlayer';
import { useNarrow } from '../../theme';
import { Utils } from '../../utils';
import { Author } from './Author';
import { BlogStyle as styles } from './BlogStyle';
import { plainText } from './texts';
import { usePost } from './usePost';

/** A post in the list: its picture stands beside the text, with large letters above it. */
export const BlogItem = memo(function BlogItem({ item }: { item: BlogPost }) {
  const { details, disabled, openDetail } = usePost(item);
  const isNarrow = useNarrow();
  if (disabled) return <ScenePlayer source={Animations.blogItem} loop style={styles.placeholder} />;
  const picture = details?.pictures.thumbnail?.source_url;
  return (
    <Pressable
      role="link"
      onPress={openDetail}
      style={({ pressed }) => [styles.item, isNarrow && styles.stacked, pressed && styles.pressed]}
    >
      {Boolean(picture) && <Image source={picture} style={styles.thumbnail} />}
      <View style={[styles.texts, !isNarrow && styles.beside]}>
        <Text originalValue={plainText(item.title?.rendered)} style={styles.title} />
        <Text originalValue={plainText(item.excerpt?.rendered)} numberOfLines={1} style={styles.excerpt} />
        <Author author={details?.author} />
        <Text originalValue={Utils.formatDate(item.date)} style={styles.date} />
      </View>
    </Pressable>
  );
});
