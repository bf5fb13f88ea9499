import { View } from 'react-native';
import { BlogServices } from '../../api';
import { HorizontalHeader, ItemSeparatorComponent, Wrapper } from '../../components';
import { PagedList, usePagedRows, usePagedState } from '../../features/history/historyList';
import { GlobalStyle } from '../../theme';
import { BlogItem } from './BlogItem';
import { BlogItemBig } from './BlogItemBig';
import { BlogStyle as styles } from './BlogStyle';

/** The blog gives so many at once, and never says how many there are: the first empty page ends the list. */
const size = 10;

async function ask(page: number) {
  const posts = await BlogServices.getPosts(page);
  return { rows: posts, total: posts.length ? Number.POSITIVE_INFINITY : 0 };
}

/** What the company writes for everybody. */
export function Blog() {
  const pages = usePagedRows(BlogServices.address, ask, { size });
  const { rows = [] } = usePagedState(pages);
  return (
    <Wrapper bgImage={null} scrollEnabled={false}>
      <HorizontalHeader title="account.blog.title" containerStyle={GlobalStyle.common.headerBorderBottom} />
      <PagedList
        pages={pages}
        entries={rows}
        keyOf={({ id }) => String(id)}
        typeOf={(post) => (post.id === rows[0]?.id ? 'big' : 'small')}
        renderEntry={(post, index) => (
          <View style={styles.row}>
            {index > 0 && <ItemSeparatorComponent style={styles.separator} />}
            {index === 0 ? <BlogItemBig item={post} /> : <BlogItem item={post} />}
          </View>
        )}
        onRefresh={() => void pages.load()}
        refreshTitle="common.pull_to_refresh"
      />
    </Wrapper>
  );
}
