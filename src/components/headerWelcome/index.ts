export { HeaderWelcome } from './HeaderWelcome';
