/*
 * Draws a badge as a card that can be pressed, and picks the badge that stands for a group. The
 * card takes its words from the helpers in parts/reward and leaves the drawing and the bar to
 * BadgePicture and Progress. A press goes to open(), which chooses between the detail screen and
 * the quiz and hands on the badge together with its group.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { Badge } from '../../../api';
import { Images } from '../../../assets/images';
import { Text } from '../../../components';
import { passes } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { useAccount, useProfile } from '../../../store';
import { BADGE_STATUS, NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, useDimensions, useNarrow } from '../../../theme';
import { BadgePicture } from '../parts/BadgePicture';
import { Progress } from '../parts/Progress';
import { isDone, miniCourse, plainText, progressOf, redeemedText, repeatText, rewardText } from '../parts/reward';

interface AchievementItemProps {
  /**
   * Expected as arrange() leaves it, with the customer's record in "your" and the number of
   * questions as Quantity of the mini course.
   */
  item: Badge;
  /** All badges that are shown as one with it. */
  items?: Badge[];
  isFirst?: boolean;
  isLast?: boolean;
  /** Stands among the badges to try next. */
  isSuggest?: boolean;
}

/** Opens a badge, or the questions that are left of the course. */
function open(item: Badge, items?: Badge[]) {
  // A badge without a record has answered nothing, so ApplyNumber counts as 0 below.
  const { Type, Extra, Quantity = 0, KYCEnabled, your } = item;
  // With 5 questions and 2 answers, 5 > 2 leads to the quiz. With 5 answers nothing is left, and
  // the course opens its details like other badges.
  const hasQuestions = Type === miniCourse && Extra && Quantity > (your?.ApplyNumber ?? 0);
  if (!hasQuestions) return navigate(Route.ACHIEVEMENT_DETAIL, { ...item, items });
  // A course marked KYCEnabled has to get through passes() first. When that returns false, no
  // screen is opened from here.
  if (!KYCEnabled || passes(['reward'])) navigate(Route.QUIZ_GAME, { ...item, items });
}

/** A badge on a card. */
export function AchievementItem({ item, items, isFirst, isLast, isSuggest = false }: AchievementItemProps) {
  const profile = useProfile();
  // Turns a null or otherwise falsy location into undefined, so rewardText simply gets no country.
  const location = useAccount('infoLocation') || undefined;
  const isNarrow = useNarrow();
  const { width } = useDimensions();
  // Less than the full width is taken, so that a part of the next card shows and invites
  // scrolling. A narrow screen of 360 gives 252 for one card, a wide one of 800 gives 300 for each
  // of two.
  const cardWidth = isNarrow ? Math.ceil(width * 0.7) : Math.ceil((width * 0.75) / 2);
  const isWon = isDone(item);
  const title = plainText(item.Type, item.Title);
  // The country matters for the identity bonus alone: rewardText names it in the US, or once the
  // badge is done for somebody who pays taxes there.
  const reward = rewardText(item, { country: location?.country_code, taxCountry: profile?.TaxCountry });
  const redeemed = redeemedText(item);
  return (
    <Pressable
      role="button"
      aria-label={[title, repeatText(item), reward, redeemed, progressOf(item).text].filter(Boolean).join(', ')}
      onPress={() => open(item, items)}
      style={[
        styles.card,
        isSuggest && styles.light,
        { width: cardWidth, marginLeft: isFirst ? MainHorizontal : 10, marginRight: isLast ? MainHorizontal : 0 },
      ]}
    >
      <Text originalValue={title} numberOfLines={2} style={[styles.title, isSuggest && styles.darkText]} />
      <BadgePicture badge={item} size={Math.round(cardWidth / 2)} />
      <View style={styles.rewards}>
        <Text originalValue={reward} style={[styles.reward, isSuggest && styles.darkReward]} />
        {redeemed && <Text originalValue={redeemed} style={[styles.redeemed, isSuggest && styles.darkRedeemed]} />}
      </View>
      <Progress badge={item} isLight={isSuggest} />
      {isWon && <Images.icAchievements.ic_favorite width={26} height={26} style={styles.ribbon} />}
    </Pressable>
  );
}

/** Badges of one kind on one card: the first that isn't won yet. */
export function AchievementItemGroup({ items, ...place }: Omit<AchievementItemProps, 'item'> & { items: Badge[] }) {
  // Goes by the order of the group: with the first two won and the third open, the third is shown.
  // When all are won the last one stays, and an empty group gives undefined and draws nothing.
  const item = items.find(({ your }) => your?.Status !== BADGE_STATUS[2]) ?? items.at(-1);
  return item ? <AchievementItem item={item} items={items} {...place} /> : null;
}

/**
 * The minimum heights keep cards level when a title takes one line instead of two.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 220,
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingTop: 14,
    paddingBottom: 12,
    borderRadius: 16,
    backgroundColor: '#232C45',
  },
  light: { backgroundColor: Colors.white },
  title: {
    minHeight: 36,
    marginBottom: 6,
    textAlign: 'center',
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 13,
    lineHeight: 18,
    color: Colors.white,
  },
  darkText: { color: Colors.black },
  rewards: { flexGrow: 1, justifyContent: 'center', paddingVertical: 6 },
  reward: {
    textAlign: 'center',
    fontFamily: fontFamily.primary.bold,
    fontSize: 13,
    lineHeight: 17,
    color: '#FFC65C',
  },
  darkReward: { color: '#9A4B00' },
  redeemed: { marginTop: 2, textAlign: 'center', fontSize: 11, lineHeight: 15, color: '#C9D1E4' },
  darkRedeemed: { color: '#5A6072' },
  ribbon: { position: 'absolute', top: -6, left: -6 },
});
