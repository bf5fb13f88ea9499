import * as all from 'country-flag-icons/string/3x2';

/** A phone has everything at hand: here the flags are one piece. */
export const allFlags = async (): Promise<Record<string, string>> => all;

/** Each by itself, by code. */
export const flags: Record<string, () => Promise<{ default: string }>> = Object.fromEntries(
  Object.entries(all).map(([code, art]) => [code.toLowerCase(), async () => ({ default: art })]),
);
