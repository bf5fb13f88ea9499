/** The signed-in person, as the platform knows them. Here and below a field without a value is absent, never null. */
export interface UserProfile {
  ID: number;
  Email?: string;
  UserName?: string;
  FullName?: string;
  FirstName?: string;
  MiddleName?: string;
  LastName?: string;
  DOB?: string;
  /** 0 female, 1 male, 2 other: a number, or its text. */
  Gender?: number | string;
  PhoneNumber?: string;
  AvatarURL?: string;
  CreatedAt?: string;
  /** 0 e-mail not verified, 1 unverified, 2, 4 and 5 processing, 3 pending, 6 and 7 verified. */
  VerifiedLevel?: number;
  /** 1 is a company. */
  AccountType?: number;
  TaxCountry?: string;
  TaxIDNumber?: string;
  TaxIDState?: string;
  AddressStreet1?: string;
  AddressCity?: string;
  AddressRegion?: string;
  AddressPostalCode?: string;
  AddressCountry?: string;
  /** Identity documents that were uploaded. */
  Documents?: unknown[];
  /** Why the identity check refused, a line each: field key, colon, message. */
  DiscardNote?: string;
  PrimetrustAccountStatus?: string;
  PrimetrustContactID?: string;
  /** On: the balance earns interest. Off: it lies in the custodial account. */
  FlexOrPrimetrust?: boolean;
  BankAccountNumber?: string;
  /** Dollars. */
  BankAccountBalance?: number;
  /** The authenticator is on. */
  TwoFAOn?: boolean;
  /** The phone number of the SMS second factor; empty when it is off. */
  AuthPhoneNumber?: string;
  WithdrawConfirmedEmailOn?: boolean;
  /** No withdrawals before this time. */
  SuspendWithdrawalTo?: string;
  IsSocial?: boolean;
  /** 0 member, 1 gold, 2 platinum, 3 diamond. */
  Membership?: number;
  ReferralCode?: string;
  AffiliateUser?: boolean;
  ProSavingUser?: boolean;
  /** There only for agents of the support chat. */
  UserChatPermission?: { CanUpdate?: boolean; CanDelete?: boolean };
  DeviceToken?: string;
  ExtraInfo?: { Badges?: unknown[] };
}

/** The dollar balance. Whole cents where nothing else is said. */
export interface ProfileInterest {
  BrenmoorBalance?: number;
  /** Dollars: interest below one cent. */
  SmallInterestAmount?: number;
  TrialBalance?: number;
  InstantCredit?: number;
  InstantCreditInterest?: number;
  Debt?: number;
  BrenmoorBalanceHolding?: number;
  /** Percent a year. */
  CurrentInterestRate?: number;
  /** Since when the live balance compounds; UTC. */
  LastInterestTime?: string;
}

/** The server's settings by name; every value is a text. */
export type SystemConfig = Partial<Record<SystemConfigName, string>> & Record<string, string | undefined>;
export type SystemConfigName =
  | 'API_RESERVE_STABLECOIN_APPROVE_MIN_AGENT_AMOUNT'
  | 'API_RESERVE_STABLECOIN_APPROVE_MIN_SUPER_AMOUNT'
  | 'API_RESERVE_INTERNAL_APPROVE_MIN_AGENT_AMOUNT'
  | 'RESERVE_REDEEM_PRIMETRUST_MIN_AMOUNT'
  | 'API_PLAID_PUBLIC_KEY'
  | 'API_BORROW_MATCHING_FEE_PERCENT'
  | 'USER_MAX_INSTANT_CREDIT'
  | 'USER_KYC_US_TRIAL_AMOUNT'
  | 'PET_FOOD_PRICE'
  | 'PET_GOLDEN_PRICE'
  | 'API_BORROW_MAX_USD_LOAN'
  | 'API_BORROW_MIN_USD_LOAN'
  | 'API_RESERVE_WIRE_TRANSFER_RULE_TIME'
  | 'API_RESERVE_WIRE_TRANSFER_RULE_AMOUNT'
  | 'API_RESERVE_WIRE_TRANSFER_REFUND_AMOUNT'
  | 'API_USER_NONUS_KYC_INQUIRY_ENABLED'
  | 'API_COLLATERAL_SWAP_FEE_RATE'
  | 'API_COLLATERAL_SWAP_BUFFER_PRICE_RATE'
  | 'API_COLLATERAL_SWAP_MIN_USD_AMOUNT'
  | 'API_COLLATERAL_SWAP_MAX_USD_AMOUNT';

/** Numbers and versions that texts show. */
export interface SystemVariable {
  /** Percent a year. */
  crypto_lend_rate?: number | string;
  app_android_version?: string;
  app_ios_version?: string;
  min_term_rate?: number | string;
  max_term_rate?: number | string;
  crypto_short_rate?: number | string;
  /** How many coins can secure loans. */
  cryptos_as_collateral_number?: number | string;
  lending_lottery_rate?: number | string;
  /** Dollars. */
  lending_lottery_amount_per_ticket?: number | string;
  price_values?: unknown;
}

/** Where the device's address seems to be. */
export interface InfoLocation {
  ip_address?: string;
  country_code?: string;
  country?: string;
  city?: string;
  timezone?: string;
}

export interface MembershipLevel {
  /** Points. */
  amount?: number;
  next_level?: number;
  amount_to_next_level?: number;
  amount_to_1_level?: number;
  amount_to_2_level?: number;
  amount_to_3_level?: number;
  amount_to_keep_level?: number;
  level_expired_date?: string;
  /** Days in which missing points can be earned. */
  level_remaining_days?: number;
  referral_membership_expired?: string;
  referral_membership_remain?: number;
  /** Points that can be exchanged. */
  available_amount?: number;
}

/** Dollars since a day. */
export interface MembershipVolume {
  amount?: number;
  amount_total?: number;
  level_from?: string;
}

export interface Membership {
  /** Names the member of this record that holds the level; without that member it is `data`. */
  object_type?: string;
  data?: MembershipLevel;
  /** By level: 1 gold, 2 platinum, 3 diamond. A level's range of points ends before its second bound. */
  settings?: Record<string, { REQUIREMENT?: [number, number]; REFERRAL?: number }>;
  /** Since when each level has been held. */
  levels?: Record<string, { date?: string } | undefined>;
  invest?: MembershipVolume;
  borrow?: MembershipVolume;
  referral_reward?: number;
  referral_borrow_reward?: number;
  referral_flex_reward?: number;
}

/** It runs while `to_date` lies ahead. */
export interface ReferralPromotion {
  /** Extra percent. */
  rate?: number;
  from_date?: string;
  to_date?: string;
}

export interface UserInternal {
  internal_user?: boolean;
}

/** What the debit card may still take up. */
export interface AvailableCredit {
  /** Dollars. */
  available?: number;
  allow_balance?: boolean;
}

export type BiometryType = 'FaceID' | 'Fingerprint' | 'TouchID';

/** An empty text or an absent key means "none". */
export interface AccountState {
  token?: string;
  tokenExpire?: string;
  refreshToken?: string;
  /** When the refresh token runs out. The odd name is what stored data holds. */
  accessTokenExpire?: string;
  userProfile?: UserProfile | '';
  /** The push service's name for this installation. */
  deviceToken?: string;
  infoLocation?: InfoLocation;
  /** Nobody writes it: the balance lies in the keyed cache, under the same name. */
  profileInterest?: ProfileInterest;
  enabledBiometry?: boolean;
  systemConfig?: SystemConfig;
  /** Cents that can be withdrawn now. */
  availableWithdraw?: number;
  biometryType?: BiometryType | '';
  /** The kind of the last sign-in, as the text of its number. */
  loginType?: string;
  lastEmailLogin?: string;
  referralPromotion?: ReferralPromotion;
  unReadNotify?: number;
  linkBanks?: unknown[];
  accreditation?: Record<string, unknown>;
  lastUserID?: number | string;
  signUpFromSource?: string;
}
