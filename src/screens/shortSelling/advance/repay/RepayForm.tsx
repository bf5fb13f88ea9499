import BigNumber from 'bignumber.js';
import { View } from 'react-native';
import type { CollateralPair } from '../../../../api';
import { MaxButtonField, NumberField, Text } from '../../../../components';
import { ShortFormStyles as styles, useFormDefaults, usePriceDefaults } from '../../../../features';
import { changeField, Field, type FormName, useFormValue } from '../../../../store';
import { Utils } from '../../../../utils';
import { InfoRow } from '../../parts/InfoRow';
import { NewPrices } from '../../parts/NewPrices';
import { stopPriceOf } from '../../parts/stopPriceOf';
import {
  amountError,
  costOf,
  mostOf,
  type Prices,
  pairAfter,
  type RepayValues,
  SOURCE,
  type Source,
  splitOf,
} from './rules';

interface RepayFormProps {
  form: FormName<RepayValues>;
  pair: CollateralPair;
  prices: Prices;
  source: Source;
  /** The borrowed coins that can be paid for. */
  funds: BigNumber;
  isTrial: boolean;
}

/** How many coins are repaid, how they are used, and at which prices the rest closes by itself. */
export function RepayForm({ form, pair, prices, source, funds, isTrial }: RepayFormProps) {
  const most = mostOf(pair, funds);
  useFormDefaults(form, `${pair.ID} ${isTrial} ${source}`, { amount: most });
  const amount = useFormValue(form, 'amount') ?? '';
  const symbol = pair.BorrowCollateral.Symbol;
  const isByPair = source === SOURCE.PAIR_BALANCE;
  const inCoins = (value: BigNumber.Value) => Utils.formatCoins(value, symbol, 8);
  const inCollateral = (value: BigNumber) =>
    `${Utils.formatMoneyByLocale(value.dp(2, BigNumber.ROUND_HALF_UP))} ${pair.Collateral.Symbol}`;
  // What it buys is cut to whole units: counted back, it would be a cent less.
  const balance = new BigNumber(Utils.collateralAmount(pair.CollateralBalance));

  const split = splitOf(pair, amount);
  const after = pairAfter(pair, amount, isByPair ? costOf(prices, split.total) : undefined);
  usePriceDefaults(form, `${pair.ID} ${isTrial}`, {
    stopPrice: stopPriceOf(pair, after, prices.collateral, prices.borrow),
    profitPrice: pair.ProfitPrice,
  });
  const balanceLabel = isTrial ? 'short_selling.short_selling_demo_balance' : 'short_selling.short_selling_balance';
  return (
    <>
      <View style={styles.group}>
        <Field
          form={form}
          name="amount"
          component={NumberField}
          label="common.amount"
          placeholder="0.0"
          decimal={8}
          validate={(typed) => amountError(typed, pair, prices, funds, source)}
          renderRightAccessory={() => (
            <MaxButtonField symbol={symbol} onFillMax={() => changeField(form, 'amount', most)} />
          )}
          testID="repayAmount"
        />
        {isByPair ? (
          <InfoRow
            label={balanceLabel}
            value={funds.gt(0) ? `${inCollateral(balance)} ~ ${inCoins(funds)}` : `0 ${pair.Collateral.Symbol}`}
          />
        ) : (
          <InfoRow label="short_selling_repayment.collateral_balance" value={inCoins(funds)} />
        )}
        <InfoRow
          label="short_selling_repayment.crypto_borrowed"
          value={inCoins(Utils.collateralAmount(pair.BorrowBalance))}
        />
      </View>
      {Number(amount) > 0 && (
        <View style={styles.group}>
          <Text role="heading" value="short_selling_repayment.payment_detail_title" style={styles.settingTitle} />
          <InfoRow label="short_selling_repayment.interest" value={inCoins(split.paidInterest)} />
          <InfoRow label="short_selling_repayment.fee" value={inCoins(split.paidFee)} />
          <InfoRow label="short_selling_repayment.principle" value={inCoins(split.paidPrinciple)} />
          <InfoRow
            label="short_selling_repayment.total"
            value={
              isByPair ? `${inCoins(split.total)} ~ ${inCollateral(costOf(prices, split.total))}` : inCoins(split.total)
            }
          />
        </View>
      )}
      {Number(amount) > 0 && split.left > 0 && (
        <NewPrices
          reason="short_selling_repayment.setting_desc"
          form={form}
          pair={after}
          collateralPrice={prices.collateral}
          borrowCollateralPrice={prices.borrow}
        />
      )}
    </>
  );
}
