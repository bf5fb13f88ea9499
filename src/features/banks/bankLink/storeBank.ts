import { BankServices, type LinkedBank, type OrderOutcome, sendOrder } from '../../../api';
import type { ChosenAccount } from '../../../platform/bankLink';
import { VERIFY_BANK_STATUS } from '../../../tables';

/**
 * Hands a chosen account over to the platform. `known` are the banks of the customer as far as they could be loaded: the
 * first of all becomes the default one, and nobody's default is replaced because a list did not load.
 */
export async function storeBank(
  account: ChosenAccount,
  known: LinkedBank[] | undefined,
): Promise<OrderOutcome<LinkedBank>> {
  const outcome = await sendOrder<LinkedBank>(BankServices.link(account));
  if (outcome.result !== 'done') return outcome;
  const { ID, VerificationStatus } = outcome.answer ?? {};
  const isReady = ID !== undefined && VerificationStatus !== VERIFY_BANK_STATUS.ITEM_LOGIN_REQUIRE;
  if (isReady && known?.length === 0) await sendOrder(BankServices.change({ ID, IsDefault: true }));
  return outcome;
}
