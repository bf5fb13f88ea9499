import type { InfoLocation, SystemConfig, UserProfile } from '../../store';
import { VERIFIED_LEVEL } from '../../tables';
import { Utils } from '../../utils';
import type { Rejection } from './rejections';
import { type IdType, mapStepError, type Section } from './tables';

type MaybeProfile = UserProfile | '' | undefined;

const company = 1;

/** Where somebody begins who opens the identity check. */
export function firstRoute(profile: MaybeProfile) {
  if (profile && profile.AccountType === company) return 'SUBMIT_KYC_COMPANY';
  return profile && Utils.isKyc(profile.VerifiedLevel) ? 'SUBMIT_KYC_DETAIL' : 'SUBMIT_KYC';
}

export type View = 'verifyEmail' | 'process' | 'intro' | 'wizard' | undefined;

/** What somebody sees who isn't verified yet. `step` is the part of the application that they have come to. */
export function viewOf(profile: MaybeProfile, step: unknown): View {
  const level = (profile || undefined)?.VerifiedLevel ?? -1;
  if (VERIFIED_LEVEL.NEED_VERIFY_EMAIL.includes(level)) return 'verifyEmail';
  if (VERIFIED_LEVEL.PROCESSING.includes(level)) return 'process';
  if (!step) return 'intro';
  return [...VERIFIED_LEVEL.UNVERIFIED, ...VERIFIED_LEVEL.PENDING].includes(level) ? 'wizard' : undefined;
}

/** By the country of their ID; where the device is counts only for want of one. */
export function isAmerican(profile: MaybeProfile, place: InfoLocation | undefined): boolean {
  const { TaxCountry } = profile || {};
  return TaxCountry ? Utils.checkUserUS(profile) : Utils.isUserUS(profile, place);
}

/** Whether a vendor checks the documents of people outside the US. */
export const hasInquiry = (config: SystemConfig | undefined): boolean =>
  config?.API_USER_NONUS_KYC_INQUIRY_ENABLED === 'true';

/** The parts of the application in the order of its tabs. */
export function sectionsOf(isInquiryOn: boolean, isUS: boolean): Section[] {
  if (!isInquiryOn) return ['documents', 'personal', 'address'];
  return isUS ? ['personal', 'documents', 'address'] : ['personal', 'address', 'documents'];
}

/** The tab on which somebody who was sent back begins: from there, the way on leads past all that was refused. */
export const firstRejected = (rejections: Rejection[], sections: Section[]): number =>
  Math.max(
    sections.findIndex((section) => rejections.some(({ key }) => mapStepError[section].includes(key))),
    0,
  );

export interface KeptDocument {
  DocumentType?: unknown;
  URL?: string;
}

/** The document that the platform has under this key. */
export function documentOf(profile: MaybeProfile, key: string): KeptDocument | undefined {
  const { Documents = [] } = profile || {};
  return (Documents as (KeptDocument | null)[]).find((one) => String(one?.DocumentType) === key) ?? undefined;
}

export const hasAllDocuments = (profile: MaybeProfile, { documents }: Pick<IdType, 'documents'>): boolean =>
  documents.every(({ key }) => documentOf(profile, key));
