import type { CollateralPairOrder, CollateralPairTransaction } from '../../tables';
import { type Fields, isRecord, recordOf } from '../answers';
import type { CollateralPair } from '../collateral';

/** A record that comes alone, or in an envelope of its own. */
export const readRecord = (answer: unknown): unknown =>
  isRecord(answer) && isRecord(answer.Result) ? answer.Result : answer;

/** The rows of a list, which comes alone or as the `Result` of a page; null is an empty one. */
export function readList<Item>(answer: unknown, read: (row: unknown) => Item | undefined): Item[] {
  const rows = isRecord(answer) ? answer.Result : answer;
  return Array.isArray(rows) ? rows.flatMap((row) => read(row) ?? []) : [];
}

const coin = (value: unknown) => ({ Symbol: '', ...recordOf(value) });
/** Both coins are always there. */
const withCoins = (record: Fields) => ({
  ...record,
  Collateral: coin(record.Collateral),
  BorrowCollateral: coin(record.BorrowCollateral),
});

/** A pair without both of its coins is none: nothing could be told of it. */
export const readPair = (pair: CollateralPair): CollateralPair | undefined =>
  pair.Collateral?.Symbol && pair.BorrowCollateral?.Symbol ? pair : undefined;

export const readTransaction = (row: unknown): CollateralPairTransaction | undefined =>
  isRecord(row) ? (withCoins(row) as unknown as CollateralPairTransaction) : undefined;

export const readOrder = (row: unknown): CollateralPairOrder | undefined =>
  isRecord(row) && row.ID
    ? ({
        ...withCoins(row),
        CollateralPair: recordOf(row.CollateralPair),
      } as unknown as CollateralPairOrder)
    : undefined;
