import BigNumber from 'bignumber.js';
import { useRef, useState } from 'react';
import { WithdrawServices } from '../../../api';
import type { TextKey } from '../../../i18n';
import { readCached, store, updateReduxAction } from '../../../store';
import { WFReduxTypes } from '../../../tables';
import { validateAmount } from './amount';
import { feeOf } from './order';
import { checkPrimeTrust, type Profile, questionOf, type WithdrawFiatValues } from './values';

/** The custodian is asked for its fee as long as it holds enough. */
const isFromCustodian = (values: WithdrawFiatValues, profile: Profile) =>
  checkPrimeTrust(values, profile) &&
  new BigNumber(values.Amount || 0).times(100).lte(readCached('profileInterest')?.BrenmoorBalance ?? 0);

/** Asks the platform what an amount comes to, and holds it against the rules. Only the newest check counts. */
export function useAmountCheck(profile: Profile) {
  const latest = useRef(0);
  const [error, setError] = useState<TextKey>();

  const forget = () => {
    latest.current += 1;
    setError(undefined);
  };

  /** Dollars that would leave with the fee, or nothing when the amount won't do. Rejects when nobody answers. */
  async function check(values: WithdrawFiatValues): Promise<BigNumber | undefined> {
    latest.current += 1;
    const mine = latest.current;
    const amount = new BigNumber(values.Amount || 0);
    const [quote, cents] = await Promise.all([
      WithdrawServices.getQuote(questionOf(values, profile)),
      isFromCustodian(values, profile) ? WithdrawServices.getCustodianFee(amount.times(100).toNumber()) : undefined,
    ]);
    if (mine !== latest.current) return undefined;
    store.dispatch(updateReduxAction(WFReduxTypes.sellAmount, quote));
    store.dispatch(updateReduxAction(WFReduxTypes.feePT, cents));
    const fee = feeOf(quote, cents);
    const { availableWithdraw } = store.getState().account;
    const broken = validateAmount(values, { availableWithdraw, fee, limit: quote.limit });
    setError(broken);
    return broken ? undefined : amount.plus(fee);
  }

  return { error, check, forget };
}
