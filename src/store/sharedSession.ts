import { otherTabs } from '../platform/otherTabs';
import type { AccountState } from './account';
import { entry, READ_BACK } from './persistence';
import { renewed } from './renewals';

const sessionKeys = ['token', 'tokenExpire', 'refreshToken', 'accessTokenExpire', 'enabledBiometry'] as const;

interface Shared {
  account: () => AccountState;
  dispatch(action: { type: string; payload: unknown }): unknown;
  /** What is stored now. */
  read(): Promise<{ account?: AccountState }>;
  /** Nothing is stored from here on. */
  stop(): void;
}

const ownerOf = ({ token, userProfile }: AccountState) => (token && userProfile ? userProfile.ID : undefined);

/**
 * One session for all tabs of a browser. What one of them renews, the others take over. When it ends, or somebody else
 * signs in, they start anew: with their old memory they would show the former account, and store it again.
 */
export function shareSession({ account, dispatch, read, stop }: Shared) {
  otherTabs.onWritten(entry, async () => {
    const { account: stored } = await read();
    const own = account();
    if (!stored || sessionKeys.every((key) => (stored[key] || '') === (own[key] || ''))) return;
    if (ownerOf(own) && ownerOf(own) === ownerOf(stored)) {
      renewed(own.token, stored.token);
      const session = Object.fromEntries(sessionKeys.map((key) => [key, stored[key]]));
      dispatch({ type: READ_BACK, payload: { account: { ...own, ...session } } });
    } else {
      stop();
      otherTabs.startAnew();
    }
  });
}
