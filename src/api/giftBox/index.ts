import { Utils } from '../../utils';
import { type Fields, jsonIn, knownAmount, numberOf, recordOf, recordsOf, textOf } from '../answers';
import { account, ownUrls } from '../auth/account';
import { own } from '../auth/session';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { reload, useShared } from '../useShared';
import {
  type GiftChatItem,
  GiftChatType,
  type GiftEarnRule,
  type GiftHistoryItem,
  type GiftResults,
  type GiftReward,
} from './types';

export * from './types';

const path = 'api/gift/';

const rewardOf = (row: Fields): GiftReward => ({
  ID: textOf(row.ID) ?? '',
  Type: numberOf(row.Type),
  Reward: numberOf(row.Reward),
  Description: textOf(row.Description),
  Icon: textOf(row.Icon),
});

export const giftHistoryItemOf = (row: Fields): GiftHistoryItem => ({
  ...rewardOf(row),
  RuleID: textOf(row.RuleID),
  CreatedAt: textOf(row.CreatedAt),
});

/** A record that comes as text; nothing where it can't be read. */
function dataOf(data: unknown): Fields | undefined {
  const found = recordOf(typeof data === 'string' ? jsonIn(data) : data);
  return Object.keys(found).length > 0 ? found : undefined;
}

/** A row whose data can't be read would say nothing: it is left out. */
export function giftChatItemOf(row: Fields): GiftChatItem | undefined {
  const Type = numberOf(row.Type);
  const data = dataOf(row.Data);
  const item = {
    ID: textOf(row.ID) ?? '',
    Type,
    UserName: textOf(row.UserName),
    AvatarURL: textOf(row.AvatarURL),
    Message: textOf(row.Message),
    CreatedAt: textOf(row.CreatedAt),
  };
  if (Type !== GiftChatType.GIFT && Type !== GiftChatType.GET_SPIN) return item;
  if (!data) return undefined;
  if (Type === GiftChatType.GIFT) return { ...item, prize: rewardOf(data) };
  const { Type: kind, Name, NumTicket } = data;
  return { ...item, task: { Type: textOf(kind), Name: textOf(Name), NumTicket: numberOf(NumTicket) } };
}

function ruleOf({ Rule, IsDone, IsAllowed, LastTime }: Fields): GiftEarnRule {
  const { Type, Name, Description, NumTicket } = recordOf(Rule);
  return {
    Type: textOf(Type) ?? '',
    Name: textOf(Name),
    Description: textOf(Description),
    NumTicket: numberOf(NumTicket),
    IsDone: IsDone === true,
    IsAllowed: IsAllowed === true,
    LastTime: textOf(LastTime),
  };
}

/** An empty list can come as null. What is none at all is no answer. */
async function list<Row>(url: string, read: (row: Fields) => Row, params?: object): Promise<Row[]> {
  const answer = await own(url, () => fetchTool.get<unknown>(url, { params }));
  const isNone = answer === null || (answer !== undefined && 'Result' in recordOf(answer) && !recordOf(answer).Result);
  if (!Array.isArray(answer) && !isNone) throw { url, data: answer };
  return recordsOf(answer).map(read);
}

const urls = {
  ticket: `${path}ticket`,
  history: `${path}reward-history`,
  rules: `${path}report-earn-rules`,
  exchange: `${path}earn-rules?ruleType=exchange_membership_point`,
  results: `${path}results`,
};

/** Spins that are left. */
async function getTicket(): Promise<number> {
  const { NumTicket } = recordOf(await own(urls.ticket, () => fetchTool.get(urls.ticket)));
  return knownAmount(NumTicket, urls.ticket);
}

export interface SpinExchange {
  /** Points that can be spent, and that a spin costs. */
  points: number;
  perSpin: number;
}
/** How many spins the customer's points buy. */
export const mostSpins = ({ points, perSpin }: SpinExchange) => (perSpin > 0 ? Math.floor(points / perSpin) : 0);

async function getExchange(): Promise<SpinExchange> {
  const [rule, membership] = await Promise.all([
    own(urls.exchange, () => fetchTool.get(urls.exchange)),
    account.getMemberShip(),
  ]);
  const points = Utils.getMembershipPoint(membership) as { available_amount?: unknown };
  return {
    points: numberOf(points.available_amount) ?? 0,
    perSpin: numberOf(recordOf(rule).AmtPerTicket) ?? 0,
  };
}

async function getResults(): Promise<GiftResults> {
  const answer = recordOf(await own(urls.results, () => fetchTool.get(urls.results)));
  const { TotalSpin, TotalWishes, TotalPoint } = answer;
  return { TotalSpin: numberOf(TotalSpin), TotalWishes: numberOf(TotalWishes), TotalPoint: numberOf(TotalPoint) };
}

/** A prize can be money, points or tickets. */
const changes = [
  ownUrls.profileInterest,
  ownUrls.availableWithdraw,
  'saving-api/reward/membership',
  'saving-lottery-api/',
  urls.history,
];
const spins = [path, 'saving-api/reward/membership'];

export const useGiftRules = () => useShared(urls.rules, () => list(urls.rules, ruleOf));
export const useSpinExchange = () => useShared(`${urls.exchange} ${ownUrls.membership}`, getExchange);
export const useGiftResults = () => useShared(urls.results, getResults);
/** Whoever shows something of the prize wheel asks again. */
export const reloadGiftBox = () => reload(path);

export const GiftBoxServices = {
  historyUrl: urls.history,
  getTicket,
  getRewards: () => list(`${path}list-reward`, rewardOf),
  spin: (): Order => ({ url: `${path}redeem-ticket`, changes }),
  reportShare: (): Order => ({ url: `${path}share-public-social-media`, changes: spins }),
  exchange: (NumTicket: number): Order => ({
    url: `${path}exchange-membership-point-to-ticket`,
    data: { NumTicket },
    changes: spins,
  }),
  review: (image: { name: string; base64?: string | null }): Order => ({
    url: `${path}review-app`,
    data: { Attachment: { FileName: image.name, Base64Data: image.base64 } },
    changes: spins,
  }),
  wish: (Message: string): Order => ({ url: `${path}chats`, data: { Message }, changes: spins }),
  getChats: async (lastChatID?: string) => {
    const rows = await list(`${path}chats`, (row) => ({ id: textOf(row.ID), item: giftChatItemOf(row) }), {
      lastChatID,
      page: 1,
      limit: 10,
    });
    return {
      items: rows.flatMap(({ item }) => item ?? []),
      last: rows.at(-1)?.id,
      hasMore: rows.length >= 10,
    };
  },
};
