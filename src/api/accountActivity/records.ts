import type { Amount } from '../../utils';
import type {
  CollateralHistoryRecord,
  ExchangeOrder,
  FlexInterestRecord,
  InOutRow,
  InOutSummary,
  RecordID,
  ReserveRecord,
} from './types';

type Fields = Record<string, unknown>;
const fieldsOf = (value: unknown): Fields => (typeof value === 'object' && value !== null ? (value as Fields) : {});

const text = (value: unknown): string => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');
/** Nothing yet is zero; what is no number stays what it is, and is never taken for one. */
const amount = (value: unknown): Amount => (value === undefined || value === '' ? 0 : ((value ?? 0) as Amount));
const code = (value: unknown): number | undefined =>
  value === null || value === undefined || value === '' ? undefined : Number(value);

const listed = (row: Fields) => ({ locale_date: text(row.locale_date) });
const person = (value: unknown) =>
  value ? { ID: fieldsOf(value).ID as RecordID | undefined, Email: text(fieldsOf(value).Email) } : undefined;

/** The groups of the platform write it differently, and no record has both. */
export const idOf = (record: unknown): RecordID => {
  const { id, ID } = fieldsOf(record);
  return (id ?? ID ?? '') as RecordID;
};

export function readExchangeOrder(answer: unknown): ExchangeOrder {
  const row = fieldsOf(answer);
  const bank = fieldsOf(row.bank);
  return {
    ...listed(row),
    id: idOf(row),
    amount: amount(row.amount),
    fiat_amount: amount(row.fiat_amount),
    received_amount: amount(row.received_amount),
    fiat_currency: text(row.fiat_currency),
    payment_type: text(row.payment_type),
    status: typeof row.status === 'number' ? row.status : text(row.status),
    type: text(row.type),
    reserve_type: code(row.reserve_type),
    ref_number: text(row.ref_number),
    note: text(row.note),
    crypto_address: text(row.crypto_address),
    bank_account_name: text(bank.bank_account_name),
    bank_account_number: text(bank.bank_account_number),
    routing_number: text(bank.routing_number),
    can_cancel: row.can_cancel === true,
    created_at: text(row.created_at),
  };
}

export function readReserveRecord(answer: unknown): ReserveRecord {
  const row = fieldsOf(answer);
  return {
    ...listed(row),
    ID: idOf(row),
    Amount: amount(row.Amount),
    Fee: amount(row.Fee),
    Status: code(row.Status),
    ReserveType: code(row.ReserveType),
    CanCancel: row.CanCancel === true,
    CreatedAt: text(row.CreatedAt),
    User: person(row.User),
    ToUser: person(row.ToUser),
    Note: text(row.Note),
    Reference: text(row.Reference),
    FiatCurrency: text(row.FiatCurrency),
    ExchangeAmount: amount(row.ExchangeAmount),
    WalletAddress: text(row.WalletAddress),
    ExtRequest: text(row.ExtRequest),
    IsDuplicatedBank: row.IsDuplicatedBank === true,
  };
}

export function readCollateralRecord(answer: unknown): CollateralHistoryRecord {
  const row = fieldsOf(answer);
  const coin = fieldsOf(row.Collateral);
  return {
    ...listed(row),
    ID: idOf(row),
    Type: code(row.Type),
    Status: code(row.Status),
    CollateralAmount: amount(row.CollateralAmount),
    Fee: amount(row.Fee),
    VerifiedAmount: amount(row.VerifiedAmount),
    Receiver: text(row.Receiver),
    TxHash: text(row.TxHash),
    CanCancel: row.CanCancel === true,
    CreatedAt: text(row.CreatedAt),
    Symbol: text(coin.Symbol),
    IconURL: text(coin.IconURL),
    DepositNetwork: text(coin.DepositNetwork),
    Address: text(fieldsOf(row.CollateralUser).Address),
  };
}

export function readFlexInterest(answer: unknown): FlexInterestRecord {
  const row = fieldsOf(answer);
  return {
    ...listed(row),
    Symbol: text(row.Symbol),
    IconURL: text(row.IconURL),
    CollateralAmount: amount(row.CollateralAmount),
  };
}

export function readInOutSummary(answer: unknown): InOutSummary {
  const { TotalIn, TotalOut, Balance, Holding } = fieldsOf(answer);
  const [all, left, here, held] = [TotalIn, TotalOut, Balance, Holding].map((value) => Number(value ?? 0));
  return { TotalIn: all ?? 0, TotalOut: left ?? 0, Balance: here ?? 0, Holding: held ?? 0 };
}

export function readInOutRow(answer: unknown): InOutRow {
  const row = fieldsOf(answer);
  return {
    Amount: Number(row.Amount ?? 0),
    CreatedAt: text(row.CreatedAt),
    ReserveTypeView: text(row.ReserveTypeView),
    ReserveTypeDescription: text(row.ReserveTypeDescription),
  };
}
