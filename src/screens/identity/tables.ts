import type { TextKey } from '../../i18n';
import { COUNTRY_CODE, regionsOf } from '../../tables';

const GENDER = { FEMALE: 0, MALE: 1, OTHER: 2 } as const;
export const GENDERS = [
  { key: GENDER.FEMALE, title: 'kyc.gender_female' },
  { key: GENDER.MALE, title: 'kyc.gender_male' },
  { key: GENDER.OTHER, title: 'kyc.gender_other' },
] as const;

/** One picture that is wanted of somebody. */
export interface DocumentSlot {
  /** Names the document in the profile, in its upload and in reasons of refusal. */
  key: string;
  label: TextKey;
  icon: 'icFrontCard' | 'icBackCard' | 'icSelfie';
}

const selfie = { key: 'selfie', label: 'kyc.government_id_selfie', icon: 'icSelfie' } as const;

/** What people can identify themselves with. */
export const TYPE_OF_IDS = [
  {
    title: 'kyc.driver_license',
    key: 'driver_license',
    documents: [
      { key: 'driver_license_front', label: 'kyc.driver_license_front', icon: 'icFrontCard' },
      { key: 'driver_license_back', label: 'kyc.driver_license_back', icon: 'icBackCard' },
      { ...selfie, label: 'kyc.driver_license_selfie' },
    ],
  },
  {
    title: 'kyc.passport',
    key: 'passport',
    documents: [{ key: 'passport', label: 'kyc.passport_front', icon: 'icFrontCard' }, selfie],
  },
  {
    title: 'kyc.government_id',
    key: 'government_id',
    documents: [
      { key: 'government_id_front', label: 'kyc.government_id_front', icon: 'icFrontCard' },
      { key: 'government_id_back', label: 'kyc.government_id_back', icon: 'icBackCard' },
      selfie,
    ],
  },
] as const;
export type IdType = (typeof TYPE_OF_IDS)[number];

export const proofOfAddress: DocumentSlot = {
  key: 'proof_of_address',
  label: 'kyc.proof_of_address.title',
  icon: 'icBackCard',
};

/** Places whose people the platform can't serve. */
const UN_SUPPORT_COUNTRIES = ['CU', 'IR', 'KP', 'SY', 'NG', 'VE', 'CO'];
export const UN_SUPPORT_STATES = ['NY'];

export interface Choice {
  value: string;
  label: string;
}
export const countries: Choice[] = COUNTRY_CODE.filter(
  ({ country_code }) => !UN_SUPPORT_COUNTRIES.includes(country_code),
).map(({ country_code, name }) => ({ value: country_code, label: name }));

/** The states in which somebody can pay their taxes. */
export const states = regionsOf('US')?.filter(({ value }) => !UN_SUPPORT_STATES.includes(value));

const anyDocument = [
  'government_id_front',
  'government_id_back',
  'driver_license_front',
  'driver_license_back',
  'passport',
];
const anyAddress = ['addressCountry', 'addressRegion', 'addressCity', 'addressStreet1', 'addressPostalCode'];

/** Codes of a refusal, and the fields and documents that each marks. */
export const mapKeyError: Record<string, string[]> = {
  E001: anyDocument,
  E002: anyDocument,
  E003: ['selfie'],
  E004: ['taxIDNumber'],
  E005: ['taxCountry'],
  E006: ['dob'],
  E007: ['gender'],
  E008: ['proof_of_address', ...anyAddress],
  E009: ['proof_of_address'],
  E010: ['proof_of_address'],
  E011: ['addressCountry'],
  E012: ['addressRegion'],
  E013: ['addressCity'],
  E014: ['addressStreet1'],
  E015: ['addressPostalCode'],
  E016: [''],
};

/** The parts of the application, whatever their order. */
export type Section = 'documents' | 'personal' | 'address';

/** The part in which somebody sees to a code first. */
export const mapStepError: Record<Section, string[]> = {
  documents: ['E001', 'E002', 'E003'],
  personal: ['E004', 'E005', 'E006', 'E007', 'E011', 'E012', 'E013', 'E014', 'E015'],
  address: ['E008', 'E009', 'E010'],
};
