import { ownerOnly } from '../ownerOnly';
import type { InquiryResult, StartInquiry } from './types';

export type * from './types';

const open: StartInquiry = async ({ templateId, environment, fields }) => {
  // It looks for its native half as soon as it is loaded.
  const { Environment, Fields, Inquiry } = await import('react-native-persona');
  const known = Fields.builder();
  for (const [name, value] of Object.entries(fields)) known.string(name, value);
  const builder = Inquiry.fromTemplate(templateId);
  return new Promise((resolve) => {
    builder
      .environment(environment === 'production' ? Environment.PRODUCTION : Environment.SANDBOX)
      .fields(known.build())
      .onComplete((inquiryId, status, found) => resolve({ end: 'completed', inquiryId, status, fields: found }))
      .onCanceled(() => resolve({ end: 'cancelled' }))
      .onError(() => resolve({ end: 'failed' }))
      .build()
      .start();
  });
};

export const startInquiry: StartInquiry = (inquiry) =>
  ownerOnly<InquiryResult>({ end: 'cancelled' }, () => open(inquiry));
