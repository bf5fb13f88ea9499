export { InvestCardStyle, promotionColor } from '../card';
export {
  InvestConfirmationCryptoStyle,
  InvestConfirmationFiatStyle,
  InvestConfirmationUsdStyle,
  InvestConfirmStyle,
  InvestStyle,
} from './InvestStyle';
