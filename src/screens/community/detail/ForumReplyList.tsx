import { Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator, LoadFailed, Text } from '../../../components';
import { Colors, fontFamily } from '../../../theme';
import { counted } from '../parts/counted';
import { ForumReplyItem, type ReplyActions } from './ForumReplyItem';
import type { useReplies } from './useReplies';

interface ForumReplyListProps extends ReplyActions {
  /** How many there are, as the thread tells it. */
  count: number;
  pages: ReturnType<typeof useReplies>;
}

/** What others have said about a thread, the newest first. */
export function ForumReplyList({ count, pages, ...actions }: ForumReplyListProps) {
  const { replies, isLoading, isLoadingMore, failed, failedMore, hasMore } = pages;
  const isWaiting = isLoadingMore || (isLoading && replies.length === 0);
  return (
    <View>
      {count > 0 && (
        <Text
          role="heading"
          value={counted('community.comments', count)}
          i18nParams={{ count }}
          style={styles.heading}
        />
      )}
      <View role="list">
        {replies.map((reply) => (
          <ForumReplyItem key={`reply-item-${reply.id}`} item={reply} {...actions} />
        ))}
      </View>
      {failed && !isLoading && <LoadFailed theme="dark" onRetry={pages.retry} />}
      {isWaiting && (
        <View style={styles.more}>
          <ActivityIndicator color={Colors.white} />
        </View>
      )}
      {hasMore && !isWaiting && replies.length > 0 && (
        <Pressable
          role="button"
          onPress={() => void pages.more()}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        >
          {failedMore && <Text aria-live="polite" value="common.load_more_failed" style={styles.failed} />}
          <Text value="community.load_more" style={styles.moreText} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    marginTop: 28,
    marginBottom: 14,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 16,
    color: Colors.white,
  },
  more: { minHeight: 48, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 10 },
  pressed: { opacity: 0.6 },
  failed: { textAlign: 'center', color: '#C9CEDA' },
  moreText: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, color: Colors.malibu },
});
