/*
 * Answers what a customer owes on credit for the card and takes repayments. The summary counts
 * unpaid credits alone, while the lists give credits and payments newest first through the shared
 * paging. Both ways of paying end in the same checks and differ just in which credits they hand
 * over. Amounts stay BigNumbers until they are written out as text with two decimals.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, paged, refuseFlat } from '../../api.ts';
import { iso } from '../../time.ts';
import type { Customer } from '../../world.ts';
import { needCaptcha } from '../captcha.ts';
import { dayFor } from '../outside.ts';
import { needCode } from '../secondFactor.ts';
import { suspensionOf } from '../withdrawFiat.ts';
import { allowanceOf, bookOf, type Credit, isPaid, owedOf, payCredits } from './book.ts';
import { amountOf } from './funding.ts';

const group = 'spending-api/credit';
/**
 * The leading 0 gives an empty list a sum: without it the result would be NaN, with it "0.00".
 */
const sum = (amounts: BigNumber[]) => BigNumber.sum(0, ...amounts).toFixed(2);

const totals = (credits: Credit[]) => ({
  amount: sum(credits.map((credit) => credit.amount)),
  interest_amount: sum(credits.map((credit) => credit.interest)),
  paid_amount: sum(credits.map((credit) => credit.paid)),
  paid_interest_amount: sum(credits.map((credit) => credit.paidInterest)),
});

/** As this group gives pages of a list. */
export function listed(rows: unknown[], query: Call['query']) {
  // The pager's Result and Count are taken out of its body and renamed, without the rest of its
  // answer.
  const { Result: results, Count: count } = paged(rows, query).body as { Result: unknown[]; Count: number };
  return { count, results };
}

/** What was drawn on credit for the card, and how it is paid back. */
export const credit: Area = (api, world) => {
  // Paid is asked first, so a credit paid back late counts as paid. One that falls due at this
  // very moment is overdue already.
  const statusOf = (one: Credit) => {
    if (isPaid(one)) return 'paid';
    return one.dueAt <= world.clock.now() ? 'overdue' : 'active';
  };
  const record = (one: Credit) => ({
    id: one.id,
    ...totals([one]),
    paying_interest_amount: one.interest.toFixed(2),
    status: statusOf(one),
    term: 1,
    due_date: dayFor(world, one.dueAt),
    updated_at: iso(one.updatedAt),
  });
  // The book's order is kept, and a payment is spread over the credits in the order it gets them.
  const unpaidOf = (customer: Customer) => bookOf(world, customer).credits.filter((one) => !isPaid(one));

  api.get(`${group}/credits/summary/`, ({ customer }) => totals(unpaidOf(customer)));
  api.get(`${group}/credits/`, ({ customer, query }) => {
    // Copied first, because reverse works in place and would turn the book's own list round.
    const all = [...bookOf(world, customer).credits].reverse();
    // Without pay_status all credits pass; "paid" picks the paid ones, and any other value the
    // unpaid ones.
    const wanted = all.filter((one) => !query.pay_status || isPaid(one) === (query.pay_status === 'paid'));
    return listed(wanted.map(record), query);
  });
  api.get(`${group}/payments/`, ({ customer, query }) => {
    const payments = [...bookOf(world, customer).payments].reverse();
    const records = payments.map(({ id, amount, at }) => ({
      id,
      amount: amount.toFixed(2),
      created_at: iso(at),
    }));
    return listed(records, query);
  });
  api.get(`${group}/payments/:id/details/`, ({ customer, params }) => {
    const payment = bookOf(world, customer).payments.find(({ id }) => String(id) === params.id);
    if (!payment) throw refuseFlat('payment_not_found', 'This payment doesn’t exist.', 404);
    // Each item has the part of the payment that went to one credit. The rate is read from the
    // credit as it is now, so it is 1 as soon as that credit bears interest.
    return payment.items.map(({ credit: one, amount }) => ({
      id: one.id,
      amount: amount.toFixed(2),
      rate: one.interest.isZero() ? 0 : 1,
      due_date: dayFor(world, one.dueAt),
    }));
  });

  // The code is asked for last, once nothing else stands against the payment, and the book is
  // touched only after that.
  const pay = ({ customer, body, headers }: Call, credits: Credit[]) => {
    needCaptcha(world, headers, refuseFlat('invalid_captcha', 'invalid recaptcha', 403));
    const amount = amountOf(body.amount);
    const suspension = suspensionOf(world, customer);
    if (suspension) throw refuseFlat('suspended', suspension);
    // With nothing owed the sum is 0, so every amount is refused here, since amountOf lets none
    // through that isn't above 0.
    if (amount.gt(BigNumber.sum(0, ...credits.map(owedOf)))) {
      throw refuseFlat('too_much', 'This is more than you have to pay back.');
    }
    if (amount.gt(allowanceOf(world, customer).amount)) throw refuseFlat('not_enough', 'Not enough balance');
    needCode(world, customer, headers.otp, refuseFlat('invalid_otp', 'This code is not valid.'));
    payCredits(world, customer, amount, credits);
    return true;
  };
  api.post(`${group}/credits/pay/`, (call) => pay(call, unpaidOf(call.customer)));
  api.post(`${group}/credits/:id/pay-item/`, (call) => {
    // A filter, as pay takes a list. Credits already paid back are not among the unpaid, so they
    // get the same 404 as an unknown id.
    const found = unpaidOf(call.customer).filter(({ id }) => String(id) === call.params.id);
    if (found.length === 0) throw refuseFlat('credit_not_found', 'This credit has been paid back.', 404);
    return pay(call, found);
  });
};
