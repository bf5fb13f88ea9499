import BigNumber from 'bignumber.js';
import { type Call, refuse } from '../../api.ts';
import type { Customer, World } from '../../world.ts';
import { balanceOf, type Coin, coinByID, fromUnits } from '../coins.ts';
import type { Loan, Match } from './book.ts';
import { runningOf } from './creditLine.ts';

/** Where all of it is asked. */
export const group = 'api/collateral-loan';
export const invalid = refuse(-9000, 'invalid argument');
export const notEnough = refuse(-2003, 'Please make sure your balance is sufficient.');

/** The running match of this number, with its loan. */
export function matchOf(world: World, { customer, params }: Call): { loan: Loan; match: Match } {
  const found = runningOf(world, customer).find(({ match }) => String(match.id) === params.id);
  if (!found) throw refuse(-9000, 'This loan has been paid.', 404);
  return found;
}

export function coinOf({ params }: Call): Coin {
  const coin = coinByID(params.id)?.coin;
  if (!coin) throw invalid;
  return coin;
}

/** An amount of coins that somebody moves: whole units, and no more than they may. */
export function amountOf({ body }: Call, most: BigNumber): BigNumber {
  if (!Number.isInteger(body.Amount) || body.Amount < 0) throw invalid;
  const amount = fromUnits(body.Amount);
  if (amount.gt(most)) throw notEnough;
  return amount;
}

export const availableOf = (world: World, customer: Customer, coin: Coin) =>
  balanceOf(world, customer, coin).dp(8, BigNumber.ROUND_DOWN);

export const needRecall = (coin: Coin) => {
  if (coin.isRecallBlocked) throw refuse(-9033, `Collateral in ${coin.Symbol} can’t be recalled at the moment.`);
};
