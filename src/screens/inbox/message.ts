import type { UserNotification } from '../../api';
import { tText } from '../../i18n';
import { openLink } from '../../platform/openLink';
import type { DateValue } from '../../utils';
import { Utils } from '../../utils';

/** Other people's words are shown as they are; what is a key of ours gets its values. */
const textOf = (ready: string | null | undefined, key: string | null | undefined, values: UserNotification['Data']) =>
  ready || tText(key, values ?? {});

export const titleOf = ({ ViewingTitle, Title, Data }: UserNotification) => textOf(ViewingTitle, Title, Data);
export const contentOf = ({ ViewingContent, Content, Data }: UserNotification) => textOf(ViewingContent, Content, Data);

/** The fields by which the list knows a message's day. */
export const momentOf = (item: UserNotification) =>
  (item.created_at ?? item.CreatedAt ?? item.Date ?? undefined) as DateValue;

/** Opens what a message leads to: a screen, or an address outside. */
export async function follow({ Link }: UserNotification) {
  if (!Link || Utils.followNotifyRoute(Utils.convertDeepLinkToRoute(Link))) return;
  // A place that this version doesn't know yet is nowhere else either.
  if (!Link.startsWith('tarvelle:')) await openLink(Link);
}
