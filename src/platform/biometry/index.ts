import { settings } from '../../settings';
import type { Biometry } from './types';

// A browser tells no page whose finger it was. Developers get a question in its place, to walk the same way.
const isPlayed = settings.ENV_TYPE === 'development';

export const biometry: Biometry = {
  kind: async () => (isPlayed ? 'Fingerprint' : undefined),
  confirm: async (reason) => isPlayed && globalThis.confirm(reason),
};
