import { StyleSheet, View } from 'react-native';
import type { GrowingPage, ReferralReward } from '../../../api';
import { reloadRewards } from '../../../api';
import { Images } from '../../../assets/images';
import { LoadFailed, Text } from '../../../components';
import { t } from '../../../i18n';
import { AFFILIATE_TYPE, type ShareType } from '../../../tables';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { AffiliateSummary, type AffiliateSummaryItem, EmptyHistory } from './AffiliateSummary';
import type { ChartMilestone } from './milestones';
import { ReferralChart } from './ReferralChart';
import { ReferralHistory } from './ReferralHistory';

const dollars = (value?: number) => (value === undefined ? '-' : Utils.formatDollars(value));

function Row({ createdAt, contact, bonus, interest }: ReferralReward) {
  const isNarrow = useNarrow();
  return (
    <View style={styles.row}>
      <View style={[styles.line, isNarrow && styles.stacked]}>
        <Text originalValue={Utils.formatDate(createdAt, 'MMM D, YYYY')} style={styles.small} />
        <Text style={styles.small}>
          {`${t('referral.latest_referral_history.bonus')} / `}
          <Text value="referral.latest_referral_history.your_earning" style={styles.strong} />
          {t('referral.latest_referral_history.of_bonus')}
        </Text>
      </View>
      <View style={[styles.line, isNarrow && styles.stacked]}>
        <Text originalValue={contact} style={[styles.contact, !isNarrow && styles.beside]} />
        <Text style={[styles.amount, !isNarrow && styles.end]}>
          <Text originalValue={`${dollars(bonus)} / `} style={styles.instant} />
          {dollars(interest)}
        </Text>
      </View>
    </View>
  );
}

interface LatestReferralHistoryProps {
  type: ShareType;
  refRewards: GrowingPage<ReferralReward>;
  /** On the way of those who are no affiliates. */
  milestones?: ChartMilestone[];
  /** Of affiliates. */
  affiSums?: AffiliateSummaryItem[];
}

/** What friends have brought. */
export function LatestReferralHistory({ type, refRewards, milestones, affiSums = [] }: LatestReferralHistoryProps) {
  const isAffiliate = type === AFFILIATE_TYPE;
  const { data, loading, failed, show } = refRewards;
  if (!data) return failed ? <LoadFailed onRetry={() => void reloadRewards()} containerStyle={styles.failed} /> : null;
  if (data.results.length === 0) {
    if (!isAffiliate) return null;
    return (
      <View style={styles.block}>
        <AffiliateSummary items={affiSums} />
        <EmptyHistory desc="affiliate.reward_empty" />
      </View>
    );
  }
  return (
    <View style={styles.block}>
      {isAffiliate ? (
        <AffiliateSummary items={affiSums} />
      ) : (
        <ReferralChart
          title="referral.latest_referral_history.header_chart"
          bgImage={Images.bgLuminaryBadgeLine}
          data={milestones}
          label1="referral.invite_friends.your_referees_invested"
        />
      )}
      <ReferralHistory
        data={data}
        loading={loading}
        fetchData={show}
        historyType="luminaty"
        renderItem={(reward) => <Row {...reward} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 20, gap: 12 },
  failed: { marginTop: 20 },
  row: { gap: 2, paddingVertical: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  end: { marginLeft: 'auto' },
  // Lines that may wrap would be as wide as the longest address.
  stacked: { flexDirection: 'column', flexWrap: 'nowrap', gap: 2 },
  /** An address needs so much: next to a long sum it has a line of its own. */
  beside: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
  small: { fontSize: 12, lineHeight: 17, color: Colors.doveGray },
  strong: { fontFamily: fontFamily.primary.semiBold, fontSize: 12, color: Colors.black },
  contact: { fontSize: 13, lineHeight: 20 },
  amount: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 20, color: Colors.black },
  instant: { fontSize: 15, color: '#6A6A6A' },
});
