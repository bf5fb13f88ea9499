import { type ExchangeOrder, readCollateralRecord, readExchangeOrder, readReserveRecord } from '../../../api';
import { COLLATERAL_STATUS, getWithdrawStatus, PAYMENT_METHOD, WITHDRAW_COLLATERAL_TYPE } from '../../../tables';
import { Utils } from '../../../utils';
import { CoinCard } from '../parts/CoinCard';
import { Cell, RowCard } from '../parts/RowCard';
import type { ActivityRowProps } from '../parts/types';

/** How it is paid out; what goes to a wallet is known by its coin. */
const methodOf = ({ payment_type, fiat_currency }: ExchangeOrder) =>
  payment_type && (PAYMENT_METHOD[payment_type] ?? fiat_currency);

/** Among open orders stand coins, in their own amount; whatever else it is paid out in, it left as dollars. */
export const openAmountOf = ({ type, amount, fiat_currency }: ExchangeOrder) =>
  Utils.formatCoins(amount, type === WITHDRAW_COLLATERAL_TYPE ? fiat_currency : 'USD');

export function AccountActivityWithdrawalFiat({ item, onPress }: ActivityRowProps) {
  const order = readExchangeOrder(item);
  return (
    <RowCard
      onPress={onPress}
      right={
        <Cell header="account_activity.payment_method" value={methodOf(order)} status={getWithdrawStatus(order)} />
      }
    >
      <Cell isAmount header="common.amount" value={Utils.formatCoins(order.amount, 'USD')} date={order.locale_date} />
    </RowCard>
  );
}

export function AccountActivityWithdrawalCrypto({ item, onPress }: ActivityRowProps) {
  const record = readReserveRecord(item);
  const coins = Utils.formatCoins(Utils.collateralAmount(record.ExchangeAmount), record.FiatCurrency, 4);
  const status = getWithdrawStatus({ Status: record.Status, reserve_type: record.ReserveType, type: 'reserve' });
  return (
    <RowCard
      onPress={onPress}
      right={<Cell isAmount header="account_activity_detail.deposit.currency_amount" value={coins} status={status} />}
    >
      <Cell
        isAmount
        header="common.amount"
        value={Utils.formatCoins(Utils.formatAmount(record.Amount), 'USD')}
        date={record.locale_date}
      />
    </RowCard>
  );
}

export function AccountActivityWithdrawalCollateral({ item, onPress }: ActivityRowProps) {
  const record = readCollateralRecord(item);
  return (
    <CoinCard
      coin={record}
      amount={Utils.formatCollateralAmountDisplay(record.CollateralAmount, 8)}
      status={COLLATERAL_STATUS[String(record.Status)]}
      onPress={onPress}
    />
  );
}

export function AccountActivityWithdrawalOpenOrder({ item, onPress }: ActivityRowProps) {
  const order = readExchangeOrder(item);
  const { status, type } = order;
  const shown = type === WITHDRAW_COLLATERAL_TYPE ? COLLATERAL_STATUS[String(status)] : getWithdrawStatus(order);
  return (
    <RowCard
      onPress={onPress}
      right={<Cell header="account_activity.payment_method_currency" value={methodOf(order)} status={shown} />}
    >
      <Cell isAmount header="common.amount" value={openAmountOf(order)} date={order.locale_date} />
    </RowCard>
  );
}
