import { socialSignIn } from '../../platform/socialSignIn';
import type { AppleAccount, FacebookAccount, GoogleAccount } from '../../platform/socialSignIn/types';
import { SOCIAL_TYPE_APPLE, SOCIAL_TYPE_FACEBOOK, SOCIAL_TYPE_GOOGLE } from '../../tables';
import { authentication } from './authentication';
import type { ExtraHeaders, SignInResult } from './types';

type Provider<Account, Cancelled> = {
  (headers?: ExtraHeaders): Promise<SignInResult | Cancelled>;
  /** Takes the account as a proof of identity and signs nobody in. */
  <Answer>(headers: ExtraHeaders, prove: (account: Account) => Answer): Promise<Awaited<Answer> | Cancelled>;
};

function provider<Account, Cancelled>(
  social_type: number,
  ask: () => Promise<Account | undefined>,
  tokenOf: (account: Account) => string,
  cancelled: Cancelled,
): Provider<Account, Cancelled> {
  return async (headers: ExtraHeaders = {}, prove?: (account: Account) => unknown) => {
    const account = await ask();
    if (!account) return cancelled;
    const social_access_token = tokenOf(account);
    if (prove) return prove(account);
    // biome-ignore lint/suspicious/noExplicitAny: the overloads above say what comes back
    return authentication.authSocial({ social_access_token, social_type }, headers) as any;
  };
}

const googleToken = ({ accessToken }: GoogleAccount) => {
  if (!accessToken) throw new Error('idToken empty');
  return accessToken;
};

/** The three providers. Somebody who changes their mind gets the last value below, and nothing fails. */
export const social = {
  authGoogle: provider(SOCIAL_TYPE_GOOGLE, socialSignIn.google, googleToken, false as const),
  authFacebook: provider(
    SOCIAL_TYPE_FACEBOOK,
    socialSignIn.facebook,
    (account: FacebookAccount) => account.accessToken,
    undefined,
  ),
  authApple: provider(
    SOCIAL_TYPE_APPLE,
    socialSignIn.apple,
    (account: AppleAccount) => account.authorizationCode,
    false as const,
  ),
};
