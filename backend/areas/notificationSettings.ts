import { type Area, type Call, refuse, refuseLower } from '../api.ts';
import type { Customer, World } from '../world.ts';

/** What customers can be told about, in the order of the list. The first ones are on until somebody turns them off. */
const kinds = [
  ['Deposits and withdrawals', true],
  ['Investments and interest', true],
  ['Loans and collateral', true],
  ['Rewards and promotions', true],
  ['News', false],
  ['Quiz', false],
] as const;

/** What each customer has turned on. */
const chosenBy = (world: World, { ID }: Pick<Customer, 'ID'>) =>
  world.keep(`notifications.${ID}`, () => new Set(kinds.flatMap(([, isOn], type) => (isOn ? [type + 1] : []))));

/** Whether a customer has this kind of message turned on, by its place in the list. */
export const wantsToHear = (world: World, ID: number, type: number) => chosenBy(world, { ID }).has(type);

/** Which offers of the secondary market somebody wants to hear of. */
export interface BuyAlert {
  id: number;
  customerID: number;
  /** Percent a year. */
  min_rate: number;
  /** Months; nothing stands for any. */
  max_term: number | null;
  created_at: string;
}

export const buyAlerts = (world: World) =>
  world.keep<{ last: number; rows: BuyAlert[] }>('buyAlerts', () => ({ last: 0, rows: [] }));

function wishIn(body: Call['body']) {
  const min_rate = Number(body.min_rate);
  const max_term =
    body.max_term === '' || body.max_term === undefined || body.max_term === null ? null : Number(body.max_term);
  const isRate = min_rate >= 6 && min_rate <= 50;
  if (!isRate || (max_term !== null && !(max_term >= 0.1 && max_term <= 18))) {
    throw refuseLower('invalid_argument', 'invalid argument');
  }
  return { min_rate, max_term };
}

/** What customers are told, and what they want to hear of. */
export const notificationSettings: Area = (api, world) => {
  const settings = 'api/auth/notification-setting';
  api.get(settings, ({ customer }) => {
    const chosen = chosenBy(world, customer);
    return kinds.map(([Name], at) => ({ Name, Type: at + 1, IsOn: chosen.has(at + 1) }));
  });
  api.post(settings, ({ customer, body }) => {
    if (!kinds[body.Type - 1] || typeof body.IsOn !== 'boolean') throw refuse(-1, 'invalid argument');
    const chosen = chosenBy(world, customer);
    if (body.IsOn) chosen.add(body.Type);
    else chosen.delete(body.Type);
    return true;
  });

  const alerts = 'saving-api/saving/buy-investment-notifications/';
  const book = buyAlerts(world);
  const own = ({ customer }: Pick<Call, 'customer'>) => book.rows.find(({ customerID }) => customerID === customer.ID);
  const named = (call: Call) => {
    const alert = own(call);
    if (alert?.id !== Number(call.params.id)) throw refuseLower('not_found', 'There is no such alert.', 404);
    return alert;
  };
  const record = ({ customerID: _owner, ...alert }: BuyAlert) => alert;

  api.get(alerts, (call) => {
    const alert = own(call);
    return alert && record(alert);
  });
  api.post(alerts, (call) => {
    const wish = wishIn(call.body);
    if (own(call)) throw refuseLower('already_exists', 'You have an alert already.');
    book.last += 1;
    const alert = { id: book.last, customerID: call.customer.ID, ...wish, created_at: world.clock.iso() };
    book.rows.push(alert);
    return record(alert);
  });
  api.put(`${alerts}:id/`, (call) => record(Object.assign(named(call), wishIn(call.body))));
  api.delete(`${alerts}:id/`, (call) => {
    book.rows.splice(book.rows.indexOf(named(call)), 1);
    return true;
  });
};
