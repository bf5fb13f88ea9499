/*
 * Keeps the bank accounts of customers: linked ones, older linked ones that only take payouts, and
 * banks for wires. Linking starts with a token that stands for a session; the window opened with
 * it finds the customer through that session, and a later post to api/plaid/ stores the chosen
 * account. An account that is verified automatically also gets a due time, which `verify` acts on
 * when the world runs its `passing` functions. Linked accounts lie in one list for each customer,
 * wire banks in one list for everybody, so each look into the latter has to compare the owner.
 */
import { randomUUID } from 'node:crypto';
import { type Area, Content, refuse } from '../api.ts';
import { minute } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { bankLinkPage } from './bankLinkPage.ts';
import { needCaptcha } from './captcha.ts';
import { authenticatorsOf, needCode } from './secondFactor.ts';

/** A bank account that was linked through the bank-linking service. */
export interface Bank {
  /**
   * Ten times the customer's ID for the accounts that are there from the start, such as 10010 for
   * customer 1001; later ones count up from 30001.
   */
  ID: number;
  InstitutionID: string;
  InstitutionName: string;
  /**
   * The account as its bank knows it. Linking compares this and not the ID, to see whether the
   * customer has the account already.
   */
  AccountID: string;
  AccountMask: string;
  AccountName: string;
  AccountSubtype: string;
  AccountType: string;
  /**
   * Empty when nothing is left to verify.
   */
  VerificationStatus: string;
  PublicToken: string;
  IsDefault: boolean;
  IsBlacklist: boolean;
}

/** A linked account: everything that isn’t given is as with most made-up customers. */
export const account = (ID: number, given: Partial<Bank>): Bank => ({
  ID,
  InstitutionID: 'ins_1',
  InstitutionName: 'Harbor Bank',
  AccountID: 'ins_1-4821',
  AccountMask: '4821',
  AccountName: 'Everyday Checking',
  AccountSubtype: 'checking',
  AccountType: 'depository',
  VerificationStatus: '',
  PublicToken: '',
  IsDefault: false,
  IsBlacklist: false,
  ...given,
});

/** Accounts whose transfers were reversed: nobody can link them. */
const suspended = ['ins_4-9043'];

/** The first customers have one; whoever signs up links their own. */
export const banksOf = (world: World, { ID }: Customer) =>
  world.keep<Bank[]>(`banks.${ID}`, () => (ID <= 1004 && ID !== 1003 ? [account(ID * 10, { IsDefault: true })] : []));

/** Linked in former times: money can only go out to them. */
const oldBanksOf = (world: World, { ID }: Customer) =>
  world.keep<Bank[]>(`oldBanks.${ID}`, () =>
    ID === 1005
      ? [account(ID * 10, { InstitutionName: 'Pine Street Bank', AccountID: 'old-3390', AccountMask: '3390' })]
      : [],
  );

/** Where money can go out to. */
export const allLinkedBanksOf = (world: World, customer: Customer) => [
  ...banksOf(world, customer),
  ...oldBanksOf(world, customer),
];

/** When the banks will have verified an account by themselves, by its ID. */
const verifyingOf = (world: World) => world.keep('verifyingBanks', () => new Map<number, number>());

/**
 * Clears the status of each account whose waiting time is over. Accounts without an entry in the
 * map, such as those to be verified by hand, stay as they are.
 */
function verify(world: World, customer: Customer) {
  const verifying = verifyingOf(world);
  for (const one of banksOf(world, customer)) {
    const until = verifying.get(one.ID);
    // At the exact moment the account already counts as verified.
    if (until === undefined || until > world.clock.now()) continue;
    one.VerificationStatus = '';
    // Without this, the old entry would also wipe a status that the account is given later.
    verifying.delete(one.ID);
  }
}

/** A bank for wires. */
export interface WireBank {
  ID: number;
  BankCountry: string;
  BankAccountNumber: string;
  BankAccountName: string;
  BankName?: string;
  RoutingNumber?: string;
  AchCheckType?: string;
  BankAccountType?: string;
  SwiftCode?: string;
  Iban?: string;
  /**
   * Further fields, such as isShared, are stored and handed out unchanged.
   */
  [field: string]: unknown;
}

/**
 * One list for all customers, so that an account number can be compared with everybody's. The
 * customerID is for use in here; `wireBanksOf` takes it off.
 */
const wireBanks = (world: World) =>
  world.keep<(WireBank & { customerID: number })[]>('wireBanks', () => [
    {
      ID: 501,
      customerID: 1004,
      BankCountry: 'MX',
      BankName: 'Banco del Puerto',
      BankAccountNumber: '002180055512347890',
      BankAccountName: 'Maximiliana Featherstonehaugh-Vandenberg',
      SwiftCode: 'BDPTMXMM',
    },
    {
      ID: 502,
      customerID: 1063,
      BankCountry: 'VN',
      BankName: 'Ngân hàng Sông Hồng',
      BankAccountNumber: '19034477120015',
      BankAccountName: 'Linh Tran',
    },
    {
      ID: 503,
      customerID: 1002,
      BankCountry: 'US',
      BankName: 'Summit Trust',
      BankAccountNumber: '4400912277',
      RoutingNumber: '125008547',
      BankAccountName: 'Grace Okafor',
      AchCheckType: 'personal',
      BankAccountType: 'checking',
      // Her husband has it too: the platform wants to see a bank statement.
      isShared: true,
    },
  ]);

/**
 * Gives copies without the owner: setting a field on one doesn't change the stored bank.
 */
export const wireBanksOf = (world: World, { ID }: Customer): WireBank[] =>
  wireBanks(world)
    .filter(({ customerID }) => customerID === ID)
    .map(({ customerID: _owner, ...wireBank }) => wireBank);

/** Who has handed in a statement, and for which withdrawal: "1002 810007". Nobody speaks for another one's. */
export const statementsOf = (world: World) => world.keep('bankStatements', () => new Set<string>());

/**
 * Linked accounts and wire banks draw from the same count. It sits in an object so that it can be
 * raised in place.
 */
const nextID = (world: World) => {
  const last = world.keep('bankID', () => ({ ID: 30_000 }));
  last.ID += 1;
  return last.ID;
};

/**
 * The same refusal whether an ID doesn't exist or belongs to somebody else, so the answer doesn't
 * tell which.
 */
const nowhere = refuse(-9000, 'invalid argument');

/**
 * Changes the bank when an ID is given and adds one otherwise. All checks come before the first
 * change, so a refusal leaves the list as it was. A change has to bring the name and the number
 * again, since missing ones are checked as empty.
 */
function saveWireBank(world: World, customer: Customer, given: Partial<WireBank>) {
  const all = wireBanks(world);
  const { ID, BankAccountNumber = '', RoutingNumber = '', BankAccountName = '' } = given;
  const known = all.find((one) => one.ID === ID && one.customerID === customer.ID);
  if (ID !== undefined && !known) throw nowhere;
  // Case and outer spaces don't matter: " grace OKAFOR" matches "Grace Okafor".
  const nameOf = (name: unknown) => String(name).trim().toLowerCase();
  if (nameOf(BankAccountName) !== nameOf(customer.profile.FullName)) throw refuse(-1084, 'invalid bank name');
  if (/\s/.test(BankAccountNumber + RoutingNumber) || !BankAccountNumber) throw refuse(-1019, 'invalid bank info');
  // Looks at the banks of all customers. Leaving out `known` lets a bank keep its own number when
  // something else about it changes.
  if (all.some((one) => one !== known && one.BankAccountNumber === BankAccountNumber)) {
    throw refuse(-1020, 'duplicated bank account');
  }
  // Fields that aren't given keep their values. A new bank gets its ID and owner after the given
  // fields, so those can't set either.
  if (known) Object.assign(known, given);
  else all.push({ ...(given as WireBank), ID: nextID(world), customerID: customer.ID });
}

/** The customers' own banks: linked ones, and those for wires. */
export const bank: Area = (api, world) => {
  world.passing.push((customer) => verify(world, customer));

  api.get('api/plaid/banks', ({ customer }) => banksOf(world, customer));
  api.get('api/plaid/old-banks', ({ customer }) => oldBanksOf(world, customer));
  api.get('api/plaid/all-banks', ({ customer }) => allLinkedBanksOf(world, customer));

  // What each link token was made for. A bankID is there when an existing account is to be
  // verified instead of a new one being linked.
  const sessions = new Map<string, { customer: Customer; bankID?: number }>();
  api.get('api/plaid/link-token', ({ customer, query }) => {
    const LinkToken = `link-${randomUUID()}`;
    sessions.set(LinkToken, { customer, bankID: query.ID ? Number(query.ID) : undefined });
    return { LinkToken };
  });
  api.get('api/plaid/public-token', ({ customer, query }) => {
    if (!allLinkedBanksOf(world, customer).some(({ ID }) => ID === Number(query.ID))) throw nowhere;
    return { PublicToken: `public-${randomUUID()}` };
  });
  // This route gets no customer, so the token has to lead to one. An unknown token gives a page
  // that says the link has expired.
  api.open.get('outside/bank-link', ({ query: { token = '' } }) => {
    const session = sessions.get(token);
    // Finds nothing without a bankID, or with one that isn't among the current accounts; the page
    // then lets people choose a bank.
    const known = session && banksOf(world, session.customer).find(({ ID }) => ID === session.bankID);
    if (!known) return new Content(bankLinkPage(session && token));
    const { AccountID, AccountName, AccountMask, AccountSubtype, AccountType, InstitutionID } = known;
    const account = { id: AccountID, name: AccountName, mask: AccountMask, subtype: AccountSubtype, type: AccountType };
    return new Content(bankLinkPage(token, { ...account, institution: InstitutionID }));
  });
  api.post('api/plaid/link-error', () => true);

  api.post('api/plaid/', ({ customer, body }) => {
    if (!body.AccountID) throw nowhere;
    // Comes before anything is stored, so a suspended account never enters the list here.
    if (suspended.includes(body.AccountID)) throw refuse(-12_108, 'This bank account is suspended.');
    const mine = banksOf(world, customer);
    const { VerificationStatus = '', PublicToken = '' } = body;
    // Linking the same account again updates it instead of adding a second one.
    const known = mine.find(({ AccountID }) => AccountID === body.AccountID);
    const linked = known ?? account(nextID(world), body);
    // Applies to known accounts too: a body without a status clears the old one.
    Object.assign(linked, { VerificationStatus, PublicToken });
    if (!known) mine.push(linked);
    if (VerificationStatus === 'pending_automatic_verification') {
      // An account linked at 12:00:00 counts as verified from 12:01:00.
      verifyingOf(world).set(linked.ID, world.clock.now() + minute);
    }
    return linked;
  });
  api.put('api/plaid/', ({ customer, body }) => {
    const mine = banksOf(world, customer);
    const known = mine.find(({ ID }) => ID === body.ID);
    if (!known) throw nowhere;
    // An empty string is a value here and clears the status; a missing one leaves it.
    if (typeof body.VerificationStatus === 'string') known.VerificationStatus = body.VerificationStatus;
    // One pass sets this account and unsets the others, so one default remains. A false IsDefault
    // changes nothing.
    if (body.IsDefault) for (const one of mine) one.IsDefault = one === known;
    return true;
  });
  api.delete('api/plaid/', ({ customer, query, headers }) => {
    // Looks for the stored list that holds the account. `allLinkedBanksOf` wouldn't do: it builds
    // a new array, and removing from that would leave the account in place.
    const list = [banksOf(world, customer), oldBanksOf(world, customer)].find((some) =>
      some.some(({ ID }) => ID === Number(query.ID)),
    );
    if (!list) throw nowhere;
    // A customer without an authenticator is refused before any code is looked at.
    if (!authenticatorsOf(world).has(customer.ID)) throw refuse(-1045, 'invalid otp');
    needCode(world, customer, headers.otp);
    list.splice(
      list.findIndex(({ ID }) => ID === Number(query.ID)),
      1,
    );
    return true;
  });

  api.put('api/reserve/bank-verify/upload/:id', ({ customer, params, body, headers }) => {
    needCaptcha(world, headers);
    // The upload is searched as raw bytes for its form field's name; the file itself isn't kept.
    if (!Buffer.isBuffer(body) || !body.includes('name="file"')) throw refuse(-9000, 'Please choose a file.');
    // The withdrawal's number is stored with the customer's, as in "1002 810007", so it counts for
    // this customer only.
    statementsOf(world).add(`${customer.ID} ${params.id}`);
    return true;
  });

  api.get('api/auth/banks', ({ customer }) => wireBanksOf(world, customer));
  api.post('api/auth/bank', ({ customer, body }) => {
    saveWireBank(world, customer, body);
    return true;
  });
  api.delete('api/auth/bank', ({ customer, body }) => {
    const all = wireBanks(world);
    const at = all.findIndex(({ ID, customerID }) => ID === body.ID && customerID === customer.ID);
    // Without this check, splice would take -1 as the last place and remove somebody else's bank.
    if (at < 0) throw nowhere;
    all.splice(at, 1);
    return true;
  });
};
