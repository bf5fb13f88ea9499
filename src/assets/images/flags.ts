import * as all from 'country-flag-icons/string/3x2';

/** Every flag as vector text, by code in capitals. */
export const flags: Record<string, string | undefined> = all;
