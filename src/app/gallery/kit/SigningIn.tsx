/*
 * Shows the fields for signing in on a dark ground: empty, filled, and touched with an error, plus
 * a code input whose result is dropped.
 */
import { InputOTP, TextField } from '../../../components';
import { Group } from '../widgets/Group';

export const SigningIn = () => (
  <Group name="Signing in" isDark>
    <TextField label="sign_in.email" value="" />
    <TextField label="sign_in.email" value="ada@example.com" />
    <TextField
      label="sign_in.password"
      value="secret"
      secureTextEntry
      meta={{ touched: true, error: 'validator.required' }}
    />
    <InputOTP getOtp={() => undefined} />
  </Group>
);
