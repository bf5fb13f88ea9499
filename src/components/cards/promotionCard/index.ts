export { type CountedPromotion, PromotionCard } from './PromotionCard';
