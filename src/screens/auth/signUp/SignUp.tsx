import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import {
  AuthServices,
  addToGA,
  type CaptchaHandle,
  EMAIL_VERIFIED_VALID,
  fetchTool,
  GOOGLE_CAPTCHA_ERROR_CODE,
  HEADER_ORDER_KEY,
  HEADER_X_CAPTCHA_V3,
  orderKey,
  useBusy,
  withCaptcha,
} from '../../../api';
import { askAlert, GoogleCaptcha, MyLogo, RadioButton, Text, TextField, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { Field, Form, type FormName, useAccount } from '../../../store';
import { LIMIT_RETRY_TIME, NavigationEnumTypes as Route } from '../../../tables';
import { Validators } from '../../../utils';
import { continueWith, needsSecondFactor, type Provider, socialTypes } from '../continueWith';
import { sentenceOf, showFailure, showFault } from '../failures';
import { DoorPanel } from '../parts/DoorPanel';
import { DoorStyle } from '../parts/DoorStyle';
import { EmailField } from '../parts/EmailField';
import { startFirstSession } from './firstSession';
import { heightPanel, SignUpStyle } from './SignUpStyle';

interface Values {
  Email: string;
  Password: string;
  ReferralCode?: string;
}

const form: FormName<Values> = 'SIGN_UP_FORM';
const ticked = 'isAgreeTerm';

const count = (data: object) => void addToGA({ screen: Route.SIGN_UP, data });

/** Opens an account, with an e-mail address and a password or with an account elsewhere. */
export function SignUp({ navigation }: ScreenProps) {
  const country = useAccount('infoLocation')?.country_code;
  const captcha = useRef<CaptchaHandle>(null);
  const retries = useRef({ left: LIMIT_RETRY_TIME });
  /** The same form is the same order: one whose answer got lost is not carried out twice. */
  const order = useRef({ entered: '', key: '' });
  const { busy, begin, setBusy } = useBusy();
  const [agreed, setAgreed] = useState('');
  const agree = () => setAgreed(ticked);

  const signUp = async (values: Values) => {
    const all = { ...values, ConfirmPassword: values.Password, SourceCountry: country };
    const entered = JSON.stringify(all);
    if (order.current.entered !== entered) order.current = { entered, key: orderKey() };
    try {
      const isRefused = (failure: unknown) => failure === GOOGLE_CAPTCHA_ERROR_CODE;
      const answer = await withCaptcha(captcha.current, retries.current, isRefused, (token) =>
        AuthServices.signUp(all, { [HEADER_X_CAPTCHA_V3]: token, [HEADER_ORDER_KEY]: order.current.key }),
      );
      navigation.setParams({ logUserAction: 'sign_up' });
      await startFirstSession(answer);
    } catch (failure) {
      count({ message: sentenceOf(failure), type: 'sign_up' });
      showFailure(failure);
    }
  };

  const checkInvitation = async (referralCode: string) => {
    const answer = await fetchTool.get('api/auth/check-referral-code', { params: { referralCode } });
    count({ referralCode });
    if (answer === false) throw new Error(t('sign_up.referral_code_invalid'));
  };

  /** An address that looks wrong may be right: its owner decides. */
  const isMeant = async (email: string): Promise<boolean> => {
    if ((await AuthServices.emailVerified(email)) === EMAIL_VERIFIED_VALID) return true;
    const message = t('sign_up.dns_lookup_fail', { email });
    count({ message });
    const yes = { text: 'common.button.yes', style: 'destructive' } as const;
    const no = { text: 'common.button.no', style: 'cancel' } as const;
    return (await askAlert({ des: message, buttons: [yes, no], cancelable: false, isPublic: true })) === 0;
  };

  const submit = async (values: Values) => {
    if (!agreed) {
      showFault('sign_up.error_tick_agree');
      return;
    }
    if (!begin()) return;
    try {
      if (values.ReferralCode) await checkInvitation(values.ReferralCode);
      if (values.ReferralCode || (await isMeant(values.Email))) await signUp(values);
    } catch (failure) {
      showFailure(failure);
    }
    setBusy(false);
  };

  const signUpWith = async (provider: Provider) => {
    if (!begin()) return;
    const type = `sign_up_social_${provider.toLowerCase()}`;
    const headers = { is_sign_up: true, ...(provider === 'Facebook' && country && { country }) };
    try {
      await continueWith(provider, headers, async (answer) => {
        if (answer) navigation.setParams({ logUserAction: type });
        await startFirstSession(answer, socialTypes[provider]);
      });
    } catch (failure) {
      if (provider !== 'Google' || needsSecondFactor(failure)) count({ message: sentenceOf(failure), type });
      if (!needsSecondFactor(failure)) showFailure(failure);
    }
    setBusy(false);
  };

  return (
    <Wrapper theme="dark" mode="modal" bgFull loading={busy}>
      <Form name={form} touchOnChange onSubmit={submit}>
        <View style={DoorStyle.header}>
          <View style={SignUpStyle.side} />
          <MyLogo size={44} />
          <View style={SignUpStyle.side}>
            <Text
              value="sign_in.title"
              style={[DoorStyle.headerLink, SignUpStyle.logIn]}
              onPress={() => navigation.navigate(Route.SIGN_IN)}
            />
          </View>
        </View>
        <View style={[DoorStyle.column, SignUpStyle.content]}>
          <Text value="sign_up.welcome" role="heading" level={1} style={[DoorStyle.title, SignUpStyle.centred]} />
          <Text value="sign_up.des" style={[DoorStyle.des, SignUpStyle.centred]} />
          <EmailField form={form} name="Email" testID="signupEmail" />
          <Field
            form={form}
            name="Password"
            component={TextField}
            inputStyle={DoorStyle.field}
            label="sign_in.password"
            validate={[Validators.required, Validators.checkPassword]}
            secureTextEntry
            autoCapitalize="none"
            autoComplete="new-password"
            testID="signupPassword"
          />
          <Field
            form={form}
            name="ReferralCode"
            component={TextField}
            inputStyle={DoorStyle.field}
            label="sign_up.referral_code"
            autoCapitalize="none"
            autoCorrect={false}
            testID="signupReferralCode"
          />
          <View style={SignUpStyle.terms}>
            <RadioButton
              role="checkbox"
              id={ticked}
              value={agreed}
              onPress={agree}
              hitSlop={14}
              aria-label={t('sign_up.agree_title')}
              labelViewStyle={SignUpStyle.hidden}
              testID="agreeRadio"
            />
            <Pressable accessible={false} focusable={false} onPress={agree} style={SignUpStyle.agree}>
              <Text style={SignUpStyle.agreeText}>
                {t('sign_up.agree_title')}{' '}
                <Text
                  value="sign_in.terms_conditions_link"
                  style={[SignUpStyle.agreeText, SignUpStyle.termsLink]}
                  onPress={() => navigation.navigate(Route.PRIVACY)}
                />
              </Text>
            </Pressable>
          </View>
        </View>
        <GoogleCaptcha ref={captcha} />
        <DoorPanel
          form={form}
          action="sign_up.title"
          testID="signupButton"
          caption="sign_up.instantly"
          minHeight={heightPanel}
          onProvider={signUpWith}
        >
          <Text style={[DoorStyle.small, SignUpStyle.haveAccount]}>
            {t('sign_up.have_account')}{' '}
            <Text
              value="sign_in.title"
              style={[DoorStyle.small, DoorStyle.smallLink]}
              onPress={() => navigation.navigate(Route.SIGN_IN)}
            />
          </Text>
        </DoorPanel>
      </Form>
    </Wrapper>
  );
}
