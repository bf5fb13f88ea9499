import { StackActions } from '@react-navigation/native';
import { navigationRef } from '../../../navigation/navigationRef';
import { openLink } from '../../../platform/openLink';
import { NavigationEnumTypes as Route } from '../../../tables';

/** From other people comes nothing but a page of the web: no link into the application, no call and no message. */
export function openWebAddress(address: string) {
  const whole = /^[a-z][a-z\d+.-]*:/i.test(address) ? address : `https://${address}`;
  if (/^https?:/i.test(whole)) void openLink(whole);
}

/** A customer's own conversation with support, for those who answer it. */
export const openDirect = (owner_id: number | string | undefined) =>
  navigationRef.dispatch(StackActions.push(Route.CHAT_SUPPORT_GROUP, { item: JSON.stringify({ owner_id }) }));
