/*
 * Serves linked bank accounts from one list for each customer, kept in the world under the same
 * `banks.` key as in bank.ts. Reading, linking and choosing a default all work on that list, and
 * the old and combined lists are the same one here. The link token is random and isn't remembered.
 */
import { randomUUID } from 'node:crypto';
import { type Area, refuse } from '../api.ts';
import type { Customer, World } from '../world.ts';

/** A bank account that was linked through the bank-linking service. */
export interface Bank {
  ID: number;
  InstitutionID: string;
  InstitutionName: string;
  AccountID: string;
  AccountMask: string;
  AccountName: string;
  AccountSubtype: string;
  AccountType: string;
  VerificationStatus: string;
  PublicToken: string;
  IsDefault: boolean;
  IsBlacklist: boolean;
}

/**
 * Made-up values for whatever isn't given; the AccountID follows from the ID, as in
 * "account-10010".
 */
const bank = (ID: number, given: Partial<Bank>): Bank => ({
  ID,
  InstitutionID: 'ins_1',
  InstitutionName: 'Harbor Bank',
  AccountID: `account-${ID}`,
  AccountMask: '0000',
  AccountName: 'Checking',
  AccountSubtype: 'checking',
  AccountType: 'depository',
  VerificationStatus: '',
  PublicToken: '',
  IsDefault: false,
  IsBlacklist: false,
  ...given,
});

/** The first customers have one; whoever signs up links their own. */
export const banksOf = (world: World, { ID }: Customer) =>
  world.keep<Bank[]>(`banks.${ID}`, () =>
    ID <= 1004 && ID !== 1003 ? [bank(ID * 10, { AccountMask: '4821', IsDefault: true })] : [],
  );

export const banks: Area = (api, world) => {
  for (const list of ['banks', 'all-banks', 'old-banks']) {
    api.get(`api/plaid/${list}`, ({ customer }) => banksOf(world, customer));
  }
  api.get('api/plaid/link-token', () => ({ LinkToken: `link-${randomUUID()}` }));

  api.post('api/plaid/', ({ customer, body }) => {
    const mine = banksOf(world, customer);
    const known = mine.find((one) => one.ID === body.ID);
    if (known) return Object.assign(known, body);
    // One more than the highest ID so far: 10011 after 10010, or 10031 for customer 1003, who
    // starts without accounts.
    const linked = bank(Math.max(customer.ID * 10, ...mine.map((one) => one.ID)) + 1, body);
    // The first account of a list is stored as the default, and later ones aren't, whatever the
    // body says.
    mine.push({ ...linked, IsDefault: mine.length === 0 });
    return linked;
  });
  api.put('api/plaid/', ({ customer, body }) => {
    const mine = banksOf(world, customer);
    // Has to come before the loop, which would take the default from every account if the ID were
    // unknown.
    if (!mine.some((one) => one.ID === body.ID)) throw refuse(-9000, 'invalid argument');
    for (const one of mine) one.IsDefault = one.ID === body.ID;
    return true;
  });
  api.post('api/plaid/link-error', () => true);
};
