import { Utils } from '../../../utils';

/** The first and the last day, "YYYY-MM-DD"; without one the list is open there. */
export interface Days {
  from?: string;
  to?: string;
}

/** Both days whole, by the device's clock, as every list takes them. */
export const pairsOf = ({ from, to }: Days) => ({
  from_date: Utils.createUTCDate(from),
  to_date: Utils.createUTCDate(to, 23, 59, 59),
});
