import { NavigationContext } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';

let isOpen = true;
const listeners = new Set<() => void>();
const navigation = {
  isFocused: () => isOpen,
  addListener: (_event: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

/** What is drawn in it stands on a screen of its own, without the application around it. */
export const OnScreen = ({ children }: { children?: ReactNode }) => (
  <NavigationContext.Provider value={navigation as never}>{children}</NavigationContext.Provider>
);

/** Lays another screen over it, or takes that away. */
export const openScreen = (open: boolean) =>
  act(() => {
    isOpen = open;
    for (const listener of listeners) listener();
  });
