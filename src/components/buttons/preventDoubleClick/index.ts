export { useSinglePress, withPreventDoubleClick } from './withPreventDoubleClick';
