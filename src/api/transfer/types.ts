interface Recipient {
  Email: string;
  FullName?: string | null;
  FirstName?: string | null;
  MiddleName?: string | null;
  LastName?: string | null;
  UserName?: string | null;
}

export interface RecentRecipient {
  ID: number;
  ToUser: Recipient;
}

/** Type 0 goes to another customer, type 7 leaves as a stablecoin. */
export type ReserveTransferRequest = {
  /** Cents, perhaps parts of one. */
  Amount: number;
  /** An e-mail address, or that of a wallet. */
  To: string;
} & ({ Type: 0; Note?: string } | { Type: 7; SysCoinID: number | string; Memo?: string });

export interface ReserveTransferResult {
  /** 15 waits for the link in an e-mail. */
  Status?: number;
  SysCoin?: { ID?: number | string } | null;
}
