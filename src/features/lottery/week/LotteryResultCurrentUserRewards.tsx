/*
 * Draws a card with the recent winners, one rolling row for each. The records come from the
 * lottery record store, and `Winner` turns each of them into a text that `RollingList` shows in
 * turn. Without winners nothing is drawn, so the page around needs no check of its own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { askLotteryRecords, type LotteryWinner, useLotteryRecord } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components/display/text';
import { useReturn } from '../../../components/pages/hooks';
import { t } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal, useDimensions } from '../../../theme';
import { Utils } from '../../../utils';
import { OnPicture } from '../OnPicture';
import { RollingList } from './RollingList';

/**
 * Called by `rows.map(Winner)` as a plain function and not mounted as a component, so it must not
 * use hooks.
 */
function Winner({ name, reward_amount }: LotteryWinner) {
  return (
    <Text numberOfLines={2} style={styles.row}>
      <Text originalValue={name} style={styles.strong} />
      {t('lottery.result_current.won')}
      <Text originalValue={Utils.formatDollars(reward_amount, { isFull: true })} style={styles.strong} />
    </Text>
  );
}

/** Who has won how much of late. */
export function LotteryResultCurrentUserRewards({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { data: winners } = useLotteryRecord('lotteryPeriodRewards');
  useReturn(() => void askLotteryRecords('lotteryPeriodRewards'));
  const width = useDimensions().width - 2 * MainHorizontal;
  // Covers both no data and an empty list. It has to stay below the hooks, which must run in the
  // same order at each drawing.
  if (!winners?.length) return null;
  return (
    <OnPicture isCut source={Images.lottery.bgSummary} style={[styles.card, { width }, containerStyle]}>
      <Images.icGiftMissions.lottery_created width={44} height={44} />
      <View style={styles.column}>
        <Text value="achievement.list_title_win" style={styles.title} />
        <RollingList rowHeight={41} style={styles.list} rows={winners.map(Winner)} />
      </View>
    </OnPicture>
  );
}

/**
 * Two lines of 18 make 36, which fits the row height of 41 handed to `RollingList`; the list's
 * height of 42 shows one such row at rest.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    minHeight: 80,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 10,
    overflow: 'hidden',
  },
  column: { flex: 1 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 15, lineHeight: 20, color: Colors.white },
  list: { height: 42 },
  row: { fontSize: 13, lineHeight: 18, color: '#E4DBFA' },
  strong: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, color: Colors.white },
});
