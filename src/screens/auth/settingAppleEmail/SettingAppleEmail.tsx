/*
 * Lets somebody add the e-mail address and name that their social account left out, or skip that.
 * Submitting checks the address first, then sends the order through `useOrder`, and judges success
 * by the outcome together with a freshly read profile. Success and skipping both end in `goOn`,
 * which leads to the biometry offer or straight to the `onNavigate` that the route brought along.
 */
import { View } from 'react-native';
import { AuthServices, EMAIL_VERIFIED_VALID, type Order, SignUpServices, useOrder } from '../../../api';
import { askAlert, FilledButton, HorizontalHeader, Text, TextField, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { Field, Form, type FormName, setToast } from '../../../store';
import { NavigationEnumTypes as Route, SOCIAL_TYPE_APPLE } from '../../../tables';
import { Validators } from '../../../utils';
import { ForgotPasswordStyle } from '../forgotPassword/ForgotPasswordStyle';
import { DoorStyle } from '../parts/DoorStyle';
import { EmailField } from '../parts/EmailField';
import { SettingAppleEmailStyle } from './SettingAppleEmailStyle';

interface Values {
  Email: string;
  UserName: string;
}

/**
 * Joins the form, its fields and the send button, which stands outside `Form` and submits it by
 * this name.
 */
const form: FormName<Values> = 'FORM_SETTING_APPLE_EMAIL';

interface Params {
  biometryType?: string;
  onNavigate: () => void;
  socialType: number;
}

/** The request that keeps them, once the address looks as if it could be reached. */
async function orderOf({ Email, UserName }: Values): Promise<Order> {
  // Built before the check because a failed check reports this order's `url`; building it here
  // does not return it for sending yet.
  const order = SignUpServices.complete({ Email, UserName });
  const verdict = await AuthServices.emailVerified(Email);
  // Thrown in the shape of a failed request, with `url` and `data`, rather than as an `Error`. No
  // order is returned then.
  if (verdict !== EMAIL_VERIFIED_VALID) throw { url: order.url, data: { message: 'validator.email_not_exist' } };
  return order;
}

/** Asks for the e-mail address and name that a Facebook or Apple account did not tell. */
export function SettingAppleEmail({ navigation, route }: ScreenProps<Params>) {
  const { biometryType, onNavigate, socialType } = route.params;
  const { busy, send } = useOrder();

  // Biometry comes first where the device has it, and `onNavigate` is handed on for that screen to
  // call. Without a `biometryType` it is called here.
  const goOn = () => {
    if (biometryType) navigation.navigate(Route.SETTING_BIOMETRY_LOGIN, { biometryType, onNavigate });
    else onNavigate();
  };

  const submit = (values: Values) => {
    navigation.setParams({ logUserAction: 'sign_up_facebook_update_email' });
    // `send` gets a function and not a finished order, so the address check is part of what it
    // runs.
    return send(
      () => orderOf(values),
      async (outcome) => {
        // After a refusal the profile is not read, and a failed read counts as no profile. If the
        // answer was lost but the profile already has the address typed, that is a success; with
        // the old address or no profile it is a failure. An outcome of `done` succeeds even when
        // this read fails.
        const profile = outcome.result !== 'refused' && (await AuthServices.getUserProfile().catch(() => undefined));
        // An answer can get lost on its way: the profile knows then.
        if (outcome.result !== 'done' && (!profile || profile.Email !== values.Email)) {
          setToast({ message: outcome.message, isPublic: true });
          return;
        }
        // The alert can't be dismissed otherwise, so its button is the way on after a success.
        const buttons = [{ text: 'common.button.ok', onPress: goOn }];
        void askAlert({ des: 'setting_apple_email.success_des', buttons, cancelable: false, isPublic: true });
      },
    );
  };

  return (
    <Wrapper theme="dark" bgFull loading={busy}>
      <HorizontalHeader />
      <View style={[DoorStyle.column, ForgotPasswordStyle.content]}>
        <Text role="heading" level={1} value="setting_apple_email.title" style={DoorStyle.title} />
        <Text
          value="setting_apple_email.des"
          i18nParams={{ login_type: socialType === SOCIAL_TYPE_APPLE ? 'Apple ID' : 'Facebook' }}
          style={[DoorStyle.des, ForgotPasswordStyle.des]}
        />
        <Form name={form} onSubmit={submit}>
          <EmailField form={form} name="Email" label="forgot_password.email" />
          <Field
            form={form}
            name="UserName"
            component={TextField}
            inputStyle={DoorStyle.field}
            label="setting_apple_email.field_user_name"
            placeholder={t('setting_apple_email.field_user_name_des')}
            validate={Validators.required}
            autoCapitalize="none"
          />
        </Form>
        <View style={ForgotPasswordStyle.space} />
        <FilledButton title="setting_apple_email.btn_send" submits={form} style={SettingAppleEmailStyle.send} />
        <FilledButton
          title="setting_apple_email.btn_skip"
          colors={['#CBC8C8']}
          titleStyle={SettingAppleEmailStyle.skip}
          onPress={goOn}
        />
      </View>
    </Wrapper>
  );
}
