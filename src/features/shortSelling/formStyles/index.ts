export { ShortFormStyles } from './ShortFormStyles';
