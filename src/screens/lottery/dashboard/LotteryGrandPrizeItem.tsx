/*
 * Draws one row of the prize list: circles for what has to match, the odds, and the prize in
 * dollars or free tickets. rangeRewards splits num_matched into regular numbers and the bonus
 * ball, from which Matches makes both the circles and their spoken label. The colours depend on
 * the position in the list and not on the rule.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { LotteryRewardRule } from '../../../api';
import { Text, Tooltips } from '../../../components';
import { rangeRewards } from '../../../features';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';

/**
 * As const keeps this a pair for the gradient, where a bare array would widen to string[].
 */
const grand = ['#8B00E8', '#380E92'] as const;
const ordinary = ['#2F62D6', '#2A58DF'] as const;

/** So many regular numbers, and the bonus ball. */
function Matches({ matched }: { matched: number }) {
  // A count for which rangeRewards has no answer draws no circles, where reading its fields would
  // throw.
  const { normal, ball } = rangeRewards(matched) ?? { normal: 0, ball: 0 };
  // A screen reader gets one image with one label. Four numbers and the ball read as "4 + " and
  // the word for the bonus; the filter drops zeros, so five numbers alone read as "5" and not "5 +
  // 0".
  return (
    <View
      accessible
      role="img"
      aria-label={[normal, ball && t('lottery.grand_prize.bonus')].filter(Boolean).join(' + ')}
      style={styles.circles}
    >
      {Array.from({ length: normal }, (_, index) => (
        <View key={String(index)} style={styles.circle} />
      ))}
      {ball > 0 && <View style={[styles.circle, styles.bonus]} />}
    </View>
  );
}

interface LotteryGrandPrizeItemProps {
  item: LotteryRewardRule;
  /** The first one is the largest. */
  index: number;
}

/** One prize: what has to match, how rare that is, what it brings. */
export function LotteryGrandPrizeItem({ item, index }: LotteryGrandPrizeItemProps) {
  const { reward_name, num_matched, odds, reward_amount, reward_ticket_num } = item;
  // Money goes first. A reward_amount of 0 or none leads to the free tickets: with 0 dollars and a
  // reward_ticket_num of 2 the text speaks of 2, and a missing number counts as 0.
  const prize = reward_amount
    ? Utils.formatDollars(reward_amount)
    : t('lottery.grand_prize.free_ticket', { num: reward_ticket_num ?? 0 });
  // The colours run from left to right, since x goes from 0 to 1 while y stays at 0.
  return (
    <LinearGradient
      colors={index === 0 ? grand : ordinary}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.row}
    >
      <View style={styles.left}>
        <Tooltips
          label="lottery.grand_prize.number_matched_title"
          labelStyle={styles.label}
          des={reward_name}
          iconColor={Colors.white}
        />
        <Matches matched={num_matched} />
      </View>
      <View style={styles.right}>
        <Text
          value="lottery.grand_prize.odds"
          i18nParams={{ odds: Utils.formatMoneyByLocale(odds) }}
          style={styles.odds}
        />
        <Text originalValue={prize} style={styles.prize} />
      </View>
    </LinearGradient>
  );
}

/**
 * The left side does not shrink, so the circles stay whole; the right side takes the rest of the
 * width and wraps its texts there. The row has a least height and no fixed one, so it can grow
 * with them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 64,
    marginHorizontal: 15,
    marginBottom: 8,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 10,
  },
  left: { flexShrink: 0 },
  label: { fontSize: 12, lineHeight: 17, color: Colors.white },
  circles: { flexDirection: 'row', columnGap: 3, marginTop: 6 },
  circle: { width: 16, height: 16, borderRadius: 8, backgroundColor: '#EFF2F5' },
  bonus: { backgroundColor: '#FEAD06' },
  right: { flex: 1, alignItems: 'flex-end' },
  odds: { fontSize: 11, lineHeight: 15, textAlign: 'right', color: Colors.white },
  prize: {
    marginTop: 2,
    fontFamily: fontFamily.primary.bold,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'right',
    color: Colors.white,
  },
});
