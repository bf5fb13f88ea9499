import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { GoogleCaptcha, MyLogo, RadioButton, Text, TextField, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { Field, Form, type FormName } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Validators } from '../../../utils';
import { showFault } from '../failures';
import { DoorPanel } from '../parts/DoorPanel';
import { DoorStyle } from '../parts/DoorStyle';
import { EmailField } from '../parts/EmailField';
import { heightPanel, SignUpStyle } from './SignUpStyle';
import { type SignUpForm, useSignUp } from './useSignUp';

const form: FormName<SignUpForm> = 'SIGN_UP_FORM';
const ticked = 'isAgreeTerm';

/** Opens an account, with an e-mail address and a password or with an account elsewhere. */
export function SignUp({ navigation }: ScreenProps) {
  const { busy, captcha, signUp, signUpWith } = useSignUp(navigation);
  const [agreed, setAgreed] = useState('');
  const agree = () => setAgreed(ticked);
  const submit = (values: SignUpForm) => (agreed ? signUp(values) : showFault('sign_up.error_tick_agree'));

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
