/** Phones read codes by themselves. */
export const prepareReader = () => undefined;
