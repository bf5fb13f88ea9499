export interface GoogleAccount {
  /** Absent when Google gave none. */
  accessToken?: string;
  user?: { photo?: string | null; name?: string | null; email?: string | null };
}

export interface FacebookAccount {
  accessToken: string;
  userID: string;
}

export interface AppleAccount {
  authorizationCode: string;
  email?: string | null;
  fullName?: { familyName?: string | null } | null;
}

/** Each asks the person anew. Nothing comes back when they changed their mind; anything else that stops it is thrown. */
export interface SocialSignIn {
  google(): Promise<GoogleAccount | undefined>;
  facebook(): Promise<FacebookAccount | undefined>;
  apple(): Promise<AppleAccount | undefined>;
  /** Google and Facebook forget who was chosen last. */
  signOut(): Promise<void>;
}
