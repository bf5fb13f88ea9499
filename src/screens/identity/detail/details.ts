import type { TextKey } from '../../../i18n';
import type { UserProfile } from '../../../store';
import { regionsOf } from '../../../tables';
import { Utils } from '../../../utils';
import { GENDERS } from '../tables';

interface Detail {
  label: TextKey;
  value: string;
}

/** What the platform knows: the person, where they pay taxes, and where they live. */
export function detailsOf(profile: Partial<UserProfile> = {}): Record<'person' | 'taxes' | 'home', Detail[]> {
  const { TaxCountry = '', TaxIDState, TaxIDNumber = '' } = profile;
  const isUS = Utils.checkUserUS(profile);
  const gender = GENDERS.find(({ key }) => String(key) === String(profile.Gender));
  const state = regionsOf(TaxCountry)?.find(({ value }) => value === TaxIDState)?.label ?? TaxIDState;
  const address = Utils.getAddress({
    street: profile.AddressStreet1,
    city: profile.AddressCity,
    zip_code: profile.AddressPostalCode,
    region: profile.AddressRegion,
    country: profile.AddressCountry,
  });
  return {
    person: [
      { label: 'kyc.first_name', value: profile.FirstName ?? '' },
      { label: 'kyc.last_name', value: profile.LastName ?? '' },
      { label: 'kyc.dob', value: profile.DOB ?? '' },
      { label: 'kyc.gender', value: gender?.title ?? '' },
    ],
    taxes: [
      { label: 'kyc.country', value: Utils.getCountryLabel(TaxCountry) },
      ...(state ? [{ label: 'kyc.address_state' as const, value: state }] : []),
      {
        label: isUS ? 'kyc.social_ser_number' : 'kyc.id_number',
        value: Utils.formatTaxNumber(TaxIDNumber, isUS),
      },
    ],
    home: [{ label: 'kyc.detail_address', value: address }],
  };
}
