export interface PhoneContact {
  id: string;
  name: string;
  phone: string;
}

export interface Contacts {
  /** Most browsers have no address book. */
  isThere: () => boolean;
  /** Everybody in the phone's address book who has a number, by name. Nothing where their owner chose nobody. */
  all(): Promise<PhoneContact[] | undefined>;
}
