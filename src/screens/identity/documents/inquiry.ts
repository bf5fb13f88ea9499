import type { Inquiry } from '../../../platform/identity';
import { settings } from '../../../settings';
import type { UserProfile } from '../../../store';
import { ENV_PRODUCTION, regionsOf } from '../../../tables';

/** What the vendor is told of a customer before the check begins. */
export function inquiryOf(profile: UserProfile): Inquiry {
  const country = profile.AddressCountry || profile.TaxCountry;
  const region = regionsOf(country)?.find(({ value }) => value === profile.AddressRegion)?.value;
  return {
    templateId: settings.WITH_PERSONAL_TEMP_ID,
    environment: settings.ENV_TYPE === ENV_PRODUCTION ? 'production' : 'sandbox',
    fields: {
      nameFirst: profile.FirstName,
      nameLast: profile.LastName,
      birthdate: profile.DOB,
      addressStreet1: profile.AddressStreet1,
      addressCity: profile.AddressCity,
      addressSubdivision: region,
      addressPostalCode: profile.AddressPostalCode,
      addressCountryCode: country,
      phoneNumber: profile.PhoneNumber,
      emailAddress: profile.Email,
    },
  };
}
