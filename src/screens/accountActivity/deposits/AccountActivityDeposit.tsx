/*
 * Sets up the shared activity tab for deposits, with a row component for each filter, a loader for
 * one deposit and the view that draws it.
 */
import { idOf } from '../../../api';
import { AccountActivityWithdrawalFilter } from '../parts/AccountActivityWithdrawalFilter';
import { ActivityTab } from '../parts/ActivityTab';
import type { ActivityRow, ActivityTabProps } from '../parts/types';
import { AccountActivityDetailDeposit } from './AccountActivityDetailDeposit';
import { loadDeposit } from './detail';
import { AccountActivityDepositCollateral, AccountActivityDepositOrder, DepositOpenOrder } from './rows';

/**
 * Keyed by filter. Currency and coin orders share a row because `paidIn` takes currency and
 * decimals from the order itself.
 */
const rows = {
  fiat: AccountActivityDepositOrder,
  crypto: AccountActivityDepositOrder,
  collateral: AccountActivityDepositCollateral,
  open: DepositOpenOrder,
};

/**
 * A row without a `type` passes false, so under the `open` filter `loadDeposit` reads it as an
 * exchange order, not as collateral.
 */
const load = (row: ActivityRow, filter: string) => loadDeposit(idOf(row), 'type' in row && row.type, filter);

/** Everything that came to the account, or is expected. */
export const AccountActivityDeposit = (props: ActivityTabProps) => (
  <ActivityTab
    {...props}
    rows={rows}
    Filter={AccountActivityWithdrawalFilter}
    exportName="deposit"
    load={load}
    renderDetail={(detail, host) => <AccountActivityDetailDeposit detail={detail} {...host} />}
  />
);
