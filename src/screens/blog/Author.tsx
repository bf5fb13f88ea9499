import type { BlogAuthor } from '../../api';
import { Text } from '../../components';
import { BlogStyle as styles } from './BlogStyle';
import { plainText } from './texts';

/** Who wrote it, and in which column. */
export function Author({ author }: { author: BlogAuthor | undefined }) {
  if (!author?.name) return null;
  const { name, description } = author;
  return (
    <Text style={styles.author}>
      <Text originalValue={plainText(name)} style={styles.strong} />
      {Boolean(description) && (
        <>
          <Text value="account.blog.in_column" style={styles.author} />
          <Text originalValue={plainText(description)} style={styles.strong} />
        </>
      )}
    </Text>
  );
}
