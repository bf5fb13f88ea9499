/** Phones lead their screen readers to each new screen by themselves. */
export const claimFocus = () => undefined;
