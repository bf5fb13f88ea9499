import type { NavigationEnumTypes } from '../tables';
import type { Screens } from './screens';

// biome-ignore lint/suspicious/noExplicitAny: what a screen draws can lead to other screens: it is not looked at here
type Drawn = any;

/** What the props of a screen say that its route takes. */
type ParamsOf<Screen> = Screen extends (props: infer Props) => Drawn
  ? Props extends { route?: { params: infer Params } }
    ? unknown extends Params
      ? undefined
      : Params
    : undefined
  : undefined;

/** The routes of a table with their params, and of the navigators in it. */
type Entries<Table> = {
  [Key in keyof Table]:
    | [Key, ParamsOf<Table[Key]>]
    | (Table[Key] extends { inside: infer Inside } ? Entries<Inside> : never);
}[keyof Table];

type Names = typeof NavigationEnumTypes;

/** Every route that can be opened, with what it takes. */
export type RouteParams = {
  [Entry in Entries<Screens> as Names[Entry[0] & keyof Names]]: Entry[1];
};

/** The routes that open without params. */
export type PlainRoute = {
  [Name in keyof RouteParams]: undefined extends RouteParams[Name] ? Name : never;
}[keyof RouteParams];

/** Where a menu's row or a button leads. */
export type RouteLink = {
  [Name in PlainRoute]: { screen: Name; params?: RouteParams[Name] };
}[PlainRoute];

/** The routes that can be given these params: for a piece that opens whichever its user names. */
export type RouteTaking<Params> = {
  [Name in keyof RouteParams]: Params extends RouteParams[Name] ? Name : never;
}[keyof RouteParams];

/** What has to be said beside the route's name. */
export type ParamsFor<Name extends keyof RouteParams> = [Name] extends [PlainRoute]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** A route and its params in one piece. */
export type RouteRequest =
  | { name: PlainRoute; params?: undefined }
  | {
      [Name in keyof RouteParams]: undefined extends RouteParams[Name]
        ? { name: Name; params?: RouteParams[Name] }
        : { name: Name; params: RouteParams[Name] };
    }[keyof RouteParams];
