import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { ReferralRewardTotals } from '../../../api';
import { Text, Tooltips } from '../../../components';
import { fontFamily, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { ReferralStyle } from '../ReferralStyle';

/** A sum that nobody could tell is no zero. */
const dollars = (value?: number) => (value === undefined ? '-' : Utils.formatDollars(value, { isFull: true }));

/** What the customer's friends have brought, and what is still to come. */
export function ReferralActivity({ totals: { earned, pending } = {} }: { totals?: ReferralRewardTotals }) {
  const isNarrow = useNarrow();
  const half = [styles.half, isNarrow && styles.whole];
  return (
    <View style={ReferralStyle.activityWrap}>
      <Text role="heading" value="referral.activity" style={ReferralStyle.activityTitle} />
      <View style={[ReferralStyle.card, styles.strip, isNarrow && styles.stacked]}>
        <View style={half}>
          <Text originalValue={dollars(earned)} numberOfLines={1} adjustsFontSizeToFit style={styles.value} />
          <Text value="referral.earned_bonus" style={styles.label} />
        </View>
        {!isNarrow && <LinearGradient colors={['#FFFFFF', '#B0B0B0', '#FFFFFF']} style={styles.divider} />}
        <View style={half}>
          <Text originalValue={dollars(pending)} numberOfLines={1} adjustsFontSizeToFit style={styles.value} />
          <Tooltips
            label="referral.pending_bonus"
            des="referral.pending_bonus_des"
            labelStyle={styles.label}
            iconColor={dark}
          />
        </View>
      </View>
    </View>
  );
}

const dark = '#003184';

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', paddingVertical: 16 },
  stacked: { flexDirection: 'column', gap: 14 },
  whole: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  half: { flex: 1, minWidth: 0, alignItems: 'center', paddingHorizontal: 10 },
  divider: { width: 1, marginVertical: 2 },
  value: { fontFamily: fontFamily.primary.bold, fontSize: 26, lineHeight: 34, color: '#004AC8' },
  label: { marginTop: 2, fontSize: 12, lineHeight: 17, textAlign: 'center', color: dark },
});
