import type { OrderPool, PoolEntry } from '../../../api';
import { type TextKey, t } from '../../../i18n';
import { MembershipLevel } from '../../../tables';
import { Utils } from '../../../utils';

/** The rounds of a pool, as the server counts them. */
export const ROUND_INDEX = { NOT_START: 0, DIAMOND: 1, MEMBER: 2, ENDED: 3, CANCELED: 4 } as const;

export const roundOf = (pool?: OrderPool) => pool?.pick_data?.round;
/** Somebody is drawn when it ends. */
const isRunning = (round?: number) => round === ROUND_INDEX.DIAMOND || round === ROUND_INDEX.MEMBER;

/** When the next round begins; nothing after the last one, or when nobody says. */
export function endOf(pool?: OrderPool): number | undefined {
  const round = roundOf(pool);
  const end = Utils.timeOf(pool?.pick_data?.end);
  return end > 0 && (round === ROUND_INDEX.NOT_START || isRunning(round)) ? end : undefined;
}

/** What is said in place of the time that is left. */
export const standingText = (pool?: OrderPool): TextKey | undefined =>
  ({
    [ROUND_INDEX.NOT_START]: 'pro.secondary_market.starting_soon' as const,
    [ROUND_INDEX.ENDED]: 'pro.secondary_market.round_ended' as const,
    [ROUND_INDEX.CANCELED]: 'pro.secondary_market.round_is_cancelled' as const,
  })[roundOf(pool) ?? -1];

/** 9m:5s: a round has no hours. */
export function timeLeft(end: number, now = Date.now()): string {
  const seconds = Math.max(Math.floor(end / 1000) - Math.floor(now / 1000), 0);
  return `${Math.floor(seconds / 60) % 60}m:${seconds % 60}s`;
}

export const sizeOfPool = (pool?: OrderPool) => {
  const size = (pool?.summary ?? []).reduce((sum, { count }) => sum + (Number(count) || 0), 0);
  return t(`pro.secondary_market.${size === 1 ? 'one_member' : 'members'}`, { count: size });
};

/** Whether the customer can still join. */
export const isOpenTo = (pool?: OrderPool) => pool !== undefined && !pool.self && isRunning(roundOf(pool));

/** In which round somebody has a chance: the first one belongs to the highest level. */
export function getRound(pool: OrderPool, { membership }: PoolEntry): TextKey | undefined {
  const round = roundOf(pool);
  if (!isRunning(round)) return undefined;
  const isCurrent = round === ROUND_INDEX.MEMBER || membership === MembershipLevel.DIAMOND;
  return isCurrent ? 'pro.secondary_market.current_round' : 'pro.secondary_market.next_round';
}
