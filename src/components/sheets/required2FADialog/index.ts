export { Required2FADialog } from './Required2FADialog';
