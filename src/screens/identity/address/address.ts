import type { AddressDetails } from '../../../api';
import type { FormName, InfoLocation, UserProfile } from '../../../store';
import { type Choice, countries } from '../tables';

export interface AddressValues {
  AddressCountry: Choice;
  /** A state's code, a province's name, or what was typed where a country's regions aren't known. */
  AddressRegion: string;
  AddressCity: string;
  AddressPostalCode: string;
  AddressStreet1: string;
}
export const FORM_SUBMIT_KYC_STEP_3: FormName<AddressValues> = 'FORM_SUBMIT_KYC_STEP_3';

/** Only customers of the United States can live there. */
export const addressCountries = (isUS: boolean): Choice[] =>
  isUS ? countries : countries.filter(({ value }) => value !== 'US');

/** The form, as the platform knows the customer. */
export function addressValues(
  profile: UserProfile,
  place: InfoLocation | undefined,
  offered: Choice[],
): Partial<AddressValues> {
  const code = profile.AddressCountry || profile.TaxCountry || place?.country_code;
  return {
    AddressCountry: offered.find(({ value }) => value === code),
    AddressRegion: profile.AddressRegion,
    AddressCity: profile.AddressCity,
    AddressPostalCode: profile.AddressPostalCode,
    AddressStreet1: profile.AddressStreet1,
  };
}

export const addressDetails = (values: AddressValues): AddressDetails => ({
  AddressStreet1: values.AddressStreet1,
  AddressStreet2: '',
  AddressRegion: values.AddressRegion,
  AddressCity: values.AddressCity,
  AddressPostalCode: values.AddressPostalCode,
  AddressCountry: values.AddressCountry.value,
});
