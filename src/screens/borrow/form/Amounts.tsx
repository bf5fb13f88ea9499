import { View } from 'react-native';
import { AvailableBalance, NumberField, Text, Tooltips } from '../../../components';
import {
  AvailableCredit,
  CoinAmount,
  CoinPicker,
  CryptoCreditStyle,
  IsolateRow,
  ltvOf,
  MissingList,
} from '../../../features';
import { t } from '../../../i18n';
import { changeField, Field, useAccount, useFormValues } from '../../../store';
import { Validators } from '../../../utils';
import { BorrowStyle as styles } from './BorrowStyle';
import { followAmount, followCollateral, followReceived, type Line } from './follow';
import { form } from './form';
import { checkAmount } from './rules';
import type { CollateralCoin, useBorrow } from './useBorrow';

interface AmountsProps {
  offer: ReturnType<typeof useBorrow>;
  line: Line;
  /** No more of the coin is taken. */
  isFull: boolean;
  onIsolate: (isIsolated: boolean) => void;
  onPickCoin: (coin: CollateralCoin) => void;
}

/** How much to borrow. */
function Amount({ offer: { credit }, line }: AmountsProps) {
  const config = useAccount('systemConfig');
  return (
    <>
      <Text role="heading" value="borrow.des" style={CryptoCreditStyle.title} />
      <Field
        form={form}
        name="amount"
        component={NumberField}
        decimal={2}
        placeholder="0.0"
        aria-label={t('borrow.des')}
        validate={(amount, values) => checkAmount(amount, values, config)}
        onChangeCallback={() => followAmount(line)}
        renderRightAccessory={() => <Text originalValue="USD" style={styles.currency} />}
        testID="borrowAmount"
      />
      <AvailableCredit credit={credit} />
    </>
  );
}

/** Against how many coins. */
function Security({ offer, line, isFull, onIsolate, onPickCoin }: AmountsProps) {
  const { collateralType: coin } = useFormValues(form);
  const { balances, collaterals, coins } = offer;
  const label = t('borrow.collateral_required', { value: ltvOf(coin) });
  return (
    <View style={CryptoCreditStyle.group}>
      <Text originalValue={label} style={CryptoCreditStyle.label} />
      {coins.length === 0 ? (
        <MissingList list={collaterals} />
      ) : (
        <>
          <Field
            form={form}
            name="collateralAmount"
            component={CoinAmount}
            aria-label={label}
            validate={Validators.isRequired('borrow.collateral_amount_required')}
            onChangeCallback={(text) => followCollateral(text, line)}
            testID="borrowCollateral"
            coin={
              <CoinPicker
                label="account_history_detail.loan.collateral"
                coins={coins}
                coin={coin as CollateralCoin | undefined}
                onPick={onPickCoin}
                testID="borrowCoin"
              />
            }
          />
          {isFull && (
            <Text
              role="alert"
              value="crypto_invest.remain_cap_0"
              i18nParams={{ crypto: coin?.Name }}
              style={styles.warning}
            />
          )}
          <IsolateRow isIsolated={line.isIsolated} onIsolate={onIsolate}>
            {balances.data ? (
              <AvailableBalance
                label="borrow.collateral_value_1"
                balance={coin?.Balance}
                currencySymbol={coin?.Symbol}
                containerStyle={CryptoCreditStyle.balance}
              />
            ) : (
              // What nobody knows is no zero.
              <Text originalValue={`${t('borrow.collateral_value_1')} -`} style={CryptoCreditStyle.balance} />
            )}
          </IsolateRow>
        </>
      )}
    </View>
  );
}

const stablecoins = ['USDT', 'USDC'];

/** In what the loan is paid out. */
function Received({ offer: { currencies, reserve }, line }: AmountsProps) {
  const { receivedCurrency: currency } = useFormValues(form);
  const isCoin = currency?.CollateralID !== undefined;
  return (
    <View style={CryptoCreditStyle.group}>
      <Tooltips
        label="borrow.choose_crypto_receive"
        labelStyle={CryptoCreditStyle.label}
        btnStyle={CryptoCreditStyle.labelRow}
        des="borrow.choose_crypto_receive_des"
      />
      <Field
        form={form}
        name="receivedAmount"
        component={CoinAmount}
        decimal={isCoin ? 4 : 2}
        aria-label={t('borrow.received_amount')}
        validate={Validators.required}
        onChangeCallback={(text) => followReceived(text, line)}
        testID="borrowReceived"
        coin={
          <CoinPicker
            label="borrow.received_amount"
            coins={currencies}
            coin={currency}
            onPick={(next) => {
              changeField(form, 'receivedCurrency', next);
              followAmount(line);
            }}
            testID="borrowCurrency"
          />
        }
      />
      {currency && stablecoins.includes(currency.Symbol) && (
        <Text
          value="borrow.hint_withdraw_stable_coin"
          i18nParams={{ crypto: currency.Symbol }}
          style={styles.warning}
        />
      )}
      <MissingList list={reserve} />
    </View>
  );
}

/** Three amounts of one loan: whichever is typed, the two others follow. */
export const Amounts = (props: AmountsProps) => (
  <>
    <Amount {...props} />
    <Security {...props} />
    <Received {...props} />
  </>
);
