import type { ParamsFor, RouteParams } from '../../../navigation/navigationRef';
import type { RouteKey, RouteName } from '../../../tables';
import type { Transition } from './transitions';

export { arrival, tryAgain, useArrival } from './arrival';
export { comingIn, late, unfilmed, withBodies } from './late';
export { Drawn, type Place, ScreenPlace } from './place';
export { holding, ScreenStack, StackRules, stack } from './ScreenStack';
export { configModalWebview, containerNavigationOptions, type Transition } from './transitions';

/** What a screen can do with the navigator that it stands in. */
export interface ScreenNavigation {
  navigate<Name extends keyof RouteParams>(name: Name, ...params: ParamsFor<Name>): void;
  push<Name extends keyof RouteParams>(name: Name, ...params: ParamsFor<Name>): void;
  replace<Name extends keyof RouteParams>(name: Name, ...params: ParamsFor<Name>): void;
  goBack(): void;
  canGoBack(): boolean;
  popToTop(): void;
  setParams(params: object): void;
  isFocused(): boolean;
  addListener(event: string, listener: (event: { preventDefault(): void; data?: unknown }) => void): () => void;
}

/** The props of a screen whose route takes `Params`. */
export interface ScreenProps<Params extends object | undefined = undefined> {
  navigation: ScreenNavigation;
  route: { key: string; name: RouteName; params: Params };
}

/** What draws a screen, and the way in which it comes in. */
export interface AnyScreen {
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own params, and what it draws can lead to others
  (props: any): any;
  transition?: Transition;
  isUnfilmed?: boolean;
  /** The screens of a group. */
  inside?: ScreenTable;
  /** Has it arrive before it is drawn. */
  load?(): void;
}

/** Screens by route. */
export type ScreenTable = Partial<Record<RouteKey, AnyScreen>>;

/** What an area hands out for the tabs of another area's screen, by the tab's key. */
export type BodyTable = Record<string, AnyScreen>;
