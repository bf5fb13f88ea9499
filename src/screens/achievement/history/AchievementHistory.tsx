/*
 * Lists the rewards a customer has received, below tiles with the totals. Entries come in pages of
 * ten through usePagedItems, while the totals come from a summary of their own, so one can fail
 * while the other is shown. The screen that leads here passes the counts of levels, which are
 * added to the summary's numbers. A pull to refresh has to renew both sources.
 */
import { StyleSheet, View } from 'react-native';
import {
  AchievementServices,
  type BadgeHistoryItem,
  badgeUrls,
  reloadBadgeSummary,
  useBadgeSummary,
} from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, LoadFailed, LoadingNumber, OverviewHistoryItem, Text, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { PagedList, usePagedItems } from '../../../features/history/historyList';
import { t } from '../../../i18n';
import { DATE_FORMAT } from '../../../tables';
import { Colors, fontFamily, GlobalStyle, MainHorizontal, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { getValueReward, sectionOf, trialText } from '../parts/reward';

/** Levels are badges that the platform doesn't count: how many were reached, and how many there are. */
interface HistoryParams {
  /**
   * Added to the number of badges achieved; counts as 0 when the screen is opened without params.
   */
  yourPassed?: number;
  /**
   * Added to the number of badges there are. The badge list passes the length of MEMBERSHIPS.
   */
  total?: number;
}

/**
 * The key is the type in lower case after 'active_', so 'Some_Type' looks for 'active_some_type';
 * the daily login has a key of its own. Object.hasOwn makes sure that a type without a drawing
 * gives undefined, and the row then keeps an empty space of 50 by 50.
 */
function drawingOf(type: string) {
  const key = type === 'activity_daily_login' ? 'active_activity_daily_login_2' : `active_${type.toLowerCase()}`;
  return Object.hasOwn(Images.icAchievements, key) ? Images.icAchievements[key] : undefined;
}

/** A reward that the customer has got. */
function HistoryRow({ item }: { item: BadgeHistoryItem }) {
  // The default of 0 lets an item without a trial amount fall through to getValueReward below.
  const { Type, RewardType, RewardName, BadgeName, TrialRewardAmount = 0, UpdatedAt } = item;
  const Drawing = drawingOf(Type);
  // RewardType 3 is shown by the name of its reward, other types by the name of the badge. A trial
  // amount above 0 goes before the ordinary value and gets a plus sign.
  return (
    <View style={styles.row}>
      <View style={styles.drawing}>{Drawing && <Drawing width={50} height={50} />}</View>
      <View style={styles.texts}>
        <Text originalValue={Utils.formatDate(UpdatedAt, `${DATE_FORMAT} | HH:mm A`)} style={styles.grey} />
        <Text originalValue={RewardType === 3 ? RewardName : BadgeName} style={styles.name} />
        <Text value={`achievement.section.${sectionOf(Type)}`} style={styles.grey} />
        <Text
          originalValue={TrialRewardAmount > 0 ? `+${trialText(TrialRewardAmount)}` : getValueReward(item)}
          style={styles.reward}
        />
      </View>
    </View>
  );
}

/** What all badges have brought. */
function Totals({ yourPassed = 0, total = 0 }: HistoryParams) {
  const { data, failed, reload } = useBadgeSummary();
  const isNarrow = useNarrow();
  // The failure takes the place of the tiles only while there is no data: if a later reload fails
  // and the earlier summary is still held, the tiles stay.
  if (!data && failed) return <LoadFailed onRetry={() => void reload()} containerStyle={styles.failed} />;
  // Each tile hands in how its value is written. Until the summary is there the loading sign
  // stands in, so `write` is never called without data.
  const shown = (write: (summary: NonNullable<typeof data>) => string) =>
    data ? write(data) : <LoadingNumber color={Colors.black} />;
  // With 3 of 12 badges in the summary and 2 of 5 levels from the params, the first tile reads
  // 5/17. RewardAmount is divided by 100 before it is formatted, so 1250 is shown as 12.5 dollars;
  // the points are not divided. Fields missing from the summary count as 0.
  return (
    <View style={styles.tiles}>
      <OverviewHistoryItem
        label="achievement_history.badge_achieved"
        value={shown(
          ({ BadgeRewardNumber = 0, BadgeProgramNumber = 0 }) =>
            `${BadgeRewardNumber + yourPassed}/${BadgeProgramNumber + total}`,
        )}
        containerStyle={styles.first}
      />
      <View style={styles.pair}>
        <OverviewHistoryItem
          label="achievement_history.total_cash_earned"
          value={shown(({ RewardAmount = 0 }) => Utils.formatDollars(RewardAmount / 100))}
          containerStyle={[styles.tile, isNarrow && styles.wide]}
        />
        <OverviewHistoryItem
          label="achievement_history.total_point_earned"
          value={shown(({ RewardMembershipPoint = 0 }) =>
            t('achievement.points', { count: Utils.formatCurrencyByLocale(RewardMembershipPoint, 0) }),
          )}
          containerStyle={[styles.tile, isNarrow && styles.wide]}
        />
      </View>
    </View>
  );
}

/** The rewards that badges have brought. */
export function AchievementHistory({ route }: ScreenProps<HistoryParams | undefined>) {
  const { list } = usePagedItems(badgeUrls.history, AchievementServices.historyItemOf, { size: 10 });
  // The wrapper doesn't scroll, because the list does. The totals are given to the list as its
  // header, so they move away with the entries.
  return (
    <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader title="achievement_history.title" containerStyle={GlobalStyle.common.headerBorderBottom} />
      <PagedList
        {...list}
        renderEntry={({ item }) => <HistoryRow item={item} />}
        refreshTitle="common.pull_to_refresh"
        onRefresh={() => {
          // This handler comes after the spread and so replaces the list's own onRefresh, which
          // therefore has to be called here. Without the second call the entries would be renewed
          // under old totals.
          list.onRefresh();
          void reloadBadgeSummary();
        }}
        header={
          <>
            <Totals {...route.params} />
            <Text role="heading" value="achievement_history.badge_record" style={styles.band} />
          </>
        }
      />
    </Wrapper>
  );
}

/**
 * `first` undoes the growing of a tile so that it stays as wide as its content, but at least half
 * the row. The tiles of `pair` share a line from a basis of 125 each; on a narrow screen `wide`
 * raises the basis to 100%, which puts each on its own line.
 */
const styles = StyleSheet.create({
  tiles: { rowGap: 12, paddingHorizontal: MainHorizontal, paddingBottom: 18 },
  first: {
    flex: 0,
    flexShrink: 0,
    flexBasis: 'auto',
    minWidth: '50%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: { flexGrow: 1, flexShrink: 1, flexBasis: 125, justifyContent: 'center' },
  wide: { flexBasis: '100%' },
  failed: { flexGrow: 0 },
  band: {
    marginBottom: 14,
    paddingVertical: 10,
    paddingHorizontal: MainHorizontal,
    fontFamily: fontFamily.primary.semiBold,
    lineHeight: 20,
    color: Colors.white,
    backgroundColor: '#0344C8',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    marginHorizontal: MainHorizontal,
    marginBottom: 12,
    padding: 14,
    borderWidth: 1,
    borderColor: Colors.mercury,
    borderRadius: 12,
  },
  drawing: { width: 50, height: 50 },
  texts: { flex: 1, rowGap: 2 },
  grey: { fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
  name: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20 },
  reward: { fontFamily: fontFamily.primary.bold, lineHeight: 20, color: '#187A45' },
});
