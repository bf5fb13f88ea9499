import { useRef } from 'react';
import { type Order, useOrder } from '../../../api';
import { t } from '../../../i18n';
import { showSystemAlert } from '../../../platform/alert';
import { setToast } from '../../../store';
import { refusalOf } from './refusalOf';
import type { DetailHost } from './types';

/** Asks whether an order shall be cancelled, does it once, and tells what became of it. */
export function useCancel({ onDismiss, onRefreshList, setLoading }: DetailHost) {
  const order = useOrder();
  const isAsking = useRef(false);

  const isSure = async (title: string) => {
    const buttons = [{ text: t('common.button.no'), style: 'cancel' as const }, { text: t('common.button.yes') }];
    const message = t('account_activity_detail.deposit.cancel_deposit');
    isAsking.current = true;
    const answer = await showSystemAlert({ title, message, buttons });
    isAsking.current = false;
    return answer === 1;
  };

  const cancel = async (request: Order, title = '') => {
    if (isAsking.current || !(await isSure(title))) return;
    setLoading(true);
    const outcome = await order.send(request);
    setLoading(false);
    if (!outcome) return;
    if (outcome.result === 'refused') {
      setToast({ message: refusalOf(outcome.error) });
      return;
    }
    setToast(
      outcome.result === 'done'
        ? { message: 'common.message.success', status: 'SUCCESS' }
        : { message: 'account_activity.no_answer', no_send_report: true },
    );
    // The list tells what holds now.
    onDismiss();
    onRefreshList();
  };

  return { isCancelling: order.busy, cancel };
}
