/** A bank account for wires. Which fields it has depends on the bank's country. */
export interface WireBank {
  ID: number | string;
  /** A code of the table of countries. */
  BankCountry?: string;
  BankName?: string;
  BankAccountNumber?: string;
  BankAccountName?: string;
  RoutingNumber?: string;
  AchCheckType?: string;
  BankAccountType?: string;
  SwiftCode?: string;
  Iban?: string;
  BeneficiaryAddressCity?: string;
  BeneficiaryAddressCountry?: string;
  BeneficiaryAddressPostalCode?: string;
  BeneficiaryAddressRegion?: string;
  BeneficiaryAddressStreet1?: string;
  BeneficiaryAddressStreet2?: string;
}
