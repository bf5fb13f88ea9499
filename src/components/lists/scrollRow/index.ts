export { ScrollRow } from './ScrollRow';
