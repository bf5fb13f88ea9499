/*
 * Draws a goal as a card: the reward, what has to be done for it, a bar with the count, and below
 * it what is about to expire. Numbers are formatted first and then put into the translated texts,
 * whose keys come from the caller. Missing numbers are read as zero, so the card can be drawn with
 * an incomplete item.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { type TextKey, t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { ReferralStyle } from '../ReferralStyle';

/**
 * Each field may be missing. All but term then count as zero; without a term the line with the
 * days is left out.
 */
interface Milestone {
  reward?: number;
  /** The goal, and how far it is. */
  max?: number;
  value?: number;
  /** So many don't count any more in some days. */
  expired?: number;
  expiredDays?: number;
  /** Days within which it has to be reached. */
  term?: number;
}

interface RewardItemProps {
  item: Milestone;
  /**
   * Its text can use max and term.
   */
  desc: TextKey;
  /**
   * Its text can use expired, a count that already has its unit, and expired_days.
   */
  expiredDesc: TextKey;
  /** A count with its unit. */
  counted: TextKey;
  /**
   * Colours the reward and the words before it as well as the filled part of the bar.
   */
  progressColor: string;
}

/** A goal, what it brings, and how far the customer is. */
export function RewardItem({ item, desc, expiredDesc, counted, progressColor }: RewardItemProps) {
  const { reward = 0, max = 0, value = 0, expired = 0, expiredDays = 0, term } = item;
  // The share of the bar that is filled, from 0 to 1. With 4 of 10 it is 0.4 and the width 40 %;
  // 12 of 10 stops at 1, so the bar never goes past its end. A goal of 0 gives 0 and avoids a
  // division by zero.
  const share = max > 0 ? Math.min(value / max, 1) : 0;
  // Not capped like the bar: 12 of 10 is written as it is. The same text labels the bar for screen
  // readers, whose current value does stop at max.
  const progress = t(counted, { count: `${Utils.formatMoneyByLocale(value)} / ${Utils.formatMoneyByLocale(max)}` });
  // Shown only while expiredDays is above 0. The days are translated by themselves first, then set
  // into the longer sentence.
  const leaving = {
    expired: t(counted, { count: Utils.formatMoneyByLocale(expired) }),
    expired_days: t('affiliate.new_reward.days', { days: expiredDays }),
  };
  return (
    <View style={[ReferralStyle.card, styles.card]}>
      <View style={styles.head}>
        <Text value="affiliate.new_reward.get" style={[styles.get, { color: progressColor }]} />
        <Text originalValue={Utils.formatDollars(reward)} style={[styles.reward, { color: progressColor }]} />
      </View>
      <Text originalValue={t(desc, { max: Utils.formatMoneyByLocale(max), term })} style={styles.text} />
      <View
        accessible
        role="progressbar"
        aria-label={progress}
        aria-valuemin={0}
        aria-valuemax={max}
        aria-valuenow={Math.min(value, max)}
        style={styles.bar}
      >
        <View style={[styles.fill, { width: `${share * 100}%`, backgroundColor: progressColor }]} />
        <View style={styles.count}>
          <Text originalValue={progress} maxFontSizeMultiplier={1.4} style={styles.countText} />
        </View>
      </View>
      <View style={styles.foot}>
        <Text originalValue={expiredDays > 0 ? t(expiredDesc, leaving) : ''} style={[styles.small, styles.expiring]} />
        {term !== undefined && (
          <Text value="affiliate.new_reward.days" i18nParams={{ days: term }} style={styles.small} />
        )}
      </View>
      <Text value="affiliate.new_reward.note" style={styles.note} />
    </View>
  );
}

const { bold, italic, semiBold } = fontFamily.primary;

/**
 * The fill lies absolutely positioned behind the count, so it takes no room and the text keeps the
 * bar's height. Hiding the overflow cuts the fill to the rounded ends.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', padding: 20, gap: 10 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'baseline', columnGap: 8 },
  get: { fontFamily: semiBold, fontSize: 20, lineHeight: 40, textTransform: 'uppercase' },
  reward: { fontFamily: bold, fontSize: 34, lineHeight: 42 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  bar: { width: '100%', minHeight: 40, borderRadius: 23, overflow: 'hidden', backgroundColor: '#DDDDDD' },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  count: { minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  countText: {
    paddingHorizontal: 12,
    borderRadius: 12,
    fontFamily: semiBold,
    fontSize: 14,
    lineHeight: 24,
    textAlign: 'center',
    color: Colors.white,
    // White alone can't be read where the bar is still grey.
    backgroundColor: '#3B2A5CB3',
    overflow: 'hidden',
  },
  foot: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  small: { fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
  expiring: { flexShrink: 1 },
  note: { fontFamily: italic, fontSize: 12, lineHeight: 17, textAlign: 'center', color: Colors.doveGray2 },
});
