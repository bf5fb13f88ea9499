/*
 * Pays out dollars to a bank or by Zelle, and answers what that costs and which ways are open. The
 * application asks for methods and a quote first; the order then reckons the quote again with the
 * same function and refuses if the two differ. An order passes identity, suspension, recipient,
 * amount, name, quote, bonus and second factor before withdraw makes it. Amounts are reckoned in
 * dollars as BigNumber, though the reserve routes take cents. The checks for suspension and bonus
 * are exported, and coin withdrawals use them too.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, refuse, refuseFlat } from '../api.ts';
import { day } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { allLinkedBanksOf, wireBanksOf } from './bank.ts';
import { needSecondFactor } from './secondFactor.ts';
import { withdraw, withdrawalsOf } from './withdrawals/book.ts';
import { withdrawable } from './withdrawals/holds.ts';
import { exchangeOrder, reserveRecord } from './withdrawals/records.ts';

/** Dong for a dollar. */
const dongRate = 25_400;
/** Dollars that a payment costs: in dong, and what the custodian takes for large ones. */
export const payoutFees = { dong: 2, large: { from: 5000, fee: 5 } };
/**
 * Dollars for a single transfer, and for seven days together.
 */
const zelle = { once: 1000, week: 3000 };

/** The ways to pay out, by where taxes are paid. */
function methodsOf({ profile }: Customer): string[] {
  // The default applies only when the country is undefined.
  const { TaxCountry = 'US', VerifiedLevel } = profile;
  if (TaxCountry === 'US') return ['plaid', 'fiat', 'email', 'gift_card'];
  // Outside the US a bank transfer is all there is, and it's open at level 6 or for the two
  // countries listed. Others get an empty list.
  return VerifiedLevel === 6 || ['VN', 'MA'].includes(String(TaxCountry)) ? ['fiat'] : [];
}

/** Dollars that can still be sent by Zelle. */
function zelleLeft(world: World, customer: Customer): BigNumber {
  // The week rolls with the clock. Orders that still wait count as well, so several of them can't
  // pass the limit together; those that came to nothing give their share back.
  const recent = withdrawalsOf(world, customer).filter(
    ({ payment, state, createdAt }) =>
      payment?.payment_type === 'email' &&
      !['cancelled', 'timeout', 'failed'].includes(state) &&
      createdAt > world.clock.now() - 7 * day,
  );
  // The sum that has already gone out, not what remains. The 0 gives the sum a start when there
  // are no orders.
  const left = BigNumber.sum(0, ...recent.map(({ amount }) => amount));
  // After $2,500 in a week, $500 remain; after nothing, the limit for a single transfer holds and
  // the answer is $1,000. Never below 0.
  return BigNumber.max(BigNumber.min(new BigNumber(zelle.week).minus(left), zelle.once), 0);
}

/**
 * Decides only about the fee for large payments, so customers of level 7 don't pay it.
 */
const isCustodians = ({ profile }: Customer) => profile.VerifiedLevel === 6 && profile.PrimetrustContactID !== '';

/** What arrives, in the bank's currency, and what it costs in dollars. */
function quote(customer: Customer, amount: BigNumber, currency: unknown, method: unknown) {
  const isDong = currency === 'VND';
  // Exactly $5,000 is already large. Zelle is left out, whatever the amount.
  const isLarge = isCustodians(customer) && method !== 'email' && amount.gte(payoutFees.large.from);
  // The fee isn't taken from what arrives but reckoned beside it. $10.50 in dong are 266,700 with
  // a fee of $2, rounded down to whole dong. The dong fee replaces the one for large payments and
  // isn't added to it.
  return {
    fiat_amount: isDong ? amount.times(dongRate).dp(0, BigNumber.ROUND_DOWN).toNumber() : amount.toNumber(),
    fee: isDong ? payoutFees.dong : Number(isLarge) * payoutFees.large.fee,
  };
}

/** Until when nothing may leave, as the text of a refusal. */
export function suspensionOf(world: World, { profile }: Customer): string | undefined {
  // A missing or unreadable date becomes NaN. Its comparison with the clock is false, so the
  // account counts as not suspended.
  const until = Date.parse(String(profile.SuspendWithdrawalTo));
  return until > world.clock.now() ? 'Withdrawals are suspended for this account at the moment.' : undefined;
}

/** A gift stays for a month, so that it is used here first. */
function bonusOf(world: World, { ID }: Customer): BigNumber {
  const bonuses = world.ledger.of(ID, { asset: 'USD', account: 'available', kind: 'bonus' });
  // Counted for each gift from its own booking, so older ones drop out of the sum one by one.
  const since = world.clock.now() - 30 * day;
  return BigNumber.sum(0, ...bonuses.filter(({ at }) => at > since).map(({ amount }) => amount));
}
/** Whether an amount that is there would take some of a gift along. */
export function takesBonus(world: World, customer: Customer, amount: BigNumber): boolean {
  const most = withdrawable(world, customer);
  // With $100 withdrawable and a gift of $20, $80 pass, and $90 would take some of the gift. $120
  // gives false, because that is a lack of balance and has a refusal of its own.
  return amount.lte(most) && amount.gt(most.minus(bonusOf(world, customer)));
}

const tail = (text: string) => text.slice(-4);

/** The customer's bank that an order names, as the platform knows it: what the order says of it has to agree. */
function bankOf(world: World, customer: Customer, { payment_type, bank_id, bank_account_number }: Call['body']) {
  // The ID is looked up among both kinds of banks; the way of payment and the number decide below
  // which of the two counts.
  const wire = wireBanksOf(world, customer).find(({ ID }) => ID === bank_id);
  const linked = allLinkedBanksOf(world, customer).find(({ ID }) => ID === bank_id);
  // Who is no client of the custodian names a linked bank by its number alone.
  const isWire = payment_type === 'primetrust' || (payment_type === 'fiat' && bank_account_number !== undefined);
  // Zelle orders don't come here, so "email" is refused like any unknown way.
  if (!['fiat', 'primetrust', 'plaid'].includes(payment_type)) {
    throw refuseFlat('invalid_payment_type', 'Please choose another way to withdraw.');
  }
  // A wire bank has to agree in its full number. Its name is returned as stored, and the order
  // compares it with the customer's.
  if (isWire && wire && wire.BankAccountNumber === bank_account_number) {
    return {
      name: wire.BankAccountName,
      number: wire.BankAccountNumber,
      routing: wire.RoutingNumber,
      country: wire.BankCountry,
      isShared: wire.isShared === true,
      least: 15,
    };
  }
  // A linked bank counts only without a pending VerificationStatus. A number may come along only
  // with "plaid".
  const isLinked = linked && !linked.VerificationStatus && (!bank_account_number || payment_type === 'plaid');
  // An order meant as a wire isn't turned into one to a linked bank with the same ID. Of a linked
  // bank only the mask is known, so just the last four digits can be compared.
  if (isWire || !isLinked || (bank_account_number && tail(bank_account_number) !== tail(linked.AccountMask))) {
    throw refuseFlat('invalid_bank', 'This bank account can’t be used. Please choose another one.');
  }
  // The name is the customer's own, so the later comparison of names holds by itself. The number
  // stays masked in the order as well.
  return {
    name: String(customer.profile.FullName),
    number: `**** **** **** ${linked.AccountMask}`,
    routing: undefined,
    country: 'US',
    isShared: false,
    least: 1,
  };
}

/** Dollars on their way to a bank, or by Zelle to anybody. */
export const withdrawFiat: Area = (api, world) => {
  // For a bank outside the US only "fiat" remains of the customer's ways, which may leave an empty
  // list.
  api.get('exchange-api/exchange/sell-methods/', ({ customer, query }) =>
    methodsOf(customer)
      .filter((payment_type) => query.country === 'US' || payment_type === 'fiat')
      .map((payment_type) => ({ payment_type })),
  );
  api.get('exchange-api/exchange/sell-amount/', ({ customer, query }) => {
    const amount = new BigNumber(query.amount || 0);
    // Written with a negation so that NaN is refused too: any comparison with it is false. A
    // missing amount has become 0 and passes.
    if (!amount.gte(0)) throw refuseFlat('invalid_amount', 'Please enter an amount.');
    // Null tells that this way has no limit of its own.
    const limit = query.payment_type === 'email' ? zelleLeft(world, customer).toNumber() : null;
    return { ...quote(customer, amount, query.fiat_currency, query.payment_type), limit };
  });
  // Cents in and out: 600000 are $6,000, which costs a client of the custodian 500 and others 0.
  api.post('api/reserve/calculate-fee', ({ customer, body }) => {
    const amount = new BigNumber(body.Amount).div(100);
    return quote(customer, amount, 'USD', 'primetrust').fee * 100;
  });

  // Tries the checks without making an order. The balance comes before the bonus, because
  // takesBonus says nothing about amounts that aren't there.
  api.post('api/reserve/check-valid-withdraw', ({ customer, body }) => {
    const suspension = suspensionOf(world, customer);
    if (suspension) throw refuse(-9000, suspension);
    const amount = new BigNumber(body.Amount).div(100);
    if (!amount.gt(0)) throw refuse(-9000, 'invalid argument');
    if (amount.gt(withdrawable(world, customer))) throw refuse(-2003, 'Not enough balance');
    if (takesBonus(world, customer, amount)) throw refuse(-2015, 'bonus can not be withdrawn');
    return true;
  });

  api.post('exchange-api/exchange/sell-orders/', ({ customer, body, headers }) => {
    if (![6, 7].includes(Number(customer.profile.VerifiedLevel))) {
      throw refuseFlat('need_kyc', 'Please verify your identity before you withdraw.');
    }
    const suspension = suspensionOf(world, customer);
    if (suspension) throw refuseFlat('suspended', suspension);
    const isZelle = body.payment_type === 'email';
    // For Zelle the note carries the recipient's name, so neither it nor the number may be empty.
    if (isZelle && !(body.note && body.bank_account_number)) {
      throw refuseFlat('invalid_recipient', 'Please enter who is to get the money.');
    }
    // The Zelle entry has no routing key, and the order below tells the two kinds apart by that.
    const bank = isZelle
      ? { name: String(body.note), number: String(body.bank_account_number), country: 'US', least: 0.01 }
      : bankOf(world, customer, body);
    // What somebody has typed may have parts of a cent; they were shown none.
    const amount = new BigNumber(body.amount).dp(2, BigNumber.ROUND_DOWN);
    // Checked after rounding down: 0.009 has become 0 and is refused. NaN fails here as well.
    if (!amount.gte(bank.least)) throw refuseFlat('invalid_amount', `The least you can withdraw is $${bank.least}.`);
    if (isZelle && amount.gt(zelleLeft(world, customer))) {
      throw refuseFlat('reach_limit', 'You have reached the limit of Zelle. Please choose another way to withdraw.');
    }
    // Money goes only to a bank in the customer's own name, upper and lower case aside. Zelle may
    // go to somebody else.
    if (!isZelle && bank.name.toLowerCase() !== String(customer.profile.FullName).toLowerCase()) {
      throw refuseFlat('invalid_bank_account_name', 'invalid bank account name');
    }
    // The country of the bank decides, not the currency in the request, which merely has to agree
    // below.
    const currency = bank.country === 'VN' ? 'VND' : 'USD';
    const { fiat_amount, fee } = quote(customer, amount, currency, isZelle ? 'email' : 'fiat');
    // What the customer saw has to be what is paid out. $100 to a bank in VN needs "VND" and
    // 2,540,000; anything else is refused, so a quote from before a change of rate can't slip
    // through.
    if (body.fiat_currency !== currency || !new BigNumber(body.fiat_amount).eq(fiat_amount)) {
      throw refuseFlat('invalid_amount', 'The rate has changed. Please check the amount again.');
    }
    // The fee counts too. With $100 withdrawable and a gift of $20, $78 in dong just pass, as the
    // fee of $2 makes them $80.
    if (takesBonus(world, customer, amount.plus(fee))) throw refuseFlat('bonus', 'Your bonus can’t be withdrawn yet.');
    // The last check before the order. The function turns its refusal into the flat form that this
    // route uses, with the same text as code and message.
    needSecondFactor(world, customer, headers, (what) => refuseFlat(what, what));

    const { name: bank_account_name, number: bank_account_number, country: bank_country } = bank;
    // The refusal for a lack of balance is handed in, so that it too has the flat form. The note
    // stays empty for Zelle, because it already serves as the name of the account.
    const order = withdraw(
      world,
      customer,
      {
        kind: 'dollars',
        amount,
        fee,
        note: isZelle ? '' : (body.note ?? ''),
        payment: {
          payment_type: body.payment_type,
          fiat_amount: String(fiat_amount),
          fiat_currency: currency,
          bank_account_name,
          bank_account_number,
          bank_country,
          ...('routing' in bank && { routing_number: bank.routing, isShared: bank.isShared }),
        },
      },
      refuseFlat('not_enough_balance', 'Not enough balance'),
    );
    // Status is taken from the reserve record and, standing after the spread, wins over a field of
    // the same name. An order in the state "confirming" still waits for the customer's e-mail.
    // Only wire banks can be shared, so the last field is false for linked banks and Zelle.
    return {
      ...exchangeOrder(world, order),
      Status: reserveRecord(world, order).Status,
      need_verify_email: order.state === 'confirming',
      is_duplicated_bank: order.payment?.isShared === true,
    };
  });
};
