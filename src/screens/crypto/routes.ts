import { late } from '../../components/pages/screen';

export const routes = { CRYPTO: late(() => import('./CryptoScreen'), 'CryptoScreen') };
