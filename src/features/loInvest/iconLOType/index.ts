export { IconLOType, LoanTypeIcon } from './IconLOType';
