/*
 * Checks the interest sums against a clock that stands still, so that the seconds since loading
 * are known exactly. Small builders make coins, whose fields a case can replace, and the expected
 * values are worked out here from the same yearly rate rather than taken from the code under test.
 */
import type { CollateralBalance } from '../../../api/collateral';
import { bonusBalance, grownBalance, growsItself, payersOf } from './interest';

const now = Date.UTC(2027, 0, 1);
/**
 * 1000.5 seconds ago: the half second must not count, so the sums below use 1000.
 */
const since = now - 1_000_500;
/**
 * The share earned in one second at 5 percent a year, with a year of 360 days: 360 * 86,400 =
 * 31,104,000 seconds.
 */
const rate = 5 / 100 / 31_104_000;

const flex = (PayCollateralID: number, more = {}) => ({
  CollateralID: 1,
  PayCollateralID,
  PayCollateral: { ID: PayCollateralID, Symbol: PayCollateralID === 1 ? 'BTC' : 'QOX', CollateralFlexs: [] },
  Rate: 5,
  ...more,
});
/**
 * Takes whole coins and stores units of 10^-8. The cap of 2e8 is therefore two coins.
 */
const coin = (Balance: number, more: Partial<CollateralBalance> = {}): CollateralBalance => ({
  ID: 1,
  Symbol: 'BTC',
  Balance: Balance * 1e8,
  HoldingBalance: 0,
  SmallBalance: 0,
  ExchangeRate: 40_000,
  FlexEnabled: true,
  CollateralFlex: flex(1),
  Collateral: { ID: 1, Symbol: 'BTC', FlexMaxAmount: 2e8, CollateralFlexs: [] },
  ...more,
});

beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());

test.each<[string, CollateralBalance, boolean]>([
  ['paid in itself', coin(1), true],
  ['paid in another coin', coin(1, { CollateralFlex: flex(2) }), false],
  ['without a balance', coin(0), false],
  ['without a rate', coin(1, { CollateralFlex: flex(1, { Rate: 0 }) }), false],
  ['of a list that knows no interest', coin(1, { CollateralFlex: undefined, Collateral: undefined }), false],
])('a coin %s', (_case, item, grows) => {
  expect(growsItself(item)).toBe(grows);
});

test('a balance compounds by the whole second; above the cap only the cap earns', () => {
  expect(grownBalance(coin(1), since)).toBeCloseTo((1 + rate) ** 1000, 12);
  // Exactly at the cap still compounds. 5e7 in `SmallBalance` is 5e7 / 10^16 = 0.000000005 coins.
  expect(grownBalance(coin(2, { SmallBalance: 5e7 }), since)).toBeCloseTo(2.000000005 * (1 + rate) ** 1000, 12);
  expect(grownBalance(coin(50), since)).toBeCloseTo(50 + 2 * 1000 * rate, 12);
  // Without a cap on record the cap counts as zero: 50 is above it, and nothing earns.
  expect(grownBalance(coin(50, { Collateral: undefined }), since)).toBe(50);
});

test('interest paid in QOX is simple, and worth as much as the coins that earned it', () => {
  const bonus = coin(100, { Symbol: 'QOX', Value: 0.5, CollateralFlex: undefined });
  const payers = payersOf([
    coin(1, { Value: 1, CollateralFlex: flex(2) }),
    coin(10, { Value: 0.5, CollateralFlex: flex(2) }),
    coin(7),
    coin(0, { CollateralFlex: flex(2) }),
  ]);
  // One coin at price 1 buys 1 / 0.5 = 2 of the bonus coin; ten coins count as the capped two, at
  // equal prices again 2. The other two are no payers: one is paid in itself, one is empty.
  expect(bonusBalance(bonus, payers, since)).toBeCloseTo(100 + (1 * 2 + 2) * 1000 * rate, 12);
  // Without a price of its own the amount is the loaded one, never "NaN".
  expect(bonusBalance({ ...bonus, Value: undefined, ExchangeRate: 0 }, payers, since)).toBe(100);
});
