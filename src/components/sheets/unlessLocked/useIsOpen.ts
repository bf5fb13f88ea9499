import { useSyncExternalStore } from 'react';
import { isOpen, navigationRef } from '../../../navigation/navigationRef';

const follow = (changed: () => void) => navigationRef.addListener('state', changed);

/** Whether what belongs to a customer may be seen just now. */
export const useIsOpen = () => useSyncExternalStore(follow, isOpen);
