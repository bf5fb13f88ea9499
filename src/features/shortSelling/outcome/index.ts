export { openShorts, tellLostShort, tellShortRefusal } from './outcome';
