import BigNumber from 'bignumber.js';
import { day } from '../../time.ts';
import type { World } from '../../world.ts';
import { register } from '../accreditation.ts';
import { lend, loanByID } from './book.ts';

/** Has lent to borrowers in every state: lender@example.com. */
const lender = 1091;
/** Waits to be let in: applied@example.com. */
const applicant = 1092;

/** Each loan that she lent to, how much, and how many days ago at most. */
const lent: [loanID: number, amount: number, daysAgo: number][] = [
  [531, 400, 385],
  [533, 250, 390],
  [532, 600, 380],
  [530, 750, 370],
  [505, 150_000, 40],
  [513, 320.5, 50],
  [502, 1200, 9],
  [508, 500, 21],
  [507, 240.75, 4],
  [511, 100, 1],
];

/** Who lends to borrowers of originators, or is about to. */
export function addLenders(world: World) {
  const now = world.clock.now();
  const pay = (customerID: number, amount: number) =>
    world.ledger.post({
      customerID,
      asset: 'USD',
      account: 'available',
      kind: 'deposit',
      note: 'Wire transfer',
      amount,
      at: now - 399 * day,
    });
  pay(lender, 240_000);
  pay(applicant, 5000);

  for (const [id, amount, daysAgo] of lent) {
    const loan = loanByID(world, id);
    const customer = world.customer(lender);
    if (!loan || !customer) continue;
    const wanted = new BigNumber(amount);
    loan.available = loan.available.plus(wanted);
    lend(world, customer, loan, { amount: wanted, at: Math.max(now - daysAgo * day, loan.listedAt) });
  }

  const customer = world.customer(applicant);
  if (!customer) return;
  const field = { field_id: 'field', parent_id: '1' };
  const fields = [
    { field_id: 'income', field_name: 'level1', field_type: 'text', field_value: 'income', parent_id: null },
    { field_id: '1', field_name: 'level2', field_type: 'text', field_value: '1', parent_id: 'income' },
    { ...field, field_name: 'verifierRole', field_type: 'enum', field_value: 'broker' },
    { ...field, field_name: 'verifierEmail', field_type: 'text', field_value: 'broker@example.com' },
  ];
  register(world, customer, fields, { at: now - 2 * day, isHeld: true });
}
