import { VERIFIED_LEVEL } from '../tables';

/** What is read here of a customer's profile. */
interface Profile {
  UserName?: string | null;
  FullName?: string | null;
  Email?: string | null;
  VerifiedLevel?: number;
  PrimetrustContactID?: string;
  TaxCountry?: string;
}
/** Nobody is signed in: the store holds an empty text. */
type MaybeProfile = Profile | '' | null | undefined;

/** Whether this `VerifiedLevel` passes every identity check. */
export const isKyc = (level?: number): boolean => VERIFIED_LEVEL.VERIFIED.includes(level ?? -1);

/** Whether the custodian Prime Trust holds an account for them. */
export function checkUserPT(profile: MaybeProfile): boolean {
  const { VerifiedLevel, PrimetrustContactID } = profile || {};
  return VerifiedLevel === 6 && PrimetrustContactID !== '';
}

export function checkUserUS(profile: MaybeProfile): boolean {
  const { TaxCountry } = profile || {};
  return TaxCountry === 'US';
}

/** By tax, or by where the device seems to be. */
export const isUserUS = (profile: MaybeProfile, location?: { country_code?: string } | null): boolean =>
  checkUserUS(profile) || location?.country_code === 'US';

export function getUserName(profile: MaybeProfile): string {
  const { UserName, FullName, Email } = profile || {};
  return UserName || FullName?.trim() || Email || '';
}

/** Initials for a customer without a picture. */
export function getAvatarName(name?: string | null): string {
  const [first = '', second] = (name ?? '').split(' ');
  const letters = second ? [...first].slice(0, 1).concat([...second].slice(0, 1)) : [...first].slice(0, 2);
  return letters.join('').toUpperCase();
}
