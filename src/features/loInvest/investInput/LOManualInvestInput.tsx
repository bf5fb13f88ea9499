/*
 * Asks for an amount in a small form and passes it on, either to the caller's `onConfirm` or to
 * the confirmation screen of the loan. The cached profile gives the balance and the item gives the
 * most that fits; both feed the validator and the figures shown below the field. The amount stays
 * the text that was typed, so whoever receives it has to convert it.
 */
import { StyleSheet, View } from 'react-native';
import type { LoLoan } from '../../../api';
import { Images } from '../../../assets/images';
import { FilledButton } from '../../../components/buttons/filledButton';
import { Text } from '../../../components/display/text';
import { NumberField } from '../../../components/fields/numberField';
import { navigate } from '../../../navigation/navigationRef';
import { Field, Form, type FormName, useCached } from '../../../store';
import { FORM_INVEST } from '../../../tables';
import { Colors, fontFamily, MainHorizontal, readable } from '../../../theme';
import { Utils } from '../../../utils';
import { amountValidator, limitsOf, mostOf } from './amount';

const green = readable(Colors.lochinvar);
/** The buttons that lead into a loan: the green of loans, dark enough for white letters. */
export const investColors = [green, green] as const;

/**
 * Ties the form, its field and the button together: the button submits by this name, so all three
 * must use the same one.
 */
const form: FormName<{ your_amount: string }> = FORM_INVEST;

interface Shared {
  /** Closes the sheet in which it stands. */
  onClose?: () => void;
  /** Something to begin with. */
  default_amount?: string;
  isVisibleAvailableAmount?: boolean;
  /** In place of the rules for one loan. */
  validator?: (value: string) => ReturnType<ReturnType<typeof amountValidator>>;
}
/**
 * Leading on to the confirmation takes a whole loan, because the item travels along. With
 * `onConfirm` the available amount is enough.
 */
type LOManualInvestInputProps = Shared &
  (
    | { item: LoLoan; onConfirm?: undefined }
    | { item: Pick<LoLoan, 'available_amount'>; onConfirm: (amount: string) => void }
  );

/** How much goes into a loan. Without `onConfirm` it leads on to the confirmation. */
export function LOManualInvestInput(props: LOManualInvestInputProps) {
  const { item, onClose, default_amount, isVisibleAvailableAmount = true, validator, onConfirm } = props;
  // A balance that comes out as NaN is shown as '-' and limits nothing, since no amount compares
  // as greater than NaN.
  const balance = Utils.calculateAvailableBalance(useCached('profileInterest') ?? {});
  const most = mostOf(item.available_amount);
  // The keys serve as text keys of the labels too, and one of them picks the style of the balance.
  const figures = {
    'lo_manual_invest.available_investment': most,
    'common.available_balance': balance,
  };

  const submit = ({ your_amount }: { your_amount: string }) => {
    // Testing `props.onConfirm` itself narrows `props`, so that `props.item` is known to be a
    // whole loan in the other branch.
    if (props.onConfirm) props.onConfirm(your_amount);
    else navigate('LO_MANUAL_INVEST_CONFIRM', { item: { ...props.item, your_amount } });
    // Doesn't wait for what `onConfirm` started: the sheet closes right away, and the caller shows
    // the progress and the outcome.
    onClose?.();
  };

  // A validator from outside replaces the loan's rules altogether, the balance check included.
  // With 250 available and a balance of 100, an amount of 150 passes the first limit and fails the
  // second, provided it reaches the minimum.
  return (
    <Form name={form} initialValues={{ your_amount: default_amount ?? '' }} onSubmit={submit}>
      <View style={styles.content}>
        <Field
          form={form}
          name="your_amount"
          component={NumberField}
          decimal={2}
          label="lo_manual_invest.input_investment_amount"
          placeholder="0.0"
          validate={validator ?? amountValidator(most, balance)}
          errorValues={limitsOf(most)}
          testID="loInvestAmount"
        />
        {isVisibleAvailableAmount &&
          Object.entries(figures).map(([label, dollars]) => (
            <View key={label} style={styles.row}>
              <Text value={label} style={styles.label} />
              <Text
                originalValue={Number.isNaN(dollars) ? '-' : Utils.formatDollars(dollars)}
                style={[styles.value, label === 'common.available_balance' && styles.balance]}
              />
            </View>
          ))}
        <FilledButton
          title={onConfirm ? 'lo_manual_invest.btn_update' : 'lo_manual_invest.btn_investing'}
          icon={onConfirm ? undefined : <Images.icArrowTopRight width={14} height={14} fill={Colors.white} />}
          submits={form}
          colors={investColors}
          style={styles.button}
          testID="btnLoInvestAmount"
        />
      </View>
    </Form>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingTop: 10 },
  row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 16, marginTop: 12 },
  label: { flexShrink: 1, fontSize: 14, color: Colors.fuscousGray },
  value: { fontSize: 14, fontFamily: fontFamily.primary.medium, color: Colors.codGray },
  balance: { color: Colors.mariner },
  button: { marginVertical: 20 },
});
