import { ActivityServices, type CollateralHistoryRecord, type ExchangeOrder, type ReserveRecord } from '../../../api';
import {
  COLLATERAL_STATUS,
  getWithdrawStatus,
  RESERVE_TYPE,
  type ShownStatus,
  WITHDRAW_COLLATERAL_TYPE,
} from '../../../tables';
import { type Amount, Utils } from '../../../utils';

type ID = number | string;

/** One withdrawal, whichever ledger it comes from. Amounts are texts to show. */
export interface WithdrawalDetail {
  id?: ID;
  type?: 'fiat' | 'crypto' | 'collateral';
  currency?: string;
  fiat_currency?: string;
  usd_amount?: Amount;
  currency_amount?: Amount;
  fee?: string;
  /** How much of the coins has arrived. */
  pending_amount?: string;
  address?: string;
  date?: string;
  status?: number | string;
  can_cancel?: boolean;
  reserve_type?: number;
  is_reserve?: boolean;
  payment_method?: string;
  bank_account_name?: string;
  bank_account_number?: string;
  bank_account_type?: string;
  ach_check_type?: string;
  routing_number?: string;
  transfer_method?: string;
  ref_number?: string;
  /** The name is that of the account to which the custodian pays. */
  is_distribute_to?: boolean;
  /** It waits for a bank statement. */
  is_duplicated_bank?: boolean;
}

const coins = (units: Amount, decimals = 8) => Utils.formatCollateralAmountDisplay(units, decimals);

export function ofCollateral(record: CollateralHistoryRecord): WithdrawalDetail {
  const {
    ID,
    Symbol: currency,
    CollateralAmount,
    Fee,
    VerifiedAmount,
    Receiver,
    CreatedAt,
    Status,
    CanCancel,
  } = record;
  return {
    id: ID,
    type: 'collateral',
    currency,
    currency_amount: coins(Number(CollateralAmount) - Number(Fee)),
    fee: coins(Fee),
    pending_amount: coins(VerifiedAmount),
    address: Receiver,
    date: CreatedAt,
    status: Status,
    can_cancel: CanCancel,
  };
}

type Fields = Record<string, unknown>;
const fieldsOf = (value: unknown): Fields => (typeof value === 'object' && value !== null ? (value as Fields) : {});
const parse = (json: string): Fields => {
  try {
    return fieldsOf(JSON.parse(json));
  } catch {
    return {};
  }
};

/** To which bank the custodian pays, as far as it is told. */
export function bankOf(request: string): Partial<WithdrawalDetail> {
  const { PaymentForm, data } = parse(request);
  const attributes = fieldsOf(fieldsOf(data).attributes);
  const form = fieldsOf(PaymentForm ?? attributes['funds-transfer-method']);
  const [names, method] = PaymentForm
    ? ([
        [
          'BankAccountName',
          'BankAccountNumber',
          'BankAccountType',
          'AchCheckType',
          'RoutingNumber',
          'FundsTransferType',
        ],
        form.FundsTransferMethodID,
      ] as const)
    : ([
        [
          'bank-account-name',
          'bank-account-number',
          'bank-account-type',
          'ach-check-type',
          'routing-number',
          'funds-transfer-type',
        ],
        attributes['funds-transfer-method-id'],
      ] as const);
  const [name, number, type, check, routing, transfer] = names.map((field) => {
    const value = form[field];
    return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
  });
  return {
    bank_account_name: name,
    bank_account_number: number,
    bank_account_type: type,
    ach_check_type: check,
    routing_number: routing,
    transfer_method: transfer,
    payment_method: method ? 'plaid' : 'fiat',
    is_distribute_to: !PaymentForm,
  };
}

/** What the balance pays out to a bank; other withdrawals of it are paid in a stablecoin. */
const paidToBank: (number | undefined)[] = [RESERVE_TYPE.SELL, RESERVE_TYPE.RESERVE_TYPE_WITHDRAW];

export function ofReserve(record: ReserveRecord): WithdrawalDetail {
  const { ID, Amount, ExchangeAmount, FiatCurrency, CreatedAt, Status, CanCancel, ReserveType } = record;
  const usd_amount = Utils.formatAmount(Amount);
  const common = {
    id: ID,
    currency: FiatCurrency,
    fiat_currency: FiatCurrency,
    usd_amount,
    date: CreatedAt,
    status: Status,
    can_cancel: CanCancel,
    reserve_type: ReserveType,
    is_reserve: true,
  };
  if (paidToBank.includes(ReserveType)) {
    return { ...common, ...bankOf(record.ExtRequest), type: 'fiat', is_duplicated_bank: record.IsDuplicatedBank };
  }
  return {
    ...common,
    type: 'crypto',
    currency_amount: Number(ExchangeAmount) ? coins(ExchangeAmount, 4) : usd_amount,
    fee: Utils.formatAmount(record.Fee),
    address: record.WalletAddress,
  };
}

export const ofOrder = (order: ExchangeOrder): WithdrawalDetail => ({
  id: order.id,
  type: 'fiat',
  usd_amount: order.amount,
  currency_amount: order.fiat_amount,
  currency: order.fiat_currency,
  bank_account_name: order.bank_account_name,
  bank_account_number: order.bank_account_number,
  routing_number: order.routing_number,
  ref_number: order.ref_number,
  date: order.created_at,
  status: order.status,
  payment_method: order.payment_type,
  can_cancel: order.can_cancel,
});

/** Loads a withdrawal from the ledger that has it, by its row and the filter under which that was listed. */
export async function loadWithdrawal(id: ID, type: unknown, filter: string): Promise<WithdrawalDetail> {
  if (filter === 'collateral' || type === WITHDRAW_COLLATERAL_TYPE) {
    return ofCollateral(await ActivityServices.getCollateralRecord(id));
  }
  if (filter === 'crypto' || type === 'reserve') return ofReserve(await ActivityServices.getReserveRecord(id));
  return ofOrder(await ActivityServices.getOrder(id));
}

export function statusOf(detail: WithdrawalDetail): ShownStatus | undefined {
  const { type, status, payment_method, is_reserve, reserve_type } = detail;
  if (type === 'collateral') return COLLATERAL_STATUS[String(status)];
  return getWithdrawStatus({
    status,
    payment_type: payment_method,
    type: is_reserve ? 'reserve' : undefined,
    reserve_type,
  });
}

/** Who is told that a withdrawal shall not go on; nothing when it can't be stopped. */
export function cancelOf({ id = '', type, can_cancel, is_reserve, reserve_type }: WithdrawalDetail) {
  if (!can_cancel) return undefined;
  if (type === 'fiat' && !is_reserve) return ActivityServices.cancelExchangeWithdrawal(id);
  if (type === 'crypto' && is_reserve && reserve_type === RESERVE_TYPE.TRANSFER)
    return ActivityServices.cancelReserve(id);
  return type === 'collateral' ? ActivityServices.cancelCollateral(id) : undefined;
}
