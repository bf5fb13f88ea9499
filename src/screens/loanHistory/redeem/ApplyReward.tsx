/*
 * Redeems a typed amount of STAR for a loan or for a term deposit. The reward from the route goes
 * through limitOf, which gives the balance in the heading and the limit that the validators get.
 * LoanForm hands the typed text to orderOf, and isInvestHistory decides there which service takes
 * it.
 */
import { BorrowServices, type Order, type RewardUser, TermDepositOrders } from '../../../api';
import { NumberField, Text } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { Field, type FormName, useFormValue } from '../../../store';
import { Validators } from '../../../utils';
import { type AmountValues, LoanForm } from '../parts/LoanForm';
import { LoanFormStyle as styles } from '../parts/LoanFormStyle';
import { limitOf } from './limitOf';

interface RewardParams {
  /** Of a loan, or of a term deposit. */
  id: number | string;
  /**
   * Without a reward both balance and limit are 0, which is below the least amount of 0.01.
   */
  reward?: RewardUser | null;
  isInvestHistory?: boolean;
}

const form: FormName<AmountValues> = 'APPLY_REWARD_FORM';
const least = 0.01;

/**
 * The form keeps text, so the amount becomes a number here, at the last step before the service.
 */
const orderOf = ({ id, isInvestHistory }: RewardParams, amount: string): Order =>
  isInvestHistory ? TermDepositOrders.redeem(id, Number(amount)) : BorrowServices.redeem(id, Number(amount));

/** STAR for a better rate. */
export function ApplyReward({ navigation, route }: ScreenProps<RewardParams>) {
  const { reward, isInvestHistory } = route.params;
  // A balance of 5 with a borrow_max_rate of 3 gives a limit of 3; a balance of 2 gives 2.
  const { balance, limit } = limitOf(reward);
  // Followed while it is typed, because the note at the end repeats it. An empty field makes
  // Number(amount) 0 or NaN, neither of which is above 0, so the note stays away.
  const amount = useFormValue(form, 'amount');
  return (
    <LoanForm
      form={form}
      title="redeem_star.title"
      action="common.button.redeem"
      order={(typed) => orderOf(route.params, typed)}
      navigation={navigation}
    >
      <Text originalValue={t('redeem_star.header', { balance })} style={styles.headerText} />
      <Text originalValue={t('redeem_star.description', { star: limit })} style={styles.text} />
      <Field
        form={form}
        name="amount"
        component={NumberField}
        label="redeem_star.amount_label"
        placeholder="0.0"
        validate={[Validators.required, Validators.minValue(least), Validators.maxValue(limit)]}
        errorValues={{ min: least, max: limit }}
        renderRightAccessory={() => <Text originalValue="STAR" style={styles.unit} />}
      />
      {/* Who lends wants no lower rate, and gets none. */}
      {!isInvestHistory && Number(amount) > 0 && (
        <Text originalValue={t('redeem_star.note', { amount })} style={styles.text} />
      )}
    </LoanForm>
  );
}
