/*
 * Lists a customer's wallets with their balances, links and unlinks banks, and tells how far the
 * import of their movements is. Everything works on the customer's book, which holds wallets and
 * movements in two lists joined by the wallet's id. Balances are reckoned from both on each
 * request. A longer import is asked for in two steps, a check and the order itself, and both go by
 * the same rule.
 */
import { type Area, refuseFlat } from '../../api.ts';
import type { Customer } from '../../world.ts';
import { banksOf } from '../bank.ts';
import { membershipLevel } from '../membership/levels.ts';
import { addBank, bookOf, errorOf, extend, isProcessing, signed, sum, type Wallet } from './book.ts';

const at = 'budgeting-api/budget/wallets';
/** More banks can't be watched. */
const mostBanks = 2;
const gold = 1;

/** Where money is kept, and how its movements come from banks. */
export const wallets: Area = (api, world) => {
  // Searches the customer's own book only, so the id of somebody else's wallet is answered like
  // one that doesn't exist.
  const walletOf = (customer: Customer, id: string | undefined): Wallet => {
    const found = bookOf(world, customer).wallets.find(({ wallet_id }) => wallet_id === id);
    if (!found) throw refuseFlat('not_found', 'This wallet is no longer there.', 404);
    return found;
  };

  api.get(`${at}/balance/`, ({ customer }) => {
    const book = bookOf(world, customer);
    // The wallet is taken apart to choose what is shown, and put together again for errorOf, which
    // gets the remaining fields too.
    const rows = book.wallets.map(({ wallet_id, type, name, sub_name, plaid_id, opening, ...wallet }) => ({
      wallet_id,
      type,
      name,
      sub_name,
      plaid_id,
      balance: sum([
        opening,
        ...book.movements.filter((movement) => movement.wallet === wallet_id).map(signed),
      ]).toFixed(2),
      error_code: errorOf(world, customer, { wallet_id, type, name, sub_name, plaid_id, opening, ...wallet }),
    }));
    // Adds the rounded balances of the rows, so that the total agrees with what is shown to the
    // cent.
    const total = sum(rows.map(({ balance }) => balance)).toFixed(2);
    return [{ type: 'total_balance', name: 'Total balance', sub_name: null, balance: total }, ...rows];
  });

  api.post(`${at}/`, ({ customer, body }) => {
    const book = bookOf(world, customer);
    // An id that is missing or no number becomes NaN, which equals nothing, and ends in the
    // refusal below.
    const bank = banksOf(world, customer).find(({ ID }) => ID === Number(body.plaid_id));
    if (!bank) throw refuseFlat('not_found', 'This bank account is not linked.');
    const watched = book.wallets.filter(({ type }) => type === 'linked_bank');
    // Asked before the limit, so that a bank which is already watched is named as such even when
    // both places are taken.
    if (watched.some(({ plaid_id }) => plaid_id === bank.ID))
      throw refuseFlat('known', 'This bank is already a wallet.');
    if (watched.length >= mostBanks) throw refuseFlat('too_many', 'Two banks at most can be linked for budgeting.');
    return { wallet_id: addBank(world, book, bank).wallet_id };
  });
  api.delete(`${at}/:id/`, ({ customer, params }) => {
    const book = bookOf(world, customer);
    const { wallet_id, type } = walletOf(customer, params.id);
    if (type === 'cash') throw refuseFlat('invalid', 'Cash can’t be unlinked.');
    // The wallet and its movements go together, since a movement names its wallet by id. Both
    // lists are replaced, not changed: an array that was read from the book earlier still holds
    // the old entries.
    book.wallets = book.wallets.filter((wallet) => wallet.wallet_id !== wallet_id);
    book.movements = book.movements.filter(({ wallet }) => wallet !== wallet_id);
    return true;
  });

  // One wallet that is still processing holds up the answer for them all. Without any wallet it is
  // done.
  const statusOf = (some: Wallet[]) => ({
    status: some.some((one) => isProcessing(world, one)) ? 'processing' : 'done',
  });
  api.get(`${at}/import-transaction-status-all/`, ({ customer }) => statusOf(bookOf(world, customer).wallets));
  api.get(`${at}/:id/import-transaction-status/`, ({ customer, params }) => statusOf([walletOf(customer, params.id)]));

  const extendable = (customer: Customer, wallet: Wallet) => {
    // This answer also covers cash and an import that is still running. It comes before the
    // membership, so nobody is asked to upgrade for a wallet that can't be extended.
    if (wallet.type === 'cash' || wallet.isExtended || isProcessing(world, wallet)) return 'already_extended';
    return membershipLevel(world, customer) >= gold ? 'can_extend' : 'need_membership';
  };
  api.get(`${at}/:id/check-extend-import/`, ({ customer, params }) => ({
    status: extendable(customer, walletOf(customer, params.id)),
  }));
  api.post(`${at}/:id/extend-import/`, ({ customer, params }) => {
    const wallet = walletOf(customer, params.id);
    // The check is made again here, because the order can arrive without it or after things have
    // changed. A membership that is too low is refused with the same words.
    if (extendable(customer, wallet) !== 'can_extend') throw refuseFlat('not_allowed', 'There is nothing to import.');
    extend(bookOf(world, customer), wallet);
    return true;
  });
};
