import { first } from './en/first';
import { rest } from './en/rest';

/** A phone has the whole application at hand, and so every text at once. */
export const catalog: { texts: object; complete: boolean } = { texts: { ...first, ...rest }, complete: true };

export const loadTexts = (): Promise<void> | undefined => undefined;
