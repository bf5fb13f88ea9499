/** `listener` answers whether it took care of the press; the result ends the listening. */
export type OnBack = (listener: () => boolean) => () => void;
