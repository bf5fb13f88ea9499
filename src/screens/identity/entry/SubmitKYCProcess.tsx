import { ScrollView, StyleSheet } from 'react-native';
import { KycProcessIllustration } from '../../../assets/images/KycProcessIllustration';
import { FilledButton, ParsedText, Text } from '../../../components';
import { t } from '../../../i18n';
import { useAccount, useProfile } from '../../../store';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { usePageWidth } from '../parts/usePageWidth';

const widest = 375;

/** The application is with the platform. */
export function SubmitKYCProcess({ onDetail }: { onDetail: () => void }) {
  const isUS = Utils.checkUserUS(useProfile());
  const cents = Number(useAccount('systemConfig')?.USER_KYC_US_TRIAL_AMOUNT ?? 0);
  const width = usePageWidth();
  const amount = Utils.getAvailableBalance(cents);
  const bonus = isUS && cents > 0 ? ` ${t('kyc.process.desc_us', { amount })}` : '';
  const bold = [amount, '$', 'trial bonus'].map((pattern) => ({ pattern, style: styles.bold }));
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <KycProcessIllustration width={Math.min(width, widest)} />
      <Text role="heading" level={1} value="kyc.process.title" style={styles.title} />
      <ParsedText parse={bonus ? bold : []} style={styles.text}>
        {t('kyc.process.desc') + bonus}
      </ParsedText>
      <FilledButton
        title="kyc.process.btn_detail"
        colors={[]}
        onPress={onDetail}
        titleStyle={styles.buttonText}
        style={styles.button}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace(),
  },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 20, lineHeight: 26, textAlign: 'center', marginTop: 15 },
  text: { maxWidth: 420, marginTop: 10, lineHeight: 21, textAlign: 'center', color: Colors.doveGray2 },
  bold: { fontFamily: fontFamily.primary.bold, color: Colors.mineShaft4 },
  button: {
    marginTop: 25,
    maxWidth: 320,
    borderWidth: 1,
    borderColor: Colors.mariner,
    backgroundColor: Colors.white,
  },
  buttonText: { color: Colors.mariner },
});
