/*
 * Checks how the coin and pair lists are joined from two answers, one for what exists and one for
 * what the customer has of it. The tests queue answers per path on the test backend, call the
 * service and compare order and amounts. A path with nothing queued is answered from the backend's
 * own world, which the last test relies on.
 */
import { backendForTests } from '../../../backend/forTests';
import { CollateralService } from '..';
import { signIn } from '../forTests';

const backend = backendForTests();
const coins = 'api/collateral-loan/all-collaterals';
const borrowCoins = 'api/collateral-loan/collaterals';
const balances = 'api/collateral-loan/collateral-balance';
const pairs = 'api/collateral-pairs/pairs';

/** The next answer of a path. */
const answer = (path: string, Result: unknown, status = 200) =>
  backend.world.faults.add({ path, kind: 'refuse', status, body: { Result } });

const coin = (ID: number, ticker: string, Value = 0, more = {}) => ({
  ID,
  Symbol: ticker,
  Value,
  CollateralFlexs: [],
  ...more,
});
/**
 * Takes whole coins and gives units of 10^-8: 0.5 becomes 5e7.
 */
const held = (ID: number, coinAmount: number, more = {}) => ({
  ID,
  Symbol: `#${ID}`,
  Balance: coinAmount * 1e8,
  ...more,
});
const symbols = (list: { Symbol?: string }[]) => list.map((one) => one.Symbol).join(' ');

beforeAll(() => signIn());

test('coins come by their worth, then by name, and with what only the balance knows', async () => {
  const list = [coin(1, 'ETH'), coin(2, 'ADA', 3), coin(3, 'BTC', 20), coin(4, 'AAVE'), coin(5, 'OWED')];
  // ETH is worth 2 × 4 = 8 dollars and BTC 0.5 × 20 = 10, priced by its Value for want of an
  // ExchangeRate. OWED is below zero, so it fits neither the held coins nor the empty ones and
  // drops out. OLD is in the balances alone and has no UsdBalance, hence last among the held.
  const own = [
    held(1, 2, { ExchangeRate: 4 }),
    held(3, 0.5),
    held(5, -1),
    held(9, 1, { Symbol: 'OLD', Collateral: { IconURL: 'old.png' } }),
  ];
  for (const [appended, expected] of [
    [true, 'BTC ETH OLD AAVE ADA'],
    [false, 'BTC ETH AAVE ADA'],
  ] as const) {
    // Queued again on each pass, as one answer serves one request.
    answer(coins, list);
    answer(balances, own);
    const all = await CollateralService.getCollaterals(undefined, undefined, appended);
    expect(symbols(all)).toBe(expected);
    expect(all[0]).toMatchObject({ Balance: 5e7, ExchangeRate: 20, UsdBalance: 10 });
    expect(all.find((one) => one.Symbol === 'OLD')?.IconURL).toBe(appended ? 'old.png' : undefined);
  }
});

test('the coin in which interest is paid is the chosen one, else the coin itself', async () => {
  const CollateralFlexs = [
    { CollateralID: 1, PayCollateralID: 1, Rate: 3 },
    { CollateralID: 1, PayCollateralID: 7, Rate: 4 },
  ];
  // PayCollateral decides first, then Collateral, then the listed coin: without a choice coin 1
  // pays in itself at 3, with coin 7 chosen the rate is 4.
  for (const [own, Rate] of [
    [[], 3],
    [[held(1, 1, { Collateral: { ID: 1 } })], 3],
    [[held(1, 1, { Collateral: { ID: 1 }, PayCollateral: { ID: 7 } })], 4],
  ] as const) {
    answer(coins, [coin(1, 'BTC', 20, { CollateralFlexs })]);
    answer(balances, own);
    expect(await CollateralService.getCryptoLend()).toMatchObject([{ CollateralFlex: { Rate } }]);
  }
});

test('the largest balance is offered first as security', async () => {
  // Each coin is named after its amount, so the expected text shows the order; sorted as text, 999
  // would come before 1234.5.
  const amounts = [999, 9.5, 12, 1234.5, 0.25];
  answer(
    borrowCoins,
    [...amounts.keys()].map((ID) => coin(ID, String(amounts[ID]))),
  );
  answer(
    balances,
    amounts.map((amount, ID) => held(ID, amount)),
  );
  expect(symbols(await CollateralService.getBorrowCollaterals())).toBe('1234.5 999 12 9.5 0.25');
});

test('short-selling pairs come with the positions in them, the first one first', async () => {
  answer(pairs, [
    { ID: 1, Symbol: 'A', Balance: 1 },
    { ID: 2, Symbol: 'B' },
    { ID: 3, Symbol: 'C', Balance: 5 },
  ]);
  // Only A has a position. The order still follows the Balance of the pairs, 5 before 1, and B
  // without one comes last.
  answer('api/collateral-pairs/users', [{ CollateralPairID: 1, BorrowBalance: 7, StopPrice: 2 }]);
  const all = await CollateralService.getCollateralPair({ trial: true });
  expect(symbols(all)).toBe('C A B');
  expect(all[0]).toMatchObject({ CollateralBalance: 0, BorrowBalance: 0, InterestBalance: 0, StopPrice: undefined });
  expect(all[1]).toMatchObject({ CollateralBalance: 0, BorrowBalance: 7, StopPrice: 2 });
});

test('one failing half: some lists do with the other, some say so', async () => {
  answer(coins, [], 500);
  // With the coin list failing, BTC can only come from the balances, which are appended by
  // default.
  expect(symbols(await CollateralService.getCollaterals())).toMatch(/BTC/);
  answer(balances, null);
  expect((await CollateralService.getCollaterals()).every((one) => one.Balance === 0)).toBe(true);
  answer(balances, [], 500);
  await expect(CollateralService.getCryptoLend()).rejects.toMatchObject({ status: 500 });
  answer(pairs, [], 500);
  await expect(CollateralService.getCollateralPair()).rejects.toMatchObject({ status: 500 });
  // The same failure that rejected above becomes undefined here.
  answer(pairs, [], 500);
  await expect(CollateralService.getPairs()).resolves.toBeUndefined();
  const BTC = backend.world.prices.of('BTC');
  await expect(CollateralService.getCollateralPrice(['BTC', 'USDT'])).resolves.toEqual({
    BTC,
    USDT: expect.closeTo(1, 2),
  });
});
