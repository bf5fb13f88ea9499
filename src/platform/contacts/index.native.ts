import { Contact, ContactField } from 'expo-contacts';
import type { Contacts } from './types';

export type * from './types';

export const contacts: Contacts = {
  isThere: () => true,
  async all() {
    const people = await Contact.getAllDetails([ContactField.FULL_NAME, ContactField.PHONES]);
    return people
      .map(({ id, fullName, phones }) => ({ id, name: fullName ?? '', phone: phones?.[0]?.number ?? '' }))
      .filter(({ phone }) => phone)
      .sort((one, other) => one.name.localeCompare(other.name));
  },
};
