import { OutlinedTextField, Picker } from '../../../components';
import { t } from '../../../i18n';
import { Field, type FormName } from '../../../store';
import { Validators } from '../../../utils';
import {
  type AccreditationOption,
  type Answers,
  answerOf,
  INCOME_TYPE,
  roleOf,
  VERIFIER_ROLE,
  type VerifierRole,
} from '../records';
import type { FormParams } from './params';

export interface VerifierValues {
  verifierRole: VerifierRole;
  verifierEmail: string;
}

const { required, checkEmail } = Validators;

/** The professional who is asked to confirm what somebody says of themselves. */
export const Verifier = ({ form }: { form: FormName<VerifierValues> }) => (
  <>
    <Field
      form={form}
      name="verifierRole"
      component={Picker}
      options={VERIFIER_ROLE}
      getLabelOption={(role) => t((role as VerifierRole).label)}
      isSearch={false}
      title="accreditation.income.verification_request.verifier_role"
      label="accreditation.income.verification_request.verifier_role"
      placeholder="accreditation.income.verification_request.verifier_role_placeholder"
      validate={required}
    />
    <Field
      form={form}
      name="verifierEmail"
      component={OutlinedTextField}
      label="accreditation.income.verification_request.verifier_email"
      placeholder="accreditation.income.verification_request.verifier_email_placeholder"
      keyboardType="email-address"
      autoCapitalize="none"
      validate={[required, checkEmail]}
    />
  </>
);

/** Who was asked the last time. */
export const formerVerifier = (accreditation: FormParams['accreditation']): Partial<VerifierValues> => ({
  verifierRole: roleOf(answerOf(accreditation, 'verifierRole')),
  verifierEmail: answerOf(accreditation, 'verifierEmail'),
});

export const verifierAnswers = ({ verifierRole, verifierEmail }: VerifierValues): Answers => ({
  verifierRole: verifierRole.value,
  verifierEmail,
});

export const needsVerifier = ({ value }: AccreditationOption) => value === INCOME_TYPE.VERIFICATION_REQUEST;
