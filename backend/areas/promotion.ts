/*
 * Answers which offers a customer sees, on what terms and until when. Whether an offer holds is
 * reckoned from the customer's ledger and investments, or from settings shared by everyone; the
 * welcome-back offers are always off. The periods don't depend on the customer: they repeat from
 * the moment at which this area was set up.
 */
import { type Area, Raw } from '../api.ts';
import { day, iso } from '../time.ts';
import type { Customer } from '../world.ts';
import { borrowPromotions } from './borrow/offers.ts';
import { ticketPrice } from './buyOrders.ts';
import { promotedRates } from './invest/book.ts';
import { firstInvestment, halfYearOffer, isFirstInvestment, newMoney, promotionDays } from './invest/promotions.ts';

/** Offers: for those who have just come, and for those who have been here a while. */
export const promotion: Area = (api, world) => {
  // Read once, as the fixed point of every period. Read on each request, it would let no period
  // ever come to an end.
  const start = world.clock.now();
  /** A period that runs now, and ends when it said that it would: the same one follows. */
  const around = (before: number, after: number) => {
    // The remainder is the time since the current round began. With rounds of 7 days and 16 days
    // gone, it is 2 days, so this round ends in 5. The days before only move the first date back:
    // around(3, 11) spans 14 days but starts anew every 11.
    const begun = world.clock.now() - ((world.clock.now() - start) % (after * day));
    return {
      from_date: iso(begun - before * day),
      to_date: iso(begun + after * day),
    };
  };
  // A single entry of the kind is enough, whatever its amount.
  const has = ({ ID }: Customer, kind: string) => world.ledger.of(ID, { kind }).length > 0;
  const configs = [
    { terms: 3, rate: promotedRates.high_interest_rate, terms_code: 'three_months' },
    { terms: 6, rate: promotedRates.high_interest_rate, terms_code: 'six_months' },
    { terms: 12, rate: promotedRates.high_interest_rate, terms_code: 'twelve_months' },
  ];

  api.get('exchange-api/exchange/lottery-promotion/', ({ customer }) => ({
    has_promotion: !has(customer, 'deposit'),
    amount_per_ticket: ticketPrice,
    available_balance: 10_000,
    ...around(0, 7),
  }));
  api.get('saving-api/saving/welcome-back-flex-promotion/', () => ({
    has_promotion: false,
    rate: 10,
    ...around(3, 11),
  }));
  api.get('saving-api/saving/welcome-back-investment-promotion/', () => ({
    has_promotion: false,
    configs,
    ...around(3, 11),
  }));
  api.get('saving-api/saving/high-term-deposit-promotion/', ({ customer }) => {
    // Read once for both fields, so that the offer holds exactly when there is an amount above
    // zero to show.
    const available_balance = newMoney(world, customer).toNumber();
    return { has_promotion: available_balance > 0, available_balance, configs, ...around(promotionDays, 20) };
  });
  api.get('saving-api/saving/first-term-deposit-promotion/', ({ customer }) => {
    // Renamed because the answer carries two periods, and the second is spread in under the
    // original names. Even this shorter one is the same for all customers; it doesn't start when
    // they join.
    const { from_date: user_from_date, to_date: user_to_date } = around(0, 14);
    return {
      has_promotion: isFirstInvestment(world, customer),
      promotion_amount: firstInvestment.amount,
      promotion_rate: promotedRates.first_invest,
      available_balance: firstInvestment.amount,
      user_from_date,
      user_to_date,
      ...around(60, 60),
    };
  });
  // The same days as for the lottery in the list below. Change both together, or the two answers
  // will name different dates.
  api.get('saving-api/saving/lottery-promotion/', () => ({
    has_promotion: halfYearOffer(world).runs,
    amount_per_ticket: halfYearOffer(world).price,
    available_balance: halfYearOffer(world).most,
    ...around(5, 25),
  }));

  // The first two entries stand in the list for everyone, without a look at the customer; those
  // for borrowing follow them.
  api.get('saving-api/saving/promotion-list/', () => [
    {
      key: 'lottery',
      name: 'Lending Lottery',
      description: 'Every $100 you invest is a ticket for tonight.',
      ...around(5, 25),
    },
    {
      key: 'usd',
      direction: 'invest',
      term: 6,
      name: 'Half a year, a full rate',
      description: 'Invest for six months and earn more on every dollar.',
      ...around(10, 20),
    },
    ...borrowPromotions(world),
  ]);
  api.get('saving-api/reward/referral-vouchers/', () => new Raw({ Result: [], Count: 0 }));
};
