import { StackActions } from '@react-navigation/native';
import { navigationRef } from '../../../navigation/navigationRef';
import { openLink } from '../../../platform/openLink';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Utils } from '../../../utils';

/** Opens what somebody has written as an address. */
export function openWebAddress(address: string) {
  const page = Utils.webAddress(address);
  if (page) void openLink(page);
}

/** A customer's own conversation with support, for those who answer it. */
export const openDirect = (owner_id: number | string | undefined) =>
  navigationRef.dispatch(StackActions.push(Route.CHAT_SUPPORT_GROUP, { item: JSON.stringify({ owner_id }) }));
