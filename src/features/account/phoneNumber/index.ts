export { formatPhone, PhoneNumber } from './PhoneNumber';
