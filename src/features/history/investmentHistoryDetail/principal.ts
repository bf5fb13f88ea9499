import type { TermDeposit } from '../../../api';
import { t } from '../../../i18n';
import { INVEST_STATUS } from '../../../tables';
import { Utils } from '../../../utils';

const group = 'account_history_detail.invest';

/** The principal, and what has become of it so far. */
export function principalOf(deposit: TermDeposit): string {
  const { amount, matched_amount, hold_amount, status, payment_type } = deposit;
  const { received_amount, fiat_amount, fiat_currency = '' } = deposit;
  const paid = () => {
    if (payment_type !== 'crypto') return '';
    const wanted = Utils.formatCoins(fiat_amount, fiat_currency, 8);
    if (Number(received_amount) > 0)
      return t(`${group}.received`, {
        amount: `${Utils.formatMoneyByLocale(received_amount, fiat_currency, 8)}/${wanted}`,
      });
    return status === INVEST_STATUS.PICKED ? `(${wanted})` : '';
  };
  return [
    Utils.calculateAmount(amount, matched_amount, status).trim(),
    Number(hold_amount) > 0 && t(`${group}.holding`, { amount: Utils.formatCoins(hold_amount, 'USD') }),
    paid(),
  ]
    .filter(Boolean)
    .join(' ');
}
