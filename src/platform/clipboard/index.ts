import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Both fail where a browser forbids it. */
export const clipboard = {
  getText: (): Promise<string> => getStringAsync(),
  setText: async (text: string): Promise<void> => void (await setStringAsync(text)),
};
