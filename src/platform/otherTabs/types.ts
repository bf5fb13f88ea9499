/** A browser can have the application open in several tabs: they share what is stored, and nothing else. */
export interface OtherTabs {
  /** Calls back when another tab has written this entry. */
  onWritten(key: string, listener: () => void): void;
  /** Loads this tab again. */
  startAnew(): void;
}
