import { account } from './account';
import { authentication } from './authentication';
import { social } from './social';

// For the start, which needs nothing else of AuthServices: a phone runs the rest of it later.
export { account as AccountServices, DEV_MODE_IP, EMAIL_VERIFIED_VALID, linkedBankUrls, ownUrls } from './account';
export { LOGIN_SESSION } from './authentication';
export { ofSession, thisSession } from './session';
export type * from './types';

/** Everything that concerns who is signed in, and what the platform knows of them. */
export const AuthServices = { ...authentication, ...social, ...account };
