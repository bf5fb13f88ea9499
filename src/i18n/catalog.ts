import { first } from './en/first';

/** The texts that are here. In a browser the first screen doesn't wait for those of all others. */
export const catalog: { texts: object; complete: boolean } = { texts: first, complete: false };

let coming: Promise<void> | undefined;

async function fetchRest() {
  try {
    const { rest } = await import('./en/rest');
    catalog.texts = { ...first, ...rest };
    catalog.complete = true;
  } finally {
    // After a lost connection the next screen asks again.
    coming = undefined;
  }
}

/** What a screen has to wait for before it may draw; nothing once every text is here. */
export function loadTexts(): Promise<void> | undefined {
  if (!catalog.complete) coming ??= fetchRest();
  return coming;
}
