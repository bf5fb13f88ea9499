export { Link, LinkStyle } from './Link';
