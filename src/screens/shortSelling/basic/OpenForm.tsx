import BigNumber from 'bignumber.js';
import { View } from 'react-native';
import type { CollateralPair, Loaded } from '../../../api';
import { Link, MaxButtonField, NumberField, ParsedText, Text } from '../../../components';
import { ProgressSelect, ShortFormStyles as styles } from '../../../features';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { changeField, Field, type FormName, useFormValue } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';
import { CollateralLabel } from '../parts/CollateralLabel';
import { InfoRow } from '../parts/InfoRow';
import { NewPrices } from '../parts/NewPrices';
import { PairField } from '../parts/PairField';
import { coinsFor, collateralError, type Prices, positionOf, type SimpleValues } from './rules';

interface OpenFormProps {
  form: FormName<SimpleValues>;
  pairs: CollateralPair[];
  pair: CollateralPair;
  prices: Prices;
  isTrial: boolean;
  /** Dollars of the mode. */
  funds: Loaded<number>;
  onPick: (pair: CollateralPair) => void;
}

/** Which coin, and how many of it the collateral is good for. */
function Coin({ form, pairs, pair, prices, onPick }: OpenFormProps) {
  const collateral = useFormValue(form, 'collateralRequired') ?? '';
  const coins = coinsFor(pair, prices, collateral);
  return (
    <View style={styles.group}>
      <View style={styles.inputRow}>
        <View style={styles.coin}>
          <PairField pairs={pairs} pair={pair} onChange={onPick} />
        </View>
        <View style={styles.coinAmount}>
          <Text value="short_selling.crypto_amount" style={styles.rowLabel} />
          <Text
            originalValue={coins ? Utils.formatCoins(coins, pair.BorrowCollateral.Symbol, 8) : '---'}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.rowValue}
            testID="cryptoAmount"
          />
        </View>
      </View>
    </View>
  );
}

/** What the customer puts up for it, and has. */
function Collateral({ form, pair, isTrial, funds }: OpenFormProps) {
  const collateral = useFormValue(form, 'collateralRequired') ?? '';
  const symbol = pair.Collateral.Symbol;
  const available = funds.data;
  const isEmpty = available !== undefined && available <= 0;
  const fill = (fraction: number) => {
    const amount = new BigNumber(available ?? 0).times(fraction).dp(2, BigNumber.ROUND_DOWN);
    changeField(form, 'collateralRequired', amount.gt(0) ? amount.toFixed() : '');
  };
  const share = available ? new BigNumber(collateral || 0).div(available).dp(2, BigNumber.ROUND_HALF_UP) : 0;
  const deposit = () => navigate(Route.DEPOSIT_CRYPTO);
  return (
    <View style={styles.group}>
      <CollateralLabel pair={pair} />
      <Field
        form={form}
        name="collateralRequired"
        component={NumberField}
        placeholder="0.0"
        decimal={2}
        aria-label={t('short_selling.collateral')}
        validate={(typed) => collateralError(typed, pair, available ?? Number.NaN)}
        renderRightAccessory={() => (
          <MaxButtonField symbol={symbol} hideMaxButton={!available || available <= 0} onFillMax={() => fill(1)} />
        )}
        testID="collateralRequired"
      />
      <ProgressSelect
        label={t('short_selling.collateral')}
        value={new BigNumber(share).times(100).toNumber()}
        onChange={fill}
      />
      {isEmpty && (
        <ParsedText parse={[{ pattern: /\btransfer\b/i, style: styles.link, onPress: deposit }]} style={styles.warning}>
          {t(isTrial ? 'short_selling.not_enough_balance_demo' : 'short_selling.not_enough_balance_live', {
            pair: pair.Symbol,
            min: pair.MinTradeValue,
          })}
        </ParsedText>
      )}
      <InfoRow
        label={isTrial ? 'short_selling.available_balance_demo' : 'short_selling.available_balance'}
        value={available === undefined ? '---' : `${Utils.formatMoneyByLocale(Math.max(available, 0))} USD`}
      />
      <InfoRow label="short_selling.fee" value={`${pair.BorrowFeeRate ?? 0}%`} />
      {available === undefined && funds.failed && (
        <Link text="common.button.try_again" onPress={() => void funds.reload()} />
      )}
      {!isTrial && <Link text="short_selling.deposit" onPress={deposit} />}
    </View>
  );
}

/** How much is staked on which coin, and when it is bought back. */
export function OpenForm(props: OpenFormProps) {
  const { form, pair, prices } = props;
  const collateral = useFormValue(form, 'collateralRequired') ?? '';
  return (
    <>
      <Coin {...props} />
      <Collateral {...props} />
      {Number(collateral) > 0 && (
        <NewPrices
          reason="short_selling.setting_desc"
          form={form}
          pair={positionOf(pair, collateral)}
          collateralPrice={prices.collateral}
          borrowCollateralPrice={prices.borrow}
          borrowAmount={coinsFor(pair, prices, collateral)}
          marketPrice={prices.borrow}
        />
      )}
    </>
  );
}
