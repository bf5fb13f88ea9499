import type { PushMessage } from '../../../platform/push';
import type { BadgeNotice } from '../../../store';
import { Utils } from '../../../utils';

/** What is shown for the link of a notification: a badge that the customer has, or a way to it. */
export function popupOf(
  { type, link }: { type: string; link: string },
  own: { Type: string }[] | undefined,
  message: PushMessage | undefined,
): BadgeNotice {
  const isWin = own?.some(({ Type }) => Type === type) ?? false;
  return {
    icon: `active_${type}`,
    title: message?.title,
    des: message?.body,
    isWin,
    // Addresses in a notification's link are written for a query.
    ...(!isWin && { actionLink: Utils.decoded(link) }),
  };
}
