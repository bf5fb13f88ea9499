export { Card, CardFooter, CardHeader, CardText } from './Card';
export { InvestCardStyle } from './InvestCardStyle';
