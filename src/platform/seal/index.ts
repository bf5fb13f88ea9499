import { browserSeal, hasBrowserSeal } from './browserSeal';
import type { Seal } from './types';

const other = async () => (await import('./keychainSeal')).keychainSeal;

export const seal: Seal = hasBrowserSeal()
  ? browserSeal
  : { close: async (text) => (await other()).close(text), open: async (closed) => (await other()).open(closed) };
