export { phoneSeal as seal } from './phoneSeal';
