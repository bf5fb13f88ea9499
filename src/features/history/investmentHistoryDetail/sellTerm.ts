import { type TermDeposit, TermDepositOrders } from '../../../api';
import { setToast, tellDone } from '../../../store';
import { Utils } from '../../../utils';
import { change, tellNoAnswer } from '../../orders/change';

const group = 'account_history_detail.invest';
const knownRefusals: unknown[] = ['cannot_split_amount', 'invalid_amount'];

/**
 * Offers dollars of a term to other investors, and tells what became of it. Whether it may have been offered: then it must
 * not be ordered again.
 */
export async function sellTerm(id: TermDeposit['id'], amount: string): Promise<boolean> {
  const outcome = await change(id, 'sell', TermDepositOrders.sell(id, amount));
  if (!outcome) return false;
  if (outcome.result === 'refused') {
    const code = Utils.getErrorResponseCode(outcome.error);
    const message = `${group}.${knownRefusals.includes(code) ? code : 'sell_invest_error'}`;
    setToast({ message });
    return false;
  }
  if (outcome.result === 'unknown') tellNoAnswer(`${group}.no_answer`);
  else tellDone();
  return true;
}
