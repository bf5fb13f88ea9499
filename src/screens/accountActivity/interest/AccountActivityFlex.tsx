/*
 * Sets up the shared activity tab for interest, with a row component for each filter key and one
 * way to load a detail. A pressed row gives its Reference, which fetches the term deposit that is
 * then drawn together with the reward.
 */
import { getTermDeposit, readReserveRecord, useRewardUser } from '../../../api';
import { InvestmentHistoryDetail } from '../../../features';
import { ActivityTab } from '../parts/ActivityTab';
import type { ActivityRow, ActivityTabProps } from '../parts/types';
import { AccountActivityInterestFilter } from './AccountActivityInterestFilter';
import { AccountActivityInterestCrypto, AccountActivityInterestFlex, AccountActivityInterestInvestment } from './rows';

/**
 * The keys have to equal those of the tab's filters, since the active key picks the row. Only the
 * invest row takes a press, so the others never load a detail.
 */
const rows = {
  flex: AccountActivityInterestFlex,
  invest: AccountActivityInterestInvestment,
  crypto: AccountActivityInterestCrypto,
};

/** The term deposit that earned it. */
const load = (row: ActivityRow) => getTermDeposit(readReserveRecord(row).Reference);

/** What the customer's money has earned. */
export function AccountActivityFlex(props: ActivityTabProps) {
  const reward = useRewardUser();
  return (
    <ActivityTab
      {...props}
      rows={rows}
      Filter={AccountActivityInterestFilter}
      load={load}
      renderDetail={(deposit, host) => <InvestmentHistoryDetail item={deposit} reward={reward.data} {...host} />}
    />
  );
}
