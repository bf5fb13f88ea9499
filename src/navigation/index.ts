export { AppNavigation } from './AppNavigation';
export { loadHome } from './MainStackScreen';
export * from './navigationRef';
export { atRest } from './visits';
