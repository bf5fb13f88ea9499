import type { Applicant, CardApplication, DebitCardAddress, PhoneVerification } from '../../../api';
import type { UserProfile } from '../../../store';
import { APTO_VERIFICATION_STATUS } from '../records';

type ApplicationView = 'details' | 'code' | 'agreement';

/** What the sheet shows of an application. */
export function viewOf(application?: CardApplication, verification?: PhoneVerification): ApplicationView {
  if (application) return application.disclaimer_url ? 'agreement' : 'details';
  return verification?.status === APTO_VERIFICATION_STATUS.PENDING ? 'code' : 'details';
}

/** A day without a time, whatever the clocks say where the phone is. */
export const birthDate = (profile: Partial<UserProfile>) => profile.DOB?.slice(0, 'YYYY-MM-DD'.length) ?? '';

/** What somebody registers with at the card programme. */
export const applicantOf = (secret: string, profile: Partial<UserProfile>, address: DebitCardAddress): Applicant => ({
  secret,
  phone: profile.PhoneNumber,
  dob: birthDate(profile),
  first_name: profile.FirstName,
  last_name: profile.LastName,
  address_street1: address.street,
  address_street2: '',
  address_city: address.city,
  address_region: address.region,
  address_postal_code: address.zip_code,
  address_country: address.country,
});
