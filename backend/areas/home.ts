import type { Area } from '../api.ts';
import type { Entry } from '../ledger.ts';
import { iso } from '../time.ts';
import type { Customer } from '../world.ts';

/** What the home tab asks of several areas. */
export const home: Area = (api, world) => {
  const entries = ({ ID }: Customer, kind: string): Entry[] =>
    world.ledger.of(ID, { kind }).filter((entry) => Number(entry.amount) > 0);
  /** What belongs together was done once, such as a loan from two lenders. */
  const timesOf = (customer: Customer, kind: string) =>
    new Set(entries(customer, kind).map(({ reference, id }) => reference ?? id)).size;

  api.get('api/auth/attributes', ({ customer }) => ({
    IsBorrower: timesOf(customer, 'loan') > 0,
    IsInternalUser: customer.profile.IsInternalUser === true,
  }));

  api.get('exchange-api/exchange/first-deposit/', ({ customer }) => {
    const times = entries(customer, 'deposit').map(({ at }) => at);
    return { first_deposit_date: times.length ? iso(Math.min(...times)) : null };
  });
};
