import { ActivityServices, type CollateralHistoryRecord, type ExchangeOrder } from '../../../api';
import { type Amount, Utils } from '../../../utils';

type ID = number | string;

/** Coins that came, or are expected. */
export interface CollateralDepositDetail {
  id: ID;
  currency: string;
  /** As it is shown. */
  currency_amount: string;
  address: string;
  txnHash: string;
  created_at: string;
  status?: number;
  can_cancel: boolean;
  type?: number;
  network: string;
}

/** What is shown of a deposit depends on where it was paid. */
export type DepositDetail =
  { order: 'fiat' | 'crypto' | 'open'; item: ExchangeOrder } | { order: 'collateral'; item: CollateralDepositDetail };

/** Four decimals are enough to read, unless they leave nothing of what there is. */
export function shortCoins(units: Amount): string {
  const short = Utils.formatCollateralAmountDisplay(units, 4);
  return short === '0' ? Utils.formatCollateralAmountDisplay(units, 8) : short;
}

/** An amount of an order, in the currency in which it is paid. */
export const paidIn = ({ payment_type, fiat_currency }: ExchangeOrder, amount: Amount): string =>
  Utils.formatCoins(amount, fiat_currency, payment_type === 'crypto' ? 8 : 2);

export const ofCollateral = (record: CollateralHistoryRecord): CollateralDepositDetail => ({
  id: record.ID,
  currency: record.Symbol,
  currency_amount: shortCoins(record.CollateralAmount),
  address: record.Address,
  txnHash: record.TxHash,
  created_at: record.CreatedAt,
  status: record.Status,
  can_cancel: record.CanCancel,
  type: record.Type,
  network: record.DepositNetwork,
});

export const getCollateralItem = async (id: ID) => ofCollateral(await ActivityServices.getCollateralRecord(id));

/** Loads a deposit, by its row's type and the filter under which it was listed. */
export async function loadDeposit(id: ID, type: unknown, filter: string): Promise<DepositDetail> {
  if (filter === 'collateral' || (filter === 'open' && type === 'collateral')) {
    return { order: 'collateral', item: await getCollateralItem(id) };
  }
  const order = filter === 'crypto' || filter === 'open' ? filter : 'fiat';
  return { order, item: await ActivityServices.getOrder(id) };
}

export interface DepositButtons {
  hasHelp: boolean;
  /** Its payment can be looked at: paid in dollars or in coins. */
  payment?: 'primetrust' | 'crypto';
  /** It waits for the hash of its transfer. */
  needsHash: boolean;
  canCancel: boolean;
}

/** What can be done about a deposit now. */
export function buttonsOf({ order, item }: DepositDetail): DepositButtons {
  const none = { hasHelp: false, needsHash: false, canCancel: false };
  if (order === 'collateral') return { ...none, needsHash: item.type === 25 && item.status === 0 };
  const { payment_type, status, can_cancel } = item;
  const isPayable = payment_type === 'primetrust' || payment_type === 'crypto';
  return {
    ...none,
    hasHelp: order === 'open',
    payment: isPayable && status === 'picked' ? payment_type : undefined,
    canCancel: can_cancel && payment_type !== 'crypto',
  };
}
