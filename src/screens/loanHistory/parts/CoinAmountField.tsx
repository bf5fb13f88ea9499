import { MaxButtonField, NumberField } from '../../../components';
import { changeField, Field, type FormName, type Validator } from '../../../store';
import { type Amount, Utils, Validators } from '../../../utils';
import type { AmountValues } from './LoanForm';

interface CoinAmountFieldProps {
  form: FormName<AmountValues>;
  symbol?: string;
  /** The most that can be moved, and the least, in units of 10^-8. */
  most: Amount;
  least?: string;
  decimals?: number;
  /** Whether there has to be an amount at all, or one above 0. */
  required?: Validator<string, AmountValues>;
}

/** How many coins: with a button that fills in all that can be moved. */
export function CoinAmountField(props: CoinAmountFieldProps) {
  const { form, symbol, most, least, decimals = 4, required = Validators.required } = props;
  const max = Utils.formatCollateralAmountDisplay(most, decimals);
  const inCoins = (amount = '') => `${amount} ${symbol ?? ''}`.trim();
  return (
    <Field
      form={form}
      name="amount"
      component={NumberField}
      label="common.amount"
      decimal={decimals}
      validate={[required, Validators.minValue(least), Validators.maxValue(max)]}
      errorValues={{ min: inCoins(least), max: inCoins(max) }}
      renderRightAccessory={() => (
        <MaxButtonField
          symbol={symbol}
          // The form holds what can be typed: no commas.
          onFillMax={() => changeField(form, 'amount', Utils.formatCurrency(max, decimals, false))}
        />
      )}
    />
  );
}
