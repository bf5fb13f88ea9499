import { first } from './en/first';
import { rest } from './en/rest';

let texts: object | undefined;

/** A phone has the whole application at hand, and so every text, but its first screen needs few. */
export const catalog: { readonly texts: object; complete: boolean } = {
  get texts() {
    texts ??= { ...first, ...rest };
    return texts;
  },
  complete: true,
};

export const loadTexts = (): Promise<void> | undefined => undefined;
