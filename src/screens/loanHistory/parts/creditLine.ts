import { BorrowServices, type CollateralCreditSummary } from '../../../api';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { setAlert } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';
import { askApp } from './ask';
import { useAutoTopup } from './useAutoTopup';

/** The switch that has the credit line topped up by itself. */
export const useLineTopup = (summary: CollateralCreditSummary) =>
  useAutoTopup({
    record: summary,
    ask: askApp,
    question: (isOn) =>
      t(`crypto_credit_line.${isOn ? 'disable' : 'enable'}_auto_topup_question`, {
        liquidateRate: summary.LiquidateRate,
        autoTopUpRate: summary.AutoTopUpRate,
      }),
    order: BorrowServices.setLineAutoTopup,
  });

/** Opens the way of more coins to the credit line. */
export const topUpLine = (coin?: string) => navigate(Route.CRYPTO_TRANSFER, { coin, topUp: true });

/** Opens the way back for coins that the credit line can do without, when there are any. */
export function recallFromLine({ CreditRate, RecallRate }: CollateralCreditSummary, coin?: string) {
  if (CreditRate > RecallRate) return navigate(Route.CRYPTO_TRANSFER, { coin, topUp: false });
  const warning = t('account_history_detail.loan.recall_excess_warning', {
    recallRate: RecallRate,
    creditRate: CreditRate,
  });
  setAlert('', warning, [{ text: 'common.button.ok' }]);
}
