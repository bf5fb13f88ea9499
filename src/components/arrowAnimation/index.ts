export { ArrowAnimation } from './ArrowAnimation';
