export { CreditLineTiles } from './CreditLineTiles';
export { FigureTiles } from './FigureTiles';
