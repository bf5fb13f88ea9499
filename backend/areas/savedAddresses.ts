/*
 * Keeps an address book for each customer, for sending coins to the same place again. The list is
 * made on first use, with a few entries for some customers, and lives in the world from then on;
 * the routes read, extend and shorten that same array. An entry is the same as another when
 * address, memo, network and symbol agree, so saving it again only renames it. For showing,
 * coins.ts adds the icon.
 */
import { type Area, type Call, refuse } from '../api.ts';
import type { Customer, World } from '../world.ts';
import { addressOf, type Coin, coinByID, coinBySymbol, coinRecord } from './coins.ts';

interface SavedAddress {
  ID: number;
  Name: string;
  Address: string;
  Memo: string;
  /** The code of a network; none for a coin that has only one. */
  Network: string;
  Symbol: string;
}

/** The first customers have sent coins before: to a friend, and to a wallet of their own. */
function firstOnes(world: World, { ID }: Customer): SavedAddress[] {
  // A collector keeps what she has won in a wallet of her own.
  if (ID === 1150) {
    const Address = '0x8ba1f109551bD432803012645Ac136ddd64DBA72';
    return [{ ID: 43, Name: 'My wallet', Address, Memo: '', Network: '', Symbol: 'ETH' }];
  }
  const grace = world.customer(1002);
  // Everybody else starts with an empty list, and so does 1001 if there is no customer 1002 to
  // take addresses from.
  if (ID !== 1001 || !grace) return [];
  const entry = (number: number, Name: string, symbol: string, code = ''): SavedAddress => {
    const coin = coinBySymbol(symbol) as Coin;
    const Address = addressOf(
      world,
      grace,
      coin,
      coin.networks.find((one) => one.code === code),
    );
    return { ID: number, Name, Address, Memo: '', Network: code, Symbol: symbol };
  };
  return [entry(41, 'Grace', 'BTC'), entry(42, 'Grace, Tron', 'USDT', 'TRX')];
}

/**
 * firstOnes runs only when nothing is kept yet, so a first entry that was deleted doesn't come
 * back.
 */
const addressesOf = (world: World, customer: Customer) =>
  world.keep<SavedAddress[]>(`savedAddresses.${customer.ID}`, () => firstOnes(world, customer));

const invalid = refuse(-9000, 'invalid argument');
/**
 * Anything but a string becomes empty, so a missing field and a number are treated alike.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** "collateral-1" is a coin, "syscoin-103" one that dollars were paid out in over one network. */
function isFor({ Symbol: symbol, Network: network }: SavedAddress, crypto: string): boolean {
  // "syscoin-103" splits into syscoin and 103. An unknown ID finds nothing and matches no entry;
  // for kinds other than syscoin the network is ignored.
  const [kind, ID] = crypto.split('-');
  const found = coinByID(ID);
  return found?.coin.Symbol === symbol && (kind !== 'syscoin' || found.network.code === network);
}

/** The addresses to which customers send coins again and again. */
export const savedAddresses: Area = (api, world) => {
  const path = 'api/auth/crypto-external-addresses';
  const shown = (saved: SavedAddress, headers: Call['headers']) => {
    const coin = coinBySymbol(saved.Symbol);
    // Gives "USDT (TRX)", or just "BTC" where the network is empty.
    const Crypto = [saved.Symbol, saved.Network && `(${saved.Network})`].filter(Boolean).join(' ');
    return { ...saved, Crypto, IconURL: coin ? coinRecord(world, coin, headers).IconURL : '' };
  };

  api.get(path, ({ customer, query, headers }) =>
    addressesOf(world, customer)
      .filter(
        (saved) =>
          (!query.crypto || isFor(saved, query.crypto)) &&
          (!query.address || saved.Address === query.address) &&
          (!query.memo || saved.Memo === query.memo),
      )
      .map((saved) => shown(saved, headers)),
  );

  api.post(path, ({ customer, body }) => {
    const given = {
      Name: textOf(body.Name),
      Address: textOf(body.Address),
      Memo: textOf(body.Memo),
      Network: textOf(body.Network),
      Symbol: textOf(body.Symbol),
    };
    // Memo and Network may stay empty.
    if (!given.Name || !given.Address || !coinBySymbol(given.Symbol)) throw invalid;
    const all = addressesOf(world, customer);
    const isSame = (one: SavedAddress) =>
      one.Address === given.Address &&
      one.Memo === given.Memo &&
      one.Network === given.Network &&
      one.Symbol === given.Symbol;
    const known = all.find(isSame);
    if (known) {
      known.Name = given.Name;
      return true;
    }
    // One counter serves all customers and only rises, so the ID of a deleted entry isn't given
    // out again. The first new one is 101, clear of 41 to 43 above.
    const numbers = world.keep('savedAddressNumbers', () => ({ last: 100 }));
    numbers.last += 1;
    all.push({ ID: numbers.last, ...given });
    return true;
  });

  api.delete(`${path}/:id`, ({ customer, params }) => {
    const all = addressesOf(world, customer);
    // Only the customer's own list is searched, so an ID from somebody else's is refused like an
    // unknown one.
    const at = all.findIndex(({ ID }) => String(ID) === params.id);
    // Without this, splice at -1 would remove the last entry.
    if (at < 0) throw invalid;
    all.splice(at, 1);
    return true;
  });
};
