export { useLeaving } from './useLeaving';
export { useReturn } from './useReturn';
export { useWhenOpened } from './useWhenOpened';
