import type { ReactNode } from 'react';
import { useIsOpen } from './useIsOpen';

/** What is shown above the screens would lie above the lock as well: it waits for who may see it. */
export const UnlessLocked = ({ children }: { children: ReactNode }) => (useIsOpen() ? children : null);
