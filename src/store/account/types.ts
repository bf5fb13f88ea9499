/** The signed-in person, as the platform knows them. Servers add fields: the record stays open. */
export interface UserProfile {
  ID: number | string;
  Email?: string | null;
  UserName?: string | null;
  FullName?: string | null;
  VerifiedLevel?: number;
  [field: string]: unknown;
}

/** Where the device's address seems to be. */
export interface InfoLocation {
  ip_address?: string;
  country_code?: string;
  country?: string;
  city?: string;
  timezone?: string;
  [field: string]: unknown;
}

/** An empty text or an absent key means "none". */
export interface AccountState {
  token?: string;
  tokenExpire?: string;
  refreshToken?: string;
  /** When the refresh token runs out. The odd name is what stored data holds. */
  accessTokenExpire?: string;
  userProfile?: UserProfile | '';
  deviceToken?: string;
  infoLocation?: InfoLocation;
  profileInterest?: Record<string, unknown>;
  enabledBiometry?: boolean;
  systemConfig?: Record<string, unknown>;
  availableWithdraw?: Record<string, unknown>;
  biometryType?: string;
  loginType?: string;
  lastEmailLogin?: string;
  referralPromotion?: Record<string, unknown>;
  unReadNotify?: number;
  linkBanks?: unknown[];
  accreditation?: Record<string, unknown>;
  lastUserID?: number | string;
  signUpFromSource?: string;
}
