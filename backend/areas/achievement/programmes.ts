/*
 * Holds the table of badges: what each is called, how much it asks for, what it brings and how
 * progress is read from a customer's deeds. Small helpers build the entries: `points` and
 * `dollars` make the reward, `times` and `money` the quantity, and `badge` lays them over common
 * defaults. Progress is a function of `Deeds` whose result is compared with `Quantity`, so both
 * must be in the same unit. The table is built when the module loads, so the helpers and texts
 * that it uses must be defined above it, and the lookup of `course` must come below it.
 */
import type { Deeds } from './deeds.ts';

/** What a badge brings: dollars in cents, points, or something with a name. */
export const rewardTypes = { dollars: 1, points: 2, named: 3 } as const;

/**
 * One entry serves two readers: the application gets its data through `programmeRecord`, while
 * `done` and `isRepeated` stay in the backend. A new field is sent along unless it is taken out
 * there.
 */
export interface Programme {
  /**
   * The key of the badge. Awards, claims and reminders refer to it as text, so renaming one here
   * means renaming it there too. It must be unique, since a lookup stops at the first match.
   */
  Type: string;
  /**
   * Goes out under other names as well: `Name` in the list of badges and `BadgeName` in the
   * history.
   */
  Title: string;
  /**
   * May contain HTML links, which are made by `link` or written out as in `review`.
   */
  Description: string;
  /** How much of it is needed: in cents where `QuantityType` is 2. */
  Quantity: number;
  /**
   * 1 is a plain count, of deeds or of months, and 2 is money. For "Invest $10,000" the type is 2,
   * and `investedCents` is held against a `Quantity` of 1,000,000.
   */
  QuantityType: 1 | 2;
  /**
   * Its unit depends on `RewardType`: 100 is one dollar with type 1, but a hundred points with
   * type 2. Among repeated badges it must differ from one to the next, because `addPast`
   * recognises them by it.
   */
  RewardAmount: number;
  /**
   * One of the values in `rewardTypes`. The summary adds up types 1 and 2 separately, as cents and
   * points can't be mixed.
   */
  RewardType: 1 | 2 | 3;
  /**
   * Says what the reward is where no amount can, as with the dinner of the Champion badge, whose
   * `RewardAmount` is 0.
   */
  RewardName?: string;
  /**
   * Tickets come on top of the reward. The two review badges bring 5 each; the others keep the
   * default of 0 from `badge`.
   */
  RewardLotteryTicketsNum: number;
  /** How much of it the customer has; badges without it are won by a proof, or in their own way. */
  done?: (deeds: Deeds) => number;
  /** Won again each time that as much has been done again. */
  isRepeated?: boolean;
}

/**
 * Amount and type must be given. The rest of a badge may come along, which lets a reward bring its
 * own tickets or a name.
 */
type Reward = Pick<Programme, 'RewardAmount' | 'RewardType'> & Partial<Programme>;
/**
 * Sets no tickets, so the default in `badge` stays.
 */
const points = (RewardAmount: number): Reward => ({ RewardAmount, RewardType: rewardTypes.points });
/**
 * Takes whole dollars and stores cents: `dollars(1, 5)` is a reward of 100 cents and 5 tickets.
 */
const dollars = (amount: number, RewardLotteryTicketsNum = 0): Reward => ({
  RewardAmount: amount * 100,
  RewardType: rewardTypes.dollars,
  RewardLotteryTicketsNum,
});

/**
 * The order of the spreads decides: the reward replaces the defaults, and `more` comes last and
 * replaces anything before it. That is how `times(3)` turns the `Quantity` of 1 into 3. Without
 * `done` the field is there but undefined, which marks a badge that can be claimed, or one like
 * Champion that isn't measured by deeds.
 */
const badge = (
  Type: string,
  Title: string,
  Description: string,
  reward: Reward,
  done?: Programme['done'],
  more: Partial<Programme> = {},
): Programme => ({
  Type,
  Title,
  Description,
  Quantity: 1,
  QuantityType: 1,
  RewardLotteryTicketsNum: 0,
  ...reward,
  done,
  ...more,
});

/**
 * Leaves `QuantityType` at the default of 1, a count.
 */
const times = (Quantity: number) => ({ Quantity });
/**
 * Sets amount and unit together, so that they can't drift apart: `money(100_000)` is a `Quantity`
 * of 10,000,000 cents with type 2. Use it where `done` returns cents.
 */
const money = (amount: number): Partial<Programme> => ({ Quantity: amount * 100, QuantityType: 2 });

/** The platform writes links of its web site into its texts. The application shows a hint in brackets in their place. */
const link = (href: string, text: string) => `<a href="${href}">${text}</a>`;
/**
 * Continues a sentence in two of the descriptions below, so its wording has to fit both.
 */
const identity = link('/me/profile', 'submitted your identity documents');
/**
 * A finished link, unlike `googlePlay` below, which is the bare address and becomes a link inside
 * `stores`.
 */
const appStore = link('https://apps.apple.com/app/id?ls=1', 'App Store');
const googlePlay = 'https://play.google.com/store/apps/details?id=com.tarvelle.drelt&hl=en';
const stores = `${appStore} or ${link(googlePlay, 'Google Play')}`;
const reviewPage = 'https://www.trustpilot.com/review/tarvelle.example';
/**
 * Written out by hand, since `link` has no way to set a `target`.
 */
const review = `<a target="_blank" href="${reviewPage}">review us on Trustpilot</a>`;

/** Every badge, by the name that the application knows it by. */
export const programmes: Programme[] = [
  badge(
    'getting_started_sign_up',
    'Newcomer',
    `Open an account and prove who you are ${identity}.`,
    points(500),
    ({ isVerified }) => Number(isVerified),
  ),
  badge(
    'getting_started_kyc_us',
    'Verified',
    `You win this badge once you have ${identity} and we have approved them. The bonus is lent for you for 30 days, and you keep its interest.`,
    points(0),
    ({ isVerified, isAmerican }) => Number(isVerified && isAmerican),
  ),
  badge(
    'getting_started_on_2fa',
    'Safe Hands',
    `Protect your money with a second factor ${link('/me/securities', 'enable 2FA')}.`,
    points(500),
    ({ hasSecondFactor }) => Number(hasSecondFactor),
  ),
  badge(
    'getting_started_first_deposit',
    'Icebreaker',
    'Make your first deposit in US dollars.',
    dollars(1),
    ({ deposits }) => deposits,
  ),
  badge(
    'getting_started_link_bank',
    'Connected',
    `Deposit and withdraw in a minute ${link('/me/profile', 'connect your bank account')}.`,
    points(250),
    ({ banks }) => banks,
  ),
  badge(
    'warming_up_first_friend',
    'Good Company',
    `Bring a friend ${link('/referral', 'refer a friend')}. It counts once your friend is verified.`,
    points(1000),
    ({ friends }) => friends,
  ),
  badge(
    'warming_up_invest_first_time',
    'Bronze Investor',
    'Make your first investment.',
    points(500),
    ({ investments }) => investments,
  ),
  badge(
    'warming_up_invest_monthly_quarter',
    'Silver Investor',
    'Invest in three months in a row.',
    points(1500),
    ({ investmentMonths }) => investmentMonths,
    times(3),
  ),
  badge(
    'warming_up_invest_monthly_year',
    'Gold Investor',
    'Invest in twelve months in a row.',
    points(10_000),
    ({ investmentMonths }) => investmentMonths,
    times(12),
  ),
  badge('warming_up_borrow_first_time', 'Bronze Borrower', 'Take your first loan.', points(500), ({ loans }) => loans),
  badge(
    'warming_up_borrow_monthly_quarter',
    'Silver Borrower',
    'Take a loan in three months in a row.',
    points(1500),
    ({ loanMonths }) => loanMonths,
    times(3),
  ),
  badge(
    'warming_up_borrow_monthly_year',
    'Gold Borrower',
    'Take a loan in twelve months in a row.',
    points(10_000),
    ({ loanMonths }) => loanMonths,
    times(12),
  ),
  badge(
    'warming_up_sell_secondary_market',
    'Trader',
    'Sell an investment on the secondary market.',
    points(500),
    ({ sold }) => sold,
  ),
  badge(
    'warming_up_buy_secondary_market',
    'Bargain Hunter',
    'Buy an investment on the secondary market.',
    points(500),
    ({ bought }) => bought,
  ),
  badge(
    'warming_up_review_trustpilot',
    'review us on Trustpilot',
    `Tell others what you think ${review}, and send us the link of your review.`,
    dollars(1, 5),
  ),
  badge(
    'warming_up_review_app',
    'App Critic',
    'Review our app on the App Store or Google Play, and send us a picture of your review.',
    dollars(1, 5),
  ),
  badge('activity_install_app', 'On the Go', `Install our app from the ${stores}.`, points(1000), ({ isVerified }) =>
    Number(isVerified),
  ),
  badge(
    'activity_take_mini_course',
    'Quick Learner',
    'Learn how your savings work, and earn points for each right answer.',
    points(20),
    undefined,
    times(5),
  ),
  badge(
    'activity_secondary_miss',
    'Better Luck Next Time',
    'Miss an order on the secondary market, and we make up for it with points. You win this badge each time.',
    points(1000),
    ({ missed }) => missed,
    { isRepeated: true },
  ),
  badge(
    'activity_deposit_3_months_consecutive',
    'Saver',
    'Deposit US dollars in three months in a row. You win this badge again every three months.',
    points(2500),
    ({ depositMonths }) => depositMonths,
    { ...times(3), isRepeated: true },
  ),
  badge('activity_daily_login', 'Daily Login', 'Come back every day.', points(20)),
  badge(
    'referring_friend_10_referees',
    'Bronze Vorizediva',
    'Refer 10 friends who pass the identity check.',
    dollars(100),
    ({ friends }) => friends,
    times(10),
  ),
  badge(
    'referring_friend_50_referees',
    'Silver Vorizediva',
    'Refer 50 friends who pass the identity check.',
    dollars(500),
    ({ friends }) => friends,
    times(50),
  ),
  badge(
    'referring_friend_100_referees',
    'Gold Vorizediva',
    'Refer 100 friends who pass the identity check.',
    dollars(1500),
    ({ friends }) => friends,
    times(100),
  ),
  badge(
    'referring_invest_100k',
    'Bronze Vazovore',
    'Your friends have invested $100,000 in total.',
    dollars(250),
    ({ friendsInvestedCents }) => friendsInvestedCents,
    money(100_000),
  ),
  badge(
    'referring_invest_200k',
    'Silver Vazovore',
    'Your friends have invested $200,000 in total.',
    dollars(750),
    ({ friendsInvestedCents }) => friendsInvestedCents,
    money(200_000),
  ),
  badge(
    'referring_invest_500k',
    'Gold Vazovore',
    'Your friends have invested $500,000 in total.',
    dollars(2000),
    ({ friendsInvestedCents }) => friendsInvestedCents,
    money(500_000),
  ),
  badge('referring_article_first', 'Bronze Writer', 'Write an article about us, and send us its link.', dollars(5)),
  badge(
    'referring_article_monthly_quarter',
    'Silver Writer',
    'Write an article about us in three months in a row, and send us the link of each.',
    dollars(20),
    undefined,
    times(3),
  ),
  badge(
    'referring_article_monthly_year',
    'Gold Writer',
    'Write an article about us in twelve months in a row, and send us the link of each.',
    dollars(100),
    undefined,
    times(12),
  ),
  badge('referring_create_a_video', 'Director', 'Make a video about us, and send us its link.', dollars(20)),
  badge(
    'referring_referee_passes_kyc',
    'Trusted Friend',
    'Somebody whom you have referred passes the identity check.',
    points(500),
    ({ friends }) => friends,
  ),
  badge(
    'debit_card_created_first_time',
    'Card Holder',
    'Get your Tarvelle debit card.',
    points(500),
    ({ cards }) => cards,
  ),
  badge(
    'debit_card_added_fund_first_time',
    'Topped Up',
    'Add money to your debit card.',
    points(500),
    ({ cardFundings }) => cardFundings,
  ),
  badge(
    'debit_card_spending_transaction_first_time',
    'First Purchase',
    'Pay with your debit card.',
    points(500),
    ({ cardPurchases }) => cardPurchases,
  ),
  badge(
    'winning_invest',
    'Rainmaker',
    'Invest $10,000 in total.',
    dollars(5),
    ({ investedCents }) => investedCents,
    money(10_000),
  ),
  badge(
    'winning_borrow',
    'Fundraiser',
    'Borrow $10,000 in total.',
    dollars(5),
    ({ borrowedCents }) => borrowedCents,
    money(10_000),
  ),
  badge(
    'winning_loyalty_6months',
    'Bronze Regular',
    'Stay with us for six months.',
    points(1000),
    ({ months }) => months,
    times(6),
  ),
  badge(
    'winning_loyalty_12months',
    'Silver Regular',
    'Stay with us for a year.',
    points(2500),
    ({ months }) => months,
    times(12),
  ),
  badge(
    'winning_loyalty_24months',
    'Gold Regular',
    'Stay with us for two years.',
    points(5000),
    ({ months }) => months,
    times(24),
  ),
  badge(
    'winning_champion',
    'Champion',
    'Win 25 other badges.',
    { RewardAmount: 0, RewardType: rewardTypes.named, RewardName: 'A dinner for two' },
    undefined,
    times(25),
  ),
];

/**
 * Takes any value, because types come straight from requests; one that matches nothing gives
 * undefined, and callers have to deal with that. It returns the entry of the table itself, not a
 * copy, which is why a claim can be compared with `course` by identity.
 */
export const programmeBy = (type: unknown) => programmes.find(({ Type }) => Type === type);

/** Whose questions are in `course.ts`. */
export const course = programmeBy('activity_take_mini_course') as Programme;
