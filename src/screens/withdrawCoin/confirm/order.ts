import BigNumber from 'bignumber.js';
import {
  type CollateralWithdrawResult,
  type Order,
  RESERVE_TRANSFER_TYPE,
  type ReserveTransferResult,
  TransferServices,
  WithdrawCoinServices,
  type WithdrawCurrency,
  type WithdrawNetwork,
} from '../../../api';
import type { ConfirmItem } from '../../../components/cards/confirmOrderItem';
import { Utils } from '../../../utils';
import { isStablecoin, needsMemo, type WithdrawCoinValues } from '../currency';

/** A withdrawal as it stood when its confirmation opened. */
export interface CoinWithdrawal {
  values: WithdrawCoinValues;
  currency: WithdrawCurrency;
  /** Whose fee and rules count. */
  fee: WithdrawNetwork;
}

const memoOf = ({ values, currency, fee }: CoinWithdrawal) =>
  needsMemo(currency, fee) ? values.bep2Memo || undefined : undefined;

export function confirmRows(withdrawal: CoinWithdrawal): ConfirmItem[] {
  const { values, currency, fee } = withdrawal;
  const memo = memoOf(withdrawal);
  const cost = Utils.collateralAmount(fee.WithdrawFee);
  const written = (amount: BigNumber.Value) => Utils.formatCoins(amount, currency.Symbol, 8);
  return [
    { label: 'withdraw_crypto.you_receive', value: written(new BigNumber(values.amount).minus(cost)), isAmount: true },
    { label: 'withdraw_crypto.to_address', value: values.address },
    { label: 'withdraw_crypto.network', value: values.network?.Name ?? fee.Name },
    { label: 'common.amount', value: written(values.amount) },
    { label: 'withdraw_crypto.fee', value: written(cost) },
    ...(memo ? [{ label: 'withdraw_crypto.memo', value: memo }] : []),
  ];
}

/** What the platform is asked to do: just what the rows say. */
export function orderOf(withdrawal: CoinWithdrawal): Order {
  const { values, currency, fee } = withdrawal;
  const memo = memoOf(withdrawal);
  if (isStablecoin(currency)) {
    return TransferServices.orderOf({
      Amount: new BigNumber(values.amount).times(100).toNumber(),
      To: values.address,
      Type: RESERVE_TRANSFER_TYPE.STABLECOIN,
      SysCoinID: fee.ID,
      ...(memo && { Memo: memo }),
    });
  }
  return WithdrawCoinServices.orderOf({
    receiver: values.address,
    amount: Utils.formatCollateralToServer(values.amount),
    collateralId: currency.ID,
    symbol: currency.Symbol,
    ...(values.network && { bneNetwork: values.network.Network }),
    ...(memo && { bep2Memo: memo }),
  });
}

/** What the last screen tells, and keeps for the next time. */
export interface WithdrawCryptoCompleteParams {
  amount: string;
  fee: number;
  address: string;
  network?: string;
  symbol: string;
  status?: number;
  id?: number | string;
  memo?: string;
  addressTagEnabled?: boolean;
  isCollateral?: boolean;
  /** The list of the history in which the withdrawal stands. */
  activeTabKey?: 'fiat' | 'crypto';
}

export function completeParams(
  withdrawal: CoinWithdrawal,
  answer: (CollateralWithdrawResult & ReserveTransferResult) | null,
): WithdrawCryptoCompleteParams {
  const { values, currency, fee } = withdrawal;
  const common = {
    amount: values.amount,
    fee: Utils.collateralAmount(fee.WithdrawFee),
    address: values.address,
    network: values.network?.Network,
    symbol: currency.Symbol,
    status: answer?.Status,
  };
  if (isStablecoin(currency)) return { ...common, id: answer?.SysCoin?.ID, activeTabKey: 'fiat' };
  return {
    ...common,
    id: answer?.Collateral?.ID,
    memo: memoOf(withdrawal),
    addressTagEnabled: currency.Collateral?.AddressTagEnabled === true,
    isCollateral: true,
  };
}
