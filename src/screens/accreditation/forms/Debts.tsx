import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CheckBoxCustom, NumberField, OutlinedTextField, RadioButton, Text } from '../../../components';
import { t } from '../../../i18n';
import { Field, type FormName } from '../../../store';
import { Utils, Validators } from '../../../utils';
import { type Answers, answerOf } from '../records';
import { FormStyle as styles } from './FormStyle';
import type { FormParams } from './params';

export interface DebtValues {
  ssn: string;
  agreement: boolean;
  totalDebt: string;
}

const { required, normalizeSSN } = Validators;
const texts = 'accreditation.assets.verification_request';

interface DebtsProps {
  form: FormName<DebtValues>;
  /** Whether they have a Social Security Number. */
  hasNumber: boolean;
  onAnswer: (hasNumber: boolean) => void;
  /** Takes the credit report of those who have none. */
  report: ReactNode;
}

/** What somebody owes: looked up by their Social Security Number, or told and proved. */
export const Debts = ({ form, hasNumber, onAnswer, report }: DebtsProps) => (
  <View style={styles.block}>
    <Text role="heading" value={`${texts}.ssn_question`} style={styles.heading} />
    <View role="radiogroup" aria-label={t(`${texts}.ssn_question`)} style={styles.choices}>
      <RadioButton id={true} value={hasNumber} onPress={() => onAnswer(true)} label="common.button.yes" />
      <RadioButton id={false} value={hasNumber} onPress={() => onAnswer(false)} label="common.button.no" />
    </View>
    {hasNumber ? (
      <>
        <Field
          form={form}
          name="ssn"
          component={OutlinedTextField}
          label={`${texts}.ssn`}
          title={`${texts}.ssn_helper`}
          placeholder="XXX-XX-XXXX"
          keyboardType="number-pad"
          maxLength={11}
          formatText={normalizeSSN}
          autoComplete="off"
          validate={required}
        />
        <Field
          form={form}
          name="agreement"
          component={CheckBoxCustom}
          label={`${texts}.ssn_agreement`}
          containerStyle={styles.agreement}
          validate={(isTicked) => !isTicked && 'validator.required'}
        />
      </>
    ) : (
      <>
        <Field
          form={form}
          name="totalDebt"
          component={NumberField}
          label={`${texts}.total_debt`}
          title={`${texts}.ssn_helper`}
          placeholder={t(`${texts}.total_debt_placeholder`)}
          renderRightAccessory={() => <Text originalValue="USD" style={styles.currency} />}
          validate={required}
        />
        <View style={styles.section}>
          <Text role="heading" value={`${texts}.credit_report`} style={styles.heading} />
          <Text value={`${texts}.credit_report_desc`} style={styles.text} />
          {report}
        </View>
      </>
    )}
  </View>
);

/** What they said the last time. A yes counts only if it was given. */
export function formerDebts(accreditation: FormParams['accreditation']): Partial<DebtValues> {
  return {
    ssn: normalizeSSN(Utils.knownTaxNumber(answerOf(accreditation, 'ssn'))),
    agreement: answerOf(accreditation, 'agreement') === 'true',
    totalDebt: answerOf(accreditation, 'totalDebt'),
  };
}

export const debtAnswers = ({ ssn, totalDebt }: DebtValues, hasNumber: boolean, creditReport?: string): Answers =>
  hasNumber ? { ssn, agreement: 'true' } : { totalDebt, photoCreditReport: creditReport };
