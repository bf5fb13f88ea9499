import { late, stack } from '../../components/pages/screen';

export const routes = {
  CRYPTO_SWAP_GROUP: stack({
    CRYPTO_SWAP: late(() => import('./CryptoSwap'), 'CryptoSwap'),
    CRYPTO_SWAP_HISTORY: late(() => import('./CryptoSwapHistory'), 'CryptoSwapHistory'),
  }),
};
