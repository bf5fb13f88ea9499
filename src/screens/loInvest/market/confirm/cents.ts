import { decimalOrZero, HALF_UP } from '../../../../utils/decimal';

/** A typed amount in whole cents, as the server takes it. */
export const cents = (amount = ''): number => decimalOrZero(amount).dp(2, HALF_UP).toNumber();
