export { BankCard, heightBankCard } from './BankCard';
export { BankRow } from './BankRow';
export { BankStatus } from './BankStatus';
export type { BankCardProps, CardBank } from './types';
