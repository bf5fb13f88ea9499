/** The kinds of prizes. */
export const GIFT_TYPE = {
  CASH: 1,
  CASH_2: 2,
  POINT_X2: 3,
  POINT: 4,
  TICKET: 5,
  FOOD: 6,
  LOTTERY: 7,
  CASH_3: 12,
} as const;

/** Something that stands on the wheel. */
export interface GiftReward {
  ID: string;
  Type?: number;
  /** Dollars, points, spins or tickets. */
  Reward?: number;
  /** Stands for a reward of 0. */
  Description?: string;
  /** The address of a picture. */
  Icon?: string;
}

/** Something that was won: `RuleID` is the `ID` of the reward. */
export interface GiftHistoryItem extends GiftReward {
  RuleID?: string;
  CreatedAt?: string;
}

/** A wish, a prize or spins that were earned. */
export const GiftChatType = { WISH: 1, GIFT: 2, GET_SPIN: 3 } as const;

export interface GiftChatItem {
  ID: string;
  Type?: number;
  UserName?: string;
  AvatarURL?: string;
  Message?: string;
  /** Of a prize. */
  prize?: GiftReward;
  /** Of spins that were earned. */
  task?: { Type?: string; Name?: string; NumTicket?: number };
  CreatedAt?: string;
}

/** Tasks that earn spins. */
export const GiftRuleType = {
  SEND_BIRTH_DAY: 'send_birthday_wishes',
  SHARE: 'share_public_social_media',
  DEPOSIT_FIAT: 'deposit_fiat',
  REFER_1_FRIEND: 'refer_1_friend',
  EXCHANGE_MEMBER_SHIP: 'exchange_membership_point',
  REVIEW_APP: 'review_app',
  LENDING_LOTTERY: 'lottery_created',
} as const;

export interface GiftEarnRule {
  Type: string;
  Name?: string;
  Description?: string;
  NumTicket?: number;
  IsDone: boolean;
  /** It can be done again now. */
  IsAllowed: boolean;
  LastTime?: string;
}

/** What all customers together have done. */
export interface GiftResults {
  TotalSpin?: number;
  TotalWishes?: number;
  TotalPoint?: number;
}
