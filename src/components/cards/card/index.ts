export { Card, CardFooter, CardHeader, CardText } from './Card';
export { InvestCardStyle, promotionColor } from './InvestCardStyle';
