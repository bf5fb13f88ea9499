import { type OrderRefusal, reloadBanks } from '../../../api';
import { storeBank } from '../../../features';
import { tText } from '../../../i18n';
import type { ChosenAccount } from '../../../platform/bankLink';
import { setAlert, setToast } from '../../../store';
import { Utils } from '../../../utils';

const blacklisted = -12108;

const tell = (message: string, button: { text: string; onPress?: () => void }, title = '') =>
  setAlert(title, message, [{ ...button, style: 'cancel' }], true, 'fail');

function tellRefusal({ error, message }: OrderRefusal, account: ChosenAccount) {
  if (Utils.getErrorResponseCode(error) === blacklisted) {
    const values = { account_mark: account.mask, bank_name: account.institutionName };
    const text = tText('invest.linked_bank.error_code.plaid_bank_black_list', values);
    tell(text, { text: 'common.button.close', onPress: () => void reloadBanks() });
    return;
  }
  setToast({ message: message === 'common.error' ? 'bank_info.linked_fail' : message });
}

/** Links the account that somebody chose at their bank, and tells them how it went. */
export async function linkBank(account: ChosenAccount) {
  if (!account.id) {
    tell('deposit_fiat.plaid_unable_access_account_id', { text: 'common.button.close' }, 'bank_info.error');
    return;
  }
  const outcome = await storeBank(account);
  if (outcome.result === 'refused') {
    tellRefusal(outcome, account);
    return;
  }
  const isDone = outcome.result === 'done';
  setToast(isDone ? { message: 'bank_info.linked_success', status: 'SUCCESS' } : { message: 'bank_info.no_answer' });
}
