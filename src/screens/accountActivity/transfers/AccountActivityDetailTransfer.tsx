import { ActivityServices, type ReserveRecord } from '../../../api';
import { FilledButton } from '../../../components';
import { HistoryItemHeader } from '../../../features';
import { useProfile } from '../../../store';
import { RESERVE_TYPE } from '../../../tables';
import { Utils } from '../../../utils';
import { DetailFrame } from '../parts/DetailFrame';
import { DetailRow } from '../parts/DetailRow';
import type { DetailHost } from '../parts/types';
import { useCancel } from '../parts/useCancel';
import { statusOf } from './statusOf';

interface AccountActivityDetailTransferProps extends DetailHost {
  item?: ReserveRecord;
}

/** Everything about one transfer. */
export function AccountActivityDetailTransfer({ item, ...host }: AccountActivityDetailTransferProps) {
  const profile = useProfile();
  const { isCancelling, cancel } = useCancel(host);
  if (!item) return null;

  const { ID, Amount, CreatedAt, User, ToUser, Note, ReserveType, CanCancel } = item;
  const isReceived = ToUser?.ID !== undefined && ToUser.ID === profile?.ID;
  return (
    <DetailFrame
      buttons={
        ReserveType === RESERVE_TYPE.TRANSFER &&
        CanCancel && (
          <FilledButton
            title="common.button.cancel"
            btnType="cancel"
            loading={isCancelling}
            onPress={() => void cancel(ActivityServices.cancelReserve(ID))}
          />
        )
      }
    >
      <HistoryItemHeader
        label="common.amount"
        value={Utils.formatCoins(Utils.formatAmount(Amount), 'USD')}
        statusItem={statusOf(item)}
      />
      <DetailRow label="account_activity_detail.date" value={Utils.formatLocaleDate(CreatedAt)} />
      {isReceived ? (
        <DetailRow label="account_activity_detail.transfer.from_email" value={User?.Email ?? ''} />
      ) : (
        <DetailRow label="account_activity_detail.transfer.to_email" value={ToUser?.Email ?? ''} />
      )}
      {Note !== '' && <DetailRow label="account_activity_detail.transfer.note" value={Note} />}
    </DetailFrame>
  );
}
