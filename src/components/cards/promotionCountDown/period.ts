import { Utils } from '../../../utils';

const hour = 3_600_000;
const day = 24 * hour;

/** A promotion that comes back again and again, or ends once. */
export interface Period {
  /** A date or date-time; one without a zone is meant in UTC. */
  startDate: string;
  /** Hours that each period lasts longer. */
  addTime: number;
  /** Days. */
  durationInterval: number;
  /** Only the first period counts. */
  hideWhenEnd: boolean;
}

/** The moment at which the period that runs now ends; nothing when none runs. */
export function endOf({ startDate, addTime, durationInterval, hideWhenEnd }: Period, now: number): number | undefined {
  const interval = durationInterval * day;
  const origin = Utils.timeOf(startDate) + addTime * hour;
  if (!Number.isFinite(origin) || !Number.isFinite(interval)) return undefined;
  if (hideWhenEnd) return origin + interval > now ? origin + interval : undefined;
  if (durationInterval < 1) return undefined;
  return origin + Math.max(1, Math.floor((now - origin) / interval) + 1) * interval;
}

/** The whole days between two moments. */
export const daysBetween = (from?: string | null, to?: string | null): number =>
  from && to ? Math.trunc((Utils.timeOf(to) - Utils.timeOf(from)) / day) : 0;
