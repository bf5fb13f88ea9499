import type { ComponentType } from 'react';
import type { RouteKey, RouteName } from '../../../tables';

export { arrival, late, tryAgain, withBodies } from './late';
export { ScreenStack, StackRules } from './ScreenStack';
export { configModalWebview, containerNavigationOptions, type Transition } from './transitions';

/** What a screen can do with the navigator that it stands in. */
export interface ScreenNavigation {
  navigate(name: RouteName, params?: object): void;
  push(name: RouteName, params?: object): void;
  replace(name: RouteName, params?: object): void;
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

// biome-ignore lint/suspicious/noExplicitAny: each screen knows its own params
export type AnyScreen = ComponentType<any>;

/** An area's door: its screens by route. */
export type ScreenTable = Partial<Record<RouteKey, AnyScreen>>;

/** What an area hands out for the tabs of another area's screen, by the tab's key. */
export type BodyTable = Record<string, AnyScreen>;
