import { getDimensions } from '../theme';

/** Each of the two tabs of the short-selling history. */
export const WIDTH_TAB_ITEM = (getDimensions().width - 40) / 2;
