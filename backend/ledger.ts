import BigNumber from 'bignumber.js';
import type { Clock } from './clock.ts';

/** One movement of money. Every balance, history, statement and notification is read from these. */
export interface Entry {
  id: number;
  customerID: number;
  /** "USD", "BTC" ... */
  asset: string;
  /** Where the money lies: "available", "invested", "credit" ... */
  account: string;
  /** A decimal text; negative when the money leaves. */
  amount: string;
  /** What happened: "deposit", "transfer", "interest" ... */
  kind: string;
  /** The order that it belongs to. */
  reference?: string;
  note?: string;
  at: number;
}

export class Ledger {
  readonly entries: Entry[] = [];

  constructor(private readonly clock: Clock) {}

  post(entry: Omit<Entry, 'id' | 'at' | 'amount'> & { amount: BigNumber.Value; at?: number }): Entry {
    const amount = new BigNumber(entry.amount);
    if (!amount.isFinite()) throw new Error(`No amount: ${entry.amount}`);
    const posted = { at: this.clock.now(), ...entry, amount: amount.toFixed(), id: this.entries.length + 1 };
    this.entries.push(posted);
    return posted;
  }

  of(customerID: number, filter: Partial<Entry> = {}): Entry[] {
    const wanted = Object.entries(filter);
    return this.entries.filter(
      (entry) =>
        entry.customerID === customerID && wanted.every(([field, value]) => entry[field as keyof Entry] === value),
    );
  }

  balance(customerID: number, account = 'available', asset = 'USD'): BigNumber {
    const entries = this.of(customerID, { account, asset });
    return entries.reduce((sum, { amount }) => sum.plus(amount), new BigNumber(0));
  }
}
