import { FIAT_RATE } from './amounts';

/** The name of the invest form. */
export const INVEST_FORM = 'INVEST_FORM';

const least = 50;
/** The least term deposit by currency. */
export const MIN_INVEST_AMOUNT = {
  USD: least * FIAT_RATE.USD,
  VND: least * FIAT_RATE.VND,
  HKD: least * FIAT_RATE.HKD,
  CNY: least * FIAT_RATE.CNY,
} as const;

/** The `type` of the choice without a term, which stands among the terms. */
export const TERM_DEPOSIT = 'TERM_DEPOSIT';

/** How a deposit chain is called; one that is missing here is shown by its own name. */
export const CHAIN_TYPE: Partial<Record<string, string>> = {
  deposit_erc20: 'ERC20',
  deposit_trc20: 'TRC20',
  deposit_corvanel: 'Corvanel',
};

export const PROMOTION_TYPE = { FIRST_INVEST: 'first_invest', HIGH_INTEREST: 'high_interest_rate' } as const;
