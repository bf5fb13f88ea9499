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

/** The options of which a name, a symbol, the identity or the label holds the query. */
export function search<Option>(options: Option[], query: string | undefined, readers: OptionReaders): Option[] {
  const wanted = query?.trim().toLocaleLowerCase();
  if (!wanted) return options;
  return options.filter((option) =>
    [
      fieldOf(option, 'Name'),
      fieldOf(option, 'Symbol'),
      readers.getValueOption?.(option),
      readers.getLabelOption ? readers.getLabelOption(option) : fieldOf(option, 'label'),
    ].some((text) => typeof text === 'string' && text.toLocaleLowerCase().includes(wanted)),
  );
}

/** Whether an option is the current choice, or one of them. */
export function isChosen(option: PickerOption, current: unknown, multi: boolean, readers: OptionReaders): boolean {
  if (current === undefined || current === null || current === '') return false;
  const identity = (one: PickerOption) =>
    readers.getValueOption ? readers.getValueOption(one) : (fieldOf(one, 'value') ?? one);
  if (multi && Array.isArray(current)) return current.some((one) => identity(one) === identity(option));
  return identity(option) === identity(current);
}
