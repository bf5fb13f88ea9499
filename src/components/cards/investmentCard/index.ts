export { InvestmentCard, ItemAmount, ItemNormal } from './InvestmentCard';
export { InvestmentCardStyle } from './InvestmentCardStyle';
