export { BankCard, heightBankCard } from './BankCard';
export { BankRow } from './BankRow';
export type { BankCardProps, CardBank } from './types';
