import type { DebitCardAddress } from '../../../api';
import type { FormName } from '../../../store';
import { COUNTRY_CODE, type Region, regionsOf } from '../../../tables';
import { Utils } from '../../../utils';

export interface AddressValues {
  country: Region;
  /** The value of one in the country's list, or what was typed where it has none. */
  region: string;
  city: string;
  street: string;
  zip_code: string;
}
export const FORM_ADDRESS: FormName<AddressValues> = 'FORM_ADDRESS';

export const countries: Region[] = COUNTRY_CODE.map(({ country_code, name }) => ({ value: country_code, label: name }));

/** The form, filled with an address. A region that its country doesn't have is chosen anew. */
export function addressValues({ country, region, city, street, zip_code }: DebitCardAddress): Partial<AddressValues> {
  const isKnown = regionsOf(country)?.some(({ value }) => value === region) ?? true;
  return {
    country: countries.find(({ value }) => value === country),
    region: isKnown ? region : '',
    city,
    street,
    zip_code,
  };
}

export function addressOf({ country, region, city, street, zip_code }: AddressValues): DebitCardAddress {
  const address = { street, city, country: country.value, region, zip_code };
  return { ...address, full_address: Utils.getAddress(address) };
}
