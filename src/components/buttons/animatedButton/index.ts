export { AnimatedButton } from './AnimatedButton';
