export { CompletedRows } from './CompletedRows';
