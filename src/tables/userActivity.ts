/*
 * Ties the app's screens to pages of the web site and lists the names of customers' actions. A row
 * of `SCREEN_ACTIVITY_ROUTES` holds a route name and a key of `WEB_ROUTES`; the address itself is
 * found by a second lookup in that table. The helpers `view` and `tab` build nearly all rows while
 * the module loads, when the addresses from the settings are read too. Order counts among the
 * rows, because several of them share the account activity route. `USER_ACTIONS` is grouped
 * largely by the same keys as `WEB_ROUTES`, but its BORROW and DEPOSIT groups have no page of that
 * name there.
 */
import { settings } from '../settings';
import type { AccountActivityTypes } from './activity';
import { NavigationEnumTypes as Route, type RouteName } from './routes';

/** Pages of the platform's web site, in whose words the backend keeps what a customer looked at; and a few outside it. */
export const WEB_ROUTES = {
  KYC_GUIDELINE: settings.KYC_GUIDELINE_URL,
  USER_SIGN_UP: '/sign-up',
  HOME: '/',
  ABOUT_US: '/ourStory-us',
  ME_ACTIONS: '/userSetting',
  ME_PROFILE: '/me/profile',
  ME_CHANGE_PASSWORD: '/me/change-password',
  ME_SECURITIES: '/me/securities',
  ME_LOGIN_HISTORY: '/me/login-history',
  ME_SECURITIES_GOOGLE_AUTH: '/me/securities/google-auth',
  ME_SETTING: '/me/setting',
  ME_NOTIFICATION_SETTINGS: '/me/notification-settings',
  ME_SELL_ORDER_DETAIL: '/me/sell-order/:sellOrderId',
  ME_HISTORY_OVERVIEW: '/me/overview',
  ME_HISTORY_DEPOSIT: '/me/deposit',
  ME_HISTORY_WITHDRAW: '/me/withdraw',
  ME_HISTORY_INVESTMENT: '/me/investment',
  ME_LOCAL_HISTORY: '/me/balance-history',
  REFERRAL_SIGNUP: '/referral/:referralID',
  REFERRAL: '/referral',
  IP_DOMAIN: settings.FIND_IP_URL,
  TRANSFER: '/transfer',
  TRANSFER_CRYPTO: '/transfer-crypto',
  CRYPTO_LOAN: '/borrow',
  ME_BATCH_TRANSFER_DETAIL: '/me/batch-transfer/:id',
  ME_OPEN_ORDER: '/me/open-order',
  ME_INTEREST_HISTORY: '/me/interest-history',
  ACCOUNTS: '/accounts',
  DEPOSIT_FIAT: '/deposit-fiat',
  DEPOSIT_CRYPTO: '/deposit-crypto',
  FLEX: '/flex',
  FLEX_CRYPTO: '/crypto-lend',
  DEPOSIT_CONFIRMATION: '/deposit/confirmation',
  INVEST: '/invest',
  BLOG_WORDPRESS: settings.BLOG_URLS[0] ?? '',
  WITHDRAW: '/withdraw',
  MEMBER_SHIP: '/membership',
  PRO_LENDING: '/pro-lending',
  GET_PRICES: '/getPrices',
  AFFILIATES: '/affiliates',
  COLLATERAL_BALANCE: '/collateral-balance',
  AGREEMENTS: '/agreements',
  EMAIL_SUPPORT: `mailto:${settings.EMAIL_SUPPORT}`,
  TELEGRAM_SUPPORT: settings.TELEGRAM_URL,
  HELP_SUPPORT: settings.HELP_DESK_URL,
  NOTIFICATIONS: '/notifications',
  HELP_AND_SUPPORT: '/help-and-support',
  LO_AUTO_INVEST: '/auto-invest',
  LO_MANUAL_INVEST: '/manual-invest',
  LO_MANUAL_INVEST_CONFIRM: '/manual-invest-confirm',
  BADGES: '/badges',
  WITHDRAW_FEE: '/withdraw-fees',
  VOUCHER: '/gift-cards',
} as const;

/** What somebody did, as the backend calls it. A screen sets its action as `logUserAction` on its own route. */
export const USER_ACTIONS = {
  USER_SIGN_UP: {
    signUp: 'sign_up',
    signUpInvest: 'invest',
    signUpBorrow: 'borrow',
    signUpFacebook: 'sign_up_facebook',
    signUpTwitter: 'sign_up_twitter',
    signUpSocialFacebook: 'sign_up_social_facebook',
    signUpSocialGoogle: 'sign_up_social_google',
    signUpSocialApple: 'sign_up_social_apple',
  },
  ME_PROFILE: {
    signUpFacebookUpdateEmail: 'sign_up_facebook_update_email',
    kycUpdateProfileInfo: 'kyc_update_profile_info',
    kycUpdateProfileInfoAddress: 'kyc_update_profile_info_address',
    kycUpdateProfileInfoBasic: 'kyc_update_profile_info_basic',
    kycAddLinkedBank: 'kyc_add_linked_bank',
    kycAddBank: 'kyc_add_bank',
  },
  INVEST: {
    invest: 'initiate_invest',
    proInvest: 'pro_invest',
  },
  BORROW: {
    borrow: 'initiate_borrow',
    proBorrow: 'pro_borrow',
  },
  DEPOSIT: {
    deposit: 'initiate_deposit',
    depositCryptoLend: 'initiate_crypto_lend',
    depositFiat: 'initiate_deposit_fiat',
    depositCrypto: 'initiate_deposit_crypto',
  },
  REFERRAL: {
    referralInvite: 'invite_email',
    referralFacebook: 'share_facebook',
    referralTwitter: 'share_twitter',
    referralGoogle: 'share_google',
    referralSMS: 'invite_sms',
  },
  TRANSFER: {
    transfer: 'transfer',
  },
  WITHDRAW: {
    withdrawFiat: 'withdraw_fiat',
    withdrawCrypto: 'withdraw_crypto',
  },
  VOUCHER: {
    giftCards: 'gift_cards',
    giftCardsNoAction: 'ActionButNoPurchase',
  },
} as const;

/**
 * A row is told apart by `name` together with `activeTab`, not by one field alone. Six rows share
 * the account activity route and differ in their tab. Pages repeat as well: four histories point
 * to ACCOUNTS. So do titles: 'Borrow' belongs both to the borrow screen and to the tab of open
 * orders, and 'CryptoLend' to two screens.
 */
export interface ScreenActivity {
  name: RouteName;
  /** The row stands for this tab of the screen. */
  activeTab?: keyof typeof AccountActivityTypes;
  /**
   * Holding the key and not the address lets the compiler reject a page that `WEB_ROUTES` doesn't
   * have, and a changed address reaches its rows by itself. Pages whose address has a placeholder,
   * such as '/me/batch-transfer/:id', have no row in the table below, so these addresses need no
   * values filled in.
   */
  url: keyof typeof WEB_ROUTES;
  /** Sent as it stands, slips of the pen included. */
  title: string;
  /**
   * The helpers put 'View' here, and two of the voucher rows say 'Visit'. The row of the voucher
   * group leaves it out, so a reader has to cope with undefined. The type is a plain string, not
   * tied to `USER_ACTIONS`: the compiler won't notice a misspelt action.
   */
  action?: string;
}

/**
 * `view(Route.FLEX, 'FLEX', 'Veze')` gives that name, page and title with the action 'View'. It
 * sets no `activeTab`, so the row stands for the whole screen. A row with another action, or with
 * none, is written out as an object instead. As a `const` function it must stay above the table,
 * which calls it while the module loads.
 */
const view = (name: RouteName, url: ScreenActivity['url'], title: string): ScreenActivity => ({
  name,
  url,
  title,
  action: 'View',
});
/**
 * Takes the row that `view` makes for the account activity route and adds the tab: `tab('DEPOSIT',
 * 'ME_HISTORY_DEPOSIT', 'MeHistoryDeposit')` keeps the action 'View' and gains `activeTab:
 * 'DEPOSIT'`. The route is the same for each tab, so a search by name alone stops at the first
 * such row, which is OVERVIEW. Moving another tab above it would change what stands for the screen
 * as a whole.
 */
const tab = (activeTab: ScreenActivity['activeTab'], url: ScreenActivity['url'], title: string): ScreenActivity => ({
  ...view(Route.ACCOUNT_ACTIVITY, url, title),
  activeTab,
});

/** Screens that have a page on the web site. The first row of a name stands for it. */
export const SCREEN_ACTIVITY_ROUTES: ScreenActivity[] = [
  view(Route.SIGN_UP, 'USER_SIGN_UP', 'SignUp'),
  view(Route.ABOUT, 'ABOUT_US', 'AboutUs'),
  view(Route.PROFILE, 'ME_PROFILE', 'MeProfile'),
  view(Route.ACCOUNT, 'ME_ACTIONS', 'AccountMobile'),
  view(Route.ACCOUNT_DETAIL, 'ME_CHANGE_PASSWORD', 'MeChangePassword'),
  view(Route.SECURITY, 'ME_SECURITIES', 'MeSecurities'),
  view(Route.LOGIN_ACTIVITY, 'ME_LOGIN_HISTORY', 'MeLoginHistory'),
  view(Route.GOOGLE_AUTHENTICATION_ENABLE, 'ME_SECURITIES_GOOGLE_AUTH', 'MeSecuritiesGoogleAuth'),
  view(Route.GOOGLE_AUTHENTICATION_DISABLE, 'ME_SECURITIES_GOOGLE_AUTH', 'MeSecuritiesGoogleAuth'),
  view(Route.SETTING, 'ME_SETTING', 'MeSetting'),
  view(Route.SETTING_2ND_MARKET, 'ME_NOTIFICATION_SETTINGS', 'MeNotificationSetting'),
  tab('OVERVIEW', 'ME_HISTORY_OVERVIEW', 'MeHistoryOverview'),
  tab('DEPOSIT', 'ME_HISTORY_DEPOSIT', 'MeHistoryDeposit'),
  tab('WITHDRAWALS', 'ME_HISTORY_WITHDRAW', 'MeHistoryWithdraw'),
  tab('TRANSFER', 'ME_LOCAL_HISTORY', 'MeHistoryTransfer'),
  view(Route.TRANSFER, 'TRANSFER', 'Transfer'),
  view(Route.CRYPTO_TRANSFER, 'TRANSFER_CRYPTO', 'TransferCrypto'),
  view(Route.BORROW, 'CRYPTO_LOAN', 'Borrow'),
  tab('OPEN_ORDERS', 'ME_OPEN_ORDER', 'Borrow'),
  tab('INTEREST', 'ME_INTEREST_HISTORY', 'MeInterestHistory'),
  view(Route.INVEST, 'INVEST', 'Invest'),
  view(Route.DEPOSIT_FIAT, 'DEPOSIT_FIAT', 'DepositFiat'),
  view(Route.DEPOSIT_CRYPTO, 'DEPOSIT_CRYPTO', 'DepositCrypto'),
  view(Route.FLEX, 'FLEX', 'Veze'),
  view(Route.CRYPTO_CREDIT, 'FLEX_CRYPTO', 'CryptoLend'),
  view(Route.INVEST_CONFIRMATION, 'DEPOSIT_CONFIRMATION', 'DepositConfirmation'),
  view(Route.WITHDRAW_FIAT, 'WITHDRAW', 'Withdraw'),
  view(Route.MEMBERSHIP, 'MEMBER_SHIP', 'Membership'),
  view(Route.PRO, 'PRO_LENDING', 'ProLending'),
  view(Route.PRICING_SERVICE, 'GET_PRICES', 'Pricing'),
  view(Route.AFFILIATE, 'AFFILIATES', 'Affiliates'),
  view(Route.CRYPTO, 'COLLATERAL_BALANCE', 'CollateralBalance'),
  view(Route.PRIVACY, 'AGREEMENTS', 'Agreements'),
  view(Route.NOTIFICATIONS, 'NOTIFICATIONS', 'Notifications'),
  view(Route.HELP_SUPPORT, 'HELP_AND_SUPPORT', 'HelpAndSupport'),
  view(Route.AUTO_INVEST, 'LO_AUTO_INVEST', 'LoanOrigininatorsAutoInvest'),
  view(Route.LO_MANUAL_INVEST, 'LO_MANUAL_INVEST', 'LoanOrigininatorsManualInvest'),
  view(Route.LO_MANUAL_INVEST_CONFIRM, 'LO_MANUAL_INVEST_CONFIRM', 'LoanOrigininatorsManualInvestConfirm'),
  view(Route.ACHIEVEMENT, 'BADGES', 'Badges'),
  view(Route.WITHDRAW_FEE, 'WITHDRAW_FEE', 'WithdrawFees'),
  view(Route.HOME, 'HOME', 'Home'),
  view(Route.INVESTMENT_HISTORY, 'ME_HISTORY_INVESTMENT', 'InvestmentHistory'),
  view(Route.BUY_BACK_GUARANTEED_HISTORY, 'ACCOUNTS', 'LOInvestmentHistory'),
  view(Route.SECONDARY_MARKET_HISTORY, 'ACCOUNTS', 'SecondaryMarketHistory'),
  view(Route.SECONDARY_MARKET_LO_HISTORY, 'ACCOUNTS', 'SecondaryMarketLOHistory'),
  view(Route.LOAN_HISTORY, 'ACCOUNTS', 'LoanHistory'),
  view(Route.ACHIEVEMENT_HISTORY, 'BADGES', 'BadgeHistory'),
  view(Route.ACHIEVEMENT_DETAIL, 'BADGES', 'BadgeDetail'),
  view(Route.MEMBERSHIP_HISTORY, 'MEMBER_SHIP', 'MembershipHistory'),
  view(Route.CRYPTO_INVEST, 'FLEX_CRYPTO', 'CryptoLend'),
  view(Route.REFERRAL, 'REFERRAL', 'Referral'),
  view(Route.SUBMIT_KYC, 'ME_PROFILE', 'SubmitKYC'),
  { name: Route.VOUCHER, url: 'VOUCHER', title: 'GiftCards', action: 'Visit' },
  { name: Route.VOUCHER_COMPLETE, url: 'VOUCHER', title: 'GiftCardsComplete', action: 'Visit' },
  { name: Route.VOUCHER_GROUP, url: 'VOUCHER', title: 'GiftCardsGroup' },
];
