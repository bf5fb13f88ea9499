/** Days are texts, "YYYY-MM-DD": they belong to no time zone. */
export interface DayPickerProps {
  /** Empty until one is chosen. */
  day: string;
  /** Where the picker opens. While no day is chosen, this one can be chosen like any other. */
  opensAt: string;
  earliest?: string;
  latest?: string;
  onPick: (day: string) => void;
  /** The picker was left; after a pick as well. */
  onClose: () => void;
}

export interface DayInputProps extends Omit<DayPickerProps, 'onClose'> {
  label?: string;
  /** The id of the text that tells what is wrong with the day. */
  note?: string;
  disabled?: boolean;
  /** A day was typed that can't be taken, for this reason. An empty one: nothing is wrong any more. */
  onRefuse: (reason: string) => void;
  /** Where the picker is a view of its own: show it. */
  onOpen: () => void;
}
