/*
 * Draws one thread as a pressable card with its category, unread dot, title, excerpt, author and
 * figures. The status decides what a press does: a draft opens its own sheet through a ref, and
 * any other thread goes to the detail screen with the whole item as parameter. Navigation comes
 * from the shared navigation module, so the list needn't hand anything down but the item.
 */
import Eye from 'lucide-react-native/icons/eye';
import Message from 'lucide-react-native/icons/message-circle';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ForumTopic } from '../../../api';
import { Text } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { Colors, fontFamily } from '../../../theme';
import { counted } from '../parts/counted';
import { ForumAuthor } from '../parts/ForumAuthor';
import { DraftSheet, type DraftSheetHandle } from './DraftSheet';

/** A phone would leave out a view that draws nothing itself, and the label with it. */
const Figure = ({ Icon, count, label }: { Icon: typeof Eye; count: number; label: string }) => (
  <View role="img" aria-label={label} collapsable={false} style={styles.figure}>
    <Icon size={15} color="#8F96A6" />
    <Text originalValue={count} style={styles.count} />
  </View>
);

/** A thread in a list. A draft asks what to do with it; any other one opens. */
export function ForumTopicItem({ item }: { item: ForumTopic }) {
  // Filled only for drafts, because the sheet is rendered under the same isDraft check that open
  // uses.
  const sheet = useRef<DraftSheetHandle>(null);
  // Parts without content are left out: a raw_content of blanks alone gives no excerpt, and zero
  // views or replies give no figure. One view is labelled with "community.views_one", five with
  // "community.views". The date falls back to created_at when published_at is missing.
  const { category_name, category_detail, title, raw_content, view, reply, read, status } = item;
  // The flat name wins; the nested detail is asked only when that is null or undefined.
  const category = category_name ?? category_detail?.name;
  const isDraft = status === 'preview';
  const open = () => (isDraft ? sheet.current?.open() : navigate('COMMUNITY_THREAD_DETAIL', { thread: item }));
  // The sheet stands beside the card and not inside it, so it isn't a child of the Pressable.
  return (
    <>
      <Pressable role="button" onPress={open} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
        {category && <Text originalValue={category} numberOfLines={1} style={styles.category} />}
        <View style={styles.head}>
          {!read && <View role="img" aria-label={t('community.unread')} style={styles.dot} />}
          <Text originalValue={title} numberOfLines={2} style={styles.title} />
        </View>
        {raw_content.trim() !== '' && (
          <Text originalValue={raw_content.trim()} numberOfLines={2} style={styles.excerpt} />
        )}
        <View style={styles.bottom}>
          <ForumAuthor user={item} date={item.published_at ?? item.created_at} />
          <View style={styles.figures}>
            {view > 0 && (
              <Figure Icon={Eye} count={view} label={t(counted('community.views', view), { count: view })} />
            )}
            {reply > 0 && (
              <Figure Icon={Message} count={reply} label={t(counted('community.comments', reply), { count: reply })} />
            )}
          </View>
        </View>
      </Pressable>
      {isDraft && <DraftSheet ref={sheet} thread={item} />}
    </>
  );
}

/**
 * The dot's top margin centres it on the title's first line: 7 above, 8 for the dot and 7 below
 * make the line height of 22. The title takes the rest of the row and may shrink below its text
 * width, so a long one wraps beside the dot.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 10,
    padding: 16,
    gap: 8,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: '#23252C',
    backgroundColor: '#121317',
  },
  pressed: { backgroundColor: '#1C1E24' },
  category: {
    fontFamily: fontFamily.primary.medium,
    fontSize: 11,
    letterSpacing: 0.8,
    textTransform: 'uppercase',
    color: '#8F96A6',
  },
  head: { flexDirection: 'row' },
  dot: { width: 8, height: 8, marginTop: 7, marginRight: 8, borderRadius: 4, backgroundColor: '#FF3B5C' },
  title: {
    flex: 1,
    minWidth: 0,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 16,
    lineHeight: 22,
    color: Colors.white,
  },
  excerpt: { fontSize: 14, lineHeight: 20, color: '#A9AFBD' },
  bottom: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginTop: 4,
  },
  figures: { flexDirection: 'row', gap: 14 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  count: { fontSize: 13, color: '#A9AFBD' },
});
