/*
 * Hands calls straight to AsyncStorage. Both exports are one object, so a key written through
 * either is seen by both.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Storage } from './types';

export const storage: Storage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: (key) => AsyncStorage.removeItem(key),
};
/** A phone has no tabs. */
export const tabStorage = storage;
