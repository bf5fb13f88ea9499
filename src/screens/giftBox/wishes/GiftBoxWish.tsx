/*
 * Shows the feed under the wheel, page by page, as sections of wishes and news. useFeed holds the
 * rows and the mark for the next page, and the component decides when to read: once as it mounts,
 * then through the handle, the link or the retry button. The handle lets the screen that owns the
 * scrolling start a refresh or ask for more. Each read takes a number, and only the newest one may
 * change the rows.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { GiftBoxServices, type GiftChatItem } from '../../../api';
import { ActivityIndicator, Avatar, Image, Link, ListEmpty, LoadFailed, Text } from '../../../components';
import { navigate } from '../../../navigation/navigationRef';
import { openLink } from '../../../platform/openLink';
import { LINK_STORE_REVIEW, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { isWish, type Phrase, reviewTask, sectionsOf, sentenceOf } from './feed';

export interface FeedHandle {
  /** From the newest row on. */
  refresh: () => void;
  /** The next page, if there is one. */
  more: () => void;
}

interface Feed {
  /**
   * Undefined until a first page has come; an empty list means that it was read and held nothing,
   * which is when the empty notice appears.
   */
  items?: GiftChatItem[];
  /**
   * Where the last page ended. It is sent along to get the page after it.
   */
  last?: string;
  hasMore: boolean;
  isLoading: boolean;
  failed: boolean;
}

/** The rows that were read so far. An answer that a later question has overtaken is dropped. */
function useFeed() {
  // Loading from the start, so the first render shows the spinner and not the link to more rows,
  // before the effect has sent anything.
  const [feed, setFeed] = useState<Feed>({ hasMore: true, isLoading: true, failed: false });
  // The number of the newest read. It is a ref so that a waiting read sees the current number and
  // not the one of its own render.
  const latest = useRef(0);
  const load = async (isNext: boolean) => {
    latest.current += 1;
    const mine = latest.current;
    // The rows stay on screen while the next answer is awaited; only the flags change.
    setFeed((before) => ({ ...before, isLoading: true, failed: false }));
    try {
      // Without a mark the first page is read, and its rows then replace the old ones instead of
      // being added.
      const page = await GiftBoxServices.getChats(isNext ? feed.last : undefined);
      // If read 1 is still waiting when a refresh starts read 2, answer 1 finds 1 against 2 and is
      // dropped. The loading flag is left alone too, because read 2 is still on its way.
      if (mine !== latest.current) return;
      setFeed((before) => ({
        items: isNext ? [...(before.items ?? []), ...page.items] : page.items,
        last: page.last,
        hasMore: page.hasMore,
        isLoading: false,
        failed: false,
      }));
    } catch {
      // The rows and the mark are kept, so the same page can be asked for again. An overtaken read
      // may not report its failure either.
      if (mine === latest.current) setFeed((before) => ({ ...before, isLoading: false, failed: true }));
    }
  };
  return { feed, load };
}

/**
 * The shop's name as it goes into a sentence; every platform other than iOS gets the second one.
 */
const store = Platform.OS === 'ios' ? 'Apple Store' : 'CH Play';
/**
 * What a piece of a sentence opens when pressed. A role without an entry here, such as 'name' or
 * 'gain', gets no press and no underline.
 */
const targets: Partial<Record<NonNullable<Phrase['role']>, () => void>> = {
  lottery: () => navigate(Route.LOTTERY),
  missions: () => navigate(Route.GIFT_BOX_MISSION),
  store: () => void openLink(LINK_STORE_REVIEW),
};

const Wish = ({ item }: { item: GiftChatItem }) => (
  <View style={styles.row}>
    <Avatar isAlone img={item.AvatarURL} name={item.UserName} userID={item.UserName} size={36} />
    <View style={styles.bubble}>
      <Text originalValue={item.Message} style={styles.message} />
    </View>
  </View>
);

/**
 * A row about something won or earned. The prize's picture stands in front if there is one,
 * otherwise the person's avatar. The sentence comes in pieces, nested in one Text so that they
 * wrap together as a single paragraph.
 */
function News({ item }: { item: GiftChatItem }) {
  // News of this task gets its own colours for the pill, the text and the strong pieces; they
  // stand later in the style lists and so win over the usual ones.
  const isReview = item.task?.Type === reviewTask;
  return (
    <View style={styles.row}>
      {item.prize?.Icon ? (
        <Image aria-hidden source={item.prize.Icon} style={styles.prize} />
      ) : (
        <Avatar name={item.UserName} userID={item.UserName} size={30} />
      )}
      <View style={[styles.pill, isReview && styles.reviewPill]}>
        <Text style={[styles.news, isReview && styles.reviewNews]}>
          {sentenceOf(item, store).map(({ text, role }, at) => (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a sentence stay in their order
              key={at}
              originalValue={text}
              onPress={role && targets[role]}
              style={[
                styles.news,
                isReview && styles.reviewNews,
                role && styles.strong,
                role === 'gain' && styles.gain,
                isReview && (role === 'name' || role === 'gain') && styles.reviewStrong,
                role && targets[role] && styles.link,
              ]}
            />
          ))}
        </Text>
      </View>
    </View>
  );
}

/** What everybody wishes, wins and earns. */
export function GiftBoxWish({ ref }: { ref?: Ref<FeedHandle> }) {
  const { feed, load } = useFeed();
  const { items, hasMore, isLoading, failed } = feed;
  const refresh = () => void load(false);
  const more = () => {
    // Scrolling to the end can ask many times, so a read that is under way, or a feed without
    // further pages, ignores it. Before the first page there is nothing to continue from. After a
    // failed page the flags allow another try, so scrolling on asks again.
    if (items && hasMore && !isLoading) void load(true);
  };
  useImperativeHandle(ref, () => ({ refresh, more }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as it appears
  useEffect(refresh, []);

  return (
    <View style={styles.feed}>
      {items?.length === 0 && !isLoading && <ListEmpty />}
      {sectionsOf(items ?? []).map(({ title, data }) => (
        <View key={title}>
          <Text originalValue={title} style={styles.time} />
          {data.map((item) => (isWish(item) ? <Wish key={item.ID} item={item} /> : <News key={item.ID} item={item} />))}
        </View>
      ))}
      {failed && <LoadFailed onRetry={() => void load(Boolean(items))} />}
      {!failed && isLoading && (
        <View style={styles.loader}>
          <ActivityIndicator color={Colors.primary} />
        </View>
      )}
      {!failed && !isLoading && hasMore && <Link text="gift_box.chat.text_load_more" onPress={more} />}
    </View>
  );
}

const styles = StyleSheet.create({
  feed: {
    minHeight: 260,
    paddingHorizontal: MainHorizontal,
    paddingTop: 10,
    paddingBottom: getHeightBottomSpace() + 20,
    backgroundColor: Colors.white,
  },
  time: { marginVertical: 12, textAlign: 'center', fontSize: 12, lineHeight: 16, color: '#6B6F7E' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10, marginBottom: 10 },
  bubble: { flexShrink: 1, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 18, backgroundColor: '#F0F1F5' },
  message: { lineHeight: 20 },
  prize: { width: 30, height: 30, borderRadius: 15 },
  pill: { flexShrink: 1, paddingVertical: 8, paddingHorizontal: 14, borderRadius: 18, backgroundColor: '#EAE9FF' },
  reviewPill: { backgroundColor: '#FFD5AD' },
  news: { fontSize: 13, lineHeight: 19, color: '#4D4998' },
  reviewNews: { color: '#7A3B12' },
  strong: { fontFamily: fontFamily.primary.semiBold },
  gain: { color: '#2C7A00' },
  reviewStrong: { color: '#B50D0D' },
  link: { textDecorationLine: 'underline' },
  loader: { paddingVertical: 16, alignItems: 'center' },
});
