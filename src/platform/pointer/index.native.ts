/** Fingers push a page wherever they want it. */
export const hasMouse = (): boolean => false;
