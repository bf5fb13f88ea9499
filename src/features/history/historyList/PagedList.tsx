import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { Text } from '../../../components/display/text';
import { ListEmpty } from '../../../components/lists/listEmpty';
import { LoadFailed } from '../../../components/pages/loadFailed';
import { type TextKey, t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { Colors, fontFamily } from '../../../theme';
import type { PagedRows } from './pagedRows';
import { RowsLoading } from './RowsLoading';
import { usePagedState } from './usePagedRows';

interface PagedListProps<Entry> {
  pages: PagedRows<object>;
  /** What is drawn for the rows held. */
  entries: Entry[];
  keyOf: (entry: Entry) => string;
  /** Entries of one type look alike. */
  typeOf?: (entry: Entry) => string;
  renderEntry: (entry: Entry, index: number) => ReactElement;
  onRefresh: () => void;
  /** Stands above the rows and scrolls with them. */
  header?: ReactElement;
  /** Says on phones what pulling does. */
  refreshTitle?: TextKey;
  emptyMessage?: string;
  /** Stands in place of the usual picture and message where there is nothing. */
  empty?: ReactElement;
  theme?: 'light' | 'dark';
}

/** Asks for the next page when the end comes near: once a fling on a phone, once a page in a browser. */
function useEnd(pages: PagedRows<object>) {
  const asked = useRef(false);
  const flings = useRef(false);
  const height = useRef(0);
  const content = useRef(0);
  const release = () => {
    asked.current = false;
  };
  return {
    onScrollBeginDrag: release,
    onMomentumScrollBegin: () => {
      release();
      flings.current = true;
    },
    onMomentumScrollEnd: () => {
      flings.current = false;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const isNear = contentSize.height - contentOffset.y - layoutMeasurement.height < layoutMeasurement.height / 2;
      // A browser tells of no fling: there the way from the new end counts as a new start.
      if (!isNear && !flings.current) release();
      if (isNear && !asked.current && pages.more()) asked.current = true;
    },
    onLayout: (event: { nativeEvent: { layout: { height: number } } }) => {
      height.current = event.nativeEvent.layout.height;
    },
    // What doesn't fill the screen can't be scrolled to its end.
    onContentSizeChange: (_width: number, size: number) => {
      // Who jumps from end to end, by a key or the scroll bar, is never seen on the way.
      if (size > content.current && !flings.current) release();
      content.current = size;
      if (height.current && size <= height.current * 1.5 && !pages.read().failedMore) pages.more();
    },
  };
}

/**
 * A list that has lost rows begins anew: views of theirs still tell their size while another screen lies over the list,
 * and it looks for rows that are gone.
 */
function useBeginning(count: number): number {
  const [held, setHeld] = useState({ count, beginning: 0 });
  if (count === held.count) return held.beginning;
  const beginning = held.beginning + Number(count < held.count);
  setHeld({ count, beginning });
  return beginning;
}

/**
 * A list that begins anew is drawn bit by bit: it goes back to where it was as soon as it reaches so far. That takes it
 * some frames, however long a slow phone needs for each.
 */
const settling = 30;

function usePlace(scrollTo: (offset: number) => void, beginning: number, isAway: boolean) {
  const at = useRef(0);
  const wanted = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is about the moment
  useEffect(() => {
    wanted.current = at.current;
    if (isAway) return;
    let left = settling;
    const draw = () => {
      left -= 1;
      if (left > 0) frame = requestAnimationFrame(draw);
      else wanted.current = 0;
    };
    let frame = requestAnimationFrame(draw);
    return () => cancelAnimationFrame(frame);
  }, [beginning, isAway]);
  return {
    scrolled: (offset: number) => {
      if (!wanted.current) at.current = offset;
    },
    grown: () => {
      if (wanted.current) scrollTo(wanted.current);
    },
    top: () => {
      at.current = wanted.current = 0;
      scrollTo(0);
    },
  };
}

/** The rows of a paged list with all its faces: loading, could not load, nothing there, rows. */
export function PagedList<Entry>(props: PagedListProps<Entry>) {
  const { pages, entries, keyOf, typeOf, renderEntry, onRefresh, header, theme = 'light' } = props;
  const { refreshTitle, emptyMessage = 'account_activity.empty', empty } = props;
  const { rows, loading, failedFirst, failedMore, turn } = usePagedState(pages);
  const end = useEnd(pages);
  const beginning = useBeginning(entries.length);
  const list = useRef<FlashListRef<Entry>>(null);
  // A browser gives no room to what another screen covers. The list would take all rows for none high, and draw them.
  const [isAway, setAway] = useState(false);
  const place = usePlace((offset) => list.current?.scrollToOffset({ offset, animated: false }), beginning, isAway);
  // What is new stands at the top.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is about the moment
  useEffect(() => place.top(), [turn]);
  const isDark = theme === 'dark';
  const color = isDark ? Colors.white : Colors.black;
  const isLoading = loading === 'first';

  const refreshControl = (
    <RefreshControl
      refreshing={isLoading}
      onRefresh={onRefresh}
      title={isLoading ? t('common.loading') : refreshTitle ? t(refreshTitle) : ''}
      tintColor={color}
      titleColor={color}
    />
  );

  if (entries.length === 0) {
    return (
      <ScrollView
        style={styles.fill}
        contentContainerStyle={styles.grow}
        showsVerticalScrollIndicator={false}
        refreshControl={refreshControl}
      >
        {header}
        {isLoading && <RowsLoading isDark={isDark} />}
        {!isLoading && failedFirst && <LoadFailed theme={theme} onRetry={() => void pages.retry()} />}
        {!isLoading && !failedFirst && rows && (empty ?? <ListEmpty description={emptyMessage} theme={theme} />)}
      </ScrollView>
    );
  }

  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setAway(nativeEvent.layout.height === 0)}>
      {!isAway && (
        <FlashList
          {...end}
          onScroll={(event) => {
            end.onScroll(event);
            // A browser tells of the end of a scroll a moment later: whoever has tapped a row by then has covered the list.
            const { contentOffset, layoutMeasurement } = event.nativeEvent;
            if (layoutMeasurement.height > 0) place.scrolled(contentOffset.y);
          }}
          onContentSizeChange={(width, height) => {
            end.onContentSizeChange(width, height);
            place.grown();
          }}
          key={beginning}
          ref={list}
          maintainVisibleContentPosition={{ disabled: true }}
          data={entries}
          keyExtractor={keyOf}
          getItemType={typeOf}
          renderItem={({ item, index }) => (
            // A row that leaves the screen hands its view on to another one: the key keeps their states apart.
            <View key={keyOf(item)}>{renderEntry(item, index)}</View>
          )}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          refreshControl={refreshControl}
          ListHeaderComponent={header}
          ListFooterComponent={
            <View style={styles.footer}>
              {loading === 'more' && <ActivityIndicator color={color} />}
              {failedMore && <Again message="common.load_more_failed" isDark={isDark} onPress={pages.more} />}
            </View>
          }
        />
      )}
      {failedFirst && !isLoading && (
        <View style={styles.stale} pointerEvents="box-none">
          <Again message="common.refresh_failed" isDark={!isDark} isPill onPress={() => void pages.retry()} />
        </View>
      )}
    </View>
  );
}

interface AgainProps {
  message: string;
  isDark: boolean;
  isPill?: boolean;
  onPress: () => void;
}

const Again = ({ message, isDark, isPill, onPress }: AgainProps) => (
  <Pressable
    role="button"
    aria-live="polite"
    onPress={onPress}
    style={({ pressed }) => [
      styles.again,
      isPill && styles.pill,
      isPill && !isDark && styles.lightPill,
      pressed && styles.pressed,
    ]}
  >
    <Text value={message} style={[styles.message, isDark && styles.onDark]} />
    <Text value="common.button.try_again" style={[styles.action, isDark && styles.actionOnDark]} />
  </Pressable>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The header stands in the same place, whether there are rows or not.
  grow: { flexGrow: 1, paddingTop: 20 },
  content: { paddingTop: 20 },
  footer: { minHeight: 60, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  stale: { position: 'absolute', left: 20, right: 20, bottom: 16, alignItems: 'center' },
  again: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  pill: { borderRadius: 22, backgroundColor: Colors.mineShaft1, boxShadow: '0 6px 20px #00000033' },
  lightPill: { backgroundColor: Colors.white },
  pressed: { opacity: 0.7 },
  message: { fontSize: 13, flexShrink: 1, color: Colors.doveGray2 },
  onDark: { color: Colors.white },
  action: { fontSize: 13, fontFamily: fontFamily.primary.semiBold, color: Colors.mariner },
  actionOnDark: { color: Colors.malibu },
});
