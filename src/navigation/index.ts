export { AppNavigation } from './AppNavigation';
export * from './navigationRef';
export { configModalWebview, containerNavigationOptions } from './options';
