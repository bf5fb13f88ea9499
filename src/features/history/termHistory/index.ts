export type { TermRowProps } from './Row';
export { TermHistory } from './TermHistory';
