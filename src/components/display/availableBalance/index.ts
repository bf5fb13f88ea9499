export { AvailableBalance } from './AvailableBalance';
