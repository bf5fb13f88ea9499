export { DoneRow, DoneText, OrderDone } from './OrderDone';
