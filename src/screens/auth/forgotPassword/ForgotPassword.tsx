import { View } from 'react-native';
import { AuthServices, useBusy } from '../../../api';
import { Images } from '../../../assets/images';
import { FilledButton, HorizontalHeader, Text, Wrapper } from '../../../components';
import { Form, type FormName, setToast } from '../../../store';
import { Colors } from '../../../theme';
import { showFault } from '../failures';
import { DoorStyle } from '../parts/DoorStyle';
import { EmailField } from '../parts/EmailField';
import { ForgotPasswordStyle } from './ForgotPasswordStyle';

const form: FormName<{ email: string }> = 'FORGOT_PASSWORD_FORM';

/** Has a link mailed with which a new password can be chosen. */
export function ForgotPassword() {
  const { busy, begin, setBusy } = useBusy();

  const submit = async (values: { email: string }) => {
    if (!begin()) return;
    try {
      const message = await AuthServices.forgotPassword(values);
      setToast({ message, status: 'SUCCESS', duration: 3000, isPublic: true });
    } catch {
      showFault('common.error');
    }
    setBusy(false);
  };

  return (
    <Wrapper theme="dark" bgFull loading={busy}>
      <HorizontalHeader />
      <View style={[DoorStyle.column, ForgotPasswordStyle.content]}>
        <Text role="heading" level={1} value="forgot_password.title" style={DoorStyle.title} />
        <Text value="forgot_password.des" style={[DoorStyle.des, ForgotPasswordStyle.des]} />
        <Form name={form} touchOnChange onSubmit={submit}>
          <EmailField form={form} name="email" label="forgot_password.email" />
        </Form>
        <View style={ForgotPasswordStyle.space} />
        <FilledButton
          title="forgot_password.btn_send"
          icon={<Images.icArrowTopRight stroke={Colors.white} />}
          submits={form}
        />
      </View>
    </Wrapper>
  );
}
