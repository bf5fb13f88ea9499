/*
 * Wraps the lottery's answers and cuts lists into pages.
 */
import { type Call, Raw } from '../../api.ts';

/** The lottery's envelope. */
export const told = (result: unknown) => new Raw({ result });

/**
 * Pages count from 1: page 3 with 20 rows starts at index 40.
 */
export function page(rows: unknown[], { page: number, limit }: Call['query'], size = 20) {
  const length = Number(limit) || size;
  const start = (Math.max(Number(number) || 1, 1) - 1) * length;
  return new Raw({ result: rows.slice(start, start + length), total: rows.length });
}
