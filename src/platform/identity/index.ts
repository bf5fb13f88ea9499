import { openVendorWindow } from '../vendorWindow';
import type { StartInquiry } from './types';

export type * from './types';

/** The platform's own page stands for the vendor's check: one walks through it as through the real one. */
export const startInquiry: StartInquiry = (inquiry) =>
  openVendorWindow({
    title: 'Verify your identity',
    path: 'outside/identity-check',
    left: { end: 'cancelled' },
    given: inquiry,
  });
