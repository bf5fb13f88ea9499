export { AppNavigation } from './AppNavigation';
export * from './navigationRef';
