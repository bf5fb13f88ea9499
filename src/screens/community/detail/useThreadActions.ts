/*
 * Saves, subscribes to and shares a forum thread, and tells the reader how it went. Saving and
 * subscribing go through `turn`, which sends an order that flips a flag, reads the thread again
 * and picks the message by the flag found there. Sharing hands over the link first, and then
 * reports the share as an order of its own.
 */
import {
  CommunityOrders,
  CommunityServices,
  type ForumTopic,
  type Order,
  reloadSavedTopics,
  useOrder,
} from '../../../api';
import { shareLink } from '../../../components/buttons/sharing';
import { settings } from '../../../settings';
import { tellDone, tellPlainly } from '../../../store';

/**
 * Slashes at the end of the configured address are cut, so a base ending in `//` still has one
 * slash before `community`.
 */
const linkTo = ({ slug, id }: ForumTopic) =>
  `${settings.COMMUNITY_WEB_URL.replace(/\/*$/, '')}/community/t/${slug}/${id}`;

/** What readers do with a thread. The platform turns round what was: only its next answer tells what is now. */
export function useThreadActions(thread: ForumTopic) {
  // None of them waits for another.
  const orders = { saved: useOrder(), subscribed: useOrder(), shared: useOrder() };

  const turn = (what: Order, field: 'saved' | 'subscribed', messages: { on: string; off: string; failed?: string }) =>
    orders[field].send(what, async (outcome) => {
      // Shown when the order is done but the thread can't be read again: a `saved` of false is
      // then taken as true.
      const expected = { ...thread, [field]: !thread[field] };
      const now =
        outcome.result === 'refused'
          ? thread
          : await CommunityServices.reloadTopic(thread.id).catch(() =>
              outcome.result === 'done' ? CommunityServices.showTopic(expected) : thread,
            );
      // Without an answer the thread itself tells.
      const isDone = outcome.result === 'done' || now[field] !== thread[field];
      // An outcome that is neither done nor refused still counts as done if the flag was false in
      // `thread` and is read as true now.
      if (isDone) tellDone(now[field] ? messages.on : messages.off);
      else {
        // Saving brings its own words for the general error; subscribing has none and keeps
        // `common.error`.
        const message = outcome.message === 'common.error' ? (messages.failed ?? outcome.message) : outcome.message;
        tellPlainly(message);
      }
    });

  return {
    save: async () => {
      await turn(CommunityOrders.markSave(thread.id), 'saved', {
        on: 'community.add_saved_threads_success',
        off: 'community.remove_saved_threads_success',
        failed: 'community.went_wrong',
      });
      // The outcome isn't looked at here, and `save` doesn't wait for this.
      void reloadSavedTopics();
    },
    subscribe: () =>
      turn(CommunityOrders.subscribe(thread.id), 'subscribed', {
        on: 'community.turn_on_notification_desc',
        off: 'community.turn_off_notification_desc',
      }),
    /** Says whether the link was handed on, or copied. */
    share: async () => {
      // No answer returns true without sending a share order; one with `shared` false returns
      // false.
      const answer = await shareLink(linkTo(thread));
      if (!answer) return true;
      if (!answer.shared) return false;
      void orders.shared.send(CommunityOrders.share(thread.id), ({ result }) => {
        if (result === 'done') tellDone('community.shared');
      });
      return true;
    },
  };
}
