/**
 * Builds the flat lists of groups and built-in categories from one nested table while the module
 * loads. Each group also gets a category with its own name and code, so that money can be filed
 * under the group as a whole. Codes such as "others" and "transfer" occur in both directions,
 * which is why a lookup by code needs the direction too.
 */
export type Direction = 'expense' | 'income';

export interface Group {
  id: number;
  name: string;
  code: string;
  direction: Direction;
  category_id: number;
}
export interface Category {
  id: number;
  name: string;
  code: string;
  direction: Direction;
  description: string;
  group: number;
  /** Of one that a customer made. */
  user_id?: number;
}

type Named = [name: string, code: string];

/** What the platform knows by itself, by group. */
const known: Record<Direction, [group: Named, categories: Named[]][]> = {
  expense: [
    [
      ['Food & drinks', 'food_drinks'],
      [
        ['Supermarkets', 'supermarkets'],
        ['Cafés & restaurants', 'food_beverage_store'],
      ],
    ],
    [
      ['Home & services', 'service'],
      [
        ['Rent & bills', 'payment'],
        ['Phone & internet', 'digital'],
        ['Taxes', 'tax'],
        ['Bank fees', 'bank_fee'],
      ],
    ],
    [
      ['Shopping', 'shops'],
      [
        ['Clothing & accessories', 'clothing_accessories'],
        ['Computers & electronics', 'computers_electronics'],
        ['Everything else', 'shops_others'],
      ],
    ],
    [['Travel', 'travel'], [['Car & fuel', 'automotive']]],
    [['Healthcare', 'healthcare'], []],
    [['Recreation', 'recreation'], []],
    [['Education', 'education'], []],
    [['Transfers', 'transfer'], [['Cash', 'cash_advance']]],
    [['Uncategorized', 'others'], []],
  ],
  income: [
    [
      ['Income', 'income'],
      [
        ['Salary', 'salary'],
        ['Bonus', 'bonus'],
        ['Side job', 'slide_job'],
      ],
    ],
    [['Interest', 'interest'], []],
    [['Investments', 'investment'], []],
    [['Transfers', 'transfer'], []],
    [['Uncategorized', 'others'], []],
  ],
};

export const groups: Group[] = [];
/**
 * Shared by all customers: the book copies the array when it adds their own categories, but not
 * the objects in it.
 */
export const systemCategories: Category[] = [];

for (const direction of ['expense', 'income'] as const) {
  for (const [[name, code], inside] of known[direction]) {
    // Numbers run on across directions: expenses take 1 to 9, so the first income group is 10.
    const group = groups.length + 1;
    const add = ([title, short]: Named) => {
      // The id follows from the place in the table: Food & drinks is 100, Supermarkets 101.
      // Movements and budgets refer to these ids, so an entry put in the middle shifts the meaning
      // of later ones.
      const id = 100 + systemCategories.length;
      systemCategories.push({ id, name: title, code: short, direction, description: title, group });
      return id;
    };
    // add() runs while this object is built, so the group's own category comes before those inside
    // it.
    groups.push({ id: group, name, code, direction, category_id: add([name, code]) });
    inside.forEach(add);
  }
}

/** A category of the platform's own by its short name. */
export const categoryByCode = (code: string, direction: Direction = 'expense') =>
  systemCategories.find((one) => one.code === code && one.direction === direction) as Category;
