import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Code from 'react-native-qrcode-svg';
import { AuthServices, checkSwitched, type Order, SecurityServices, useLoad, useOrder } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, ParsedText, Text, WalletAddressInput, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import type { PlainRoute, RouteParams } from '../../../navigation/navigationRef';
import { tellDone, useProfile } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, GlobalStyle } from '../../../theme';
import { refusalOf } from '../factors';
import { showFault } from '../failures';
import { AuthenticatorStyle as styles } from './AuthenticatorStyle';
import { keyOf, switchRefusals } from './authenticator';
import { Completed } from './Completed';
import { SwitchForm } from './SwitchForm';
import { useVisits } from './useVisits';

interface NextParams {
  /** Opens once the authenticator is on, with these params. */
  nextScreen?: PlainRoute;
  nextParams?: RouteParams[PlainRoute];
}

/** Switches the authenticator on: gives it its key, and asks for the first code. */
export function GoogleAuthenticationEnable({ navigation, route }: ScreenProps<NextParams | undefined>) {
  const profile = useProfile();
  const visits = useVisits(navigation);
  const [savedKey, setSavedKey] = useState<string>();
  const isCompleted = savedKey !== undefined;
  const { busy, send } = useOrder();
  const secret = useLoad(isCompleted ? 'nothing more' : `visit ${visits}`, async () => {
    if (isCompleted) return undefined;
    void AuthServices.getUserProfile().catch(() => undefined);
    return SecurityServices.getAuthenticator();
  });
  const key = keyOf(secret.data);

  const enable = (order: Order) =>
    send(order, async (outcome) => {
      const refusal = refusalOf(outcome, switchRefusals);
      if (refusal || !(await checkSwitched(outcome, { TwoFAOn: true }))) {
        showFault(refusal ?? 'common.error');
        return;
      }
      void AuthServices.checkBadgeComplete('getting_started_on_2fa');
      tellDone();
      setSavedKey(key);
    });

  const finish = () => {
    navigation.goBack();
    const { nextScreen, nextParams } = route.params ?? {};
    if (nextScreen) navigation.navigate(nextScreen, nextParams);
  };

  const setup = (
    <SwitchForm name="GOOGLE_AUTH_ENABLE" method="POST" send={(order) => void enable(order)}>
      <Text value="security.google_auth_enable_des" style={styles.notice} />
      <Text role="heading" value="security.google_auth_en_step_1" style={styles.step} />
      <Text value="security.google_auth_en_scan_qr" style={styles.text} />
      <View style={[styles.code, !key && styles.codeEmpty]}>
        {key !== '' && (
          <View accessible role="img" aria-label={t('security.google_auth')}>
            <Code value={String(secret.data)} size={150} />
          </View>
        )}
        {secret.failed && (
          <Pressable
            role="button"
            onPress={() => void secret.reload()}
            style={({ pressed }) => [styles.again, pressed && styles.pressed]}
          >
            <Images.icReload width={24} height={24} fill={Colors.mariner} />
            <Text value="common.button.try_again" style={styles.againText} />
          </Pressable>
        )}
      </View>
      <Text value="security.google_auth_en_manual_code" style={styles.text} />
      <WalletAddressInput address={key} containerStyle={styles.key} valueStyle={styles.keyText} />
      <Text role="heading" value="security.google_auth_en_step_2" style={styles.step} />
    </SwitchForm>
  );

  const needsEmail = profile?.IsSocial === true && !profile.Email;
  const emailLink = {
    pattern: t('security.google_auth_need_email_link'),
    style: styles.link,
    onPress: () => navigation.navigate(Route.SUBMIT_KYC_GROUP),
  };
  return (
    <Wrapper bgImage={null} loading={busy || (secret.loading && !isCompleted)}>
      <HorizontalHeader title="security.google_auth_enable" containerStyle={GlobalStyle.common.headerBorderBottom} />
      <View style={styles.content}>
        {isCompleted && <Completed savedKey={savedKey} onDone={finish} />}
        {!isCompleted && needsEmail && (
          <View style={styles.missing}>
            <ParsedText parse={[emailLink]} style={styles.missingText}>
              {t('security.google_auth_need_email')}
            </ParsedText>
          </View>
        )}
        {!isCompleted && !needsEmail && setup}
      </View>
    </Wrapper>
  );
}
