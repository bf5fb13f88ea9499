import { decimalOrZero, HALF_UP } from '../../../../utils/decimal';

/** A typed amount as the server takes it: dollars, to the cent. */
export const orderedAmount = (amount = ''): number => decimalOrZero(amount).dp(2, HALF_UP).toNumber();
