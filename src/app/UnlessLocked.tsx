import { type ReactNode, useSyncExternalStore } from 'react';
import { isLocked, navigationRef } from '../navigation/navigationRef';

const follow = (changed: () => void) => navigationRef.addListener('state', changed);
const isClosed = () => navigationRef.isReady() && isLocked();

/** What is shown above the screens would lie above the lock as well: it waits for who may see it. */
export const UnlessLocked = ({ children }: { children: ReactNode }) =>
  useSyncExternalStore(follow, isClosed) ? null : children;
