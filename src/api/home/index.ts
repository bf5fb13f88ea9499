import type { Amount } from '../../utils';
import { knownAmount, knownRecords, recordOf } from '../answers';
import { account, ownUrls } from '../auth/account';
import { askProfileInterest } from '../auth/ownRecords';
import { cardRewardsUrl } from '../debitCard/rewards';
import { fetchTool } from '../fetchTool';
import { loOverviewUrl } from '../loInvest/investments';
import { promotionListUrl } from '../promotion';
import { refresh, refreshNow, reload, useShared } from '../useShared';

/** Money that works for a fixed time. Dollars. */
export interface RunningDeposit {
  amount?: Amount;
  extra_interest_amount?: Amount;
  /** The principal was a gift, and goes back. */
  trial?: boolean;
  /** Percent a year. */
  rate?: Amount;
  created_at?: string;
  due_date?: string;
}

const depositsUrl = 'saving-api/saving/matched-term-deposits/';
const lotteryUrl = 'saving-lottery-api/auth/balance';
const lent = [depositsUrl, loOverviewUrl, lotteryUrl];
const all = [
  ...lent,
  cardRewardsUrl,
  ownUrls.profileInterest,
  ownUrls.membership,
  ownUrls.userProfile,
  ownUrls.attributes,
  promotionListUrl,
];

export const useRunningDeposits = () =>
  useShared(depositsUrl, async () => knownRecords<RunningDeposit>(await fetchTool.get(depositsUrl), depositsUrl));
/** The dollars that are lent in the lottery. */
export const useLotteryBalance = () =>
  useShared(lotteryUrl, async () =>
    knownAmount(recordOf(recordOf(await fetchTool.get(lotteryUrl)).result).balance, lotteryUrl),
  );

export const reloadHome = () => reload(...all);
/** For whoever comes back: money can have arrived by itself, with a message. The rest may be a minute old. */
export function refreshHome() {
  void refresh(...all);
  askProfileInterest().catch(() => undefined);
  void account.getNotificationUnread();
}
/** For when the balance has changed: what has left it may work elsewhere now, and what has come may have worked there. */
export const refreshLent = () => refreshNow(...lent);
