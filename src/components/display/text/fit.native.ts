/** Phones shrink a text to its line by themselves. */
export const fit = undefined;
