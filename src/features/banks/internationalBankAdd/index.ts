export { InternationalBankAdd } from './InternationalBankAdd';
