import { useState } from 'react';
import {
  RESERVE_TRANSFER_TYPE,
  type ReserveTransferResult,
  TransferServices,
  USER_NOT_FOUND_ERROR,
} from '../../../api';
import type { ScreenProps } from '../../../components/pages/screen';
import { useCodeOrder } from '../../../features';
import { ConfirmOrder } from '../../../features/orders/confirmOrder';
import { resetTo } from '../../../navigation/navigationRef';
import { readForm, useProfile } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { type ErrorRecord, Utils } from '../../../utils';
import { centsOf, TRANSFER_FORM } from '../form/values';
import { activityOf } from './activityOf';

const toastOf = (error: ErrorRecord) =>
  Utils.getErrorResponseCode(error) === USER_NOT_FOUND_ERROR ? { message: 'transfer.user_not_found' } : undefined;

/** A transfer, before it leaves. */
export function TransferConfirm(_props: ScreenProps) {
  // What is shown is what will be sent, whatever becomes of the form below.
  const [{ amount = '', recipient = '', note }] = useState(() => readForm(TRANSFER_FORM).values);
  const profile = useProfile();
  const order = useCodeOrder();

  const place = (...codes: (string | undefined)[]) =>
    order.submit<ReserveTransferResult>(codes, {
      order: TransferServices.orderOf({
        Amount: centsOf(amount),
        To: recipient,
        Type: RESERVE_TRANSFER_TYPE.TRANSFER,
        Note: note,
      }),
      isTaken: (answer) => typeof answer?.Status === 'number',
      onDone: ({ Status: status }) =>
        resetTo([{ name: Route.MAIN }, { name: Route.TRANSFER_COMPLETE, params: { amount, recipient, note, status } }]),
      toastOf,
      openHistory: () => resetTo([{ name: Route.MAIN }, { name: Route.ACCOUNT_ACTIVITY, params: activityOf(profile) }]),
      noAnswer: 'transfer.no_answer',
    });

  return (
    <ConfirmOrder
      title="transfer.confirm_title"
      items={[
        { label: 'transfer.amount', value: Utils.formatCoins(amount, 'USD'), isAmount: true },
        { label: 'transfer.recipient_email', value: recipient },
        { label: 'transfer.note', value: note ?? '' },
      ]}
      loading={order.busy}
      onSubmit={place}
    />
  );
}
