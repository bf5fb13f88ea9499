export { OverlapScreen } from './OverlapScreen';
