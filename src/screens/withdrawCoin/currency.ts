import { CRYPTO_TYPE, type StablecoinCurrency, type WithdrawCurrency, type WithdrawNetwork } from '../../api';
import type { FormName } from '../../store';
import { Utils } from '../../utils';

export interface WithdrawCoinValues {
  address: string;
  /** The chosen way out; none for a coin that has only one. */
  network?: WithdrawNetwork;
  bep2Memo?: string;
  /** Coins; dollars where those are paid out. */
  amount: string;
}

/** The confirmation reads it as well. */
export const WITHDRAW_CRYPTO_FORM: FormName<WithdrawCoinValues> = 'WITHDRAW_CRYPTO_FORM';

export const isStablecoin = (currency: WithdrawCurrency): currency is StablecoinCurrency =>
  currency.Type === CRYPTO_TYPE.STABLECOIN;

/** Dollars have cents, coins eight decimals. */
export const decimalsOf = (currency: WithdrawCurrency) => (isStablecoin(currency) ? 2 : 8);

/** Whether coins without a memo would be lost on the way. */
export const needsMemo = (currency: WithdrawCurrency, network: WithdrawNetwork | undefined): boolean =>
  Boolean(network?.MemoRegex) || (!isStablecoin(currency) && currency.Collateral?.AddressTagEnabled === true);

/** An amount in whole 10^-8 of the currency, with its name. */
export const withSymbol = (units: number | undefined, { Symbol: symbol }: WithdrawCurrency) =>
  Utils.formatCoins(Utils.collateralAmount(units ?? Number.NaN), symbol, 8);
