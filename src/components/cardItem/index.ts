export { CardItem } from './CardItem';
