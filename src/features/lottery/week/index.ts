export { LotteryResultCurrent } from './LotteryResultCurrent';
export { LotteryResultCurrentUserRewards } from './LotteryResultCurrentUserRewards';
export { purpleLook } from './look';
