import { createContext, useContext } from 'react';

/** Whether the pieces straight on the screen stand on a dark ground. */
export const OnDark = createContext(false);
export const useOnDark = () => useContext(OnDark);
