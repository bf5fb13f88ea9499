import { openVendorWindow } from '../vendorWindow';
import type { OpenBankLink } from './types';

export type * from './types';

/** The platform's own page stands for the bank-linking service: one walks through it as through the real one. */
export const openBankLink: OpenBankLink = (token) =>
  openVendorWindow({
    title: 'Link your bank',
    path: `outside/bank-link?token=${encodeURIComponent(token)}`,
    left: { end: 'left' },
  });
