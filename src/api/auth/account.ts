import { tText } from '../../i18n';
import { biometry } from '../../platform/biometry';
import { storage } from '../../platform/storage';
import { settings } from '../../settings';
import {
  AccountReducerEnums,
  ActionTypesEnum,
  AptoReducerEnums,
  type AvailableCredit,
  type BiometryType,
  type CacheKey,
  type InfoLocation,
  type Membership,
  type ProfileInterest,
  type ReferralPromotion,
  type SystemConfig,
  type SystemVariable,
  setAvailableWithdraw,
  setBiometryType,
  setInfoLocation,
  setNotifyBadge,
  setReferralPromotion,
  setSystemConfig,
  setUnReadNotify,
  setUserProfile,
  store,
  type UserInternal,
  type UserProfile,
  updateReduxAction,
} from '../../store';
import { ENV_PRODUCTION, FIND_IP_KEY } from '../../tables';
import { type ErrorRecord, Utils } from '../../utils';
import { numberOf } from '../answers';
import { type FetchRequest, fetchTool } from '../fetchTool';
import { updateDeviceToken } from './authentication';
import { own, withoutNulls } from './session';
import type { LinkedBank, UserBadge, WithdrawQuery } from './types';

/** Storage key of the country that a tester put in place of the real one. */
export const DEV_MODE_IP = 'DEV_MODE_IP';
export const EMAIL_VERIFIED_VALID = 'valid';

const configNames = [
  'API_RESERVE_STABLECOIN_APPROVE_MIN_AGENT_AMOUNT',
  'API_RESERVE_STABLECOIN_APPROVE_MIN_SUPER_AMOUNT',
  'API_RESERVE_INTERNAL_APPROVE_MIN_AGENT_AMOUNT',
  'RESERVE_REDEEM_PRIMETRUST_MIN_AMOUNT',
  'API_PLAID_PUBLIC_KEY',
  'API_BORROW_MATCHING_FEE_PERCENT',
  'USER_MAX_INSTANT_CREDIT',
  'USER_KYC_US_TRIAL_AMOUNT',
  'PET_FOOD_PRICE',
  'PET_GOLDEN_PRICE',
  'API_BORROW_MAX_USD_LOAN',
  'API_BORROW_MIN_USD_LOAN',
  'API_RESERVE_WIRE_TRANSFER_RULE_TIME',
  'API_RESERVE_WIRE_TRANSFER_RULE_AMOUNT',
  'API_RESERVE_WIRE_TRANSFER_REFUND_AMOUNT',
  'API_USER_NONUS_KYC_INQUIRY_ENABLED',
  'API_COLLATERAL_SWAP_FEE_RATE',
  'API_COLLATERAL_SWAP_BUFFER_PRICE_RATE',
  'API_COLLATERAL_SWAP_MIN_USD_AMOUNT',
  'API_COLLATERAL_SWAP_MAX_USD_AMOUNT',
] as const satisfies (keyof SystemConfig)[];

const variableNames = [
  'cryptos_as_collateral_number',
  'crypto_short_rate',
  'lending_lottery_amount_per_ticket',
  'lending_lottery_rate',
  'crypto_lend_rate',
  'price_values',
  'app_android_version',
  'app_ios_version',
  'min_term_rate',
  'max_term_rate',
];

/** Where the signed-in person's own records are asked for. An order that changes one names it. */
export const ownUrls = {
  userProfile: 'api/auth/profile',
  /** The dollar balance. */
  profileInterest: 'api/auth/profile-interest',
  membership: 'saving-api/reward/membership/',
  availableCredit: 'spending-api/credit/available-credit/',
  availableWithdraw: 'api/reserve/get-available-withdraw',
  referralPromotion: 'saving-api/reward/referral-promotion/',
  attributes: 'api/auth/attributes',
  /** The coins. */
  collateralBalance: 'api/collateral-loan/collateral-balance',
} as const;

/** The payload, whichever way its group wraps it. An answer that is no record is a failed load. */
async function record<Answer>(request: FetchRequest & { url: string }): Promise<Answer> {
  const answer = await fetchTool<unknown>(request);
  const { Result, result } = (answer ?? {}) as { Result?: unknown; result?: unknown };
  const found = Result || result || answer;
  if (typeof found !== 'object' || found === null || 'Result' in found)
    throw { url: request.url } satisfies ErrorRecord;
  return withoutNulls(found) as Answer;
}

/** The signed-in person's own record, also kept under `key`. */
async function ownRecord<Answer>(url: string, key?: CacheKey, type?: string): Promise<Answer> {
  const answer = await own(url, () => record<Answer>({ url }));
  if (key) store.dispatch(updateReduxAction(key, answer as never, type));
  return answer;
}

/** What runs in the background gives nothing when it fails, and what was there before stays. */
async function quietly<Answer>(load: () => Promise<Answer>): Promise<Answer | undefined> {
  try {
    return await load();
  } catch {
    return undefined;
  }
}

/** The latest question about the profile, and the one whose answer is stored. */
const profiles = { asked: 0, stored: 0 };

async function getUserProfile(): Promise<UserProfile> {
  const url = ownUrls.userProfile;
  profiles.asked += 1;
  const mine = profiles.asked;
  const profile = await own(url, () => record<UserProfile>({ url }));
  if (!profile.ID) throw { url } satisfies ErrorRecord;
  // Several ask at once: an older answer must not take back what a newer one has told.
  if (mine < profiles.stored) return store.getState().account.userProfile || profile;
  profiles.stored = mine;
  store.dispatch(updateReduxAction(AccountReducerEnums.userProfile, profile));
  void getNotificationUnread();
  store.dispatch(setUserProfile(profile));
  void updateDeviceToken(store.getState().account.deviceToken);
  return profile;
}

const getProfileInterest = () =>
  ownRecord<ProfileInterest>(ownUrls.profileInterest, AccountReducerEnums.profileInterest);

const getMemberShipRedux = () => ownRecord<Membership>(ownUrls.membership, AccountReducerEnums.membership);
const getMemberShip = () => quietly(() => ownRecord<Membership>(ownUrls.membership));

const getUserInternal = () =>
  quietly(() => ownRecord<UserInternal>('exchange-api/exchange/internal-user/', AccountReducerEnums.userInternal));

const getVariableContent = () =>
  quietly(async () => {
    const params = { keys: variableNames.join() };
    const variables = await record<SystemVariable>({ url: 'system/content-variable', params });
    store.dispatch(updateReduxAction(AccountReducerEnums.systemVariable, variables));
    return variables;
  });

const getSystemConfig = () =>
  quietly(async () => {
    const config = await record<SystemConfig>({ url: 'api/system/configs', params: { keys: configNames.join() } });
    store.dispatch(setSystemConfig(config));
    return config;
  });

/** Rejects when it fails: the card screens must know. */
const getAvailableCredit = () =>
  ownRecord<AvailableCredit>(
    ownUrls.availableCredit,
    Utils.getReduxKeyFromUser(AptoReducerEnums.available_credit),
    ActionTypesEnum.SET_APTO,
  );

let withdrawQuestions = 0;

/** Cents that can be withdrawn now. The store keeps the answer to the newest question. */
const getAvailableWithdraw = (query: WithdrawQuery) =>
  quietly(async () => {
    withdrawQuestions += 1;
    const mine = withdrawQuestions;
    const url = ownUrls.availableWithdraw;
    const cents = numberOf(await own(url, () => fetchTool.post(url, query)));
    if (cents === undefined) return undefined;
    if (mine === withdrawQuestions) store.dispatch(setAvailableWithdraw(cents));
    return cents;
  });

const getReferralPromotion = () =>
  quietly(async () => {
    const promotion = await ownRecord<ReferralPromotion>(ownUrls.referralPromotion);
    store.dispatch(setReferralPromotion(promotion));
    return promotion;
  });

/** What kind of customer the platform takes somebody for. */
const getAttributes = () => ownRecord<{ IsBorrower?: boolean; IsInternalUser?: boolean }>(ownUrls.attributes);

/** Unread notifications by category. */
const getNotificationUnread = () =>
  quietly(async () => {
    const counts = await ownRecord<Record<string, number>>('api/auth/unread-notification');
    store.dispatch(setUnReadNotify(Object.values(counts).reduce((sum, count) => sum + (Number(count) || 0), 0)));
    return counts;
  });

/** A service's address: the setting as it stands, with the usual path when it names only a host. */
const endpoint = (setting: string, path: string) =>
  /^https?:\/\/[^/]+\/?$/.test(setting) ? setting.replace(/\/?$/, path) : setting;

const getInfoLocation = () =>
  quietly(async () => {
    const [found, override] = await Promise.all([
      record<InfoLocation>({ url: endpoint(settings.FIND_IP_URL, '/me'), params: { auth: FIND_IP_KEY } }),
      storage.getItem(DEV_MODE_IP),
    ]);
    const country = override ? JSON.parse(override) : undefined;
    const location = country ? { ...found, country_code: country, country } : found;
    store.dispatch(setInfoLocation(location));
    return location;
  });

async function getSupportBiometry(): Promise<BiometryType | undefined> {
  const kind = await quietly(biometry.kind);
  store.dispatch(setBiometryType(kind ?? ''));
  return kind;
}

const badgeWon = 2;

/** Announces a badge that has just been completed. */
const checkBadgeComplete = (badgeType: string) =>
  quietly(async () => {
    const url = 'api/auth/badges';
    const badges = await own(url, () => fetchTool.get<UserBadge[]>(url, { params: { badgeType, program: true } }));
    const [badge] = badges;
    if (badge?.Status !== badgeWon || !badge.IsPopup) return;
    const values = { badge: badge.Title || badge.ProgramTitle, number: badge.RewardAmount };
    setNotifyBadge({
      title: 'achievement.list_title_win',
      des: tText(`achievement.mission_completed.${badge.Type}`, values),
      icon: `active_${badge.Type}`,
    });
  });

const updateBadgeAction = (Action: string) => quietly(() => fetchTool.post('api/auth/badge-action', { Action }));

/** "valid" unless the checker knows better: its word is advice only. */
async function emailVerified(email: string): Promise<string> {
  if (settings.ENV_TYPE !== ENV_PRODUCTION) return EMAIL_VERIFIED_VALID;
  const url = endpoint(settings.EMAIL_CHECKER_URL, '/verify/v1');
  const headers = {
    'x-rapidapi-host': /^https?:\/\/([^/]+)/.exec(url)?.[1],
    'x-rapidapi-key': settings.EMAIL_CHECKER_KEY,
  };
  // A service that says nothing holds nobody up.
  const timeout = 3000;
  const answer = await quietly(() => fetchTool.get<{ status?: string }>(url, { params: { email }, headers, timeout }));
  return answer?.status || EMAIL_VERIFIED_VALID;
}

const getPlaidLinkToken = (ID?: number | string) =>
  fetchTool.get<{ LinkToken: string }>('plaid/link-token', { params: ID ? { ID } : undefined });
/** Those that money comes from, those that it can go to, and those of former times. */
export const linkedBankUrls = {
  own: 'api/plaid/banks',
  all: 'api/plaid/all-banks',
  old: 'api/plaid/old-banks',
} as const;
const banks = (url: string) => () => quietly(() => fetchTool.get<LinkedBank[]>(url));

const getAccreditationRegistrations = () =>
  quietly(() => ownRecord<{ can_resubmit?: boolean }>('saving-api/saving/accreditation-registrations/'));

export const account = {
  getUserProfile,
  getProfileInterest,
  getMemberShipRedux,
  getMemberShip,
  getVariableContent,
  getSystemConfig,
  getUserInternal,
  getAvailableCredit,
  getAvailableWithdraw,
  getReferralPromotion,
  getAttributes,
  getNotificationUnread,
  getInfoLocation,
  getSupportBiometry,
  checkBadgeComplete,
  updateBadgeAction,
  emailVerified,
  getPlaidLinkToken,
  getLinkedBanks: banks(linkedBankUrls.own),
  getAllLinkedBanks: banks(linkedBankUrls.all),
  getOldLinkedBanks: banks(linkedBankUrls.old),
  getAccreditationRegistrations,
};
