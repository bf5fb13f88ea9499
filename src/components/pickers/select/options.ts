/** What a list offers: any record. Whoever gives it says how to read it. */
export type PickerOption = unknown;

type Fields = Partial<Record<string, unknown>>;
/** A field of an option, when it is a record that has one. */
export const fieldOf = (option: PickerOption, name: string): unknown =>
  typeof option === 'object' && option !== null ? (option as Fields)[name] : undefined;

export interface OptionReaders {
  getLabelOption?(option: PickerOption): unknown;
  getValueOption?(option: PickerOption): unknown;
}

export const labelOf = (option: PickerOption, { getLabelOption }: OptionReaders): string => {
  if (option === undefined || option === null || option === '') return '';
  return String((getLabelOption ? getLabelOption(option) : fieldOf(option, 'label')) ?? '');
};

/**
 * For a group of radio buttons that goes with the first choice: in a browser the arrow keys lead through it, and choose
 * nothing yet.
 */
export const closesByChoice = { dataSet: { closes: true } } as object;

/** The options of which one of the texts has the query somewhere in it, in any case; all of them for an empty one. */
export function find<Option>(
  options: readonly Option[],
  query: string | undefined,
  textsOf: (option: Option) => unknown[],
): Option[] {
  const wanted = query?.trim().toLocaleLowerCase() ?? '';
  const holds = (text: unknown) => typeof text === 'string' && text.toLocaleLowerCase().includes(wanted);
  return options.filter((option) => !wanted || textsOf(option).some(holds));
}

/** What an option can be found by in a list to choose from. */
export const searched = (option: PickerOption, { getLabelOption, getValueOption }: OptionReaders): unknown[] => [
  fieldOf(option, 'Name'),
  fieldOf(option, 'Symbol'),
  getValueOption?.(option),
  getLabelOption ? getLabelOption(option) : fieldOf(option, 'label'),
];

/** Whether an option is the current choice, or one of them. */
export function isChosen(option: PickerOption, current: unknown, multi: boolean, readers: OptionReaders): boolean {
  if (current === undefined || current === null || current === '') return false;
  const identity = (one: PickerOption) =>
    readers.getValueOption ? readers.getValueOption(one) : (fieldOf(one, 'value') ?? one);
  if (multi && Array.isArray(current)) return current.some((one) => identity(one) === identity(option));
  return identity(option) === identity(current);
}
