import { OutlinedTextField } from '../../../components';
import { Field } from '../../../store';
import { Validators } from '../../../utils';
import { WITHDRAW_FIAT_FORM as form } from './values';

/** Who gets a payment by Zelle. */
export const Zelle = () => (
  <>
    <Field
      form={form}
      name="Recipient"
      component={OutlinedTextField}
      label="withdraw_fiat.recipient_email"
      validate={[Validators.required, Validators.checkEmail]}
      inputMode="email"
      autoCapitalize="none"
      autoCorrect={false}
    />
    <Field
      form={form}
      name="FullName"
      component={OutlinedTextField}
      label="withdraw_fiat.full_name"
      validate={Validators.required}
      autoCapitalize="words"
    />
  </>
);
