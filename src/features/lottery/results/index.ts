export { GroupResult } from './GroupResult';
export { ItemResult } from './ItemResult';
export { rangeRewards } from './rangeRewards';
