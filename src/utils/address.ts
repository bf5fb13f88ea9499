import { COUNTRIES, COUNTRY_CODE } from '../tables';

interface Address {
  street?: string | null;
  city?: string | null;
  region?: string | null;
  zip_code?: string | null;
  country?: string | null;
}

/** Addresses carry ISO codes. The list of countries gives these six to other places. */
const isoNames: Partial<Record<string, string>> = {
  BL: 'Saint Barthelemy',
  CD: 'Democratic Republic of the Congo',
  IR: 'Iran',
  NU: 'Niue',
  TM: 'Turkmenistan',
  VA: 'Vatican',
};

/** The name of an address's country. The list of those that banks are in lacks some, from which people call all the same. */
export const getCountryLabel = (code?: string | null): string =>
  isoNames[code ?? ''] ??
  COUNTRIES.find((country) => country.value === code)?.label ??
  COUNTRY_CODE.find((country) => country.country_code === code)?.name ??
  '';

/** An address on one line. */
export function getAddress({ street, city, region, zip_code, country }: Address): string {
  const place = region && (zip_code ? `${region} ${zip_code}` : region);
  const parts = [street, city, place].filter(Boolean).map((part) => `${part}, `);
  return parts.join('') + getCountryLabel(country);
}
