export { PromotionBanner } from './PromotionBanner';
export { PromotionItem } from './PromotionItem';
export type { Promotion } from './promotion';
