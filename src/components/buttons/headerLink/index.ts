export { HeaderLink } from './HeaderLink';
