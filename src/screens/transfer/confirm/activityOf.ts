import type { UserProfile } from '../../../store';
import { AccountActivityFilters, AccountActivityTypes } from '../../../tables';

/** Where a transfer can be found: among the open ones while it waits for the link in an e-mail. */
export const activityOf = (profile: UserProfile | undefined) => ({
  activeTab: AccountActivityTypes.TRANSFER,
  type: profile?.WithdrawConfirmedEmailOn ? AccountActivityFilters.OPEN_ORDERS : AccountActivityFilters.SEND,
});
