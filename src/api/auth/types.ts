/** Headers that a sign-in or sign-up takes along; the service itself reads the named ones. */
export interface ExtraHeaders {
  [header: string]: string | boolean | undefined;
  /** The second factor's code, when the request is repeated with it. */
  otp?: string;
  /** A social sign-in that was started on the sign-up screen. */
  is_sign_up?: boolean;
  country?: string;
}

export interface SignInValues {
  email: string;
  password: string;
}

export interface SignInResult {
  token: string;
  expiration: string;
  refresh_token: string;
  refresh_expiration: string;
  session_id?: string;
}

export interface SignUpValues {
  Email: string;
  Password: string;
  ConfirmPassword: string;
  ReferralCode?: string;
  SourceCountry?: string;
}

/** The answer to a sign-up and to a token refresh. */
export interface AuthTokenResult {
  Token: string;
  Expired: string;
  RefreshToken: string;
  RefreshExpired: string;
}

/** Exactly one kind of social sign-in, by its number. */
export interface SocialValues {
  social_access_token: string;
  social_type: number;
}

/** What a social sign-in throws when the account wants a second factor: send `values` again with the code. */
export interface SecondFactorNeeded {
  type: 'GOOGLE_AUTH_REQUIRE';
  values: SocialValues;
}

export interface WithdrawQuery {
  /** The linked bank; 0 for none in particular. */
  PlaidID: number | null;
  IsWithdrawFiat: boolean;
}

export interface UserBadge {
  ID?: string;
  Type: string;
  /** 2 is completed. */
  Status?: number;
  /** How much of it there is, in the unit of the badge. */
  Quantity?: number;
  /** Questions answered so far. */
  ApplyNumber?: number;
  /** Right answers so far, or how often a badge was won that can be won again. */
  RewardNumber?: number;
  /** What was sent to be looked at. */
  Proof?: string;
  RewardType?: number;
  RewardName?: string;
  TrialRewardAmount?: number;
  IsPopup?: boolean;
  Title?: string;
  ProgramTitle?: string;
  RewardAmount?: number;
  RewardLotteryTicketsNum?: number;
}

/** A bank account that was linked through the bank-linking service. */
export interface LinkedBank {
  ID: number;
  InstitutionID?: string;
  InstitutionName?: string;
  AccountID?: string;
  /** The last digits of its number. */
  AccountMask?: string;
  AccountName?: string;
  AccountSubtype?: string;
  AccountType?: string;
  /** Empty when nothing is left to verify. */
  VerificationStatus?: string;
  PublicToken?: string;
  IsDefault?: boolean;
  IsBlacklist?: boolean;
}
