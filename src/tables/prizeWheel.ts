import { settings } from '../settings';

const threeWeeks = 21 * 86_400_000;
const start = Date.now();

/** When the prize wheel closes: the setting tells it in the customer's own time. */
export const PRIZE_WHEEL_ENDS =
  settings.ENV_TYPE === 'development' && !settings.PRIZE_WHEEL_ENDS
    ? start + threeWeeks
    : Date.parse(settings.PRIZE_WHEEL_ENDS || '2022-01-10T23:59:59');
