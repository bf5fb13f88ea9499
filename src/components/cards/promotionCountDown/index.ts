export { PromotionCountDown } from './PromotionCountDown';
export { daysBetween } from './period';
export { Units } from './Units';
export { useNowUntil } from './useNowUntil';
