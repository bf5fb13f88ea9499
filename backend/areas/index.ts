import type { Area } from '../api.ts';
import { account } from './account.ts';
import { accountActivity } from './accountActivity/index.ts';
import { accreditation } from './accreditation.ts';
import { achievement, badgeRewards } from './achievement/index.ts';
import { activity } from './activity.ts';
import { auth } from './auth.ts';
import { bank } from './bank.ts';
import { borrowing } from './borrow/index.ts';
import { captcha } from './captcha.ts';
import { chatSupport } from './chatSupport/index.ts';
import { coinDeposits } from './coinDeposits.ts';
import { coinSwap } from './coinSwap.ts';
import { collateral } from './collateral.ts';
import { community } from './community/index.ts';
import { cryptoFutures } from './cryptoFutures/index.ts';
import { debitCard } from './debitCard/index.ts';
import { depositFiat } from './depositFiat.ts';
import { giftBox } from './giftBox/index.ts';
import { home } from './home.ts';
import { identity } from './identity.ts';
import { inbox } from './inbox.ts';
import { inboxNews } from './inboxNews.ts';
import { invest } from './invest/index.ts';
import { kit } from './kit.ts';
import { loginHistory } from './loginHistory.ts';
import { loInvest } from './loInvest/index.ts';
import { lottery } from './lottery/index.ts';
import { mail } from './mail.ts';
import { market } from './market.ts';
import { membership } from './membership/index.ts';
import { nftReward } from './nftReward/index.ts';
import { notificationSettings } from './notificationSettings.ts';
import { outside } from './outside.ts';
import { personalBudget } from './personalBudget/index.ts';
import { plans } from './plans.ts';
import { promotion } from './promotion.ts';
import { referral } from './referral/index.ts';
import { reviews } from './reviews.ts';
import { savedAddresses } from './savedAddresses.ts';
import { secondaryMarket } from './secondaryMarket/index.ts';
import { secondFactor } from './secondFactor.ts';
import { settings } from './settings.ts';
import { shortSelling } from './shortSelling/index.ts';
import { storage } from './storage.ts';
import { system } from './system.ts';
import { transfer } from './transfer.ts';
import { voucher } from './voucher.ts';
import { webSignIn } from './webSignIn.ts';
import { webSite } from './webSite/index.ts';
import { withdrawals } from './withdrawals/index.ts';
import { withdrawCoin } from './withdrawCoin.ts';
import { withdrawFiat } from './withdrawFiat.ts';

/** Every area of the platform, in the order in which their made-up records build on each other. */
export const areas: Area[] = [
  captcha,
  outside,
  system,
  auth,
  secondFactor,
  loginHistory,
  mail,
  account,
  membership,
  referral,
  achievement,
  storage,
  settings,
  reviews,
  identity,
  accreditation,
  bank,
  personalBudget,
  depositFiat,
  collateral,
  coinDeposits,
  coinSwap,
  savedAddresses,
  withdrawals,
  borrowing,
  shortSelling,
  cryptoFutures,
  debitCard,
  loInvest,
  withdrawCoin,
  withdrawFiat,
  transfer,
  voucher,
  market,
  home,
  invest,
  lottery,
  nftReward,
  giftBox,
  secondaryMarket,
  plans,
  promotion,
  kit,
  activity,
  notificationSettings,
  inbox,
  accountActivity,
  chatSupport,
  community,
  webSignIn,
  webSite,
  // After all that moves money when time has passed: it can earn a badge, and is told.
  badgeRewards,
  inboxNews,
];
