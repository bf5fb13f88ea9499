import { type Fields, knownRecords, numberOf, recordOf, recordsOf, textOf } from '../answers';
import { account, ownUrls } from '../auth/account';
import { own } from '../auth/session';
import type { UserBadge } from '../auth/types';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { refresh, reload, useShared } from '../useShared';
import type { Badge, BadgeHistoryItem, BadgeQuestion, BadgeSummary, CourseVerdict } from './types';

export type * from './types';

const badgeUrl = 'api/auth/badge';

const rewardOf = (row: Fields) => ({
  RewardAmount: numberOf(row.RewardAmount),
  RewardType: numberOf(row.RewardType),
  RewardName: textOf(row.RewardName),
  TrialRewardAmount: numberOf(row.TrialRewardAmount),
  RewardLotteryTicketsNum: numberOf(row.RewardLotteryTicketsNum),
});

/** The platform sends the questions in parts: a later one's number counts. */
function getQuestions(extra: unknown): Badge['Extra'] {
  const questions: Record<string, BadgeQuestion> = {};
  for (const part of recordsOf(extra)) {
    for (const [number, question] of Object.entries(recordOf(part.Questions))) {
      const { Question, Answers } = recordOf(question);
      const answers = Object.entries(recordOf(Answers)).map(([key, answer]) => [key, textOf(answer) ?? '']);
      questions[number] = { Question: textOf(Question) ?? '', Answers: Object.fromEntries(answers) };
    }
  }
  return Object.keys(questions).length > 0 ? questions : undefined;
}

export const badgeOf = (row: Fields): Badge => ({
  ...rewardOf(row),
  Type: textOf(row.Type) ?? '',
  Title: textOf(row.Title),
  Description: textOf(row.Description),
  Quantity: numberOf(row.Quantity),
  QuantityType: numberOf(row.QuantityType),
  KYCEnabled: row.KYCEnabled === true,
  Extra: getQuestions(row.Extra),
});

const userBadgeOf = (row: Fields): UserBadge => ({
  ...rewardOf(row),
  ID: textOf(row.ID),
  Type: textOf(row.Type) ?? '',
  Status: numberOf(row.Status),
  Quantity: numberOf(row.Quantity),
  ApplyNumber: numberOf(row.ApplyNumber),
  RewardNumber: numberOf(row.RewardNumber),
  Proof: textOf(row.Proof),
});

const historyItemOf = (row: Fields): BadgeHistoryItem => ({
  ...rewardOf(row),
  Type: textOf(row.Type) ?? '',
  BadgeName: textOf(row.BadgeName),
  UpdatedAt: textOf(row.UpdatedAt),
});

const list = async <Row>(url: string, read: (row: Fields) => Row): Promise<Row[]> =>
  knownRecords(await own(url, () => fetchTool.get(url)), url).map(read);

export const badgeUrls = {
  badges: 'api/system/badges',
  own: 'api/auth/badges',
  daily: 'api/auth/check-badge?badgeType=activity_daily_login',
  summary: 'api/auth/badge-summary',
  history: 'api/auth/badge-history',
};

async function getSummary(): Promise<BadgeSummary> {
  const row = recordOf(await own(badgeUrls.summary, () => fetchTool.get(badgeUrls.summary)));
  return {
    BadgeRewardNumber: numberOf(row.BadgeRewardNumber),
    BadgeProgramNumber: numberOf(row.BadgeProgramNumber),
    RewardAmount: numberOf(row.RewardAmount),
    RewardMembershipPoint: numberOf(row.RewardMembershipPoint),
  };
}

const firstDepositUrl = 'exchange-api/exchange/first-deposit/';
const loadFirstDeposit = async () =>
  textOf(recordOf(await own(firstDepositUrl, () => fetchTool.get(firstDepositUrl))).first_deposit_date);
/** Since when the customer has had money here; nothing when nobody knows. */
const getFirstDeposit = () => loadFirstDeposit().catch(() => undefined);
export const useFirstDeposit = () => useShared(firstDepositUrl, loadFirstDeposit);
export const refreshFirstDeposit = () => refresh(firstDepositUrl);

/** Whoever shows badges, points or what has been won asks again. */
const changes = [badgeUrl, 'api/auth/check-badge', 'saving-api/reward/membership'];

/** A proof that support looks at. */
const handIn = (data: object): Order => ({ url: badgeUrl, data });

const answerQuiz = (BadgeType: string, ApplyNumber: number, Proof: string): Order => ({
  url: badgeUrl,
  data: { BadgeType, Proof, ApplyNumber },
  // The list asks again when the course is left.
  changes: ['saving-api/reward/membership'],
});

async function loadBadges() {
  const [badges, ownBadges, actions, membership, firstDeposit] = await Promise.all([
    list(badgeUrls.badges, badgeOf),
    list(badgeUrls.own, userBadgeOf),
    list('api/auth/badge-last-action', (row) => textOf(row.Action) ?? ''),
    account.getMemberShip(),
    getFirstDeposit(),
    account.getUserProfile(),
  ]);
  if (!membership) throw { url: ownUrls.membership };
  return { badges, own: ownBadges, actions, membership, firstDeposit };
}
/** All badges, with what tells how far the customer is. */
export const useBadges = () => useShared(`${badgeUrls.own} ${badgeUrls.badges} ${ownUrls.membership}`, loadBadges);
/** Whoever shows badges, or what they have brought, asks again. */
export const reloadBadges = () => reload(badgeUrl);

const checkDailyLogin = async () => (await own(badgeUrls.daily, () => fetchTool.get(badgeUrls.daily))) === true;
/** Whether the points of the day wait for the customer. */
export const useDailyLogin = () => useShared(badgeUrls.daily, checkDailyLogin);
export const reloadDailyLogin = () => reload(badgeUrls.daily);

export const useBadgeSummary = () => useShared(badgeUrls.summary, getSummary);
export const reloadBadgeSummary = () => reload(badgeUrls.summary);

export const AchievementServices = {
  claimDailyLogin: (): Order => ({ url: badgeUrl, data: { BadgeType: 'activity_daily_login', Proof: '' }, changes }),
  handIn,
  answerQuiz,
  /** Nothing where the answer can't be read. */
  verdictOf: (answer: unknown): CourseVerdict => {
    const { Answer, Info } = recordOf(answer);
    return { Answer: textOf(Answer), Info: textOf(Info) };
  },
  historyItemOf,
};
