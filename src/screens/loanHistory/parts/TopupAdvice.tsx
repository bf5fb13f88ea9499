import type { StyleProp, TextStyle } from 'react-native';
import type { TopupInfo } from '../../../api';
import { Text } from '../../../components';
import { type TextKey, t } from '../../../i18n';
import { Utils } from '../../../utils';
import { LoanFormStyle as styles } from './LoanFormStyle';

interface TopupAdviceProps {
  info: TopupInfo;
  symbol: string;
  /** Said when nothing has to be added. */
  otherwise?: TextKey;
  style?: StyleProp<TextStyle>;
}

/** How much would bring the collateral back to where it should be. */
export function TopupAdvice({ info, symbol, otherwise, style }: TopupAdviceProps) {
  const { RecommendCollateral, SecuredCollateralRate } = info;
  if (RecommendCollateral <= 0) return otherwise && <Text value={otherwise} style={[styles.text, style]} />;
  const advice = t('transfer_collateral.recommend_amount', {
    rate: SecuredCollateralRate,
    amount: Utils.formatCollateralAmountDisplay(RecommendCollateral),
    currency: symbol,
  });
  return <Text originalValue={advice} style={[styles.text, styles.warning, style]} />;
}
