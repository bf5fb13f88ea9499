import { StyleSheet, View } from 'react-native';
import { IdentityServices, useOrder } from '../../../api';
import { VerifyEmailIllustration } from '../../../assets/images/VerifyEmailIllustration';
import { FilledButton, Text } from '../../../components';
import { tellDone, tellPlainly, useProfile } from '../../../store';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { count } from '../wizard/steps';

interface VerifyEmailProps {
  setLoading: (isLoading: boolean) => void;
  onBack: () => void;
}

/** The e-mail address has to be confirmed before anything else. */
export function VerifyEmail({ setLoading, onBack }: VerifyEmailProps) {
  const { Email } = useProfile() ?? {};
  const { busy, send } = useOrder();

  const resend = () =>
    send(
      async () => {
        setLoading(true);
        return IdentityServices.mailLinkAgain();
      },
      (outcome) => {
        outcome.result === 'done' ? tellDone() : tellPlainly(outcome.message);
        setLoading(false);
        count('SUBMIT_KYC_RESEND_VERIFY_EMAIL');
      },
    );

  return (
    <View style={styles.page}>
      <VerifyEmailIllustration />
      <Text role="heading" level={1} value="kyc.unverify_email.title" style={styles.title} />
      <Text style={[styles.text, styles.mail]}>
        <Text value="kyc.unverify_email.des_1" style={styles.text} />
        <Text originalValue={Email} style={[styles.text, styles.bold]} />
        <Text value="kyc.unverify_email.des_2" style={styles.text} />{' '}
        <Text value="kyc.unverify_email.des_3" style={styles.text} />
      </Text>
      <View style={styles.buttons}>
        <FilledButton title="kyc.unverify_email.btn_resend" loading={busy} onPress={() => void resend()} />
        <FilledButton title="kyc.unverify_email.btn_back" btnType="secondary" onPress={onBack} />
      </View>
      <Text value="kyc.pull_to_refresh" style={styles.hint} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: MainHorizontal,
    paddingBottom: getHeightBottomSpace(),
  },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 20, lineHeight: 26, textAlign: 'center', marginTop: 10 },
  mail: { marginTop: 8 },
  text: { lineHeight: 21, textAlign: 'center', color: Colors.doveGray2 },
  bold: { fontFamily: fontFamily.primary.bold, color: Colors.mineShaft4 },
  buttons: { width: '100%', maxWidth: 420, gap: 10, marginTop: 25 },
  hint: { marginTop: 20, fontSize: 13, lineHeight: 19, textAlign: 'center', color: Colors.doveGray2 },
});
