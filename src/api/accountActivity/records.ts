/*
 * Turns untyped answers about the transaction history into the records declared in types.ts. Each
 * reader takes an unknown value, opens it with `recordOf` and converts its fields one by one, so a
 * field that isn't named here is dropped, and a new one must be added both to the type and to its
 * reader. The readers fetch nothing and keep no state. For single records, index.ts first uses
 * `idOf` to reject an answer without an ID, and only then calls the reader.
 */
import { amountOf, amountOrNone, type Fields, numberOf, recordOf, textOf } from '../answers';
import type {
  CollateralHistoryRecord,
  ExchangeOrder,
  FlexInterestRecord,
  InOutRow,
  InOutSummary,
  RecordID,
  ReserveRecord,
} from './types';

/**
 * Gives '' where `textOf` finds no text, so the string fields of a record are never undefined.
 */
const text = (value: unknown): string => textOf(value) ?? '';

const listed = (row: Fields) => ({ locale_date: text(row.locale_date) });
/**
 * Stays undefined when the answer names nobody, so that a missing person differs from one whose
 * email is empty.
 */
const person = (value: unknown) =>
  value ? { ID: recordOf(value).ID as RecordID | undefined, Email: text(recordOf(value).Email) } : undefined;

/** The groups of the platform write it differently, and no record has both. */
export const idOf = (record: unknown): RecordID => {
  // `??` passes over null and undefined only, so an ID of 0 is kept. With neither field the result
  // is '', which `record` in index.ts treats as a failure.
  const { id, ID } = recordOf(record);
  return (id ?? ID ?? '') as RecordID;
};

/**
 * Lifts the fields of the nested `bank` to the top level. A numeric `status` stays a number, since
 * mixed lists have those, and anything else goes through `text`. `can_cancel` is true for a real
 * true alone: 1 or "true" give false.
 */
export function readExchangeOrder(answer: unknown): ExchangeOrder {
  const row = recordOf(answer);
  const bank = recordOf(row.bank);
  return {
    ...listed(row),
    id: idOf(row),
    amount: amountOf(row.amount),
    fiat_amount: amountOf(row.fiat_amount),
    received_amount: amountOrNone(row.received_amount),
    fiat_currency: text(row.fiat_currency),
    payment_type: text(row.payment_type),
    status: typeof row.status === 'number' ? row.status : text(row.status),
    type: text(row.type),
    reserve_type: numberOf(row.reserve_type),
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
  const row = recordOf(answer);
  return {
    ...listed(row),
    ID: idOf(row),
    Amount: amountOf(row.Amount),
    Fee: amountOrNone(row.Fee),
    Status: numberOf(row.Status),
    ReserveType: numberOf(row.ReserveType),
    CanCancel: row.CanCancel === true,
    CreatedAt: text(row.CreatedAt),
    User: person(row.User),
    ToUser: person(row.ToUser),
    Note: text(row.Note),
    Reference: text(row.Reference),
    FiatCurrency: text(row.FiatCurrency),
    ExchangeAmount: amountOf(row.ExchangeAmount),
    WalletAddress: text(row.WalletAddress),
    ExtRequest: text(row.ExtRequest),
    IsDuplicatedBank: row.IsDuplicatedBank === true,
  };
}

export function readCollateralRecord(answer: unknown): CollateralHistoryRecord {
  const row = recordOf(answer);
  // The coin's symbol, icon and network come from the nested `Collateral`, while `Address` comes
  // from `CollateralUser`.
  const coin = recordOf(row.Collateral);
  return {
    ...listed(row),
    ID: idOf(row),
    Type: numberOf(row.Type),
    Status: numberOf(row.Status),
    CollateralAmount: amountOf(row.CollateralAmount),
    Fee: amountOrNone(row.Fee),
    VerifiedAmount: amountOrNone(row.VerifiedAmount),
    Receiver: text(row.Receiver),
    TxHash: text(row.TxHash),
    CanCancel: row.CanCancel === true,
    CreatedAt: text(row.CreatedAt),
    Symbol: text(coin.Symbol),
    IconURL: text(coin.IconURL),
    DepositNetwork: text(coin.DepositNetwork),
    Address: text(recordOf(row.CollateralUser).Address),
  };
}

export function readFlexInterest(answer: unknown): FlexInterestRecord {
  const row = recordOf(answer);
  return {
    ...listed(row),
    Symbol: text(row.Symbol),
    IconURL: text(row.IconURL),
    CollateralAmount: amountOf(row.CollateralAmount),
  };
}

export function readInOutSummary(answer: unknown): InOutSummary {
  const { TotalIn, TotalOut, Balance, Holding } = recordOf(answer);
  return {
    TotalIn: amountOrNone(TotalIn),
    TotalOut: amountOrNone(TotalOut),
    Balance: amountOf(Balance),
    Holding: amountOrNone(Holding),
  };
}

/**
 * Unlike the history records, this row has neither an ID nor a `locale_date`.
 */
export function readInOutRow(answer: unknown): InOutRow {
  const row = recordOf(answer);
  return {
    Amount: amountOf(row.Amount),
    CreatedAt: text(row.CreatedAt),
    ReserveTypeView: text(row.ReserveTypeView),
    ReserveTypeDescription: text(row.ReserveTypeDescription),
  };
}
