import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts kept on this phone, or in this browser. Not a place for secrets. */
export const storage = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};
