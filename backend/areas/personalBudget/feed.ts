/*
 * Makes up the payments of a bank account one day at a time and stores none of them. The random
 * numbers start from the account and the day, so the same arguments give the same payments again,
 * and days can be fetched in separate stretches or out of order. A caller walks the days with
 * eachDay and asks paymentsOn for each.
 */
import { type Category, categoryByCode, type Direction } from './categories.ts';
import { addDays, type Day } from './days.ts';

/** What a bank tells of a movement of its customer. */
export interface Payment {
  amount: string;
  direction: Direction;
  category: Category;
  note: string;
  transaction_at: string;
  location_name?: string;
  address?: string;
  city?: string;
  region?: string;
  country?: string;
}

/**
 * `from` and `to` bound the amount. A shop without a street yields payments without a place.
 */
type Shop = [note: string, code: string, from: number, to: number, street?: string];
const shops: Shop[] = [
  ['Harborside Market', 'supermarkets', 12, 96, '210 Quay Street'],
  ['Green Basket', 'supermarkets', 8, 64, '14 Alder Avenue'],
  ['The Early Kettle', 'food_beverage_store', 3.4, 14, '9 Lantern Lane'],
  ['Noodle Corner', 'food_beverage_store', 11, 38, '77 Pier Road'],
  ['Northline Fuel', 'automotive', 24, 71, '1200 Ridge Highway'],
  ['Thread & Button', 'clothing_accessories', 18, 140],
  ['Bright Circuit', 'computers_electronics', 15, 90],
  ['Maple Pharmacy', 'healthcare', 6, 48, '3 Orchard Square'],
  ['Lumen Cinema', 'recreation', 9, 32, '45 Beacon Street'],
  ['CARD PURCHASE 4471 STALL 12', 'others', 4, 29],
  ['MKTPLACE PMT 0093', 'others', 7, 85],
];

/** What comes each month on its day: the same sum every time. */
const monthly: [date: string, note: string, code: string, amount: string, direction?: Direction][] = [
  ['01', 'Bayview Apartments', 'payment', '1480.00'],
  ['05', 'Tidewater Mobile', 'digital', '46.50'],
  ['12', 'City Power & Water', 'payment', '118.35'],
  ['01', 'Marlin Logistics payroll', 'salary', '2650.40', 'income'],
  ['15', 'Marlin Logistics payroll', 'salary', '2650.40', 'income'],
];

/** Numbers from 0 to 1 that are always the same for one name. */
function dice(name: string) {
  let state = 2_166_136_261;
  for (const letter of name) state = Math.imul(state ^ letter.charCodeAt(0), 16_777_619);
  return () => {
    // Each call moves the state on, so one more roll, or another order of rolls, changes what
    // follows that day. The sum can exceed 32 bits; the next ^ cuts it back.
    state = Math.imul(state ^ (state >>> 15), 2_246_822_507) + 0x9e3779b9;
    const mixed = Math.imul(state ^ (state >>> 13), 3_266_489_909);
    // >>> 0 makes the number unsigned, so the result can be 0 but stays below 1. The pick from
    // `shops` relies on that to stay within the list.
    return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
  };
}

/** All that happened on one day in an account. `busy` is how many payments a day sees at most. */
export function paymentsOn(account: string, day: Day, busy: number, isMain: boolean): Payment[] {
  const roll = dice(`${account} ${day}`);
  const found: Payment[] = [];
  for (const [date, note, code, amount, direction = 'expense'] of isMain ? monthly : []) {
    // Compared as two-digit text. A date after the 28th would be left out in months that lack it.
    if (day.slice(8) !== date) continue;
    found.push({
      amount,
      direction,
      category: categoryByCode(code, direction),
      note,
      transaction_at: `${day}T08:00:00`,
    });
  }
  if (!isMain && day.endsWith('-20')) {
    const category = categoryByCode('interest', 'income');
    found.push({ amount: '11.27', direction: 'income', category, note: 'Interest', transaction_at: `${day}T06:00:00` });
  }
  // With `busy` 4, a roll of 0.6 gives 2 payments and one of 0.1 gives none.
  const count = Math.round(roll() * busy);
  for (let at = 0; at < count; at += 1) {
    const [note, code, from, to, address] = shops[Math.floor(roll() * shops.length)] as Shop;
    // Squaring favours small sums: a roll of 0.5 between 12 and 96 gives 33.00, not 54.00.
    const amount = (from + roll() ** 2 * (to - from)).toFixed(2);
    // Spreads the payments over the day in rising order: four fall in the hours 9, 11, 14 and 17,
    // and no hour is later than 19.
    const hour = String(9 + Math.floor((at * 11) / Math.max(count, 1))).padStart(2, '0');
    const place = address && { location_name: note, address, city: 'San Diego', region: 'CA', country: 'US' };
    found.push({
      amount,
      direction: 'expense',
      category: categoryByCode(code),
      note,
      transaction_at: `${day}T${hour}:${String(Math.floor(roll() * 60)).padStart(2, '0')}:00`,
      ...place,
    });
  }
  return found;
}

export function* eachDay(from: Day, to: Day) {
  // Text compares like dates here because the days have a fixed width. Both ends are included, and
  // nothing comes if `from` is after `to`.
  for (let day = from; day <= to; day = addDays(day, 1)) yield day;
}
