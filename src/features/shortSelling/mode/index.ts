export { DemoBadge } from './DemoBadge';
export { isTrialOf } from './isTrialOf';
export { ModeSwitch } from './ModeSwitch';
