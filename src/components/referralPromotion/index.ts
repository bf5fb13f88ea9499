export { ReferralPromotion } from './ReferralPromotion';
