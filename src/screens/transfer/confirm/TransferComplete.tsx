import { Images } from '../../../assets/images';
import type { ScreenProps } from '../../../components/pages/screen';
import { DoneRow, DoneText, OrderDone } from '../../../features';
import { useProfile } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import type { TransferValues } from '../form/values';
import { activityOf } from './activityOf';

interface TransferCompleteParams extends TransferValues {
  status?: number;
}

/** It waits for the link in an e-mail. */
const waitsForLink = 15;

/** A transfer that was sent off. */
export function TransferComplete({ navigation, route }: ScreenProps<TransferCompleteParams>) {
  const { amount, recipient, note, status } = route.params;
  const profile = useProfile();
  return (
    <OrderDone onHistory={() => navigation.replace(Route.ACCOUNT_ACTIVITY, activityOf(profile))}>
      {!profile?.WithdrawConfirmedEmailOn && (
        <>
          <DoneText value="transfer.confirm_detail_1" />
          <DoneText value="transfer.confirm_detail_2" />
        </>
      )}
      {status === waitsForLink && <DoneText isTask value="common.confirm_email" />}
      <DoneRow
        label="transfer.amount"
        value={`${amount} USD`}
        picture={<Images.imgCurrency width={40} height={40} />}
      />
      <DoneRow label="transfer.recipient_email" value={recipient} />
      {Boolean(note) && <DoneRow label="transfer.note" value={note ?? ''} />}
    </OrderDone>
  );
}
