export { mayLeave } from './mayLeave';
