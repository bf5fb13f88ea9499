import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** What a card shows of a bank, linked or for wires. */
export interface CardBank {
  ID: number | string;
  InstitutionName?: string;
  AccountMask?: string;
  AccountName?: string;
  VerificationStatus?: string;
  IsDefault?: boolean;
  IsBlacklist?: boolean;
}

export interface BankCardProps<Bank extends CardBank = CardBank> {
  bank: Bank;
  onChooseBank?: (bank: Bank) => void;
  /** The host's busy sign, while the bank is changed. */
  onLoading?: (isLoading: boolean) => void;
  /** In the settings: every card is lit and can be changed. */
  isProfile?: boolean;
  /** The row that the card stands in. */
  refList?: RefObject<ScrollView | null>;
  /** The host's chosen bank. */
  active?: number | string;
  /** A bank for wires. */
  isInterbank?: boolean;
  isCanSetDefault?: boolean;
}
