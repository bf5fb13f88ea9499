import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useLotteryRefereeOffer } from '../../../api';
import { Images } from '../../../assets/images';
import { ParsedText } from '../../../components';
import { useReturn } from '../../../components/pages/hooks';
import { t } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';

const rules = [{ pattern: /\d+ free tickets/, style: { color: '#FFBC49' } }];

/** Free tickets for the first investment of somebody whom a friend has invited. */
export function LotteryBannerTicketReferee() {
  const { data: isOffered, reload } = useLotteryRefereeOffer();
  useReturn(() => void reload());
  if (!isOffered) return null;
  return (
    <LinearGradient colors={['#873CF6', '#4621CD']} style={styles.card}>
      <ParsedText parse={rules} style={styles.text}>
        {t('lottery.referee_offer')}
      </ParsedText>
      <Images.icGiftMissions.lottery_created width={52} height={52} style={styles.ticket} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 10,
    paddingVertical: 14,
    paddingLeft: 16,
    paddingRight: 70,
    borderRadius: 6,
    overflow: 'hidden',
  },
  text: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 20, color: Colors.white },
  ticket: { position: 'absolute', top: -2, right: 8 },
});
