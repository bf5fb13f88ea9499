/*
 * Sells gift cards of a fixed list of shops and pays for them from the customer's dollar balance.
 * The product routes give each amount an id from which buy works out the shop and the price again,
 * so both sides must keep to the same arithmetic. After all checks have passed, buy adds the order
 * to the customer's own list and posts the price and the cashback to the ledger. The order routes
 * read that list; a card's numbers are worked out from the order's id each time.
 */
import { createHash } from 'node:crypto';
import BigNumber from 'bignumber.js';
import { type Area, type Call, Raw, refuseLower } from '../api.ts';
import { picture } from '../pictures.ts';
import { iso } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { needSecondFactor } from './secondFactor.ts';
import { withdrawable } from './withdrawals/holds.ts';
import { suspensionOf } from './withdrawFiat.ts';

interface Retailer {
  id: number;
  name: string;
  /** Percent that come back. */
  commission: number;
  /** Dollars. */
  amounts: number[];
}

/**
 * What a shop offers when its row names no amounts. An empty list in a row is kept as it is and
 * doesn't fall back to this one.
 */
const small = [10, 25, 50, 100];
const large = [50, 100, 250, 500, 1000];

/** Name, percent, amounts. */
const shops: [name: string, commission: number, amounts?: number[]][] = [
  ['Copperleaf Coffee', 3],
  ['Rivermart', 1.5, [25, 50, 100, 500, 1000]],
  ['Northpine Outfitters', 2.5],
  ['Basil & Rye Kitchen', 3, [25, 50, 100]],
  ['Pixelport Games', 2, [10, 20, 60]],
  ['Harvest Lane Grocers', 1],
  ['Tidewater Hotels', 3, large],
  ['Juniper Home', 2.25, large],
  ['Kestrel Airways', 1.5, large],
  ['Marigold Florists', 3],
  ['Old Quay Seafood', 2.5],
  ['Velvet Row Cinemas', 2, [15, 30, 60]],
  ['Thistle & Thread', 2.75],
  ['Bramble Books', 2],
  ['Ironwood Hardware', 1.5, large],
  ['Peachtree Pharmacy', 1],
  ['Sable Street Shoes', 2.5],
  ['Lantern Pizza Co.', 3, [15, 25, 50]],
  ['Meadowlark Toys', 2],
  ['Cobalt Electronics', 1, large],
  ['Saffron Table', 3],
  ['Windmill Bakery', 2.5, [10, 25]],
  ['Canyon Bikes', 1.5, large],
  ['Silver Fern Spa', 3, [50, 100, 200]],
  ['Driftwood Surf', 2.5],
  ['Paper Crane Sushi', 3],
  ['Longhorn Grill House', 2.5],
  ['Clover Pet Supplies', 2],
  ['Aurora Beauty', 2.75],
  ['Millstone Burgers', 3, [10, 25, 50]],
  ['Prairie Fuel', 1],
  ['Foxglove Gardens', 2],
  ['Stonebridge Golf', 1.5, [50, 100, 200]],
  ['Nimbus Streaming', 2, [15, 30]],
  ['Ember Steakhouse', 2.5, [50, 100]],
  ['Sugar Maple Creamery', 3, [10, 25]],
  ['Granite Gym', 1.5, [50, 100]],
  ['Bluebonnet Crafts', 2],
  ['Atlas Luggage', 2.25, [50, 100, 250]],
  // Sold out: there is nothing to choose.
  ['Wren & Daughters Jewellers', 1.5, []],
];
/**
 * Ids follow the position in the list: the first shop is 300, the second 301. A row put in between
 * shifts the ids of all shops after it, and with them the ids of their amounts.
 */
const retailers: Retailer[] = shops.map(([name, commission, amounts = small], index) => ({
  id: 300 + index,
  name,
  commission,
  amounts,
}));

/** Puts the card on an account that the buyer has there. */
const byPhone = 'Rivermart';
/** Says nothing about its cards. */
const silent = 'Harvest Lane Grocers';

/** The file of its sign. */
const signOf = (name: string) =>
  `${name
    .toLowerCase()
    .replace(/[^a-z]+/g, '-')
    .replace(/-$/, '')}.png`;

/**
 * The short form for lists, which detailed extends. The logo's file name comes from the shop's
 * name: “Basil & Rye Kitchen” becomes basil-rye-kitchen.png, and the dash left by the full stop in
 * “Lantern Pizza Co.” is cut off.
 */
function listed({ id, name, commission }: Retailer, { host }: Call['headers']) {
  const retailer_type = name === byPhone ? 'amazon' : 'normal';
  return { id, name, commission, retailer_type, logo: `http://${host}/outside/retailers/${signOf(name)}` };
}

/**
 * The id of an amount is the shop's id with one more digit for its place: shop 301 offers 500
 * dollars as 3013. One digit allows at most ten amounts for a shop. For the silent shop the spread
 * of false adds nothing, so both texts are absent rather than empty.
 */
const detailed = (retailer: Retailer, headers: Call['headers']) => ({
  ...listed(retailer, headers),
  variations: retailer.amounts.map((amount, index) => ({
    id: retailer.id * 10 + index,
    name: `$${amount} gift card`,
    amount,
  })),
  ...(retailer.name !== silent && {
    instruction: `Show the barcode at any ${retailer.name} in the United States, or enter the code when you pay online.`,
    terms_and_conditions: `The card can be used for everything that ${retailer.name} sells. It never expires, can’t be exchanged for cash, and is not replaced when it gets lost.`,
  }),
});

interface CardOrder {
  id: number;
  retailer: Retailer;
  amount: number;
  /** What came back to the balance. */
  saving: string;
  phone?: string;
  createdAt: number;
}

/**
 * One list for each customer, oldest first, because buy appends to it.
 */
const ordersOf = (world: World, { ID }: Customer) => world.keep<CardOrder[]>(`cardOrders.${ID}`, () => []);

/** Digits that belong to an order and look like chance. */
const digits = (text: string, count: number) =>
  (BigInt(`0x${createHash('sha256').update(text).digest('hex')}`) % 10n ** BigInt(count))
    .toString()
    .padStart(count, '0');

/**
 * Nothing is written until every check has passed, so a refused purchase leaves neither an order
 * nor a ledger entry.
 */
function buy(world: World, { customer, body, headers }: Call): CardOrder {
  // Undoes the numbering of detailed: 3013 divided by ten gives shop 301, and the remainder 3 its
  // fourth amount.
  const retailer = retailers.find(({ id }) => id === Math.floor(Number(body.variation) / 10));
  const amount = retailer?.amounts[Number(body.variation) % 10];
  // The amount in the request must match the list's as a number, so the text “50” is refused. A
  // shop that is sold out has no amount at any place and ends here too.
  if (!retailer || amount === undefined || body.quantity !== 1 || body.amount !== amount) {
    throw refuseLower(-9000, 'invalid argument');
  }
  const phone = body.phone as string | undefined;
  if (retailer.name === byPhone && !phone) throw refuseLower(-9000, 'Please enter the phone number of your account.');
  // The levels may be stored as text or as a number; 6 and 7 are the ones that may buy.
  if (![6, 7].includes(Number(customer.profile.VerifiedLevel))) {
    throw refuseLower(-1086, 'Please verify your identity before you buy a gift card.');
  }
  const suspension = suspensionOf(world, customer);
  if (suspension) throw refuseLower(-9000, suspension);
  if (withdrawable(world, customer).lt(amount)) throw refuseLower(-2003, 'Not enough balance');
  // Comes last, so that a purchase that would fail anyway is refused for its own reason first.
  needSecondFactor(world, customer, headers, (what) => refuseLower(-1045, what));

  const orders = ordersOf(world, customer);
  // The third order of customer 5 gets 71,000 + 500 + 2 = 71502. This counts on orders never being
  // taken out of the list.
  const id = 71_000 + customer.ID * 100 + orders.length;
  // 500 dollars at 1.5 percent bring back “7.50”. Text with two places keeps the sum exact for the
  // ledger.
  const saving = new BigNumber(amount).times(retailer.commission).div(100).toFixed(2);
  const order = { id, retailer, amount, saving, phone, createdAt: world.clock.now() };
  orders.push(order);
  // Both postings share the reference, which ties the cashback to its purchase: a 500 dollar card
  // takes 500 from the balance and returns 7.50.
  const entry = { customerID: customer.ID, asset: 'USD', account: 'available', reference: `giftCard-${id}` };
  world.ledger.post({ ...entry, kind: 'giftCard', note: retailer.name, amount: -amount });
  world.ledger.post({ ...entry, kind: 'cashback', note: retailer.name, amount: saving });
  return order;
}

const timesOf = ({ createdAt }: CardOrder) => {
  const created_at = iso(createdAt);
  return { created_at, original_created_at: created_at };
};

/** Gift cards of shops, paid from the balance. */
export const voucher: Area = (api, world) => {
  // One refusal for unknown products, orders and signs alike.
  const notFound = refuseLower(-9000, 'Not found', 404);
  const retailerOf = (id: string | undefined) => {
    const found = retailers.find((one) => String(one.id) === id);
    if (!found) throw notFound;
    return found;
  };

  api.get('spending-api/spending/simple-products/', ({ headers }) => ({
    results: retailers.map((retailer) => listed(retailer, headers)),
  }));
  api.get('spending-api/spending/products/:id/', ({ params, headers }) => detailed(retailerOf(params.id), headers));
  api.post('spending-api/spending/create-order/', (call) => ({ id: buy(world, call).id }));

  api.get('spending-api/spending/orders/', ({ customer, query, headers }) => {
    // A page or size that is missing, 0 or not a number falls back to 1 or 20. Page 2 then shows
    // rows 20 to 39, counted from 0.
    const [page, size] = [Number(query.page) || 1, Number(query.page_size) || 20];
    // toReversed works on a copy. Reversing in place would turn the kept list around with each
    // request.
    const rows = ordersOf(world, customer)
      .toReversed()
      .map((order) => ({
        id: order.id,
        logo: listed(order.retailer, headers).logo,
        product_name: order.retailer.name,
        amount: order.amount,
        // Percent here, dollars in the order itself.
        commission_amount: order.retailer.commission,
        ...timesOf(order),
      }));
    return new Raw({ results: rows.slice((page - 1) * size, page * size), count: rows.length });
  });
  api.get('spending-api/spending/orders/:id/', ({ customer, params }) => {
    // Searches the customer's own orders only, so the id of somebody else's order is simply not
    // found.
    const order = ordersOf(world, customer).find(({ id }) => String(id) === params.id);
    if (!order) throw notFound;
    const { id, retailer, amount, saving } = order;
    // Pin and code are drawn from a hash of the order's id, so they stay the same on each visit
    // without being stored. The word in front of the id makes the two differ.
    const card = {
      product_id: retailer.id,
      pin: digits(`pin ${id}`, 16),
      code: digits(`code ${id}`, 8),
      amount: amount.toFixed(2),
      commission_amount: saving,
    };
    return { id, reserve_id: 900_000 + id, amount, details: [card], ...timesOf(order) };
  });

  // Answers the logo addresses that listed gives out.
  api.open.get('outside/retailers/:file', ({ params }) => {
    const found = picture('shops', params.file);
    if (!found) throw notFound;
    return found;
  });
};
