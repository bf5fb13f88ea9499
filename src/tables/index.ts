export * from './activity';
export * from './activityStatus';
export * from './amounts';
export * from './app';
export * from './badges';
export {
  ACH_CHECK_TYPE,
  BANK_ACCOUNT_TYPE,
  MIN_AMOUNT,
  TRANSFER_METHOD_TYPE,
  VERIFY_BANK_STATUS,
  WFReduxTypes,
  WITHDRAW_FIAT_FORM,
} from './bank';
export * from './biometry';
export * from './borrow';
export { COUNTRIES, COUNTRY_CODE as BANK_COUNTRY_CODE } from './countries';
export * from './cryptoTabs';
export * from './deposit';
export * from './futures';
export * from './invest';
export * from './loanOriginator';
export * from './loInvest';
export * from './membership';
export { COUNTRY_CODE, type PhoneCountry } from './phoneCountries';
export { PRIZE_WHEEL_ENDS } from './prizeWheel';
export * from './referral';
export { type Region, regionsOf } from './regions';
export { routeName } from './routeName';
export { NavigationEnumTypes, type RouteKey, type RouteName } from './routes';
export { rowOf } from './rowOf';
export * from './shortSelling';
export * from './status';
export { LINK_STORE, LINK_STORE_REVIEW, STORE_LINKS } from './stores';
export * from './userActivity';
export * from './verifiedLevel';
