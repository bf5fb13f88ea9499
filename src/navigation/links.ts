import { links } from '../platform/links';
import { store } from '../store';
import { NavigationEnumTypes as Route } from '../tables';
import { isLocked, navigate, type PlainRoute } from './navigationRef';

const reachable: PlainRoute[] = [Route.CRYPTO_CREDIT, Route.CRYPTO_CREDIT_CONFIRM];

/**
 * A link of the application's own scheme opens one of two screens. Any web page can hold such a link: no other screen
 * opens by it, none takes anything from it, and nothing opens before somebody has signed in and unlocked.
 */
export function openLink({ url }: { url: string }) {
  const asked = /^tarvelle:\/\/(\w+)\/?(?:[?#]|$)/.exec(url)?.[1];
  const name = reachable.find((route) => route === asked);
  if (name && store.getState().account.token && !isLocked()) navigate(name);
}

/** A link that starts the application starts it like any other tap: it leads nowhere. */
export const followLinks = () => links.subscribe(openLink);
