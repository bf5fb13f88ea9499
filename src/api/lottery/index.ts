import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';
import type { CaptchaHandle, Retries } from '../withCaptcha';
import { rewardSummaryIn, termIn, ticketsIn } from './read';
import { askLottery } from './records';
import type { LotteryTicketRef } from './types';

export * from './missions';
export { getRefTerms, pendingGroupOf, periodOf, rewardOf, termIn, ticketOf } from './read';
export {
  askLotteryRecords,
  type LotteryRecordName,
  readLotteryRecord,
  reloadDraws,
  reloadLottery,
  useLotteryRecord,
} from './records';
export * from './shown';
export type * from './types';

const open = 'saving-lottery-api/public/';
const own = 'saving-lottery-api/auth/';

/** Where the pages of a list of the customer's are asked for. */
export const lotteryListUrl = (name: 'period-tickets' | 'closed-periods' | 'tickets' | 'rewards' | 'pending-tickets') =>
  own + name;
/** What the customer has lent in the lottery, by its status: the pages of the list, and the file of it all. */
export const lotteryTermUrls = (status: string) => ({
  url: `${own}terms?status=${status}`,
  exportUrl: `${own}terms-export?status=${status}`,
});

const termUrl = (id: string | number) => `${own}terms/${encodeURIComponent(id)}`;
/** One investment of the customer's. */
export const useLotteryTerm = (id: string) => useShared(termUrl(id), () => askLottery(termUrl(id), termIn));

/** Prizes and free tickets of a group that no term stands behind. */
const isFree = (ref: LotteryTicketRef) => /^(spinwheel|lotteryprize)(_|$)/.test(ref);

const lend = (setting: { id: number }, amount: number, captcha: CaptchaHandle | null, retries: Retries): Order => ({
  url: `${own}terms`,
  data: { term_setting_id: setting.id, amount },
  captcha,
  retries,
});

interface PickedTicket {
  ticket_id: string | number;
  number: string;
}

/** The weekly lottery. What changes something is an order, to be sent by `useOrder`. */
export const LotteryServices = {
  lend,
  cancelTerm: (id: string): Order => ({ url: `${own}terms-void/${encodeURIComponent(id)}` }),
  switchReinvesting: (id: string, reinvest_enabled: boolean): Order => ({
    url: `${own}terms-reinvest-enabled/${encodeURIComponent(id)}`,
    data: { reinvest_enabled },
    changes: [`${own}terms`],
  }),

  /** The group's tickets that are still to be picked. */
  getPendingTickets: (ref: LotteryTicketRef) =>
    askLottery(`${own}pending-tickets-by-ref?ref=${encodeURIComponent(ref)}`, ticketsIn),
  pick: (ref: LotteryTicketRef, tickets: PickedTicket[]): Order => ({
    url: `${own}pick-pending-tickets-by-ref`,
    data: { ref, tickets },
    changes: [own],
  }),
  /** A group's tickets with their numbers: of a term by its id, or by their own name. */
  getTickets: async (ref: LotteryTicketRef, termID?: string | number) => {
    if (termID === undefined && isFree(ref)) return askLottery(`${own}tickets-by-ref?ref=${ref}`, ticketsIn);
    const { tickets } = await askLottery(termUrl(termID ?? ref.split('_')[1] ?? ''), termIn);
    return tickets;
  },
  getRewardSummary: (id: string) =>
    askLottery(`${open}period-reward-summary/${encodeURIComponent(id)}`, rewardSummaryIn),
  tellWatched: (): Order => ({ url: `${own}picked-period-view-draw`, changes: [] }),
  /** Nobody waits for it, and nobody hears of its failure. */
  tellSeen: () => void fetchTool.put(`${own}users`, { is_visited_reminder1: true }).catch(() => undefined),
};
