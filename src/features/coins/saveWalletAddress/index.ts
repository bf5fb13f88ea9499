export { SaveWalletAddress } from './SaveWalletAddress';
