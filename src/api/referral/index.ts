import { useRef } from 'react';
import { type ErrorRecord, Utils } from '../../utils';
import { badgeOf } from '../achievement';
import { type Fields, knownAmount, knownRecords, numberOf, recordOf, recordsOf, textOf } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { heldAnswer, reload, useShared } from '../useShared';
import type {
  AffiliatePeriodSummary,
  AffiliateRewardSetting,
  AffiliateTotals,
  ReferralPage,
  ReferralReward,
  ReferralRewardTotals,
  ReferralUser,
  SmsInviteContact,
  SmsInviteResult,
} from './types';

export type * from './types';

const rewards = 'saving-api/reward/';
const usersUrl = `${rewards}paging-referral-users/`;
const ownRewardsUrl = `${rewards}referral-lending-referee-rewards/`;
const affiliateRewardsUrl = `${rewards}paging-referral-lending-rewards/`;
const totalsUrl = `${rewards}referral-lending-rewards/summary/`;
const badgesUrl = 'api/system/badges';
const smsUrl = 'saving-api/saving/referral-invitation-sms/';
const remindUrl = 'saving-api/saving/referral-invitation/';

/** Rows of a first page, and the step by which it grows. */
export const DEFAULT_PAGE_SIZE = 5;

const userOf = (row: Fields): ReferralUser => ({
  id: textOf(row.user_id) ?? textOf(row.user_email) ?? '',
  contact: textOf(row.user_email) ?? '',
  status: textOf(row.status) ?? '',
  updatedAt: textOf(row.updated_at),
  remindedAt: textOf(row.last_email_sent),
});

const rewardOf = (row: Fields): ReferralReward => ({
  id: textOf(row.id) ?? '',
  createdAt: textOf(row.created_at),
  contact: textOf(row.user_email) ?? '',
  bonus: numberOf(row.sign_up_reward),
  interest: numberOf(row.flex_reward),
});

async function getPage<Row>(url: string, pageSize: number, read: (row: Fields) => Row): Promise<ReferralPage<Row>> {
  const answer = recordOf(await fetchTool.get<unknown>(url, { params: { page: 1, page_size: pageSize } }));
  return { pageSize, total: knownAmount(answer.count, url), results: knownRecords(answer.results, url).map(read) };
}

/** All sizes of a list are one subject: its rows stay while more are asked for, and the latest question counts. */
function usePage<Row>(url: string, read: (row: Fields) => Row) {
  const size = useRef(DEFAULT_PAGE_SIZE);
  const page = useShared(url, () => getPage(url, size.current, read));
  /** Gives the answer, if one has come. */
  const show = async (rows = DEFAULT_PAGE_SIZE) => {
    size.current = rows;
    await reload(url);
    return heldAnswer<ReferralPage<Row>>(url);
  };
  return { ...page, show };
}
export type GrowingPage<Row> = ReturnType<typeof usePage<Row>>;

export const useReferralUsers = () => usePage(usersUrl, userOf);
export const useReferralRewards = (isAffiliate: boolean) =>
  usePage(isAffiliate ? affiliateRewardsUrl : ownRewardsUrl, rewardOf);

async function getTotals(): Promise<ReferralRewardTotals> {
  const answer = recordOf(await fetchTool.get<unknown>(totalsUrl));
  return { earned: numberOf(answer.total_value), pending: numberOf(answer.pending_value) };
}
export const useRewardTotals = () => useShared(totalsUrl, getTotals);

const getBadges = async (url: string) => knownRecords(await fetchTool.get(url), url).map(badgeOf);
/** `onFail` is given what a customer can be told: the platform's own words, if it has any. */
export const useSystemBadges = (onFail?: (reason: string) => void) =>
  useShared(badgesUrl, async () => {
    try {
      return await getBadges(badgesUrl);
    } catch (failure) {
      onFail?.(Utils.getErrorRequestMessage(failure as ErrorRecord));
      throw failure;
    }
  });
const ownBadgesUrl = 'api/auth/badges';
/** How far the customer has come with them. */
export const useOwnBadges = (types: string[]) => {
  const url = `${ownBadgesUrl}?badgeType=${types.join()}`;
  return useShared(url, () => getBadges(url));
};

/** All that friends, levels and points have brought. */
export const reloadRewards = () => reload(rewards);
export const reloadReferral = () => reload(rewards, badgesUrl, ownBadgesUrl);

const settingUrl = `${rewards}affiliate-rewards/`;
async function getAffiliateReward(): Promise<AffiliateRewardSetting> {
  const answer = recordOf(await fetchTool.get<unknown>(settingUrl));
  return {
    reward: numberOf(answer.reward),
    promotionReward: numberOf(answer.promotion_reward),
    promotionStart: textOf(answer.promotion_start),
    promotionEnd: textOf(answer.promotion_end),
    milestone: numberOf(answer.period_count_reward),
    count: numberOf(answer.period_count),
    days: numberOf(answer.period_count_days),
  };
}
export const useAffiliateReward = () => useShared(settingUrl, getAffiliateReward);

const affiliateTotalsUrl = `${rewards}affiliate-summary/`;
async function getAffiliateTotals(): Promise<AffiliateTotals> {
  const answer = recordOf(await fetchTool.get<unknown>(affiliateTotalsUrl));
  return {
    signedUp: numberOf(answer.sign_up_count),
    qualified: numberOf(answer.deposit_count),
    earned: numberOf(answer.reward),
  };
}
export const useAffiliateTotals = () => useShared(affiliateTotalsUrl, getAffiliateTotals);

const periodUrl = `${rewards}affiliate-period-reward-summaries/?reward_type=count`;
async function getAffiliatePeriod(): Promise<AffiliatePeriodSummary> {
  const answer = recordOf(await fetchTool.get<unknown>(periodUrl));
  return {
    counted: numberOf(answer.qualifying_value),
    expiring: numberOf(answer.expiring_value),
    days: numberOf(answer.remaining_days),
  };
}
export const useAffiliatePeriod = () => useShared(periodUrl, getAffiliatePeriod);

/** The texts among which a customer chooses, and how many more messages they may send: unknown when nobody tells. */
export const useSmsTemplates = () =>
  useShared(`${smsUrl}templates/`, async () =>
    recordsOf(await fetchTool.get<unknown>(`${smsUrl}templates/`)).flatMap(({ template }) => textOf(template) ?? []),
  );
export const useSmsLimit = () =>
  useShared(
    `${smsUrl}limit/`,
    async () => numberOf(recordOf(await fetchTool.get<unknown>(`${smsUrl}limit/`)).limit) ?? null,
  );

/** Those of the answer that could not be written to. An answer that is no list tells nothing. */
export const smsFailures = (answer: unknown): SmsInviteResult[] | undefined =>
  Array.isArray(answer)
    ? recordsOf(answer)
        .filter(({ status }) => status === 'failed')
        .map(({ phone, code }) => ({ phone: textOf(phone) ?? '', code: textOf(code) ?? '' }))
    : undefined;

const byMail = (email: string[], custom_subject: string, custom_content: string): Order => ({
  url: 'sdk-api/account/referral-invitation',
  data: { custom_content, custom_subject, email: email.join() },
  changes: [usersUrl],
});
const bySms = (contact_data: SmsInviteContact[], template: string | undefined): Order => ({
  url: smsUrl,
  data: { contact_data, ...(template !== undefined && { template }) },
  changes: [usersUrl],
});
const remind = ({ contact, status }: ReferralUser): Order => ({
  url: `${remindUrl}remind/`,
  data: { email: contact, status },
  changes: [],
});
const remindAll = (): Order => ({ url: `${remindUrl}remind-2/`, changes: [] });
const changeCode = (ReferralCode: string): Order => ({
  url: 'api/auth/update-referralcode',
  data: { ReferralCode },
  changes: [],
});

export const ReferralServices = {
  byMail,
  bySms,
  remind,
  remindAll,
  changeCode,
};
