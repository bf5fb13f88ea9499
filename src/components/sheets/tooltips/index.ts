export { Tooltips, type TooltipsProps } from './Tooltips';
