/*
 * Draws the form for a short sale: the price to sell at, the coins, the collateral that secures
 * them, and the settings for the new position once there is an amount. The typed values live in
 * the form store under `form`, while pair, prices and the market switch come from the parent.
 * Coins and collateral depend on each other: typing in one field writes the other, and a change of
 * price recalculates the collateral only. `OpenForm` works out the free balance once and hands the
 * same figure to both parts, so they can't disagree about it.
 */
import BigNumber from 'bignumber.js';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { CollateralPair } from '../../../../api';
import { MaxButtonField, NumberField, ParsedText, Text, Toggle } from '../../../../components';
import { ShortFormStyles as styles } from '../../../../features';
import { t } from '../../../../i18n';
import { navigate } from '../../../../navigation/navigationRef';
import { changeField, changeFields, Field, type FormName, readForm, useFormValue } from '../../../../store';
import { NavigationEnumTypes as Route } from '../../../../tables';
import { ShortSellingCalc, Utils } from '../../../../utils';
import { CollateralLabel } from '../../parts/CollateralLabel';
import { InfoRow } from '../../parts/InfoRow';
import { NewPrices } from '../../parts/NewPrices';
import { PairField } from '../../parts/PairField';
import type { usePairChoice } from '../../parts/usePairChoice';
import {
  amountError,
  coinsFor,
  collateralFor,
  expectedPriceError,
  mostCoins,
  type Prices,
  type ShortValues,
} from './rules';

/**
 * Nothing here keeps the pair or the switch: `onPick` and `onMarketPrice` report a choice, and the
 * form changes when it comes back as a prop.
 */
interface OpenFormProps {
  form: FormName<ShortValues>;
  choice: ReturnType<typeof usePairChoice>;
  pair: CollateralPair;
  prices: Prices;
  isMarketPrice: boolean;
  onMarketPrice: (isOn: boolean) => void;
  onPick: (pair: CollateralPair) => void;
}

/** Now, or once the coin costs what somebody waits for. */
function Price({ form, pair, prices, isMarketPrice, onMarketPrice }: OpenFormProps) {
  return (
    <View style={styles.group}>
      <Toggle
        label="short_selling.use_market_price"
        des="short_selling.use_market_price_desc"
        labelStyle={styles.label}
        value={isMarketPrice}
        onValueChange={onMarketPrice}
        testID="marketPrice"
      />
      {!isMarketPrice && (
        <Field
          form={form}
          name="expectedPrice"
          component={NumberField}
          label="short_selling.expected_price"
          placeholder="0.0"
          decimal={8}
          validate={(typed) => expectedPriceError(typed, pair, prices.market)}
          renderRightAccessory={() => <Text originalValue={pair.Collateral.Symbol} style={styles.symbol} />}
          testID="expectedPrice"
        />
      )}
    </View>
  );
}

/** Which coin, and how many of it. */
function Amount({ form, choice, pair, prices, onPick, available }: OpenFormProps & { available: number }) {
  // A long number of cheap coins has a line of its own.
  const isLong = (useFormValue(form, 'borrowAmount') ?? '').length > 11;
  // The way from coins to collateral; the collateral field goes the other way with `coinsFor`.
  const follow = (coins: string) => changeField(form, 'collateralRequired', collateralFor(pair, prices, coins));
  // Fills in the largest amount the balance allows. Where `collateralFor` gave 100.38 with 100.37
  // available, the smaller figure is written.
  const fill = () => {
    const borrowAmount = mostCoins(pair, prices);
    // Without a largest amount both fields keep what they hold.
    if (!borrowAmount) return;
    // Rounded, it would be a cent more than there is.
    const collateral = Math.min(Number(collateralFor(pair, prices, borrowAmount)), available);
    // Both go in together, because the capped collateral can differ from what `collateralFor`
    // gives for these coins.
    changeFields(form, { borrowAmount, collateralRequired: String(collateral) });
  };
  // From twelve characters on, as in 12345.123456, the input takes the full width and wraps below
  // the coin picker. The maximum button is hidden while the available balance is zero.
  return (
    <View style={styles.group}>
      <Text value="short_selling.borrow_amount" style={styles.label} />
      <View style={styles.inputRow}>
        <View style={styles.coin}>
          <PairField pairs={choice.offered} pair={pair} onChange={onPick} />
        </View>
        <View style={[styles.input, isLong && { flexBasis: '100%' }]}>
          <Field
            form={form}
            name="borrowAmount"
            component={NumberField}
            placeholder="0.0"
            decimal={8}
            aria-label={t('short_selling.borrow_amount')}
            validate={(typed) => amountError(typed, pair, prices)}
            onChangeCallback={follow}
            renderRightAccessory={() => (
              <MaxButtonField symbol={pair.BorrowCollateral.Symbol} hideMaxButton={!available} onFillMax={fill} />
            )}
            testID="borrowAmount"
          />
        </View>
      </View>
    </View>
  );
}

/** What secures them, and what lies there for that. */
function Collateral({ form, choice: { isTrial }, pair, prices, available }: OpenFormProps & { available: number }) {
  const symbol = pair.Collateral.Symbol;
  // Takes pair and mode along, so that the transfer screen opens for the same balance.
  const transfer = () => navigate(Route.SHORT_SELLING_ADVANCE_TRANSFER, { pair, isTrial });
  // The patterns look for whole words in the translated sentence and make them pressable. The
  // order counts: the warning about a missing balance takes only the first entry, the transfer.
  const links = [
    { pattern: /\btransfer\b/i, style: styles.link, onPress: transfer },
    { pattern: /\bdeposit\b/i, style: styles.link, onPress: () => navigate(Route.DEPOSIT_CRYPTO) },
  ];
  // The two conditions on `available` exclude each other: either the links stand beside the label,
  // or the warning stands at the end.
  return (
    <View style={styles.group}>
      <View style={styles.labelRow}>
        <CollateralLabel pair={pair} />
        {available > 0 && (
          <ParsedText parse={links} style={styles.label}>
            {t(isTrial ? 'short_selling.transfer' : 'short_selling.transfer_or_deposit')}
          </ParsedText>
        )}
      </View>
      <Field
        form={form}
        name="collateralRequired"
        component={NumberField}
        placeholder="0.0"
        decimal={2}
        aria-label={t('short_selling.collateral')}
        onChangeCallback={(typed) => changeField(form, 'borrowAmount', coinsFor(pair, prices, typed))}
        renderRightAccessory={() => <Text originalValue={symbol} style={styles.symbol} />}
        testID="collateralRequired"
      />
      <InfoRow
        label={isTrial ? 'short_selling.short_selling_demo_balance' : 'short_selling.short_selling_balance'}
        value={`${Utils.formatMoneyByLocale(available)} ${symbol}`}
      />
      <InfoRow label="short_selling.fee" value={`${pair.BorrowFeeRate ?? 0}%`} />
      <InfoRow label="short_selling.interest_rate" value={`${Utils.formatPercent(pair.InterestRate)} APR`} />
      {available <= 0 && (
        <ParsedText parse={links.slice(0, 1)} style={styles.warning}>
          {t(isTrial ? 'short_selling.not_enough_balance_demo' : 'short_selling.not_enough_balance_live', {
            pair: ShortSellingCalc.getPairName(pair),
            min: pair.MinTradeValue,
          })}
        </ParsedText>
      )}
    </View>
  );
}

/** What is sold short, at which price, and when it is bought back. */
export function OpenForm(props: OpenFormProps) {
  const { form, pair, prices } = props;
  const free = Utils.calculateFreeCollateral(pair, prices.collateral, prices.borrow);
  // Rounded down, so that 32.109 becomes 32.1 and the form never offers more than is there.
  const available = new BigNumber(free).dp(2, BigNumber.ROUND_DOWN).toNumber();
  // An untouched field counts as empty text, which `Number` turns into 0, so the settings below
  // stay hidden.
  const borrowAmount = useFormValue(form, 'borrowAmount') ?? '';

  // Another price asks for other collateral. The coins stay as they were typed.
  const follow = useEffectEvent(() => {
    // Reads the store when the effect runs, so it sees the coins as they are then. As an effect
    // event it also uses the current pair without having to list it as a dependency. It runs on
    // the first render too, and with no coins typed it leaves the collateral alone.
    const { borrowAmount: coins } = readForm(form).values;
    if (coins) changeField(form, 'collateralRequired', collateralFor(pair, prices, coins));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the prices alone are followed
  useEffect(() => follow(), [prices.collateral, prices.borrow]);

  // The last part needs an amount above zero and a balance that allows for some coins at all.
  return (
    <>
      <Price {...props} />
      <Amount {...props} available={available} />
      <Collateral {...props} available={available} />
      {Number(borrowAmount) > 0 && mostCoins(pair, prices) && (
        <NewPrices
          reason="short_selling.setting_desc"
          form={form}
          pair={pair}
          collateralPrice={prices.collateral}
          borrowCollateralPrice={prices.borrow}
          borrowAmount={borrowAmount}
          marketPrice={prices.market}
        />
      )}
    </>
  );
}
