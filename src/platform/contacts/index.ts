import type { Contacts } from './types';

export type * from './types';

interface BrowserContact {
  name?: string[];
  tel?: string[];
}
type Picker = { select(fields: string[], options: { multiple: boolean }): Promise<BrowserContact[]> };

const picker = () => (navigator as Navigator & { contacts?: Picker }).contacts;

export const contacts: Contacts = {
  isThere: () => picker() !== undefined,
  // Some browsers on phones let the person choose who is shown.
  async all() {
    const chosen = await picker()?.select(['name', 'tel'], { multiple: true });
    if (!chosen?.length) return undefined;
    return chosen
      .map(({ name, tel }, index) => ({ id: String(index), name: name?.[0] ?? '', phone: tel?.[0] ?? '' }))
      .filter(({ phone }) => phone);
  },
};
