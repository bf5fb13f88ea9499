import { BankServices, type LinkedBank, type OrderOutcome, reloadBanks, sendOrder } from '../../../api';
import type { ChosenAccount } from '../../../platform/bankLink';
import { VERIFY_BANK_STATUS } from '../../../tables';
import { loadBanks } from './banks';

/**
 * Hands a chosen account over to the platform. The first of all banks becomes the default one, and nobody's default is
 * replaced because a list did not load.
 */
export async function storeBank(account: ChosenAccount): Promise<OrderOutcome<LinkedBank>> {
  const known = await loadBanks().catch(() => undefined);
  const outcome = await sendOrder<LinkedBank>(BankServices.link(account));
  const { ID, VerificationStatus } = (outcome.result === 'done' && outcome.answer) || {};
  const isReady = ID !== undefined && VerificationStatus !== VERIFY_BANK_STATUS.ITEM_LOGIN_REQUIRE;
  if (isReady && known?.length === 0) await sendOrder(BankServices.change({ ID, IsDefault: true }));
  void reloadBanks();
  return outcome;
}
