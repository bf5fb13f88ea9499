export { WalletAddressInput } from './WalletAddressInput';
