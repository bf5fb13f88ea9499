import { settings } from '../../settings';
import type { AppleAccount, FacebookAccount, GoogleAccount, SocialSignIn } from './types';

const { origin, href } = new URL(settings.DOMAIN_URL);

/** The platform's own page for a provider, in a small window: it tells us who was chosen, or nothing. */
function ask<Account>(provider: keyof SocialSignIn): Promise<Account | undefined> {
  const page = globalThis.open(`${href}outside/social/${provider}`, provider, 'popup,width=420,height=560');
  if (!page) return Promise.reject(new Error('The browser did not let the sign-in window open.'));
  return new Promise((resolve) => {
    const finish = (account?: Account) => {
      clearInterval(watch);
      globalThis.removeEventListener('message', onMessage);
      page.close();
      resolve(account);
    };
    const onMessage = (event: MessageEvent) => {
      if (event.source === page && event.origin === origin) finish(event.data?.account);
    };
    const watch = setInterval(() => page.closed && finish(), 300);
    globalThis.addEventListener('message', onMessage);
  });
}

export const socialSignIn: SocialSignIn = {
  google: () => ask<GoogleAccount>('google'),
  facebook: () => ask<FacebookAccount>('facebook'),
  apple: () => ask<AppleAccount>('apple'),
  // The provider's page asks anew each time.
  signOut: async () => undefined,
};
