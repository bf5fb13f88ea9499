export { checkOutgoing } from './checkOutgoing';
