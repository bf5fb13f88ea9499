import { type Fields, isRecord, recordsOf } from '../../../api/answers';

export interface Page<Row extends object = Fields, Head = never> {
  rows: Row[];
  /** How many records there are in all; the page size when the answer does not say. */
  total: number;
  /** What stands above the rows; it comes with page 1. */
  head?: Head;
}

const listNames = ['results', 'Result', 'result'];
const totalNames = ['total', 'count', 'Count'];

/** Reads any of the platform's ways to answer with a page. An answer that holds no list throws. */
export function readPage<Row extends object = Fields>(answer: unknown, size: number): Page<Row> {
  if (Array.isArray(answer)) return { rows: recordsOf(answer) as Row[], total: size };
  if (!isRecord(answer)) throw new Error('no list in the answer');
  const name = listNames.find((one) => Array.isArray(answer[one])) ?? listNames.find((one) => answer[one] === null);
  // Some services write an empty list as null.
  if (!name) throw new Error('no list in the answer');
  const total = totalNames.map((one) => Number(answer[one])).find((one) => one > 0 && Number.isFinite(one));
  return { rows: recordsOf(answer[name]) as Row[], total: total ?? size };
}

/** What a record may be known by. */
interface Known {
  id?: unknown;
  ID?: unknown;
  type?: unknown;
  Type?: unknown;
  created_at?: unknown;
  CreatedAt?: unknown;
}

/** What tells a record apart from the others; nothing when the server gave it no identity. */
function idOf(row: Known): string | undefined {
  const id = row.id ?? row.ID;
  return typeof id === 'string' || typeof id === 'number' ? String(id) : undefined;
}

/** One key a row. Records of different kinds can carry the same id: the later ones are told apart by a number. */
export function keysOf(rows: object[]): string[] {
  const seen = new Map<string, number>();
  return rows.map((row, index) => {
    const id = idOf(row);
    if (id === undefined) return `at ${index}`;
    const before = seen.get(id) ?? 0;
    seen.set(id, before + 1);
    return before ? `${id} again ${before}` : id;
  });
}

/**
 * What of a record stays the same while it moves on. Two kinds of records can share an id: one that doesn't tell when it
 * was made is known only as a whole.
 */
function identityOf(row: Known): string | undefined {
  const id = idOf(row);
  const at = row.created_at ?? row.CreatedAt;
  return id && JSON.stringify(at ? [id, row.type ?? row.Type, at] : row);
}

/** The rows of a further page behind those held. A record that moved down while the person read arrives a second time. */
export function append<Row extends object>(held: Row[], more: Row[]): Row[] {
  const known = new Set(held.map(identityOf));
  return [...held, ...more.filter((row) => idOf(row) === undefined || !known.has(identityOf(row)))];
}
