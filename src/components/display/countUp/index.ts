export { TIME_INTERVAL, useCountUp } from './useCountUp';
