/*
 * Rebuilds a finished withdrawal from one ledger entry. The entry's kind and asset choose its
 * shape: a transfer, coins or dollars. It reads the world and writes nothing to it.
 */
import { createHash } from 'node:crypto';
import BigNumber from 'bignumber.js';
import type { Entry } from '../../ledger.ts';
import type { World } from '../../world.ts';
import { banksOf } from '../bank.ts';
import type { Payment, Withdrawal } from './order.ts';

/** What made-up people sent before the book was opened: the ledger knows the money, not the order. */
export function fromEntry(world: World, id: number, entry: Entry): Withdrawal {
  const { customerID, asset, kind, note, reference } = entry;
  // What leaves is negative in the ledger and positive in an order: "-40" becomes "40".
  const amount = new BigNumber(entry.amount).abs().toFixed();
  const order = {
    id,
    customerID,
    asset,
    amount,
    fee: '0',
    createdAt: entry.at,
    note,
    state: 'done' as const,
    steps: [],
  };
  if (kind === 'transfer') {
    // Both sides of a transfer share its reference, so the other customer's entry names the
    // receiver. Without one, toID stays undefined.
    const other = world.ledger.entries.find(
      (one) => one.reference === reference && one.kind === kind && one.customerID !== customerID,
    );
    return { ...order, kind, toID: other?.customerID };
  }
  const customer = world.customer(customerID);
  if (asset !== 'USD') {
    // Hashed from the ID, the address is the same at each call.
    const hash = createHash('sha256').update(String(customerID)).digest('hex');
    return { ...order, kind: 'coin', address: { address: `0x${hash.slice(0, 40)}` } };
  }
  const bank = customer && banksOf(world, customer)[0];
  const payment: Payment = {
    payment_type: 'fiat',
    fiat_amount: amount,
    fiat_currency: asset,
    bank_account_name: String(customer?.profile.FullName ?? ''),
    bank_account_number: bank && `**** **** **** ${bank.AccountMask}`,
    bank_country: 'US',
  };
  return { ...order, note: '', kind: 'dollars', payment };
}
