import type { CollateralPairOrder, CollateralPairTransaction } from '../../tables';
import type { CollateralPair } from '../collateral';

type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A record that comes alone, or in an envelope of its own. */
export const readRecord = (answer: unknown): unknown =>
  isRecord(answer) && isRecord(answer.Result) ? answer.Result : answer;

/** The rows of a list, which comes alone or as the `Result` of a page; null is an empty one. */
export function readList<Item>(answer: unknown, read: (row: unknown) => Item | undefined): Item[] {
  const rows = isRecord(answer) ? answer.Result : answer;
  return Array.isArray(rows) ? rows.flatMap((row) => read(row) ?? []) : [];
}

const coin = (value: unknown) => ({ Symbol: '', ...(isRecord(value) && value) });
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
        CollateralPair: isRecord(row.CollateralPair) ? row.CollateralPair : {},
      } as unknown as CollateralPairOrder)
    : undefined;
