import { AppState, type AppStateStatus } from 'react-native';

/** "active", "inactive" or "background". */
export type AppStateName = AppStateStatus;

/** Whether the application is in front of its person. */
export const appState = {
  current: (): AppStateName => AppState.currentState,
  subscribe: (onChange: (state: AppStateName) => void) => AppState.addEventListener('change', onChange),
};
