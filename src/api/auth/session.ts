import { isOneSession, store } from '../../store';
import type { ErrorRecord } from '../../utils';

const token = () => store.getState().account.token ?? '';

/** Whether the session is still the one of now, whenever that is asked later. */
export function thisSession(): () => boolean {
  const before = token();
  return () => isOneSession(before, token());
}

/** What belongs to one session: with the next one it begins anew. */
export function ofSession<Value>(begin: () => Value): () => Value {
  let isSame = thisSession();
  let value = begin();
  return () => {
    if (!isSame()) {
      isSame = thisSession();
      value = begin();
    }
    return value;
  };
}

const ownerID = () => {
  const { userProfile } = store.getState().account;
  return token() && userProfile ? userProfile.ID : undefined;
};

/** Whether the application is still the same customer's, who can have signed in again meanwhile. Without one, it is. */
export function thisCustomer(): () => boolean {
  const isSame = thisSession();
  const [before, ID] = [token(), ownerID()];
  return () => !before || isSame() || (ID !== undefined && ownerID() === ID);
}

/**
 * Whose answer is it? What was asked for one customer is not taken for another, who signed in while it was on its way,
 * nor kept after a sign-out.
 */
export async function own<Answer>(url: string, ask: () => Promise<Answer>): Promise<Answer> {
  const isSame = thisSession();
  const answer = await ask();
  if (isSame()) return answer;
  throw { url } satisfies ErrorRecord;
}

/** The same value without its nulls: a record either has a field or has not. */
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutNulls);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutNulls(field)]));
}
