import { getItemAsync, setItemAsync } from 'expo-secure-store';
import type { Keychain } from './types';

export const keychain: Keychain = {
  get: (name) => getItemAsync(name),
  set: (name, secret) => setItemAsync(name, secret),
};
