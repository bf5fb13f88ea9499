export { openGuarded, passes } from './guards';
