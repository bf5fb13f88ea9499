/*
 * Gives a function that asks for confirmation, sends the deletion and handles its outcome. A
 * declined question ends it before anything is sent.
 */
import { CommunityOrders, reloadForum, useOrder } from '../../../api';
import { askYes } from '../../../components';
import { tellFailedOrder } from '../../../features';
import { t } from '../../../i18n';
import { tellDone } from '../../../store';
import { keptTexts } from '../write/keptTexts';

/** Asks whether a thread shall go, and lets it go. Without an answer nobody knows: the lists tell. */
export function useDeleteThread() {
  const order = useOrder();
  return async (id: number, onDeleted?: () => void) => {
    const isSure = await askYes({
      title: t('community.delete_thread'),
      des: t('community.delete_thread_confirm'),
      yes: 'common.button.confirm',
      no: 'common.button.cancel',
    });
    if (!isSure) return;
    await order.send(CommunityOrders.deleteTopic(id), (outcome) => {
      if (outcome.result === 'done') {
        // The text kept under this thread's id goes too, before the caller hears of the deletion.
        keptTexts().forget(String(id));
        onDeleted?.();
        tellDone('community.delete_thread_success');
      } else tellFailedOrder(outcome);
      // Only a refusal leaves the lists as they were; an unknown outcome may have deleted the
      // thread.
      if (outcome.result !== 'refused') void reloadForum();
    });
  };
}
