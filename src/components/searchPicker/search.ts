// biome-ignore lint/suspicious/noExplicitAny: each caller knows its own options
export type SearchOption = any;

export interface Readers {
  getValueOption?: (option: SearchOption) => string | null | undefined;
  getLabelOption?: (option: SearchOption) => string | null | undefined;
}

const lower = (text: unknown) => String(text ?? '').toLocaleLowerCase();

/** The options whose value or label has the text somewhere in it. */
export function search(options: readonly SearchOption[], text: string | undefined, readers: Readers): SearchOption[] {
  const { getValueOption = (option) => option?.value, getLabelOption = (option) => option?.label } = readers;
  const wanted = lower(text).trim();
  if (!wanted) return [];
  return options.filter((option) =>
    [getValueOption(option), getLabelOption(option)].some((one) => lower(one).includes(wanted)),
  );
}

const popular = ['BTC', 'BNB', 'ETH', 'TOMO', 'XTZ'];

/** The coins that people look for most, as far as the options have them. */
export const popularOf = (options: readonly SearchOption[]): SearchOption[] =>
  popular.map((symbol) => options.find((option) => option?.Symbol === symbol)).filter(Boolean);
