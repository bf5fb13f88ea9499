export * from './app';
export { NavigationEnumTypes, type RouteKey, type RouteName } from './routes';
