/*
 * Checks the rules of the badge screens without drawing anything: arranging, hiding, totals,
 * suggestions, reward texts, proofs, sharing and notification links. The badge types and texts
 * come from the backend's own list of programmes, so a change there can fail these tests. Most
 * cases for arranging go through arranged(), which fills in an ordinary customer and lets a test
 * change what it is about. The clock is fixed, so ages in days give the same result on whatever
 * day the tests run.
 */
import { programmes } from '../../../backend/areas/achievement/programmes';
import type { Badge, UserBadge } from '../../api';
import { loadTexts } from '../../i18n';
import { Utils } from '../../utils';
import { canRequest, shareContent, tweetOf } from './detail/rules';
import { popupOf } from './list/popup';
import { type Answers, arrange } from './list/rules';
import { getValueReward, isDone, plainText, progressOf, redeemedText, repeatText, rewardText } from './parts/reward';

/**
 * Both the customer's "now" and the dates made by ago() hang on this moment.
 */
const now = Date.UTC(2027, 0, 20);
const ago = (days: number) => new Date(now - days * 86_400_000).toISOString();
/**
 * 100 stands for a dollar wherever no RewardType says otherwise.
 */
const types = (...names: string[]): Badge[] => names.map((Type) => ({ Type, RewardAmount: 100 }));
/**
 * Records without an amount, which matters where a won badge's reward is read.
 */
const won = (...names: string[]): UserBadge[] => names.map((Type) => ({ Type, Status: 2 }));
const all = types(...programmes.map(({ Type }) => Type));

/**
 * By default a customer in the US who joined 400 days ago and paid in six days ago: no newcomer,
 * and nothing hidden for country or deposit. The answers are spread last, so a test can also pass
 * firstDeposit as undefined.
 */
function arranged(answers: Partial<Answers>, { country = 'US', joined = 400, points = 0 } = {}) {
  const membership = { data: { amount: points, available_amount: points } };
  const customer = { profile: { ID: 7, CreatedAt: ago(joined) }, location: { country_code: country }, now };
  return arrange({ badges: all, own: [], actions: [], membership, firstDeposit: ago(6), ...answers }, customer);
}
const names = (badges: Badge[]) => badges.map(({ Type }) => Type);
/**
 * Flattens sections and groups into plain types, in the order of the screen.
 */
const listed = (content: ReturnType<typeof arranged>) => names(content.sections.flatMap(({ data }) => data.flat()));

// The reward texts are built with t(), so the translations have to be there first.
beforeAll(() => loadTexts());

test('badges stand in their sections, and levels of one kind together', () => {
  const { sections } = arranged({});
  expect(sections.map(({ title }) => title)).toEqual([
    'getting',
    'warming',
    'referring',
    'membership',
    'debit',
    'winning',
  ]);
  // Single badges are dropped here; what is left are the entries that were put together.
  const groups = sections.flatMap(({ data }) => data.filter(Array.isArray)) as Badge[][];
  expect(groups.map(names)).toEqual(
    ['warming_up_invest', 'warming_up_borrow', 'referring_friend', 'referring_invest', 'referring_article']
      .map((kind) => names(all).filter((type) => type.startsWith(`${kind}_`)))
      .concat([names(all).filter((type) => type.startsWith('winning_loyalty'))]),
  );
  // The badges are passed out of order and come back by rank, with the unknown section "other"
  // last. "membership" appears although no such badge was passed, because arrange() adds the
  // levels itself. The lone loyalty badge is still wrapped in an array.
  const odd = arranged({ badges: types('other_one', 'getting_started_sign_up', 'winning_loyalty_6months') });
  expect(odd.sections.map(({ title }) => title)).toEqual(['getting', 'membership', 'winning', 'other']);
  expect(odd.sections[2]?.data).toEqual([[expect.objectContaining({ Type: 'winning_loyalty_6months' })]]);
});

// The first row is the ordinary customer, and the others change one thing. The daily login is
// expected to be hidden in each of them.
test.each([
  ['six days after the first deposit', { firstDeposit: ago(6) }, {}, []],
  ['four days after it', { firstDeposit: ago(4) }, {}, ['warming_up_review_trustpilot', 'warming_up_review_app']],
  ['without a deposit', { firstDeposit: undefined }, {}, ['warming_up_review_trustpilot', 'warming_up_review_app']],
  ['abroad', {}, { country: 'DE' }, ['getting_started_link_bank']],
])('%s these are hidden: %j', (_case, answers, customer, hidden) => {
  // Compared from the side of the backend's list, so the levels that arrange() adds don't disturb
  // the result.
  const shown = listed(arranged(answers, customer));
  expect(names(all).filter((type) => !shown.includes(type))).toEqual(
    names(all).filter((type) => [...hidden, 'activity_daily_login'].includes(type)),
  );
});

test('rewards are counted over everything, also over what is not listed', () => {
  // Neither type is among the two badges below, so these wins can be counted from the records
  // alone.
  const own = won('getting_started_sign_up', 'activity_daily_login');
  const badges: Badge[] = [
    { Type: 'winning_invest', RewardAmount: 1410 },
    { Type: 'winning_borrow', RewardAmount: 5973 },
  ];
  // The sign-up and two levels make 3 won, with the daily login left out. Two badges and two
  // listed levels, plus one, make 5. The levels bring 10,000 cents, and with 1410 and 5973 that is
  // 17,383, or 173.83 dollars.
  const content = arranged({ badges, own }, { points: 50_000 });
  expect(content).toMatchObject({ currentReward: 3, totalReward: 5, yourPassed: 2, totalBalanceReward: 173.83 });
  // Just below 25,000 no level is reached.
  expect(arranged({ badges, own }, { points: 24_999 }).yourPassed).toBe(0);
});

const invests = ['first_time', 'monthly_quarter', 'monthly_year'].map((one) => `warming_up_invest_${one}`);
/**
 * Winning these three finishes an investor's second list, which makes room for loans when the
 * customer also borrows.
 */
const second = ['getting_started_on_2fa', 'warming_up_review_trustpilot', 'winning_invest'];
// The columns are the name, the actions, the types already won, the days since joining and the
// suggestions in order. Thirteen days is inside the two weeks of a newcomer, so the identity check
// may be suggested; 400 is far outside. In the last row the identity check is won already, so the
// newcomer's exception no longer helps and the champion is left.
test.each<[string, string[], string[], number, string[]]>([
  ['no action counts as investing', [], [], 400, [invests[0]!, second[0]!, 'getting_started_first_deposit']],
  [
    'a newcomer proves who they are',
    [],
    [],
    13,
    ['getting_started_kyc_us', second[0]!, 'getting_started_first_deposit'],
  ],
  [
    'a borrower is shown loans',
    ['invest', 'borrow'],
    second,
    400,
    [invests[0]!, 'warming_up_borrow_first_time', 'getting_started_first_deposit'],
  ],
  [
    'an unknown action counts as investing',
    ['dance'],
    invests,
    400,
    ['warming_up_sell_secondary_market', second[0]!, 'getting_started_first_deposit'],
  ],
  [
    'with everything won there is the champion',
    [],
    names(all).filter((type) => type !== 'winning_champion'),
    13,
    ['winning_champion'],
  ],
])('%s', (_case, actions, achieved, joined, suggested) => {
  expect(names(arranged({ actions, own: won(...achieved) }, { joined }).suggestions)).toEqual(suggested);
});

/**
 * Has to equal miniCourse in parts/reward, or the rows for the course would be judged by Status
 * instead of by answers.
 */
const course = 'activity_take_mini_course';
// Amounts are cents unless the reward is points: 500 reads "$5". A record's type can decide the
// unit while the badge still gives the amount, as in "500 points". The course shows the badge's 20
// at 2 of 5 answers and the 80 earned at 5 of 5.
test.each<[Badge, string]>([
  [{ Type: 'a', RewardAmount: 500, RewardLotteryTicketsNum: 5 }, '$5 + 5 tickets'],
  [{ Type: 'a', RewardAmount: 5000, RewardType: 2 }, '5,000 points'],
  [{ Type: 'a', RewardType: 3, RewardName: 'A bike', RewardAmount: 5 }, 'A bike'],
  [{ Type: 'a', RewardAmount: 0, RewardName: 'A bike', RewardLotteryTicketsNum: 5 }, 'A bike'],
  [{ Type: 'a', RewardAmount: 500, your: { Type: 'a', Status: 0, RewardType: 2, RewardAmount: 3 } }, '500 points'],
  [
    {
      Type: course,
      RewardAmount: 20,
      Quantity: 5,
      your: { Type: course, RewardType: 2, ApplyNumber: 2, RewardAmount: 40 },
    },
    '20 points',
  ],
  [
    {
      Type: course,
      RewardAmount: 20,
      Quantity: 5,
      your: { Type: course, RewardType: 2, ApplyNumber: 5, RewardAmount: 80 },
    },
    '80 points',
  ],
])('%j brings %s', (badge, text) => expect(getValueReward(badge)).toBe(text));

test('the bonus for an identity is told where it is given, and never without an amount', () => {
  const badge: Badge = { Type: 'getting_started_kyc_us', RewardAmount: 100, TrialRewardAmount: 2550 };
  // 2550 cents. The device's country is enough here, whereas a tax country counts after the badge
  // is won.
  expect(rewardText(badge, { country: 'US' })).toBe('$25.5 (trial bonus)');
  expect(rewardText(badge, { country: 'DE', taxCountry: 'US' })).toBe('$1');
  // The record has no amount of its own. Once the trial bonus is taken away, the reward of the won
  // badge is read from this record and comes out as "$0", not as the badge's $1.
  const done = { ...badge, your: won(badge.Type)[0] };
  expect(rewardText(done, { taxCountry: 'US' })).toBe('$25.5 (trial bonus)');
  expect(rewardText({ ...done, TrialRewardAmount: undefined }, { taxCountry: 'US' })).toBe('$0');
});

test('progress is written in its unit, and a badge without a goal has an empty bar', () => {
  const your: UserBadge = { Type: 'a', Quantity: 12_000, RewardNumber: 3, RewardAmount: 250 };
  // QuantityType 2 means cents: 12,000 and 25,000 are written as $120 and $250, and their quotient
  // is 0.48.
  expect(progressOf({ Type: 'a', Quantity: 25_000, QuantityType: 2, your })).toEqual({
    share: 0.48,
    text: '$120 / $250',
  });
  // A goal of 0 would divide by zero, so the share is set to 0 while the figures are still
  // written, here without a currency.
  expect(progressOf({ Type: 'a', Quantity: 0, your })).toEqual({ share: 0, text: '12,000 / 0' });
  // The record has no Status and so isn't won, which is why the amount redeemed so far is told.
  const missed = { Type: 'activity_secondary_miss', RewardType: 2, your };
  expect([repeatText(missed), redeemedText(missed)]).toEqual(['3x', 'Redeemed: 250 points']);
  // More answers than questions.
  expect(isDone({ Type: course, Quantity: 5, your: { Type: course, ApplyNumber: 6 } })).toBe(false);
});

test('no link of the web site is left in any text', () => {
  // Runs over each title and description that the backend offers, so a new text with a link that
  // plainText can't clear shows up here.
  const texts = programmes.flatMap(({ Type, Title, Description }) =>
    [Title, Description].map((text) => plainText(Type, text)),
  );
  expect(texts.filter((text) => /[<>]/.test(text))).toEqual([]);
  expect(texts).toContain('Bring a friend (Referral). It counts once your friend is verified.');
});

// A proof can be sent when there is none yet or the last one came back; while it waits or after it
// has won, the way is closed.
test.each<[string, UserBadge | undefined, boolean]>([
  ['nothing sent yet', undefined, true],
  ['waiting', { Type: 'a', Status: 1, Proof: 'x' }, false],
  ['sent back', { Type: 'a', Status: 3, Proof: 'x' }, true],
  ['won', { Type: 'a', Status: 2, Proof: 'x' }, false],
])('a proof that is %s: another one can be sent: %s', (_case, your, isOpen) => {
  expect(canRequest({ Type: 'referring_article_first', your })).toBe(isOpen);
});

test('a name with any character stays in the post', () => {
  // The full name is nothing but spaces, so the user name has to take its place. Its "&" would end
  // the query parameter early if it weren't encoded.
  const shared = shareContent({ ID: 1001, FullName: '  ', UserName: 'Salt & Pepper' }, 'https://example.com/');
  // Read back through URL, as a browser would do it, instead of comparing the encoded string.
  const { searchParams } = new URL(tweetOf('https://twitter.example/intent/tweet', shared));
  expect(searchParams.get('text')).toMatch(/^Salt & Pepper has achieved/);
  // The shared address travels inside the post's address, so it is parsed a second time to get at
  // its code, which holds the customer's ID.
  const code = new URL(searchParams.get('url') ?? '').searchParams.get('code') ?? '';
  expect(Utils.base64DeCode(code)).toBe('1001');
});

test('the link of a notification celebrates a badge that the customer has, and leads to any other', () => {
  // The inner link is percent-encoded, as in a query, and popupOf has to decode it.
  const link = { type: 'winning_invest', link: 'tarvelle%3A%2F%2Fbadges' };
  expect(popupOf(link, won('winning_invest'), { title: 'Won!' })).toMatchObject({ isWin: true, title: 'Won!' });
  // No list of own badges counts as not having it, and a missing message is allowed.
  expect(popupOf(link, undefined, undefined)).toMatchObject({ isWin: false, actionLink: 'tarvelle://badges' });
});
