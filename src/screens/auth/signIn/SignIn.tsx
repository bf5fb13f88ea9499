import { useRef } from 'react';
import { Keyboard, View } from 'react-native';
import {
  AuthServices,
  addToGA,
  type CaptchaHandle,
  type ExtraHeaders,
  GOOGLE_AUTH_REQUIRE,
  GOOGLE_CAPTCHA_ERROR,
  HEADER_X_CAPTCHA_V3,
  type SignInValues,
  useBusy,
  withCaptcha,
} from '../../../api';
import { ButtonBack, GoogleCaptcha, Link, MyLogo, Text, TextField, Wrapper } from '../../../components';
import type { MTextFieldHandle } from '../../../components/fields/mTextField';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { Field, Form, type FormName, readForm, submitForm, useAccount } from '../../../store';
import { LIMIT_RETRY_TIME, NavigationEnumTypes as Route } from '../../../tables';
import { Validators } from '../../../utils';
import { continueWith, needsSecondFactor, type Provider, socialTypes } from '../continueWith';
import { showFailure } from '../failures';
import { DoorPanel } from '../parts/DoorPanel';
import { DoorStyle } from '../parts/DoorStyle';
import { EmailField } from '../parts/EmailField';
import { startSession } from '../session';
import { heightPanel, SignInStyle } from './SignInStyle';

const form: FormName<SignInValues> = 'SIGN_IN_FORM';

/** Lets somebody in with their e-mail address and password, or with an account elsewhere. */
export function SignIn({ navigation, route }: ScreenProps<{ showBackButton?: boolean } | undefined>) {
  const lastEmail = useAccount('lastEmailLogin');
  const password = useRef<MTextFieldHandle>(null);
  const captcha = useRef<CaptchaHandle>(null);
  const retries = useRef({ left: LIMIT_RETRY_TIME });
  const { busy, begin, setBusy } = useBusy();

  const signIn = async (values: SignInValues, headers: ExtraHeaders) => {
    await startSession(await AuthServices.signIn(values, headers));
    void addToGA({ screen: Route.SIGN_IN, data: { type: 'login' } });
  };

  const submit = async (values: SignInValues) => {
    if (!begin()) return;
    try {
      const isRefused = (failure: unknown) => failure === GOOGLE_CAPTCHA_ERROR;
      await withCaptcha(captcha.current, retries.current, isRefused, (token) =>
        signIn(values, { [HEADER_X_CAPTCHA_V3]: token }),
      );
    } catch (failure) {
      setBusy(false);
      if (failure !== GOOGLE_AUTH_REQUIRE) showFailure(failure);
      else {
        const onSubmit = (otp: string, token: string) => signIn(values, { otp, [HEADER_X_CAPTCHA_V3]: token });
        navigation.navigate(Route.GOOGLE_AUTHENTICATION, { isCaptcha: true, onSubmit });
      }
    }
    // Whoever refuses every token is asked less often from now on.
    retries.current = { left: LIMIT_RETRY_TIME - 1 };
  };

  const signInWith = async (provider: Provider) => {
    if (!begin()) return;
    const socialType = provider === 'Google' ? undefined : socialTypes[provider];
    try {
      await continueWith(provider, {}, (answer) => startSession(answer, socialType));
      void addToGA({ screen: Route.SIGN_IN, data: { type: `loginWith${provider}` } });
    } catch (failure) {
      if (!needsSecondFactor(failure)) showFailure(failure);
    }
    setBusy(false);
  };

  return (
    <Wrapper theme="dark" mode="modal" bgFull loading={busy}>
      <Form name={form} initialValues={{ email: lastEmail || undefined }} touchOnChange onSubmit={submit}>
        <View style={DoorStyle.header}>
          {route.params?.showBackButton === true && <ButtonBack containerStyle={SignInStyle.back} />}
          <MyLogo size={44} />
          <View style={SignInStyle.space} />
          <Text
            value="sign_up.title"
            style={DoorStyle.headerLink}
            onPress={() => {
              Keyboard.dismiss();
              navigation.navigate(Route.SIGN_UP);
            }}
          />
        </View>
        <View style={[DoorStyle.column, SignInStyle.content]}>
          <Text value="sign_in.welcome" role="heading" level={1} style={DoorStyle.title} />
          <Text value="sign_in.des" style={DoorStyle.des} />
          <EmailField
            form={form}
            name="email"
            returnKeyType="next"
            onSubmitEditing={() => (readForm(form).values.password ? submitForm(form) : password.current?.focus())}
            submitBehavior="submit"
            testID="loginEmail"
          />
          <Field
            form={form}
            name="password"
            component={TextField}
            inputStyle={DoorStyle.field}
            label="sign_in.password"
            validate={Validators.required}
            secureTextEntry
            autoCapitalize="none"
            autoComplete="current-password"
            returnKeyType="go"
            onSubmitEditing={() => submitForm(form)}
            inputTextStyle={{ ref: password }}
            testID="loginPassword"
          />
          <Link
            text="sign_in.forgot_my_password"
            onPress={() => navigation.navigate(Route.FORGOT_PASSWORD)}
            style={SignInStyle.forgot}
            containerStyle={SignInStyle.forgotPlace}
          />
        </View>
        <GoogleCaptcha ref={captcha} />
        <DoorPanel
          form={form}
          action="sign_in.title"
          testID="loginButton"
          caption="sign_in.instantly"
          minHeight={heightPanel}
          onProvider={signInWith}
        >
          <Text style={[DoorStyle.small, SignInStyle.terms]}>
            {t('sign_in.terms_conditions_des')}
            <Text
              value="sign_in.terms_conditions_link"
              style={[DoorStyle.small, DoorStyle.smallLink]}
              onPress={() => navigation.navigate(Route.PRIVACY)}
            />
          </Text>
        </DoorPanel>
      </Form>
    </Wrapper>
  );
}
