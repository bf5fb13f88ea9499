import type { TextKey } from '../../i18n';
import type { PlainRoute, RouteLink } from '../../navigation/navigationRef';
import { AccountActivityTypes, NavigationEnumTypes as Route, type RouteName } from '../../tables';

export type AccountMenuRow = RouteLink & {
  title: TextKey;
  desc?: TextKey;
  /** Stands above the title. */
  sub_title?: TextKey;
};

export interface AccountMenuSection {
  key: RouteName;
  title: TextKey;
  routes?: AccountMenuRow[];
  /** A section without rows opens this screen. */
  screen?: PlainRoute;
  subTitle?: TextKey;
}

export const accounts: AccountMenuSection[] = [
  {
    key: Route.INVEST,
    title: 'account.invest.title',
    routes: [
      { title: 'account.invest.flex.title', desc: 'account.invest.flex.desc', screen: Route.FLEX },
      { title: 'account.invest.crypto_backed.title', desc: 'account.invest.crypto_backed.desc', screen: Route.INVEST },
      { title: 'home.lo', desc: 'account.invest.originators.desc', screen: Route.LO_MANUAL_INVEST },
      {
        title: 'account.invest.crypto_lend.title',
        desc: 'account.invest.crypto_lend.desc',
        screen: Route.CRYPTO_INVEST,
      },
      { title: 'pro.secondary_market.title', desc: 'pro.secondary_market.desc', screen: Route.PRO },
      { title: 'home.lending_lottery_title', desc: 'home.lending_lottery_desc', screen: Route.LOTTERY },
    ],
  },
  {
    key: Route.BORROW,
    title: 'account.borrow.title',
    routes: [
      {
        title: 'account.borrow.crypto_backed_loans.title',
        desc: 'account.borrow.crypto_backed_loans.desc',
        screen: Route.BORROW,
      },
      { title: 'short_selling.advance', desc: 'short_selling.advance_desc', screen: Route.SHORT_SELLING_ADVANCE },
      { title: 'short_selling.basic', desc: 'short_selling.basic_desc', screen: Route.SHORT_SELLING_BASIC },
      { title: 'crypto_swap.title', desc: 'crypto_swap.desc', screen: Route.CRYPTO_SWAP_GROUP },
    ],
  },
  {
    key: Route.SPEND,
    title: 'home.spend',
    routes: [
      { title: 'apto.title', desc: 'apto.desc', screen: Route.APTO_GROUP },
      { title: 'credit.title', desc: 'credit.desc', screen: Route.CREDIT_GROUP },
      { title: 'voucher.title', desc: 'voucher.desc', screen: Route.VOUCHER },
    ],
  },
  {
    key: Route.ACCOUNT,
    title: 'account.account.title',
    routes: [
      { title: 'account.account.profile.title', desc: 'account.account.profile.desc', screen: Route.ACCOUNT_DETAIL },
      { title: 'account.account.membership.title', desc: 'account.account.membership.desc', screen: Route.MEMBERSHIP },
      { title: 'account.account.badge.title', desc: 'account.account.badge.desc', screen: Route.ACHIEVEMENT },
    ],
  },
  {
    key: Route.ACCOUNT_ACTIVITY,
    title: 'account.history.title',
    routes: [
      {
        title: 'account.history.invest_crypto_backed.sub_title',
        desc: 'account.history.invest_crypto_backed.desc',
        screen: Route.INVESTMENT_HISTORY,
      },
      {
        title: 'lottery.title',
        desc: 'account.history.lending_lottery.desc',
        screen: Route.LOTTERY,
        params: { screen: Route.LOTTERY_HISTORY_INVESTMENT },
      },
      {
        title: 'account.history.2nd_crypto_backed.sub_title',
        desc: 'account.history.2nd_crypto_backed.desc',
        screen: Route.SECONDARY_MARKET_HISTORY,
      },
      { title: 'account.history.loan.title', desc: 'account.history.loan.desc', screen: Route.LOAN_HISTORY },
      {
        title: 'crypto_swap.title',
        desc: 'crypto_swap.desc',
        screen: Route.CRYPTO_SWAP_GROUP,
        params: { screen: Route.CRYPTO_SWAP_HISTORY },
      },
      {
        title: 'account.history.account_activity.title',
        desc: 'account.history.account_activity.desc',
        screen: Route.ACCOUNT_ACTIVITY,
        params: { activeTab: AccountActivityTypes.OVERVIEW },
      },
    ],
  },
  {
    key: Route.SETTING,
    title: 'account.setting.title',
    routes: [
      { title: 'account.setting.security.title', desc: 'account.setting.security.desc', screen: Route.SECURITY },
      { title: 'account.setting.notification.title', desc: 'account.setting.notification.desc', screen: Route.SETTING },
    ],
  },
  {
    key: Route.NFT_REWARD_GROUP,
    title: 'nft_reward.menu_title',
    subTitle: 'nft_reward.menu_sub_title',
    screen: Route.NFT_REWARD_GROUP,
  },
];

/** The sign-out is no screen: it only stands among them. */
export const menu2nd: { title: TextKey; screen: PlainRoute | 'SIGN_OUT' }[] = [
  { title: 'account.about', screen: Route.ABOUT },
  { title: 'account.sign_out', screen: Route.SIGN_OUT },
];

const bank: AccountMenuRow = { title: 'account.account.bank_account.title', screen: Route.PROFILE };
const originatorInvestments: AccountMenuRow = {
  title: 'account.history.invest_loan_originator.title',
  sub_title: 'account.history.invest_loan_originator.sub_title',
  desc: 'account.history.invest_loan_originator.desc',
  screen: Route.BUY_BACK_GUARANTEED_HISTORY,
};
const originatorMarket: AccountMenuRow = {
  title: 'account.history.2nd_loan_originator.title',
  sub_title: 'account.history.2nd_loan_originator.sub_title',
  desc: 'account.history.2nd_loan_originator.desc',
  screen: Route.SECONDARY_MARKET_LO_HISTORY,
};
const notForAmericans: RouteName[] = [Route.SHORT_SELLING_ADVANCE, Route.SHORT_SELLING_BASIC];

export interface Viewer {
  isVerified: boolean;
  isUS: boolean;
  /** They have lent through a loan originator. */
  hasOriginators: boolean;
}

/** What a section offers to this person. */
export function rowsOf({ key, routes = [] }: AccountMenuSection, viewer: Viewer): AccountMenuRow[] {
  const rows = viewer.isUS ? routes.filter(({ screen }) => !notForAmericans.includes(screen)) : [...routes];
  if (key === Route.ACCOUNT && viewer.isVerified) rows.unshift(bank);
  if (key === Route.ACCOUNT_ACTIVITY && viewer.hasOriginators) {
    rows.splice(1, 0, originatorInvestments);
    rows.splice(3, 0, originatorMarket);
  }
  return rows;
}
