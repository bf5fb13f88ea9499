export { type CodeOrder, useCodeOrder } from './useCodeOrder';
