import type { LotteryPeriod } from '../../../api';
import { jsonIn, recordOf } from '../../../api/answers';
import { generatePickedNumber, nextNumberOf } from '../../../features';
import { t } from '../../../i18n';
import { settings } from '../../../settings';
import { ENV_PRODUCTION } from '../../../tables';

/** Where the next number can be watched as it falls. */
export function drawPageAddress(period: LotteryPeriod | undefined, nextTime: string): string {
  const drawn = generatePickedNumber(period?.number).join(',');
  const number = nextNumberOf(period?.picked_number) ?? t('lottery.result_current.next_number');
  const query: [name: string, value: string][] = [
    ['number', drawn],
    ['old_number', drawn],
    ['next_time', nextTime],
    ['title', t('lottery.result_current.countdown', { number })],
    ['domain', settings.DOMAIN_URL.slice(0, -1)],
  ];
  if (settings.ENV_TYPE !== ENV_PRODUCTION) query.push(['is_testing', 'true']);
  return `${settings.LOTTERY_DRAW_PAGE_URL}?${query.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&')}`;
}

/** Messages of other pages that can send one as well are none of the draw's. */
export const isFromDrawPage = (origin: string) =>
  origin === /^https?:\/\/[^/?#]+/i.exec(settings.LOTTERY_DRAW_PAGE_URL)?.[0];

export interface DrawnNumber {
  number: string | number;
  /** In a ticket, from 1. */
  position: number;
}

/** The number that has just fallen, if that is what a message tells. */
export function drawnNumberIn(message: string): DrawnNumber | undefined {
  const { type, data, numIndex } = recordOf(jsonIn(message));
  if (type !== 'completed') return undefined;
  return { number: typeof data === 'number' ? data : String(data ?? ''), position: Number(numIndex) };
}
