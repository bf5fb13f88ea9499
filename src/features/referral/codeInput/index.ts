export { countShare, ReferralCodeInput } from './ReferralCodeInput';
