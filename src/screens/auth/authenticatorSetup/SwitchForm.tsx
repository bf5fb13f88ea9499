import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import type { Order } from '../../../api';
import { FilledButton, OutlinedTextField } from '../../../components';
import { Field, Form, type FormName, useAccount } from '../../../store';
import { Validators } from '../../../utils';
import { showFault } from '../failures';
import { AuthenticatorStyle as styles } from './AuthenticatorStyle';
import { type SwitchValues, switchOrder } from './authenticator';
import { Proof, type SocialProof } from './Proof';

interface SwitchFormProps {
  name: FormName<SwitchValues>;
  method: 'POST' | 'DELETE';
  send: (order: Order) => void;
  children?: ReactNode;
}

const digits = (text: string) => text.replace(/\D/g, '').slice(0, 6);

/** Who somebody is, and what their authenticator shows: both are needed to switch it on or off. */
export function SwitchForm({ name, method, send, children }: SwitchFormProps) {
  const loginType = useAccount('loginType');
  const [proof, setProof] = useState<SocialProof>();
  const submit = (values: SwitchValues) => {
    const order = switchOrder(method, values, proof?.token, loginType);
    if (order) send(order);
    else showFault('security.google_auth_invalid_token');
  };
  return (
    <Form name={name} touchOnChange onSubmit={submit}>
      {children}
      <View style={styles.fields}>
        <Proof form={name} loginType={loginType} proof={proof} onProof={setProof} />
        <Field
          form={name}
          name="otp"
          component={OutlinedTextField}
          label="security.google_auth_code"
          validate={Validators.required}
          formatText={digits}
          keyboardType="number-pad"
          autoComplete="one-time-code"
        />
      </View>
      <View style={styles.space} />
      <FilledButton title="common.button.submit" submits={name} style={styles.button} />
    </Form>
  );
}
