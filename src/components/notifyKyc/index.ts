export { NotifyKyc } from './NotifyKyc';
