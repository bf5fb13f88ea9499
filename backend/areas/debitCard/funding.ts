/*
 * Tells how much can be put on the card, from the customer's balance or on credit, and puts it
 * there. Adding money measures the amount against the same book figures that the two queries
 * report. The parser for amounts also serves the repayment of credits.
 */
import BigNumber from 'bignumber.js';
import { type Area, refuseFlat } from '../../api.ts';
import { iso } from '../../time.ts';
import { banksOf } from '../bank.ts';
import { needCaptcha } from '../captcha.ts';
import { needSecondFactor } from '../secondFactor.ts';
import { suspensionOf } from '../withdrawFiat.ts';
import { allowanceOf, creditLeft, fund } from './book.ts';
import { cardOf, programmeOf } from './programme.ts';

/** Dollars and cents, or nothing that can be ordered. */
export function amountOf(given: unknown): BigNumber {
  const amount = new BigNumber(String(given));
  // Text that is no number becomes NaN, which is not above 0; an infinite amount has no decimal
  // places and gives null. So 10.5 passes, while 0, -5 and 10.005 are refused.
  if (!amount.gt(0) || amount.dp() === null || Number(amount.dp()) > 2) {
    throw refuseFlat('invalid_amount', 'Please enter an amount.');
  }
  return amount;
}

/** How a card gets its money. */
export const funding: Area = (api, world) => {
  api.get('spending-api/debit/available-balance/', ({ customer }) => {
    const { amount, total, pending, score, resetsAt } = allowanceOf(world, customer);
    // The first bank stands for all pending deposits.
    const bank = banksOf(world, customer)[0];
    return {
      amount: amount.toFixed(2),
      total_amount: total.toFixed(2),
      details: pending.map((deposit) => ({
        amount: deposit.amount,
        institution_name: bank?.InstitutionName ?? 'Harbor Bank',
        account_mask: bank?.AccountMask ?? '4821',
        // UTC, and without its zone.
        settled_at: iso(deposit.at).slice(0, 19),
      })),
      credit_score: score,
      start_date: iso(resetsAt),
    };
  });

  api.get('spending-api/credit/available-credit/', ({ customer }) => ({
    available: creditLeft(world, customer).toNumber(),
    allow_balance: !programmeOf(world, customer).isBalanceBarred,
  }));

  api.post('spending-api/debit/cards/:id/add-fund/', (call) => {
    const { customer, body, headers } = call;
    // Called for its refusal alone: a card that isn't this customer's ends here with a 404.
    cardOf(world, call);
    needCaptcha(world, headers, refuseFlat('invalid_captcha', 'invalid recaptcha', 403));
    const amount = amountOf(body.amount);
    // Only a literal true draws on credit; the text "true" means the balance.
    const isCredit = body.use_credit === true;
    const suspension = suspensionOf(world, customer);
    if (suspension) throw refuseFlat('suspended', suspension);
    if (!isCredit && programmeOf(world, customer).isBalanceBarred) {
      throw refuseFlat('balance_barred', 'You can only add money from your credit balance at the moment.');
    }
    const most = isCredit ? creditLeft(world, customer) : allowanceOf(world, customer).amount;
    if (amount.gt(most)) throw refuseFlat('not_enough', 'Not enough balance');
    // Asked for after the other refusals, right before the money moves.
    needSecondFactor(world, customer, headers, (what) => refuseFlat(what, 'This code is not valid.'));
    fund(world, customer, amount, isCredit);
    return true;
  });
};
