/*
 * Translates between the stored customer and the form for personal details. One function fills the
 * form from the profile, with the place as a fallback for the country, and another turns the
 * completed values into the details to be sent. Both use the same country list, so a country left
 * out of it can't be prefilled.
 */
import type { PersonalDetails } from '../../../api';
import type { FormName, InfoLocation, UserProfile } from '../../../store';
import { Utils, Validators } from '../../../utils';
import { type Choice, countries, GENDERS, type IdType, states } from '../tables';

export interface PersonalValues {
  /** Asked for only when the profile has none. */
  Email?: string;
  FirstName: string;
  MiddleName?: string;
  LastName: string;
  /** "YYYY-MM-DD" */
  DOB: string;
  Gender?: number;
  PhoneNumber: string;
  TaxCountry: Choice;
  TaxIDState?: Choice;
  TaxIDNumber: string;
}
export const FORM_SUBMIT_KYC_STEP_1: FormName<PersonalValues> = 'FORM_SUBMIT_KYC_STEP_1';

export const US = 'US';
/** Whoever was born later is too young. */
export const latestBirthday = '2003-12-31';
/** Where the calendar opens. */
export const usualBirthday = '1990-02-01';

/**
 * Undefined for a missing code and for a country that `countries` leaves out.
 */
export const countryOf = (code?: string) => countries.find(({ value }) => value === code);

/** What stands in the field for the tax number, and is sent: in the US with its two hyphens. */
export const taxNumberFor = (country: Choice | '' | undefined, number: string): string =>
  country && country.value === US ? Validators.normalizeSSN(number) : number;

/** The form, as the platform knows the customer. */
export function personalValues(profile: UserProfile, place: InfoLocation | undefined): Partial<PersonalValues> {
  // The place counts only if the profile names no country. A profile with 'NG' ends up with no
  // choice, even when the place says 'US', because the lookup comes after the `||`.
  const TaxCountry = countryOf(profile.TaxCountry || place?.country_code);
  const state = profile.TaxCountry === US ? profile.TaxIDState : undefined;
  // The gender is compared as text, so 0 and '0' both match, and `?.key` keeps the 0.
  return {
    FirstName: profile.FirstName,
    MiddleName: profile.MiddleName,
    LastName: profile.LastName,
    DOB: profile.DOB?.slice(0, 'YYYY-MM-DD'.length),
    Gender: GENDERS.find(({ key }) => String(key) === String(profile.Gender))?.key,
    PhoneNumber: profile.PhoneNumber,
    TaxCountry,
    TaxIDState: states?.find(({ value }) => value === state),
    TaxIDNumber: taxNumberFor(TaxCountry, Utils.knownTaxNumber(profile.TaxIDNumber)),
  };
}

export function personalDetails(
  values: PersonalValues,
  profile: UserProfile,
  idType: IdType | undefined,
): PersonalDetails {
  // A state chosen before the country was changed may still be in the values; outside the US it is
  // dropped here.
  const isUS = values.TaxCountry.value === US;
  return {
    DOB: values.DOB,
    Email: (values.Email || profile.Email || '').trim(),
    FirstName: values.FirstName.trim(),
    MiddleName: (values.MiddleName ?? '').trim(),
    LastName: values.LastName.trim(),
    Gender: values.Gender,
    TaxCountry: values.TaxCountry.value,
    TaxIDNumber: values.TaxIDNumber.trim(),
    PhoneNumber: values.PhoneNumber.trim(),
    TaxIDState: isUS ? values.TaxIDState?.value : undefined,
    DocumentType: idType?.key,
  };
}
