/*
 * Serves the lists, exports and details of dollar deposits and of withdrawals, cancels them and
 * takes messages for support. Deposits come from the buy orders and withdrawals from their own
 * book; each is filtered and then turned into a record whose common fields one spreadsheet can
 * show. List and export share the same selection, and only the list is paged. Orders are looked up
 * among the customer's own, so another's ID is refused like an unknown one.
 */
import { type Area, type Call, paged, refuse, refuseFlat } from '../../api.ts';
import { spreadsheet } from '../../spreadsheet.ts';
import type { Customer, World } from '../../world.ts';
import { type BuyOrder, buyOrdersOf } from '../buyOrders.ts';
import { needCaptcha } from '../captcha.ts';
import { cancelWithdrawal, withdrawalsOf } from '../withdrawals/book.ts';
import type { Withdrawal } from '../withdrawals/order.ts';
import { exchangeOrder } from '../withdrawals/records.ts';
import { hasState, isWithin } from './movements.ts';

/**
 * The ending is tested so that longer states which end in "cancelled" count as over too.
 */
const isOver = ({ status }: BuyOrder) => status === 'transferred' || status.endsWith('cancelled');
/** While its customer has not paid. */
const canCancel = ({ status }: BuyOrder) => status === 'picked';

/**
 * A copy, so that emptying the note for the reader leaves the stored order as it is.
 */
const depositRecord = (order: BuyOrder) => ({
  ...order,
  type: 'order',
  // A bank's number is nothing to read.
  note: order.payment_type === 'plaid' ? '' : order.note,
  can_cancel: canCancel(order),
});

/**
 * The states in which a withdrawal is still under way; any other counts as done for the `is_done`
 * filter.
 */
const moves: Withdrawal['state'][] = ['confirming', 'approving', 'sending'];

/** What somebody wrote to support about an order. */
export const supportRequestsOf = (world: World) =>
  world.keep<{ id: string; content: string }[]>('supportRequests', () => []);

/** The one text of a form. */
function contentOf(body: unknown): string | undefined {
  // Skips further header lines of the part, then takes the text after the empty line up to the
  // next line break followed by two hyphens, where a boundary begins. From `name="content"`, an
  // empty line, `Help` and `--x` it takes `Help`.
  const [, content] = /name="content"\r\n(?:[^\r\n]+\r\n)*\r\n([\s\S]*?)\r\n--/.exec(String(body)) ?? [];
  // Only a body that arrived as raw bytes is read as a form; for anything else the caller gets
  // undefined and refuses.
  return Buffer.isBuffer(body) ? content : undefined;
}

/**
 * The fields that records of deposits and withdrawals have in common. Amounts are text here and
 * become numbers only in the spreadsheet.
 */
interface Listed {
  id: number;
  type: string;
  amount: string;
  fiat_amount: string;
  received_amount: string;
  fiat_currency: string;
  payment_type: string;
  status: string | number;
  created_at: string;
}

/**
 * An empty list is refused with 404, so nobody receives a sheet with headings alone.
 */
const sheet = (name: string, rows: Listed[]) => {
  if (rows.length === 0) throw refuseFlat('not_found', 'Nothing to export.', 404);
  return spreadsheet(name, [
    ['ID', 'Date', 'Amount (USD)', 'Currency', 'Currency amount', 'Received', 'Payment', 'Status'],
    ...rows.map((one) => [
      one.id,
      one.created_at,
      // A coin's amount stands under its own currency alone.
      one.type === 'withdraw_collateral' ? null : Number(one.amount),
      one.fiat_currency,
      Number(one.fiat_amount),
      Number(one.received_amount),
      one.payment_type,
      one.status,
    ]),
  ]);
};

/** Deposits and withdrawals of dollars: their lists, what can be done about one, and help with it. */
export const dollars: Area = (api, world) => {
  // Without `is_crypto` both kinds are listed; "1" asks for those paid by crypto, any other value
  // for the rest. Filtering makes a new array, so the sorting doesn't touch the order in the book.
  const deposits = ({ customer, query }: Call) => {
    const [isAskedDate, isAskedState] = [isWithin(query), hasState(query.is_done)];
    return buyOrdersOf(world, customer)
      .filter(({ payment_type }) => !query.is_crypto || (payment_type === 'crypto') === (query.is_crypto === '1'))
      .filter((order) => isAskedDate(Date.parse(order.created_at)) && isAskedState(isOver(order)))
      .sort((one, other) => Date.parse(other.created_at) - Date.parse(one.created_at))
      .map(depositRecord);
  };
  // Transfers between customers are left out whatever is asked. With `is_crypto=0`, `isAny` is
  // false, as "0" is a text that isn't empty, and `isCoin` is false too, so only dollars remain.
  // The reversal puts the newest first and relies on the book being kept from oldest to newest; it
  // works on the filtered copy.
  const withdrawals = ({ customer, query }: Call) => {
    const [isAskedDate, isAskedState] = [isWithin(query), hasState(query.is_done)];
    const isCoin = query.is_collateral === '1' || query.is_crypto === '1';
    const isAny = !query.is_collateral && !query.is_crypto;
    return withdrawalsOf(world, customer)
      .filter(({ kind }) => kind !== 'transfer' && (isAny || (kind === 'coin') === isCoin))
      .filter(({ createdAt, state }) => isAskedDate(createdAt) && isAskedState(!moves.includes(state)))
      .reverse()
      .map((order) => exchangeOrder(world, order));
  };
  // IDs are numbers in the book but text in a path, so they are compared as text.
  const depositOf = (customer: Customer, id: string | undefined) =>
    buyOrdersOf(world, customer).find((order) => String(order.id) === id);
  const withdrawalOf = (customer: Customer, id: string | undefined) =>
    withdrawalsOf(world, customer).find((order) => String(order.id) === id);

  api.get('exchange-api/exchange/all-deposits/', (call) => paged(deposits(call), call.query));
  api.get('exchange-api/exchange/all-withdraws/', (call) => paged(withdrawals(call), call.query));
  api.get('exchange-api/exchange/all-deposits-export/', (call) => sheet('Deposits', deposits(call)));
  api.get('exchange-api/exchange/all-withdraws-export/', (call) => sheet('Withdrawals', withdrawals(call)));

  // One path serves both kinds of order: deposits are searched first, and withdrawals only if none
  // has this ID.
  api.get('exchange-api/exchange/orders/:id/bank/', ({ customer, params }) => {
    const deposit = depositOf(customer, params.id);
    if (deposit) return depositRecord(deposit);
    const withdrawal = withdrawalOf(customer, params.id);
    if (!withdrawal) throw refuseFlat('not_found', 'Not found.', 404);
    return exchangeOrder(world, withdrawal);
  });
  // An unknown order and one that has gone too far get the same refusal. Setting the state also
  // makes a second cancellation fail, as only a picked order passes `canCancel`.
  api.post('exchange-api/exchange/buy-orders/:id/cancel/', ({ customer, params }) => {
    const order = depositOf(customer, params.id);
    if (!order || !canCancel(order)) throw refuseFlat('unable_to_cancel', 'This deposit can’t be cancelled any more.');
    order.status = 'cancelled';
    return true;
  });
  api.post('exchange-api/exchange/sell-orders/:id/cancel/', ({ customer, params }) => {
    // Made beforehand and handed over, so that a failed cancellation is refused in the flat shape
    // this group uses.
    const refusal = refuseFlat('unable_to_cancel', 'This withdrawal can’t be cancelled any more.');
    cancelWithdrawal(world, customer, params.id, refusal);
    return true;
  });

  // The captcha comes first, before the form is read. Only the written text is kept, and both a
  // missing or empty text and an order that isn't the customer's deposit are refused alike.
  api.post('api/reserve/receipt/upload/:id', ({ customer, params, body, headers }) => {
    needCaptcha(world, headers);
    const content = contentOf(body);
    if (!content || !depositOf(customer, params.id)) throw refuse(-9000, 'invalid argument');
    supportRequestsOf(world).push({ id: params.id as string, content });
    return true;
  });
  // Here the message comes in a parsed body, not in a form. A request without a body reaches this
  // rule as an empty object, so it is refused for its missing text.
  api.post('exchange-api/exchange/sell-orders/:id/send-zendesk-request/', ({ customer, params, body }) => {
    if (!withdrawalOf(customer, params.id)) throw refuseFlat('not_found', 'This order can’t be found.', 404);
    if (!body.content) throw refuseFlat('invalid', 'Please write what happened.');
    supportRequestsOf(world).push({ id: params.id as string, content: body.content });
    return true;
  });
};
