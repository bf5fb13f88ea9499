import { Colors } from '../theme';
import { COLOR_TYPE, type StatusItem } from './activityStatus';

/** The colours of a rising and of a falling price. */
export const COLOR_UP = Colors.oceanGreen1;
export const COLOR_DOWN = Colors.alizarinCrimson;

export const ORDER_FUTURE_UP = 'future_up';
export const ORDER_FUTURE_DOWN = 'future_down';
/** Where the price is thought to go. The first one is chosen at first. */
export const ORDER_TYPES = [ORDER_FUTURE_UP, ORDER_FUTURE_DOWN] as const;
export type OrderType = (typeof ORDER_TYPES)[number];

export const ORDER_STATUS_CREATED = 'created';
/** Runs. */
export const ORDER_STATUS_BORROWED = 'borrowed';
export const ORDER_STATUS_DONE = 'done';
export const ORDER_STATUS_ENDED = 'ended';
/** The platform is closing it. */
export const ORDER_STATUS_CLOSING = 'liquidating';
export const ORDER_STATUS_CANCELLED = 'cancelled';

/** How a futures order's status is shown. A running one has its own card. */
export const ORDER_STATUS: Partial<Record<string, StatusItem>> = {
  [ORDER_STATUS_DONE]: { label: 'crypto_futures.history.status.done', color: COLOR_TYPE.DONE },
  [ORDER_STATUS_CANCELLED]: { label: 'crypto_futures.history.status.cancelled', color: COLOR_TYPE.FAILED },
  [ORDER_STATUS_CLOSING]: {
    label: 'crypto_futures.history.status.liquidating',
    desc: 'crypto_futures.history.status.liquidating_des',
    color: COLOR_TYPE.PROCESSING,
  },
};
