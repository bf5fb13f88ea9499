/** The account that somebody chose at their bank. */
export interface ChosenAccount {
  /** The bank-linking service's own names for the bank and the account. */
  institutionID?: string;
  id?: string;
  institutionName?: string;
  /** The last digits of the account's number. */
  mask?: string;
  name?: string;
  type?: string;
  subtype?: string;
  /** Absent when nothing is left to verify. */
  verificationStatus?: string;
  /** What the platform's servers reach the account with. */
  publicToken?: string;
}

/** What the bank-linking service asks for when it is told that linking went wrong. */
export interface LinkProblem {
  message: string;
  requestID?: string;
  sessionID?: string;
}

export type BankLinkResult =
  | { end: 'chosen'; account: ChosenAccount }
  | { end: 'failed'; problem: LinkProblem }
  /** They changed their mind. */
  | { end: 'left' };

/** Leads somebody to their bank, over the application, with a token that the platform's servers gave for it. */
export type OpenBankLink = (token: string) => Promise<BankLinkResult>;
