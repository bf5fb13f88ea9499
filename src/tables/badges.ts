/*
 * Fixed tables about badges, most of them keyed by or listing the badge's type string, from which
 * a caller can read its group, its place, what to try next and where its button leads. The same
 * spelling has to be kept in each table, because the types are plain strings and the compiler
 * doesn't notice a wrong one. Small helpers build the targets, link texts and membership records;
 * they are constants, so they must stand above the tables that call them. Everything is worked out
 * once, when the module loads, including the choices by platform and the name taken from the
 * settings.
 */
import { Platform } from 'react-native';
import { settings } from '../settings';
import type { RouteName } from './routes';
import { LINK_STORE, STORE_LINKS } from './stores';

/** Badges for which the customer sends a proof. */
export const CAN_SUBMIT_TYPES: string[] = [
  'warming_up_review_trustpilot',
  'referring_article_first',
  'referring_article_monthly_quarter',
  'referring_article_monthly_year',
  'referring_create_a_video',
  'warming_up_review_app',
];

/** The states of a customer's badge: 2 is won, 3 wants a new proof. */
export const BADGE_STATUS = [0, 1, 2, 3] as const;

/** Badges whose type is this similar to a prefix, in percent, are shown as one. The first match counts. */
export const GROUP_TYPES = [
  { prefix: 'warming_up_invest', percent: 60 },
  { prefix: 'warming_up_borrow', percent: 60 },
  { prefix: 'winning_loyalty', percent: 60 },
  { prefix: 'referring_friend', percent: 50 },
  { prefix: 'referring_invest', percent: 60 },
  { prefix: 'referring_article', percent: 50 },
];
/**
 * The list is not declared as const, so this is the general shape of a string prefix with a
 * number, not a union of the six entries.
 */
export type BadgeGroup = (typeof GROUP_TYPES)[number];

/** The place of each section. */
export const SORT_TYPES: Partial<Record<string, number>> = {
  getting: 1,
  warming: 2,
  referring: 3,
  membership: 4,
  debit: 5,
  winning: 6,
};

/** What a customer did last. */
export const BADGE_INVEST = 'invest';
/**
 * These names are spelled like the keys of ALMOST_DONE_SUGGESTS; change a value only together with
 * its key there.
 */
export const BADGE_BORROW = 'borrow';
export const BADGE_REFERRAL = 'referral';
/**
 * Leads to the very same lists as the referral name, since both keys hold one array.
 */
export const BADGE_AFFILIATE = 'affiliate';

/**
 * The order counts wherever these are spread into a suggestion list: once the first investment is
 * won, the quarterly badge comes up, then the yearly one.
 */
const investing = [
  'warming_up_invest_first_time',
  'warming_up_invest_monthly_quarter',
  'warming_up_invest_monthly_year',
];
/**
 * Serves directly as the first list for borrowers, not as a copy, so changing it at run time would
 * change the suggestions too.
 */
const borrowing = [
  'warming_up_borrow_first_time',
  'warming_up_borrow_monthly_quarter',
  'warming_up_borrow_monthly_year',
];
const loyalty = ['winning_loyalty_6months', 'winning_loyalty_12months', 'winning_loyalty_24months'];
/**
 * Articles, friends and investments alternate on purpose of the order: with the first article and
 * 10 referees won, the quarterly article is next, before 50 referees.
 */
const referring = [
  'referring_article_first',
  'referring_friend_10_referees',
  'referring_article_monthly_quarter',
  'referring_friend_50_referees',
  'referring_invest_100k',
  'referring_article_monthly_year',
  'referring_friend_100_referees',
  'referring_invest_200k',
  'referring_invest_500k',
];

export const BADGES_SUGGEST_INVEST = [...investing, 'winning_invest'];
export const BADGES_SUGGEST_BORROW = [...borrowing, 'winning_borrow'];

/**
 * Exactly three lists, so at most three suggestions; a missing or a fourth list doesn't compile.
 */
type ThreeLists = [string[], string[], string[]];
/**
 * Needs its declared type, as it would otherwise be inferred as an array of any length and fail
 * the check below. Somebody who has won only the first article and the first friend gets the
 * quarterly article, 10 referees and the first deposit.
 */
const forReferrers: ThreeLists = [
  [
    'referring_article_first',
    'referring_article_monthly_quarter',
    'referring_article_monthly_year',
    'referring_invest_100k',
    'referring_invest_200k',
    'referring_invest_500k',
  ],
  [
    'warming_up_first_friend',
    'referring_friend_10_referees',
    'referring_friend_50_referees',
    'referring_friend_100_referees',
    ...loyalty,
    'warming_up_sell_secondary_market',
  ],
  ['getting_started_first_deposit', ...investing, 'winning_invest'],
];

/** What to try next, by what was done last: the first badge of each list that isn't won yet. */
export const ALMOST_DONE_SUGGESTS = {
  invest: [
    [
      'getting_started_kyc_us',
      ...investing,
      ...loyalty,
      'warming_up_sell_secondary_market',
      'warming_up_buy_secondary_market',
    ],
    ['getting_started_on_2fa', 'warming_up_review_trustpilot', 'winning_invest'],
    ['getting_started_first_deposit', 'warming_up_first_friend', ...referring],
  ],
  borrow: [borrowing, ['getting_started_on_2fa', 'warming_up_first_friend', 'winning_borrow'], referring],
  referral: forReferrers,
  affiliate: forReferrers,
} satisfies Record<string, ThreeLists>;

/** Where a badge's button leads: a screen, or an address outside. */
export type BadgeTarget = { name: RouteName; params: object; link?: undefined } | { link: string; name?: undefined };

/**
 * The route name is checked by the compiler, the params are not. Without params the target still
 * carries an empty object.
 */
const screen = (name: RouteName, params = {}): BadgeTarget => ({ name, params });
/**
 * The name is encoded because it fills a single path segment: a space becomes %20, and a slash
 * can't start another segment.
 */
const trustpilot = (page: 'review' | 'evaluate') =>
  `https://www.trustpilot.com/${page}/${encodeURIComponent(settings.TRUSTPILOT_NAME)}`;

/** Where customers say what they think of us. */
export const REVIEW_PAGE = trustpilot('review');

/**
 * A type without an entry gives undefined, as with referring_article_first, so callers must expect
 * no target.
 */
export const BADGE_DO_IT_NOW: Partial<Record<string, BadgeTarget>> = {
  getting_started_on_2fa: screen('GOOGLE_AUTHENTICATION_ENABLE'),
  getting_started_kyc_us: screen('SUBMIT_KYC_GROUP'),
  getting_started_first_deposit: screen('FLEX'),
  getting_started_link_bank: screen('PROFILE'),
  warming_up_first_friend: screen('REFERRAL'),
  warming_up_invest_first_time: screen('INVEST'),
  warming_up_invest_monthly_quarter: screen('INVEST'),
  warming_up_invest_monthly_year: screen('INVEST'),
  warming_up_borrow_first_time: screen('BORROW'),
  warming_up_borrow_monthly_quarter: screen('BORROW'),
  warming_up_borrow_monthly_year: screen('BORROW'),
  warming_up_buy_secondary_market: screen('PRO'),
  warming_up_sell_secondary_market: screen('INVESTMENT_HISTORY'),
  warming_up_review_trustpilot: { link: trustpilot('evaluate') },
  warming_up_review_app: { link: Platform.OS === 'ios' ? STORE_LINKS.ios.review : LINK_STORE },
  referring_friend_10_referees: screen('REFERRAL'),
  referring_friend_50_referees: screen('REFERRAL'),
  referring_friend_100_referees: screen('REFERRAL'),
  winning_invest: screen('INVEST'),
  winning_borrow: screen('BORROW'),
};

/** Where the benefits of a membership badge are explained. */
export const SEE_MORE: Partial<Record<string, BadgeTarget>> = {
  membership_gold: screen('MEMBERSHIP_HIW', { currentLevel: 1 }),
  membership_platinum: screen('MEMBERSHIP_HIW', { currentLevel: 2 }),
  membership_diamond: screen('MEMBERSHIP_HIW', { currentLevel: 3 }),
};

/**
 * The result has to equal the server's text character for character, quotes and spaces included,
 * or the key isn't found. The Trustpilot link is written out by hand because it has one more
 * attribute.
 */
const anchor = (href: string, text: string) => `<a href="${href}">${text}</a>`;
/**
 * Shared by two badges that contain the same link but replace it with different words.
 */
const identity = anchor('/me/profile', 'submitted your identity documents');
const ownStore = Platform.OS === 'ios' ? 'App Store' : 'Google Play';

/** The server writes links of its web site into some badges: the first `key` gives way to `replaced`. */
export const BADGE_LINKS: Partial<Record<string, { key: string; replaced: string }>> = {
  getting_started_on_2fa: { key: anchor('/me/securities', 'enable 2FA'), replaced: '(Enable 2FA)' },
  getting_started_kyc_us: { key: identity, replaced: '(submitted your identity documents)' },
  getting_started_sign_up: { key: identity, replaced: '(Sign up)' },
  getting_started_link_bank: {
    key: anchor('/me/profile', 'connect your bank account'),
    replaced: '(Connect your bank account)',
  },
  warming_up_first_friend: { key: anchor('/referral', 'refer a friend'), replaced: '(Referral)' },
  warming_up_review_trustpilot: {
    key: `<a target="_blank" href="${trustpilot('review')}">review us on Trustpilot</a>`,
    replaced: '(Review us on Trustpilot)',
  },
  activity_install_app: {
    key: `${anchor(STORE_LINKS.ios.page, 'App Store')} or ${anchor(STORE_LINKS.android.page, 'Google Play')}`,
    replaced: ownStore,
  },
  warming_up_review_app: { key: 'App Store or Google Play', replaced: ownStore },
};

/** Badges that the application asks the server to check. */
export const NOTIFY_TYPE_COMPLETED = {
  getting_started_on_2fa: 'getting_started_on_2fa',
  activity_install_app: 'activity_install_app',
} as const;

/**
 * The level in lower case completes the type, so Gold gives membership_gold, which is also its key
 * in SEE_MORE. The points and the written amount are separate arguments and must be changed
 * together, such as 25,000 and $25,000.
 */
const membership = (level: 'Gold' | 'Platinum' | 'Diamond', points: number, amount: string) => ({
  Type: `membership_${level.toLowerCase()}`,
  QuantityType: 1,
  Quantity: points,
  RewardAmount: 5000,
  Name: `${level} Membership`,
  Title: `${level} Membership`,
  Description: `Invest or Borrow ${amount} in 180 days\nTo qualify for badges and rewards, you must invest ${amount} in total within 180 days and keep that investment until the term ends (after leaving a review on Trustpilot).`,
  StartAt: '2020-07-16T00:00:00Z',
  KYCEnabled: true,
});

/** Badges for a membership level: the server's list has none. */
export const MEMBERSHIPS = [
  membership('Gold', 25_000, '$25,000'),
  membership('Platinum', 50_000, '$50,000'),
  membership('Diamond', 100_000, '$100,000'),
];
