import type { PhoneCountry } from '../tables';

/**
 * What stands between "+" and the typed digits of a phone number. Where a country has two codes, people type theirs as
 * part of the number: only the first digit, which both share, is ours to add.
 */
export const getCallingCode = ({ phone_code }: PhoneCountry): string =>
  phone_code.includes(' and ') ? '1' : phone_code.trim();
