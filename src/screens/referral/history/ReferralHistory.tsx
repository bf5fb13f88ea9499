import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DEFAULT_PAGE_SIZE, type GrowingPage, type ReferralPage } from '../../../api';
import { ActivityIndicator, Link, Text } from '../../../components';
import { useSinglePress } from '../../../components/buttons/preventDoubleClick';
import { tellPlainly } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { ReferralStyle } from '../ReferralStyle';

interface ReferralHistoryProps<Row> {
  data: ReferralPage<Row>;
  loading: boolean;
  /** Asks for so many rows. */
  fetchData: GrowingPage<Row>['show'];
  renderItem: (row: Row, index: number) => ReactElement;
  onRemindAll?: () => void;
  /** The rewards; absent for the friends themselves. */
  historyType?: 'luminaty';
}

/** A list of friends or of what they brought: five rows, and more on demand. */
export function ReferralHistory<Row extends { id: string }>(props: ReferralHistoryProps<Row>) {
  const { data, loading, fetchData, renderItem, onRemindAll, historyType } = props;
  const isRewards = historyType === 'luminaty';
  const hasMore = data.total > data.pageSize;
  const more = async () => {
    const isThere = await fetchData(data.pageSize + DEFAULT_PAGE_SIZE);
    if (!isThere) tellPlainly('common.load_more_failed');
  };
  const loadMore = useSinglePress(() => void more());
  const remindAll = useSinglePress(() => onRemindAll?.());
  return (
    <View style={[ReferralStyle.card, styles.panel]}>
      <View style={styles.head}>
        <Text
          value={isRewards ? 'referral.latest_referral_history.num_success' : 'referral.invite_friends.num_pending'}
          i18nParams={{ num: data.total }}
          style={styles.count}
        />
        {onRemindAll && (
          <Pressable
            role="button"
            onPress={remindAll}
            style={({ pressed }) => [styles.target, pressed && ReferralStyle.pressed]}
          >
            <View style={[styles.pill, styles.green]}>
              <Text value="referral.invite_friends.remind_all" style={styles.pillText} />
            </View>
          </Pressable>
        )}
        {isRewards && hasMore && (
          <Link text="referral.latest_referral_history.btn_view_all" onPress={() => void more()} style={styles.link} />
        )}
      </View>
      {data.results.map((row, index) => (
        <View key={row.id} style={index > 0 && styles.line}>
          {renderItem(row, index)}
        </View>
      ))}
      {!isRewards && hasMore && (
        <Pressable
          role="button"
          aria-busy={loading}
          onPress={loadMore}
          style={({ pressed }) => [styles.target, styles.more, pressed && ReferralStyle.pressed]}
        >
          <View style={[styles.pill, styles.grey]}>
            {loading ? (
              <ActivityIndicator color={Colors.doveGray2} />
            ) : (
              <Text value="referral.load_more" style={[styles.pillText, styles.dark]} />
            )}
          </View>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, paddingVertical: 8 },
  head: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  count: { flexShrink: 1, fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20 },
  target: { minHeight: 44, justifyContent: 'center' },
  pill: { minHeight: 32, borderRadius: 16, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  green: { backgroundColor: '#00714B' },
  grey: { minWidth: 130, backgroundColor: '#E9ECF2' },
  pillText: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, lineHeight: 18, color: Colors.white },
  dark: { color: Colors.mineShaft4 },
  link: { fontSize: 14, color: Colors.mariner },
  more: { alignSelf: 'center' },
  line: { borderTopWidth: 1, borderTopColor: Colors.gallery },
});
