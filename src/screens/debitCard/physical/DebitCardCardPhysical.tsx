/** The tile of the physical card, and the sheet behind it. */
export const DebitCardCardPhysical = () => null;
