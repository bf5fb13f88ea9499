import { useState } from 'react';
import {
  CommunityOrders,
  CommunityServices,
  countForumReactions,
  type ForumReactors,
  type ForumReply,
  useOrder,
} from '../../../api';
import { useOwner } from '../parts/person';
import { useSheet } from '../parts/useSheet';

/** Who has reacted, for the sheet that tells it. What can't be read now is told as it was known last. */
export function useReactors(load: () => Promise<ForumReactors>) {
  const [reactors, setReactors] = useState<ForumReactors>();
  const { isThere, sheet, open } = useSheet();
  const read = async () => {
    const found = await load().catch(() => undefined);
    if (found) setReactors(found);
  };
  const show = async () => {
    await read();
    open();
  };
  return { reactors, read, show, sheet, isThere };
}

/** The reactions to a reply: those that came with it, until the reader reacts or looks who has. */
export function useReplyReactions({ id, interaction_details, user_interactions }: ForumReply) {
  const isOwn = useOwner();
  const order = useOrder();
  const { reactors, read, ...sheet } = useReactors(() => CommunityServices.getReplyReactors(id));
  const react = (emoji: string) => order.send(CommunityOrders.likeReply(id, emoji), read);
  const mine = (known: ForumReactors) =>
    Object.keys(known).filter((name) => known[name]?.some(({ user_id }) => isOwn(user_id)));
  return {
    interactions: reactors ? countForumReactions(reactors) : interaction_details,
    userInteractions: reactors ? mine(reactors) : user_interactions,
    reactors: reactors ?? {},
    react,
    ...sheet,
  };
}
