import { navigate, type RouteRequest } from '../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../tables';

/** Screens that stand inside a group are reached through it. */
const groups: Partial<Record<string, string>> = { [Route.SUBMIT_KYC]: Route.SUBMIT_KYC_GROUP };

/**
 * The route that `convertDeepLinkToRoute` found; nothing when the text names none or can't be read. Its params are texts
 * from outside: whoever opens it has to cope with any.
 */
export function readNotifyRoute(text: string | null | undefined): RouteRequest | undefined {
  try {
    const { name, params } = JSON.parse(text || '{}') as { name?: unknown; params?: object };
    return typeof name === 'string' && name ? ({ name: groups[name] ?? name, params } as RouteRequest) : undefined;
  } catch {
    return undefined;
  }
}

/** Opens the screen that `convertDeepLinkToRoute` found. False: there was none. */
export function followNotifyRoute(text: string | null | undefined): boolean {
  const route = readNotifyRoute(text);
  if (route) navigate(route.name, route.params);
  return route !== undefined;
}
