export { UnlessLocked } from './UnlessLocked';
export { useIsOpen } from './useIsOpen';
