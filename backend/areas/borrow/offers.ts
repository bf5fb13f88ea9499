import type { Customer, World } from '../../world.ts';
import { loansOf } from './book.ts';

const day = 86_400_000;

/** Percent off the rate of a loan: with certain coins that secure it alone, or on the credit line. */
export const borrowPromotions = (world: World) =>
  world.keep('borrowPromotions', () => {
    const dates = {
      FromDate: new Date(world.clock.now() - 10 * day).toISOString(),
      ToDate: new Date(world.clock.now() + 20 * day).toISOString(),
    };
    return [
      {
        ID: 31,
        key: 'BTC',
        term: 3,
        Name: 'Borrow against Bitcoin',
        Description: 'One percent off your loan rate for three months.',
        CollateralSymbols: 'BTC,ETH',
        Terms: '3,6',
        DiscountRate: 100,
        ...dates,
      },
      {
        ID: 32,
        key: 'credit',
        term: 12,
        Name: 'A year for less',
        Description: 'Half a percent off a loan of twelve months on your credit line.',
        CollateralSymbols: '',
        Terms: '12',
        DiscountRate: 50,
        ...dates,
      },
    ];
  });

/** The first loan of a month costs no interest. */
export const firstLoan = { months: 1, reward: 100 };
export const isFirstLoan = (world: World, customer: Customer) =>
  loansOf(world, customer).every(({ state }) => state === 'cancelled' || state === 'timeout');

/** STAR that can be redeemed at once. */
export const mostStar = 3;
