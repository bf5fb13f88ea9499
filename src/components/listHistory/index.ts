export { ListHistory } from './ListHistory';
