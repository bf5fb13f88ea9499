/*
 * Draws one level of the membership as a card: its picture and title, one status beside them, and
 * the list from benefitsOf below. The status depends on the screen and on the customer: the points
 * the level asks for when isExplained is set, otherwise the amounts still missing for a level
 * above the current one, or the date on which a level was reached. CardItem picks among these in
 * its inner state function, and Explained and Missing only format what they are given.
 */
import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { GetYourCard, Text } from '../../../components';
import { t } from '../../../i18n';
import type { Membership } from '../../../store';
import { Colors, fontFamily, getHeightBottomSpace, readable, useNarrow } from '../../../theme';
import { type MembershipSettings, Utils } from '../../../utils';
import { benefitsOf } from './benefits';

interface CardItemProps {
  level: MembershipSettings[string];
  /**
   * Holds both the point amounts that are missing and the dates on which levels were reached.
   */
  membership: Membership;
  /** By points. */
  currentLevel: number;
  /** What the level asks for, and not how far the customer is. */
  isExplained: boolean;
}

/**
 * A level without a requirement shows nothing here, not even the caption.
 */
const Explained = ({ points }: { points: number | undefined }) =>
  points === undefined ? null : (
    <>
      <Text value="membership.your_earn" style={styles.small} />
      <Text
        originalValue={t('membership.points', { value: Utils.formatMoneyByLocale(points) })}
        style={styles.points}
      />
    </>
  );

/** Two ways to the points that are missing. */
function Missing({ amount, days }: { amount: unknown; days: number }) {
  // Both ways name the same amount and the same days; just the word for the type differs. An
  // amount that is missing or no number is shown as 0.
  const way = (type: 'invest' | 'borrow') =>
    t('membership.remaining', {
      type: t(`membership.ways.${type}`),
      amount: Utils.formatMoneyByLocale(Number(amount) || 0),
      date: days,
    });
  return (
    <>
      <Text originalValue={way('invest')} style={styles.way} />
      <Text value="membership.ways.or" style={styles.small} />
      <Text originalValue={way('borrow')} style={styles.way} />
    </>
  );
}

/** A level, how it is reached, and what it brings. */
export function CardItem({ level, membership, currentLevel, isExplained }: CardItemProps) {
  // A level without a type counts as 0, so with a current level of 0 or more it is never treated
  // as still ahead.
  const { type = 0, title, REQUIREMENT } = level;
  const points = Utils.getMembershipPoint(membership);
  const isNarrow = useNarrow();
  const since = membership.levels?.[type]?.date;
  const state = () => {
    // Comes before the comparison of levels, so an explained card looks the same whatever the
    // customer has reached.
    if (isExplained) return <Explained points={REQUIREMENT?.[0]} />;
    if (currentLevel < type) {
      // The leading 0 lines the index up with the type: type 2 reads amount_to_2_level. A type
      // above 3 finds undefined, which Missing turns into 0.
      const missing = [0, points.amount_to_1_level, points.amount_to_2_level, points.amount_to_3_level][type];
      return <Missing amount={missing} days={points.level_remaining_days || 180} />;
    }
    // An empty result leaves the place under the title blank, so that no sentence appears without
    // its date.
    const date = Utils.formatDate(since, 'MMM D, YYYY');
    return date ? <Text originalValue={t('membership.get_level_date', { date })} style={styles.way} /> : null;
  };
  // Each benefit line is its own key, so the lines of one level have to differ from each other.
  return (
    <View style={styles.card}>
      <View style={[styles.top, isNarrow && styles.stacked]}>
        <GetYourCard level={type} style={{ width: 100, height: 60 }} />
        <View style={!isNarrow && styles.texts}>
          <Text role="heading" originalValue={title} style={styles.title} />
          {state()}
        </View>
      </View>
      <View style={styles.benefits}>
        {benefitsOf(level, membership).map((line) => (
          <View key={line} style={styles.line}>
            <Images.icMemberList width={16} height={16} />
            <Text originalValue={line} style={styles.benefit} />
          </View>
        ))}
      </View>
    </View>
  );
}

const { bold, semiBold } = fontFamily.primary;

/**
 * Evaluated once when the module loads, so the bottom space is not measured again while the app
 * runs.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    padding: 15,
    paddingBottom: getHeightBottomSpace() + 15,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  texts: { flex: 1, minWidth: 0 },
  title: { fontFamily: bold, fontSize: 17, lineHeight: 23 },
  small: { fontSize: 12, lineHeight: 17, color: Colors.doveGray },
  way: { fontSize: 13, lineHeight: 18 },
  points: { fontFamily: semiBold, fontSize: 18, lineHeight: 24, color: readable(Colors.tanHide) },
  benefits: { marginTop: 20, gap: 10 },
  line: { flexDirection: 'row', gap: 10 },
  benefit: { flex: 1, fontSize: 14, lineHeight: 20 },
});
