export { ArrivalTime } from './ArrivalTime';
