import type { Contacts } from './types';

export type * from './types';

interface BrowserContact {
  name?: string[];
  tel?: string[];
}
type Picker = { select(fields: string[], options: { multiple: boolean }): Promise<BrowserContact[]> };

export const contacts: Contacts = {
  // Some browsers on phones let the person choose who is shown; the others have no address book.
  async all() {
    const { contacts: picker } = navigator as Navigator & { contacts?: Picker };
    const chosen = (await picker?.select(['name', 'tel'], { multiple: true })) ?? [];
    return chosen
      .map(({ name, tel }, index) => ({ id: String(index), name: name?.[0] ?? '', phone: tel?.[0] ?? '' }))
      .filter(({ phone }) => phone);
  },
};
