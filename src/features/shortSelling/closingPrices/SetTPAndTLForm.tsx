/*
 * Lets the customer set the two prices at which a short position closes by itself, and shows what
 * closing there would bring. The outer component works out the bounds from the pair and the
 * current prices and gives them to two copies of one price block. Each block reads its text from
 * the form store and writes it back there, whether it was typed, filled with the maximum or chosen
 * as a step. The step bar and the expected result are derived from that text on each render, so
 * there is no second state to keep in line.
 */
import BigNumber from 'bignumber.js';
import { StyleSheet, View } from 'react-native';
import { MaxButtonField, NumberField, Text, Tooltips } from '../../../components';
import { type TextKey, t } from '../../../i18n';
import { changeField, Field, type FormName, useFormValue } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { type Amount, type ShortSellingPair, Utils, Validators } from '../../../utils';
import { ProgressSelect } from './ProgressSelect';

/** When a position closes by itself. An empty text is no price. */
export interface ClosingPrices {
  /**
   * May stay empty; the form requires the stop price but not this one.
   */
  profitPrice: string;
  stopPrice: string;
}

/** A pair, or an order that is one of its own. */
type PricedPair = ShortSellingPair & { Collateral: { Symbol?: string } };

interface SetTPAndTLFormProps {
  /** Its fields `profitPrice` and `stopPrice`. */
  form: FormName<ClosingPrices>;
  /** As it will be once the form has gone through. */
  pair: PricedPair;
  collateralPrice: number;
  borrowCollateralPrice: number;
  /** Coins that are added to the debt. */
  borrowAmount?: Amount;
  /** Of the borrowed coin, where a position is opened at another price. */
  marketPrice?: number;
}

/** Dollars and cents, never more than there are. */
const cut = (price: number) => new BigNumber(price).dp(2, BigNumber.ROUND_DOWN);
/**
 * A price under one cent is cut to zero and becomes an empty text, as does 0 itself. That is how
 * pressing a chosen step again clears the field.
 */
const filled = (price: number) => (cut(price).gt(0) ? cut(price).toFixed() : '');
/** How much of the highest price this is, in percent. */
const shareOf = (price: string, highest: number) =>
  new BigNumber(price || 0).div(highest).dp(2, BigNumber.ROUND_HALF_UP).times(100).toNumber();

interface PriceProps extends Pick<SetTPAndTLFormProps, 'form'> {
  name: keyof ClosingPrices;
  label: TextKey;
  desc: TextKey;
  symbol: string;
  /**
   * Both bounds are used as they come for the steps and the texts; the rule for the highest one
   * works with its cut value.
   */
  lowest: number;
  highest: number;
  decimals: number;
  isRequired?: boolean;
  color: string;
  textColor: string;
  result: TextKey;
  /** What closing at a price brings. */
  resultOf: (price: string) => number;
}

/**
 * One price with its bounds, field, steps and result. It keeps no state of its own: filling
 * changes the form, and the new text comes back through `useFormValue`.
 */
function Price(props: PriceProps) {
  const { form, name, label, symbol, lowest, highest, isRequired = false, color, textColor, result, resultOf } = props;
  const price = useFormValue(form, name) ?? '';
  // A bound or result that isn't a finite number shows as dashes.
  const priceText = (value: number) =>
    Number.isFinite(value) ? `${Utils.formatMoneyByLocale(value)} ${symbol}` : '---';
  // The same texts stand above the field and go into its error messages, so a refusal names the
  // bounds the customer sees.
  const limits = { min: priceText(lowest), max: priceText(highest) };
  const fill = (value: number) => changeField(form, name, filled(value));
  // The highest price is cut to cents here just as it is when filled in, so the maximum button
  // can't produce a price that its own rule refuses. With a bound of 90,909.0909 the limit is
  // 90,909.09. The filter takes out the `false` left where the price is optional.
  const rules = [
    isRequired && Validators.requiredAmount,
    Validators.minValue(lowest),
    Validators.maxValue(cut(highest).toNumber()),
  ].filter((rule) => rule !== false);
  // Cutting makes a filled price slightly less than its share, and `shareOf` evens that out by
  // rounding to whole percents: 75% of 90,909.0909 is filled in as 68181.81, which comes back as
  // 75 and marks the step. An empty price with a highest of 0 gives NaN, which colours no step.
  return (
    <View style={styles.price}>
      <Tooltips label={label} labelStyle={styles.label} des={props.desc} btnStyle={styles.labelRow} />
      <View style={styles.range}>
        <Text originalValue={limits.min} style={styles.limit} />
        <Text originalValue={limits.max} style={styles.limit} />
      </View>
      <Field
        form={form}
        name={name}
        component={NumberField}
        decimal={props.decimals}
        placeholder="0.0"
        aria-label={t(label)}
        validate={rules}
        errorValues={limits}
        renderRightAccessory={() => <MaxButtonField symbol={symbol} onFillMax={() => fill(highest)} />}
        testID={name}
      />
      <ProgressSelect
        label={t(label)}
        value={shareOf(price, highest)}
        onChange={(fraction) => fill(new BigNumber(highest).times(fraction).toNumber())}
        color={color}
        textColor={textColor}
      />
      <Text style={[styles.result, { color: textColor }]}>
        {t(result)}
        {priceText(resultOf(price))}
      </Text>
    </View>
  );
}

/** At which prices a short position closes by itself, and what that would bring. */
export function SetTPAndTLForm(props: SetTPAndTLFormProps) {
  const { form, pair, collateralPrice, borrowCollateralPrice, borrowAmount = 0, marketPrice } = props;
  // The market price goes in where one is given; a missing one or 0 falls back to
  // `borrowCollateralPrice`. For 0.01 coins borrowed at 50,000, a stop at 60,000 brings -100.
  const resultOf = (price: string) =>
    Utils.calculateExpectedLoss(pair, collateralPrice, marketPrice || borrowCollateralPrice, borrowAmount, price);
  const common = { form, symbol: pair.Collateral.Symbol ?? '', resultOf };
  // Computed once, because it is both the upper bound of the stop price and, when it is exactly 0,
  // the reason for the notice above the fields.
  const highestStop = Utils.calculateMaxStopPrice(pair, collateralPrice, borrowCollateralPrice, borrowAmount);
  // The profit price ranges from 0 up to its maximum. The stop price has a computed bound at both
  // ends and is the one that must be filled in.
  return (
    <View style={styles.prices}>
      {highestStop === 0 && <Text value="short_selling.too_cheap" style={styles.tooCheap} />}
      <Price
        {...common}
        name="profitPrice"
        label="short_selling.take_profit"
        desc="short_selling.take_profit_desc"
        lowest={0}
        highest={Utils.calculateMaxProfitPrice(pair, collateralPrice, borrowCollateralPrice, marketPrice)}
        decimals={2}
        color={Colors.oceanGreen1}
        textColor="#1F7A5E"
        result="short_selling.expected_profit"
      />
      <Price
        {...common}
        name="stopPrice"
        label="short_selling.stop_loss"
        desc="short_selling.stop_loss_desc"
        lowest={Utils.calculateMinStopPrice(pair, collateralPrice, borrowCollateralPrice)}
        highest={highestStop}
        decimals={4}
        isRequired
        color={Colors.alizarinCrimson}
        textColor="#C31D2F"
        result="short_selling.expected_loss"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  prices: { rowGap: 18, marginTop: 14 },
  price: { rowGap: 4 },
  labelRow: { alignSelf: 'flex-start', minHeight: 24 },
  label: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 20, color: Colors.primary },
  range: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
  limit: { flexShrink: 1, fontSize: 12, lineHeight: 17, color: Colors.fuscousGray },
  tooCheap: { fontFamily: fontFamily.primary.medium, fontSize: 13, lineHeight: 19, color: '#9A5B00' },
  result: { fontFamily: fontFamily.primary.medium, fontSize: 13, lineHeight: 19 },
});
