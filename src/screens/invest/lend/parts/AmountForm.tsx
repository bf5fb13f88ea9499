import type BigNumber from 'bignumber.js';
import { Pressable, View } from 'react-native';
import type { OfferedPromotion } from '../../../../api';
import { NumberField, Text, Tooltips } from '../../../../components';
import { changeField, Field, useFormValue } from '../../../../store';
import { useWrapping } from '../../../../theme';
import { Utils, Validators } from '../../../../utils';
import { form } from '../../form';
import { covers, getTickets, isFlexible, type Term } from '../../terms';
import { amountError } from '../amount';
import { InvestStyle as styles } from '../InvestStyle';

interface AmountFormProps {
  term?: Term;
  promotion?: OfferedPromotion;
  balance?: BigNumber;
}

/** The lottery tickets that come with the amount. */
function Reward({ term, promotion }: Omit<AmountFormProps, 'balance'>) {
  const amount = useFormValue(form, 'amount') ?? '';
  const wrapping = useWrapping();
  if (!covers(promotion, term)) return null;
  const { tickets, max_ticket } = getTickets(amount, promotion);
  if (tickets === 0) return null;
  const { from_date, to_date, amount_per_ticket } = promotion;
  return (
    <View style={[styles.row, wrapping]}>
      <Tooltips
        label="invest.reward"
        labelStyle={styles.rowLabel}
        des="invest.reward_desc"
        desValues={{
          from_date: Utils.formatLocaleDate(from_date),
          to_date: Utils.formatLocaleDate(to_date),
          max_ticket,
          amount_per_ticket,
        }}
      />
      <Text value="invest.tickets" i18nParams={{ count: tickets }} style={styles.rowValue} />
    </View>
  );
}

/** How much to lend, and what limits it. */
export function AmountForm({ term, promotion, balance }: AmountFormProps) {
  const isFixed = term !== undefined && !isFlexible(term);
  const hasMax = isFixed && balance?.gt(0);
  const cap = promotion?.available_balance;
  const wrapping = useWrapping();
  return (
    <>
      <Text role="heading" value="invest.des" style={styles.question} />
      <View>
        <Field
          form={form}
          name="amount"
          component={NumberField}
          decimal={2}
          label="invest.amount"
          placeholder="0.0"
          validate={[Validators.required, (text: string) => amountError(text, term, balance)]}
          testID="investAmount"
        />
        {hasMax && (
          <Pressable
            role="button"
            hitSlop={6}
            onPress={() => changeField(form, 'amount', balance?.toFixed())}
            style={({ pressed }) => [styles.max, pressed && styles.pressed]}
          >
            <Text value="kit.max" style={styles.maxText} />
          </Pressable>
        )}
      </View>
      {isFixed && (
        <View style={[styles.row, styles.firstRow, wrapping]}>
          <Text value="invest.using_current_balance" style={styles.rowLabel} />
          <Text originalValue={Utils.formatDollars(balance)} style={styles.rowValue} />
        </View>
      )}
      {Boolean(cap) && (
        <View style={[styles.row, wrapping]}>
          <Text value="invest.new_money" style={styles.rowLabel} />
          <Tooltips
            label={Utils.formatDollars(cap)}
            labelStyle={[styles.rowValue, styles.promoted]}
            des="invest.balance_promotion_desc"
          />
        </View>
      )}
      <Reward term={term} promotion={promotion} />
    </>
  );
}
