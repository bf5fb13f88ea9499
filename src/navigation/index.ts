export { AppNavigation } from './AppNavigation';
export { loadAhead } from './MainStackScreen';
export * from './navigationRef';
export { atRest } from './visits';
