/** Phones find the places by themselves. */
export const withBreaks = (text: string) => text;
