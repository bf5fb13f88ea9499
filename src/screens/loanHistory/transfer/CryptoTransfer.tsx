/*
 * Moves coins into the collateral of the credit line, or back out of it. The direction and the
 * picked symbol are state; the coin follows from the symbol, and the limit from coin and
 * direction. What the limit brings decides whether a field, a notice, a spinner or a retry is
 * drawn. The order goes to topupLine or recallLine by the same direction that the limit was asked
 * for.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BorrowServices, type CollateralBalance, useLineLimit, useSecurities } from '../../../api';
import {
  ActivityIndicator,
  BalanceTitle,
  ItemCrypto,
  ListEmpty,
  LoadFailed,
  RealtimeCryptoField,
  Text,
  TransferSwitch,
} from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { type FormName, resetForm } from '../../../store';
import { Utils } from '../../../utils';
import { coins as coinsText } from '../parts/amounts';
import { CoinAmountField } from '../parts/CoinAmountField';
import { type AmountValues, LoanForm } from '../parts/LoanForm';
import { LoanFormStyle } from '../parts/LoanFormStyle';
import { TopupAdvice } from '../parts/TopupAdvice';
import { CryptoTransferStyle as styles } from './CryptoTransferStyle';

interface TransferParams {
  /** The symbol of the coin to begin with. */
  coin?: string;
  /** To the collateral; back from there otherwise. */
  topUp?: boolean;
}

const form: FormName<AmountValues> = 'CRYPTO_TRANSFER';

/** The chosen coin, and each of the list. */
const CryptoField = ({ coin }: { coin: CollateralBalance }) => (
  <ItemCrypto crypto={coin.Balance > 0 ? coin : { ...coin, UsdBalance: 0 }} noPadding />
);

/** Coins between what is free and what secures the credit line. */
export function CryptoTransfer({ navigation, route }: ScreenProps<TransferParams | undefined>) {
  // Opened without params, the screen starts with the way back from the collateral.
  const [isTopUp, setTopUp] = useState(route.params?.topUp === true);
  // The symbol is kept and not the coin, so that a reloaded list brings the new balance of the
  // picked coin.
  const [picked, setPicked] = useState(route.params?.coin);
  const coins = useSecurities();
  // A symbol that is missing or not in the list falls back to the first coin. While the list is
  // loading or empty there is no coin at all, and the hook below gets undefined for its id.
  const coin = coins.data?.find((one) => one.Symbol === picked) ?? coins.data?.[0];
  const limit = useLineLimit(coin?.ID, isTopUp);

  const pick = (next: CollateralBalance) => {
    // The test that follows uses the coin of this render, so picking the same one again keeps the
    // typed amount.
    setPicked(next.Symbol);
    // So many of another coin are another sum.
    if (next.ID !== coin?.ID) resetForm(form);
  };
  const orderOf = (amount: string) => {
    const units = Utils.formatCollateralToServer(amount);
    const id = coin?.ID ?? '';
    return isTopUp ? BorrowServices.topupLine(id, units) : BorrowServices.recallLine(id, units);
  };
  const symbol = coin?.Symbol ?? '';
  // Given to LoanForm in place of the list's own reload, because a transfer changes the balances
  // and the limit alike. It waits for both.
  const reload = async () => void (await Promise.all([coins.reload(), limit.reload()]));

  const amount = () => {
    // The order of the tests matters: data at hand is shown even if a later load failed. Only
    // without data does a failure bring the retry, and anything else the spinner.
    if (!limit.data) return limit.failed ? <LoadFailed onRetry={limit.reload} /> : <ActivityIndicator />;
    // A blocked coin gets a text instead of the field, and isOff is set for it too, so there is
    // nothing to type and nothing to send.
    if (limit.data.isBlocked) {
      return <Text originalValue={t('recall_excess.block_recall', { crypto: symbol })} style={LoanFormStyle.text} />;
    }
    // Field and balance use the same sum with 8 decimals, so what is shown matches the limit to
    // the last digit.
    return (
      <>
        <CoinAmountField form={form} symbol={symbol} most={limit.data.most} decimals={8} />
        <BalanceTitle
          label={isTopUp ? 'crypto.available_balance' : 'crypto.collateral_balance'}
          value={coinsText(limit.data.most, symbol, 8)}
        />
      </>
    );
  };
  return (
    <LoanForm
      theme="dark"
      form={form}
      title="transfer_collateral.title"
      action={isTopUp ? 'common.button.topup' : 'common.button.recall_excess'}
      loaded={{ ...coins, reload }}
      order={orderOf}
      isOff={!limit.data || limit.data.isBlocked}
      navigation={navigation}
    >
      <TransferSwitch
        value={isTopUp}
        fromValue="transfer_collateral.flex_wallet"
        toValue="transfer_collateral.collateral_wallet"
        onSwitchChange={() => setTopUp(!isTopUp)}
      />
      {limit.data?.info && <TopupAdvice info={limit.data.info} symbol={symbol} style={styles.advice} />}
      {coin ? (
        <>
          <RealtimeCryptoField
            coins={coins.data ?? []}
            defaultValue={coin}
            onChange={pick}
            getLabelOption={(one) => `${one.Symbol} (${one.Name})`}
            getValueOption={({ ID }) => ID}
            LabelComponent={CryptoField}
            SelectItemComponent={CryptoField}
            containerStyle={styles.coin}
          />
          <View style={styles.amount}>{amount()}</View>
        </>
      ) : (
        <ListEmpty description="loan_history.no_coins" />
      )}
    </LoanForm>
  );
}
