/*
 * Answers requests for transfer orders and for interest as paged lists, looks up one record by its
 * ID, and cancels an order. Transfers come from the withdrawals book, while interest is worked out
 * anew from the dollar ledger on each request. Both end as records with fields such as CanCancel,
 * so one detail route can serve either.
 */
import { type Area, type Call, paged, refuse } from '../../api.ts';
import { iso } from '../../time.ts';
import type { Customer } from '../../world.ts';
import { cancelWithdrawal, transfersTo, withdrawalsOf } from '../withdrawals/book.ts';
import { isReserve, reserveRecord } from '../withdrawals/records.ts';
import { isWithin, type Movement, movementsOf } from './movements.ts';

/**
 * A missing or empty search part lets everything through. With a part given, a missing text
 * doesn't match.
 */
const hasText = (text: string | undefined, part: string | undefined) =>
  !part || Boolean(text?.toLowerCase().includes(part.trim().toLowerCase()));

/** A movement that nobody ordered. */
const movementRecord = ({ ID, cents, type, reference, at }: Movement) => ({
  ID,
  Amount: cents,
  Fee: 0,
  Status: 7,
  ReserveType: type,
  CanCancel: false,
  CreatedAt: iso(at),
  User: null,
  ToUser: null,
  Note: '',
  Reference: reference?.replace(/^term-/, '') ?? '',
  FiatCurrency: 'USD',
});

/** Transfers between customers, and interest. */
export const ledger: Area = (api, world) => {
  // Open transfers are those the customer sent, whatever `send` says. The history shows received
  // ones unless `send` is "true".
  const transfers = ({ customer, query }: Call, isOpen: boolean) => {
    const isAsked = isWithin(query);
    const isSent = isOpen || query.send === 'true';
    const all = isSent
      ? withdrawalsOf(world, customer).filter(({ kind }) => kind === 'transfer')
      : transfersTo(world, customer);
    return all
      .filter(({ createdAt, state }) => isAsked(createdAt) && (!isOpen || ['confirming', 'approving'].includes(state)))
      .reverse()
      .map((order) => reserveRecord(world, order))
      .filter(({ User, ToUser }) => hasText(User?.Email, query.from_email) && hasText(ToUser?.Email, query.to_email));
  };
  const interest = ({ customer, query }: Call) => {
    const isAsked = isWithin(query);
    // Without `reserve_type` this is a list of one empty string, which no type equals, so the
    // result is empty. "4,13" asks for both of those types.
    const types = (query.reserve_type ?? '').split(',');
    return movementsOf(world, customer)
      .filter(({ type, at }) => types.includes(String(type)) && isAsked(at))
      .map(movementRecord);
  };
  const found = (customer: Customer, ID: string | undefined) => {
    const sent = withdrawalsOf(world, customer).find((order) => isReserve(order) && String(order.id) === ID);
    const order = sent ?? transfersTo(world, customer).find(({ id }) => String(id) === ID);
    // Only its sender can stop a transfer.
    if (order) return { ...reserveRecord(world, order), ...(!sent && { CanCancel: false }) };
    // Reached only when no order has this ID, so an order wins over a movement with the same
    // number.
    const movement = movementsOf(world, customer).find((one) => String(one.ID) === ID);
    if (!movement) throw refuse(-9000, 'invalid argument', 404);
    return movementRecord(movement);
  };

  api.get('api/reserve/open', (call) => paged(transfers(call, true), call.query));
  api.get('api/reserve/history', (call) =>
    paged(call.query.reserve_type === '2' ? transfers(call, false) : interest(call), call.query),
  );
  api.get('api/reserve/interest', (call) => paged(interest(call), call.query));
  api.get('api/reserve/detail/:ID', ({ customer, params }) => found(customer, params.ID));
  api.put('api/reserve/:ID/reject', ({ customer, params }) => {
    cancelWithdrawal(world, customer, params.ID);
    return true;
  });
};
