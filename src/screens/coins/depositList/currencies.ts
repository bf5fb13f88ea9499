import type { CryptoDepositParams, ExchangeCurrency } from '../../../api';

const isOpen = ({ AllowDeposit, fiat }: ExchangeCurrency) => AllowDeposit ?? !fiat;
const symbolOf = (currency: ExchangeCurrency) => currency.Symbol || currency.value;

/** What can be deposited: each coin once, by its ticker. */
export function depositable(currencies: ExchangeCurrency[]): ExchangeCurrency[] {
  const open = currencies.filter(isOpen);
  return open
    .filter((one, index) => open.findIndex(({ value }) => value === one.value) === index)
    .sort((one, other) => (symbolOf(one) < symbolOf(other) ? -1 : Number(symbolOf(one) > symbolOf(other))));
}

/** What the deposit of a coin begins with. One without networks of its own is listed once for each of them. */
export function depositParams(currency: ExchangeCurrency, all: ExchangeCurrency[]): CryptoDepositParams {
  const { ID, label, Display, DepositMinAmount, Chains, IsBorrow, collateral, value } = currency;
  return {
    detail: { ID, Name: label, Display, DepositMinAmount, Symbol: symbolOf(currency), Chains: Chains ?? [], IsBorrow },
    collateral,
    groupCurrency: Chains ?? all.filter((one) => one.value === value && isOpen(one)),
  };
}
