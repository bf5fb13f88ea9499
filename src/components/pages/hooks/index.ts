export { useLeaving } from './useLeaving';
export { useWhenOpened } from './useWhenOpened';
