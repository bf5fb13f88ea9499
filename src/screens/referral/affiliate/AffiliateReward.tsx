/*
 * Draws a full-width block that explains the affiliate goal and shows how far the customer has
 * come. The goal comes from the setting and the progress from the current period, and the card
 * needs both. If either is missing, a card with a retry takes its place, while title and
 * explanation stay.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';
import type { AffiliatePeriodSummary, AffiliateRewardSetting, Loaded } from '../../../api';
import { Images } from '../../../assets/images';
import { LoadFailed, Text } from '../../../components';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { ReferralStyle } from '../ReferralStyle';
import { RewardItem } from './RewardItem';

const texts = 'affiliate.new_reward';

/**
 * Both are taken whole and not just as data, because a retry needs their reload.
 */
interface AffiliateRewardProps {
  setting: Loaded<AffiliateRewardSetting>;
  period: Loaded<AffiliatePeriodSummary>;
}

/** What a number of referees brings within some days. */
export function AffiliateReward({ setting, period }: AffiliateRewardProps) {
  const card = () => {
    if (!setting.data || !period.data) {
      // Reloads both, even if just one is missing. The result is of no use to the button, hence
      // the void.
      const again = () => void Promise.all([setting, period].map(({ reload }) => reload()));
      return (
        <View style={ReferralStyle.card}>
          <LoadFailed onRetry={again} />
        </View>
      );
    }
    const { milestone, count, days } = setting.data;
    // Both sources have a field called days: in the period it says how soon some referees stop
    // counting, in the setting how long there is to reach the goal. The new name keeps them apart.
    const { counted, expiring, days: expiredDays } = period.data;
    // With a count of 10 and 4 counted so far, the item reads "4 / 10" and its bar is filled to 40
    // %.
    return (
      <RewardItem
        item={{ reward: milestone, max: count, value: counted, expired: expiring, expiredDays, term: days }}
        desc={`${texts}.refer_desc`}
        expiredDesc={`${texts}.refer_expired`}
        counted={`${texts}.referees`}
        progressColor="#8A54B5"
      />
    );
  };

  return (
    <ImageBackground source={Images.bgMilestones} resizeMode="cover" imageStyle={styles.picture} style={styles.block}>
      <Text role="heading" value={`${texts}.title`} numberOfLines={1} adjustsFontSizeToFit style={styles.title} />
      <Text style={styles.text}>
        <Text value={`${texts}.desc_1`} style={styles.part} />
        <Text value={`${texts}.desc_bold_1`} style={[styles.part, styles.strong]} />
        <Text value={`${texts}.desc_2`} style={styles.part} />
        <Text value={`${texts}.desc_bold_2`} style={[styles.part, styles.strong]} />
        <Text value={`${texts}.desc_3`} style={styles.part} />
      </Text>
      {card()}
    </ImageBackground>
  );
}

const { bold } = fontFamily.primary;

/**
 * The negative margin takes the block out to the edges of the page, across the padding around it;
 * the same amount as padding brings the content back into line.
 */
const styles = StyleSheet.create({
  block: {
    marginTop: 20,
    marginHorizontal: -MainHorizontal,
    paddingHorizontal: MainHorizontal,
    paddingVertical: 32,
    gap: 14,
    backgroundColor: '#2B1C66',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  title: {
    fontFamily: bold,
    fontSize: 24,
    lineHeight: 31,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: Colors.white,
  },
  text: { textAlign: 'center', fontSize: 15, lineHeight: 22, color: Colors.white },
  part: { fontSize: 15, lineHeight: 22, color: Colors.white },
  strong: { fontFamily: bold },
});
