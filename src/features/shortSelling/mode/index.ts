export { isTrialOf } from './isTrialOf';
export { ModeSwitch } from './ModeSwitch';
