import { backendForTests } from '../../../backend/forTests';
import { tText } from '../../i18n';
import { PromotionService } from '..';
import { signIn } from '../forTests';

const backend = backendForTests();
const answer = (path: string, Result: unknown, status = 200) =>
  backend.world.faults.add({ path, kind: 'refuse', status, body: { Result } });

beforeAll(() => signIn());

test('an offer on terms says which, and can be read', async () => {
  answer('high-term-deposit-promotion', {
    has_promotion: true,
    available_balance: 5000,
    from_date: '2027-01-05T12:00:00Z',
    to_date: '2027-02-05T12:00:00Z',
    configs: [3, 6, 12].map((terms) => ({ terms, rate: 8, terms_code: `t${terms}` })),
  });
  const offer = await PromotionService.getHighTermDepositPromotion();
  expect(offer).toMatchObject({ term: [3, 6, 12], recommendTerm: 12, type: 'high_interest_rate' });
  expect(offer?.configs?.[0]).toEqual({ terms: 3, rate: 8 });
  expect(tText(offer?.desc, offer?.descValues)).toContain('Jan 05 2027');
});

test('the first investment has a time of its own', async () => {
  answer('first-term-deposit-promotion', { from_date: 'a', to_date: 'b', user_from_date: 'c' });
  expect(await PromotionService.getFirstInvestPromotion()).toMatchObject({
    term: [1],
    from_date: 'c',
    to_date: undefined,
  });
});

test.each([
  ['an empty answer leaves what the screens need', null, 200, { term: [], recommendTerm: undefined }],
  ['an offer on terms without any is none', { has_promotion: true }, 200, undefined],
  ['a failure is no offer', {}, 500, undefined],
])('%s', async (_case, body, status, expected) => {
  answer('welcome-back-investment-promotion', body, status);
  const offer = await PromotionService.getBackInvestPromotion();
  if (expected) expect(offer).toMatchObject(expected);
  else expect(offer).toBeUndefined();
});
