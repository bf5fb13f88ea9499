import { seal } from '../platform/seal';
import { storage } from '../platform/storage';

const mark = 'sealed:';

/** Device storage whose texts only this installation can read: they hold tokens, balances and tax numbers. */
export const sealedStorage = {
  /** An entry that can't be opened reads as none; one from before entries were sealed reads as it is. */
  async getItem(name: string): Promise<string | null> {
    const text = await storage.getItem(name);
    if (!text?.startsWith(mark)) return text;
    return seal.open(text.slice(mark.length)).catch(() => null);
  },
  async setItem(name: string, text: string): Promise<void> {
    await storage.setItem(name, mark + (await seal.close(text)));
  },
};
