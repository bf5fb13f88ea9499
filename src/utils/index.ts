import * as account from './account';
import * as address from './address';
import * as balance from './balance';
import * as categoryIcon from './categoryIcon';
import * as coins from './coins';
import * as dates from './dates';
import * as device from './device';
import * as errors from './errors';
import * as futures from './futures';
import * as links from './links';
import * as membership from './membership';
import * as money from './money';
import * as notifyRoute from './notifyRoute';
import * as papers from './papers';
import * as phone from './phone';
import * as profile from './profile';
import * as sellAmount from './sellAmount';
import * as shortSelling from './shortSelling';
import * as text from './text';
import * as webLinks from './webLinks';

export { setAccountReader } from './account';
export { checkIsInWorkingTime, default as calendar } from './calendar';
export type { DateValue } from './dates';
export type { Amount } from './decimal';
export type { ErrorRecord } from './errors';
export type { PlayStatus, Position } from './futures';
export type { LevelSetting, MembershipSettings } from './membership';
export type { ShortSellingPair } from './shortSelling';
export { ShortSellingCalc } from './shortSellingCalc';
export * from './validators';

/** The shared plain functions under one name. Who reads one of them loads its file, not the others. */
export const Utils = {
  ...account,
  ...address,
  ...balance,
  ...categoryIcon,
  ...coins,
  ...dates,
  ...device,
  ...errors,
  ...futures,
  ...links,
  ...membership,
  ...money,
  ...notifyRoute,
  ...papers,
  ...phone,
  ...profile,
  ...sellAmount,
  ...shortSelling,
  ...text,
  ...webLinks,
};
