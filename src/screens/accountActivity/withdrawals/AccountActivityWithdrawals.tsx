import { idOf } from '../../../api';
import { AccountActivityWithdrawalFilter } from '../parts/AccountActivityWithdrawalFilter';
import { ActivityTab } from '../parts/ActivityTab';
import type { ActivityRow, ActivityTabProps } from '../parts/types';
import { AccountActivityDetailWithdrawals } from './AccountActivityDetailWithdrawals';
import { loadWithdrawal } from './detail';
import {
  AccountActivityWithdrawalCollateral,
  AccountActivityWithdrawalCrypto,
  AccountActivityWithdrawalFiat,
  AccountActivityWithdrawalOpenOrder,
} from './rows';

const rows = {
  fiat: AccountActivityWithdrawalFiat,
  crypto: AccountActivityWithdrawalCrypto,
  collateral: AccountActivityWithdrawalCollateral,
  open: AccountActivityWithdrawalOpenOrder,
};

const load = async (row: ActivityRow, order: string) => ({
  order,
  item: await loadWithdrawal(idOf(row), 'type' in row && row.type, order),
});

/** Everything that left the account, or is about to. */
export const AccountActivityWithdrawals = (props: ActivityTabProps) => (
  <ActivityTab
    {...props}
    rows={rows}
    Filter={AccountActivityWithdrawalFilter}
    exportName="withdrawals"
    load={load}
    renderDetail={(detail, host) => <AccountActivityDetailWithdrawals {...detail} {...host} />}
  />
);
