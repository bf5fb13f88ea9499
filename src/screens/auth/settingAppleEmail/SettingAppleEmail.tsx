import { View } from 'react-native';
import { AuthServices, EMAIL_VERIFIED_VALID, fetchTool } from '../../../api';
import { FilledButton, HorizontalHeader, Text, TextField, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/screen';
import { t } from '../../../i18n';
import { Field, Form, setAlert, setToast, store, submitForm } from '../../../store';
import { NavigationEnumTypes as Route, SOCIAL_TYPE_APPLE } from '../../../tables';
import { Validators } from '../../../utils';
import { ForgotPasswordStyle } from '../forgotPassword/ForgotPasswordStyle';
import { DoorStyle } from '../parts/DoorStyle';
import { useBusy } from '../parts/useBusy';
import { SettingAppleEmailStyle } from './SettingAppleEmailStyle';

const form = 'FORM_SETTING_APPLE_EMAIL';

interface Params {
  biometryType?: string;
  onNavigate: () => void;
  socialType: number;
}

/** The server's own words, else the failure's. */
function messageOf(failure: unknown): string {
  const { data, message } = (failure ?? {}) as { data?: { Error?: { Message?: string } } | null; message?: string };
  return data?.Error?.Message || message || 'common.error';
}

async function save({ Email, UserName }: Record<string, string>) {
  const verdict = await AuthServices.emailVerified(Email ?? '');
  if (verdict !== EMAIL_VERIFIED_VALID) throw new Error('validator.email_not_exist');
  await fetchTool.post('api/auth/update-username', { Email, UserName });
  await AuthServices.getUserProfile();
}

/** Asks for the e-mail address and name that a Facebook or Apple account did not tell. */
export function SettingAppleEmail({ navigation, route }: ScreenProps<Params>) {
  const { biometryType, onNavigate, socialType } = route.params;
  const { busy, begin, setBusy } = useBusy();

  const goOn = () => {
    if (biometryType) navigation.navigate(Route.SETTING_BIOMETRY_LOGIN, { biometryType, onNavigate });
    else onNavigate();
  };

  const submit = async (values: Record<string, string>) => {
    if (!begin()) return;
    navigation.setParams({ logUserAction: 'sign_up_facebook_update_email' });
    try {
      await save(values);
      const button = { text: 'common.button.ok', onPress: goOn };
      store.dispatch(setAlert(undefined, 'setting_apple_email.success_des', [button], false));
    } catch (failure) {
      store.dispatch(setToast({ message: messageOf(failure) }));
    }
    setBusy(false);
  };

  return (
    <Wrapper theme="dark" bgFull loading={busy}>
      <HorizontalHeader />
      <View style={[DoorStyle.column, ForgotPasswordStyle.content]}>
        <Text role="heading" value="setting_apple_email.title" style={DoorStyle.title} />
        <Text
          value="setting_apple_email.des"
          i18nParams={{ login_type: socialType === SOCIAL_TYPE_APPLE ? 'Apple ID' : 'Facebook' }}
          style={[DoorStyle.des, ForgotPasswordStyle.des]}
        />
        <Form name={form} onSubmit={submit}>
          <Field
            name="Email"
            component={TextField}
            inputStyle={DoorStyle.field}
            label="forgot_password.email"
            validate={[Validators.required, Validators.checkEmail]}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="email"
            keyboardType="email-address"
          />
          <Field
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
        <FilledButton
          title="setting_apple_email.btn_send"
          onPress={() => submitForm(form)}
          style={SettingAppleEmailStyle.send}
        />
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
