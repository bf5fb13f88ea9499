import type { Area } from '../api.ts';
import { account } from './account.ts';
import { activity } from './activity.ts';
import { auth } from './auth.ts';
import { bank } from './bank.ts';
import { captcha } from './captcha.ts';
import { coinDeposits } from './coinDeposits.ts';
import { collateral } from './collateral.ts';
import { depositFiat } from './depositFiat.ts';
import { helpArticles } from './helpArticles.ts';
import { home } from './home.ts';
import { invest } from './invest.ts';
import { kit } from './kit.ts';
import { loginHistory } from './loginHistory.ts';
import { mail } from './mail.ts';
import { market } from './market.ts';
import { outside } from './outside.ts';
import { plans } from './plans.ts';
import { promotion } from './promotion.ts';
import { secondFactor } from './secondFactor.ts';
import { system } from './system.ts';
import { webSignIn } from './webSignIn.ts';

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
  bank,
  depositFiat,
  collateral,
  coinDeposits,
  market,
  home,
  invest,
  plans,
  promotion,
  kit,
  activity,
  helpArticles,
  webSignIn,
];
