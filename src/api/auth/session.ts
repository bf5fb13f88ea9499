import { store } from '../../store';
import type { ErrorRecord } from '../../utils';

/** The access tokens that one session has had: a refresh brings a new one. */
let tokens: string[] = [];

export function renewed(before: string | undefined, after: string) {
  tokens = before && tokens.includes(before) ? [...tokens, after] : [before ?? '', after];
}

/**
 * Whose answer is it? What was asked for one customer is not taken for another, who signed in while it was on its way,
 * nor kept after a sign-out.
 */
export async function own<Answer>(url: string, ask: () => Promise<Answer>): Promise<Answer> {
  const before = store.getState().account.token ?? '';
  const answer = await ask();
  const now = store.getState().account.token ?? '';
  if (now === before || (now && tokens.includes(before) && tokens.includes(now))) return answer;
  throw { url } satisfies ErrorRecord;
}

/** The same value without its nulls: a record either has a field or has not. */
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutNulls);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)]));
}
