/*
 * Chooses, from the tab and the row that led here, how a single record is fetched and drawn.
 * Nothing is requested until the returned function is called; its promise then resolves to a draw
 * function that already holds the loaded record and only needs a host. Loading and drawing are
 * split so that a caller can wait or fail before there is anything to render.
 */
import type { ReactNode } from 'react';
import { ActivityServices, pendingLoPurchaseUrl, type RecordID } from '../../../api';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { AccountHistoryDetailBuyBackGuaranteed } from '../../../features';
import { AccountActivityDetailDeposit } from '../deposits/AccountActivityDetailDeposit';
import { loadDeposit } from '../deposits/detail';
import type { DetailHost } from '../parts/types';
import { AccountActivityDetailTransfer } from '../transfers/AccountActivityDetailTransfer';
import { AccountActivityDetailWithdrawals } from '../withdrawals/AccountActivityDetailWithdrawals';
import { loadWithdrawal } from '../withdrawals/detail';

export interface ActivityParams {
  /** The tab that lists it, or "INVEST". */
  type?: string;
  id: RecordID;
  /** The filter under which it is listed. */
  order?: string;
  /** Its row. */
  item?: { type?: unknown };
}

/** Draws a record that has been loaded, on a screen of its own. */
type Draw = (host: DetailHost & { navigation: ScreenNavigation }) => ReactNode;

/** How the detail of a movement is loaded; some kinds have none. */
export function readerOf({ type, id, order = '', item }: ActivityParams): (() => Promise<Draw>) | undefined {
  const deposit = async (): Promise<Draw> => {
    const detail = await loadDeposit(id, item?.type, order);
    return (host) => <AccountActivityDetailDeposit detail={detail} {...host} />;
  };
  const transfer = async (): Promise<Draw> => {
    const record = await ActivityServices.getReserveRecord(id);
    return (host) => <AccountActivityDetailTransfer item={record} {...host} />;
  };
  const withdrawal = async (): Promise<Draw> => {
    const detail = await loadWithdrawal(id, item?.type, order);
    return (host) => <AccountActivityDetailWithdrawals item={detail} order={order} {...host} />;
  };
  // Nothing is awaited here: the component gets the id itself, and the function is async only to
  // have the same shape as the others.
  const investment = async (): Promise<Draw> => (host) => (
    <AccountHistoryDetailBuyBackGuaranteed id={id} url={pendingLoPurchaseUrl} {...host} />
  );
  // INTEREST has a reader only under the order "crypto", where it shares the deposit's, and INVEST
  // only for a row of type "lo". An entry that is undefined reads the same as a missing one.
  const readers: Partial<Record<string, () => Promise<Draw>>> = {
    DEPOSIT: deposit,
    TRANSFER: transfer,
    WITHDRAWALS: withdrawal,
    INTEREST: order === 'crypto' ? deposit : undefined,
    INVEST: item?.type === 'lo' ? investment : undefined,
  };
  // Without a type the lookup is for the text "undefined", which matches no entry, so the caller
  // gets undefined.
  return readers[String(type)];
}
