import { recordOf } from '../answers';
import { useShared } from '../useShared';
import { flagIn, periodIn, periodsIn, rewardRulesIn, ticketsIn } from './read';
import { askLottery } from './records';

const open = 'saving-lottery-api/public/';
const own = 'saving-lottery-api/auth/';

const useAnswer = <Answer>(url: string | undefined, read: (result: unknown) => Answer | undefined) =>
  useShared(url, () => askLottery(url ?? '', read));

/** The customer's tickets in the week that is drawn. */
export const useLotteryWeekTickets = () => useAnswer(`${own}picked-period-tickets?page=1&limit=999`, ticketsIn);
/** Those in any week, once it is known. */
export const useLotteryPeriodTickets = (period?: string) =>
  useAnswer(period && `${own}period-tickets?period_id=${encodeURIComponent(period)}`, ticketsIn);
/** Whether there are any in the week that is drawn. */
export const useHasLotteryTickets = () => useAnswer(`${own}picked-period-valid`, flagIn);

/** The week for which tickets are picked now. */
export const useLotteryPickingPeriod = () => useAnswer(`${open}picking-period`, periodIn);
/** The last week that is over; null while there is none. */
export const useLotteryLastPeriod = () =>
  useAnswer(`${open}closed-periods?page=1&limit=1`, (result) => {
    const periods = periodsIn(result);
    return periods && (periods[0] ?? null);
  });
/** What can be won, from the smallest prize to the largest. */
export const useLotteryRewardRules = () => useAnswer(`${open}reward-rules`, rewardRulesIn);

/** Whether it is the time of the year for another picture. */
export const useLotteryHoliday = () =>
  useAnswer(`${own}promotions/xmas-2021-check`, (result) => flagIn(recordOf(result).valid));
/** Whether a first investment brings free tickets, as a friend has invited the customer. */
export const useLotteryRefereeOffer = () => useAnswer(`${own}check-reward-affiliate-valid`, flagIn);
/** Whether the customer has ever lent in the lottery. */
export const useHasLentInLottery = () =>
  useAnswer(`${own}users`, (result) => Boolean(recordOf(result).last_invested_at));
