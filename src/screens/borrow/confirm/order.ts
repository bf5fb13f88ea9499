import BigNumber from 'bignumber.js';
import type { CollateralLoanCreate, Promotion } from '../../../api';
import { Utils } from '../../../utils';
import type { BorrowValues } from '../form/form';

export interface BorrowConfirmParams {
  /** With the rate that the customer was shown. */
  values: BorrowValues;
  isIsolated: boolean;
  promotion?: Promotion;
  /** The first loan costs no interest. */
  IsRefereeFirstFeeRate?: boolean;
}

/** The loan as the platform is asked for it. What has no value isn't sent. */
export function createLoan({ values, isIsolated, promotion, ...params }: BorrowConfirmParams): CollateralLoanCreate {
  const { amount, collateralType, collateralAmount, termRate, receivedCurrency, receivedAmount } = values;
  const { IsRefereeFirstFeeRate } = params;
  const { CollateralID } = receivedCurrency;
  return {
    Amount: Utils.formatAmountToServer(amount),
    Collateral: Utils.formatCollateralToServer(collateralAmount),
    CollateralID: collateralType.ID,
    FiatCurrency: 'USD',
    InterestRate: new BigNumber(termRate.rate).times(100).toNumber(),
    IsStaking: collateralType.IsStaking ?? false,
    Period: termRate.terms || 1,
    IsIsolated: isIsolated,
    PromotionID: IsRefereeFirstFeeRate ? undefined : promotion?.ID,
    IsRefereeFirstFeeRate,
    ...(CollateralID !== undefined && {
      Type: 1 as const,
      ExchangeCollateralID: CollateralID,
      ExchangeMaxAmount: Utils.formatCollateralToServer(receivedAmount),
    }),
  };
}
