import BigNumber from 'bignumber.js';
import type { WithdrawCurrency, WithdrawNetwork } from '../../../api';
import type { TextKey } from '../../../i18n';
import { Utils, Validators } from '../../../utils';
import { decimalsOf } from '../currency';

/** The server's pattern. One that this engine can't read counts as none: the server looks as well. */
function matches(pattern: string | null | undefined, text: string): boolean {
  try {
    return !pattern || new RegExp(pattern).test(text);
  } catch {
    return true;
  }
}

export function checkAddress(address: string, network: WithdrawNetwork | undefined): TextKey | undefined {
  const { required, isBTCAddress, validWalletAddress } = Validators;
  const fault = required(address) ?? isBTCAddress(address) ?? validWalletAddress(address);
  return fault ?? (matches(network?.AddressRegex, address) ? undefined : 'validator.wallet_address');
}

export function checkMemo(memo: string, network: WithdrawNetwork | undefined): TextKey | undefined {
  const fault = Validators.required(memo) ?? Validators.validMemoAddress(memo);
  return fault ?? (matches(network?.MemoRegex, memo) ? undefined : 'validator.invalid_memo');
}

/** The fee is part of the amount: it has to be there only once. */
export function checkAmount(
  amount: string,
  currency: WithdrawCurrency,
  network: WithdrawNetwork | undefined,
): TextKey | undefined {
  const units = new BigNumber(amount || 0).times(1e8);
  if (!units.gt(0)) return 'validator.required';
  if (units.lt(network?.MinWithdrawAmount ?? 0)) return 'validator.too_small_amount';
  if (!units.mod(network?.WithdrawIntegerMultiple || 1).isZero()) return 'validator.withdraw_integer_multiple';
  return units.lte(currency.Balance ?? 0) ? undefined : 'validator.over_max_balance';
}

/** What the messages above name. */
export const amountValues = (currency: WithdrawCurrency, network: WithdrawNetwork | undefined) => ({
  min: Utils.formatCollateralAmountDisplay(network?.MinWithdrawAmount ?? 0, 8),
  integer_multiple: Utils.formatCollateralAmountDisplay(network?.WithdrawIntegerMultiple || 1, decimalsOf(currency)),
});

/** The networks that would be cheaper and faster than the chosen one, by name. */
export function cheaperNetworks(networks: readonly WithdrawNetwork[], chosen: WithdrawNetwork | undefined): string {
  const cheap = networks.filter(({ IsCheapTransferFee }) => IsCheapTransferFee);
  const isCheap = cheap.some(({ Network }) => Network === chosen?.Network);
  return chosen && !isCheap ? cheap.map(({ Name }) => Name).join(', ') : '';
}
