import { ActivityServices, idOf, type ReserveRecord, readReserveRecord } from '../../../api';
import { Utils } from '../../../utils';
import { ActivityTab } from '../parts/ActivityTab';
import { Cell, RowCard } from '../parts/RowCard';
import type { ActivityRow, ActivityRowProps, ActivityTabProps } from '../parts/types';
import { AccountActivityDetailTransfer } from './AccountActivityDetailTransfer';
import { AccountActivityTransferFilter } from './AccountActivityTransferFilter';
import { statusOf } from './statusOf';

const dollarsOf = ({ Amount }: ReserveRecord, sign?: string) =>
  Utils.formatDollars(Utils.formatAmount(Amount), { sign });

function AccountActivityTransferSend({ item, onPress }: ActivityRowProps) {
  const record = readReserveRecord(item);
  const to = record.ToUser?.Email;
  return (
    <RowCard
      isWide
      onPress={onPress}
      right={<Cell header="account_activity_detail.transfer.to_email" value={to} status={statusOf(record)} />}
    >
      <Cell isAmount header="common.amount" value={dollarsOf(record, '$ ')} date={record.locale_date} />
    </RowCard>
  );
}

function AccountActivityTransferReceive({ item, onPress }: ActivityRowProps) {
  const record = readReserveRecord(item);
  const from = record.User?.Email;
  return (
    <RowCard
      isWide
      onPress={onPress}
      right={<Cell header="account_activity_detail.transfer.from_email" value={from} status={statusOf(record)} />}
    >
      <Cell isAmount header="common.amount" value={dollarsOf(record)} date={record.locale_date} />
    </RowCard>
  );
}

const rows = {
  open: AccountActivityTransferSend,
  send: AccountActivityTransferSend,
  receive: AccountActivityTransferReceive,
};

const load = (row: ActivityRow) => ActivityServices.getReserveRecord(idOf(row));

/** Dollars sent to other customers, and received from them. */
export const AccountActivityTransfer = (props: ActivityTabProps) => (
  <ActivityTab
    {...props}
    rows={rows}
    Filter={AccountActivityTransferFilter}
    load={load}
    renderDetail={(record, host) => <AccountActivityDetailTransfer item={record} {...host} />}
  />
);
