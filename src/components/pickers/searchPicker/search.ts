import { find } from '../select/options';

// biome-ignore lint/suspicious/noExplicitAny: each caller knows its own options
export type SearchOption = any;

export interface Readers {
  getValueOption?: (option: SearchOption) => string | null | undefined;
  getLabelOption?: (option: SearchOption) => string | null | undefined;
}

/** The options whose value or label has the text somewhere in it; none for an empty text. */
export function search(options: readonly SearchOption[], text: string | undefined, readers: Readers): SearchOption[] {
  const { getValueOption = (option) => option?.value, getLabelOption = (option) => option?.label } = readers;
  return text?.trim() ? find(options, text, (option) => [getValueOption(option), getLabelOption(option)]) : [];
}

const popular = ['BTC', 'BNB', 'ETH', 'TOMO', 'XTZ'];

/** The coins that people look for most, as far as the options have them. */
export const popularOf = (options: readonly SearchOption[]): SearchOption[] =>
  popular.map((symbol) => options.find((option) => option?.Symbol === symbol)).filter(Boolean);
