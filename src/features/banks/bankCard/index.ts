export { BankCard, heightBankCard } from './BankCard';
export { BankFace } from './BankFace';
export { BankRow } from './BankRow';
export { BankSection, BankSectionStyle } from './BankSection';
export { BankStatus } from './BankStatus';
export type { BankCardProps, CardBank } from './types';
