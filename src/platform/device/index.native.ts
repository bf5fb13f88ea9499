import { brand, modelName } from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from './types';

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  model: async () => modelName ?? 'unknown',
  brand: async () => brand ?? 'unknown',
};
