/*
 * Follows two plans through two months against a test backend whose clock is stopped and moved by
 * hand. One plan saves at 6 percent, the other at 4.0067, and before the second month the bank is
 * left with too little for the larger contribution. The history, the ledger and the deposits must
 * then agree.
 */
import { banksOf } from '../../../../backend/areas/bank';
import { depositsOf } from '../../../../backend/areas/invest/book';
import { backendForTests } from '../../../../backend/forTests';
import { contributionsUrl, fetchTool, InvestmentPlanServices } from '../../../api';
import { signIn } from '../../../api/forTests';

const backend = backendForTests();

test('contributions come on each month’s first, from the bank over the balance into deposits', async () => {
  const { world } = backend;
  const ada = world.customers[0]!;
  const start = Date.UTC(2030, 0, 10);
  world.clock.stop(start);
  await signIn();
  const save = async (pmt: number, rate: number) => {
    const data = { type: 'fv', pmt, rate, k: 12, n: '1', execution_date: '2030-01-31T00:00:00.000Z' };
    return (await fetchTool<{ id: number }>({ method: 'POST', ...InvestmentPlanServices.start(data) })).id;
  };
  const lent = await save(125, 6);
  const kept = await save(60, 4.0067);
  const poor = banksOf(world, ada)[0]!;

  // Months count from 0 here, so wait(1) moves the clock to 2 February, one day after the first
  // contribution is due.
  const wait = async (month: number) => {
    world.clock.stop(Date.UTC(2030, month, 2));
    return InvestmentPlanServices.getPlan(lent);
  };
  expect(await wait(1)).toMatchObject({ next_payment_date: '2030-03-01T00:00:00.000Z' });
  // 100 dollars.
  poor.AccountMask = '0010';
  // The bank cannot cover 125 in March, yet the next date still moves on to April.
  expect(await wait(2)).toMatchObject({ next_payment_date: '2030-04-01T00:00:00.000Z' });

  const history = async (id: number) => {
    const { results } = await fetchTool.get<{ results: Record<string, unknown>[] }>(
      contributionsUrl(id).replace('{page}', '1'),
    );
    return results.map(({ created_at, amount, status }) => [String(created_at).slice(0, 10), amount, status]);
  };
  expect(await history(lent)).toEqual([
    ['2030-03-01', '125.00', 'failed'],
    ['2030-02-01', '125.00', 'success'],
  ]);
  expect(await history(kept)).toEqual([
    ['2030-03-01', '60.00', 'success'],
    ['2030-02-01', '60.00', 'success'],
  ]);
  // The failed contribution leaves no entry in the ledger: 125 appears once, while 60 was taken in
  // both months.
  const paid = (id: number) => world.ledger.of(ada.ID, { reference: `plan-${id}` }).map(({ amount }) => amount);
  expect([paid(lent), paid(kept)]).toEqual([['125'], ['60', '60']]);
  const deposits = depositsOf(world, ada).filter(({ createdAt }) => createdAt > start);
  expect(deposits.map(({ amount, terms, rate }) => [amount.toNumber(), terms, rate])).toContainEqual([125, 1, 6]);
  // The plan at the lower rate makes no deposit; its money stays in the balance.
  expect(deposits.some(({ amount }) => amount.eq(60))).toBe(false);
});
