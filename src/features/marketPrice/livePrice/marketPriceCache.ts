import { storage } from '../../../platform/storage';

/** The last price of each symbol ("BTCUSDT"), kept on the device. */
export const MarketPriceCache = {
  read: async (symbol: string): Promise<number | undefined> => {
    const text = await storage.getItem(symbol).catch(() => null);
    return Number(text) || undefined;
  },
  write: (symbol: string, price: number) => {
    storage.setItem(symbol, JSON.stringify(price)).catch(() => undefined);
  },
};
