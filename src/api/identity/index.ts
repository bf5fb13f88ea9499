import type { Order } from '../sendOrder';

const details = 'api/auth/update-info';

export interface PersonalDetails {
  /** "YYYY-MM-DD" */
  DOB: string;
  Email: string;
  FirstName: string;
  MiddleName: string;
  LastName: string;
  /** 0 female, 1 male, 2 other. */
  Gender?: number;
  /** ISO codes of the country, and of the state in the US. */
  TaxCountry: string;
  TaxIDState?: string;
  TaxIDNumber: string;
  /** Without the country's code. */
  PhoneNumber: string;
  /** The kind of identity document that they will show. */
  DocumentType?: string;
}

export interface AddressDetails {
  AddressStreet1: string;
  AddressStreet2: '';
  AddressCity: string;
  /** A state's code, a province's name, or what was typed. */
  AddressRegion: string;
  AddressPostalCode: string;
  AddressCountry: string;
}

const savePersonal = (data: PersonalDetails): Order => ({ url: details, params: { step: 1 }, data });
const saveAddress = (data: AddressDetails): Order => ({ url: details, params: { step: 2 }, data });
const basics = 'api/auth/update-basic-info';
const saveMiddleName = (MiddleName: string): Order => ({ url: basics, data: { MiddleName } });
const savePhone = (PhoneNumber: string): Order => ({ url: basics, data: { PhoneNumber } });

/** Tells the platform of a check that the vendor has carried out. */
const reportInquiry = (InqId: string): Order => ({ url: 'api/auth/inquiries/completed', data: { InqId } });
const mailLinkAgain = (): Order => ({ url: 'api/auth/verification/email' });

/** What proves who somebody is: all of it goes through `useOrder` or `sendOrder`. */
export const IdentityServices = { savePersonal, saveAddress, saveMiddleName, savePhone, reportInquiry, mailLinkAgain };
