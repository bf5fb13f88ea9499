import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Loaded } from '../../../api';
import { Link, MaxButtonField, NumberField, TransferSwitch } from '../../../components';
import { ShortFormStyles as styles } from '../../../features';
import { changeField, Field, type FormName } from '../../../store';
import { Utils, Validators } from '../../../utils';
import { InfoRow } from './InfoRow';

/** What is said on real and on demo money: into a position, and out of it. */
const texts = {
  live: {
    usd: 'short_selling_transfer.usd_balance',
    short: 'short_selling_transfer.short_selling_balance',
    desc: ['short_selling_transfer.desc', 'short_selling_transfer.desc_1'],
    available: ['short_selling_transfer.available_balance', 'short_selling_transfer.available_short_selling_balance'],
  },
  demo: {
    usd: 'short_selling_transfer.usd_demo_balance',
    short: 'short_selling_transfer.short_selling_demo_balance',
    desc: ['short_selling_transfer.demo_desc', 'short_selling_transfer.demo_desc_1'],
    available: [
      'short_selling_transfer.available_demo_balance',
      'short_selling_transfer.available_short_selling_demo_balance',
    ],
  },
} as const;
const textsOf = (isTrial: boolean) => texts[isTrial ? 'demo' : 'live'];

/** What the head of the page says: a text key. */
export const transferDesc = (isTrial: boolean, isInto: boolean) => textsOf(isTrial).desc[isInto ? 0 : 1];

interface TransferFieldsProps {
  form: FormName<{ amount: string }>;
  isTrial: boolean;
  /** From the dollars into the position, or back. */
  isInto: boolean;
  /** Empties the amount, too. */
  onSwitch: (isInto: boolean) => void;
  dollars: Loaded<number>;
  /** The collateral coins that can be taken out, once that is known. */
  free?: number;
  /** The collateral's. */
  symbol: string;
  /** Stands above the amount. */
  children?: ReactNode;
}

/** Which way money goes, and how much of it. */
export function TransferFields(props: TransferFieldsProps) {
  const { form, isTrial, isInto, onSwitch, dollars, free, children } = props;
  const { usd, short, available } = textsOf(isTrial);
  const symbol = isInto ? 'USD' : props.symbol;
  const most = isInto ? dollars.data : free;
  const mostText = most === undefined ? '---' : `${Utils.formatMoneyByLocale(Math.max(most, 0))} ${symbol}`;
  return (
    <>
      <TransferSwitch fromValue={usd} toValue={short} value={isInto} onSwitchChange={() => onSwitch(!isInto)} />
      <View style={styles.group}>
        {children}
        <Field
          form={form}
          name="amount"
          component={NumberField}
          label="common.amount"
          placeholder="0.0"
          decimal={2}
          validate={[Validators.required, Validators.maxValue(most ?? 0)]}
          errorValues={{ max: mostText }}
          renderRightAccessory={() => (
            <MaxButtonField
              symbol={symbol}
              hideMaxButton={!most}
              onFillMax={() => changeField(form, 'amount', Utils.formatCurrency(most, 2, false))}
            />
          )}
          testID="transferAmount"
        />
        <InfoRow label={available[isInto ? 0 : 1]} value={mostText} />
        {isInto && dollars.failed && most === undefined && (
          <Link text="common.button.try_again" onPress={() => void dollars.reload()} />
        )}
      </View>
    </>
  );
}
