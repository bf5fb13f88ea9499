/**
 * Holds the fixed two-level list of forum topics and finds a sub-category by its number. Threads
 * store only that number, so changing one here would cut existing threads off from their topic.
 */
interface SubCategory {
  id: number;
  name: string;
  description: string;
}

/** What people talk about. */
export const categories: { id: number; name: string; of: SubCategory[] }[] = [
  {
    id: 1,
    name: 'Saving and earning',
    of: [
      { id: 11, name: 'Interest and terms', description: 'Which term for which money, and what it brings.' },
      { id: 12, name: 'Savings goals', description: 'What we save for, and how we stay at it.' },
      { id: 13, name: 'Lending to others', description: 'Loans of originators: which ones, how many, how long.' },
    ],
  },
  {
    id: 2,
    name: 'Borrowing and coins',
    of: [
      { id: 21, name: 'Loans against coins', description: 'Limits, collateral, and how to sleep well with both.' },
      { id: 22, name: 'Coins and swaps', description: 'Buying, swapping and keeping coins.' },
    ],
  },
  {
    id: 3,
    name: 'Life with Tarvelle',
    of: [
      { id: 31, name: 'First steps', description: 'Just arrived? Ask anything: everybody began here.' },
      { id: 32, name: 'Cards and transfers', description: 'Paying, sending and getting money.' },
      { id: 33, name: 'Wishes and ideas', description: 'What you miss, and what you would do differently.' },
    ],
  },
];

/**
 * The search goes by number alone, so a number may occur only once across all parents. 22 gives
 * the entry "Coins and swaps" with parent 2; an unknown number, or a draft's missing one, gives
 * undefined. The result is a copy, so adding the parent leaves the list as it is.
 */
export const subCategoryOf = (id: number | undefined) => {
  const parent = categories.find(({ of }) => of.some((one) => one.id === id));
  const found = parent?.of.find((one) => one.id === id);
  return found && { ...found, parent: parent?.id };
};
