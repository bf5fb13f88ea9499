import type { BankEntry, BuyOrder } from '../../../api';

/** Where a wire goes: the key in the list of deposit banks, and the one in an order of the new kind. */
const sources = {
  accountNumber: ['account_number', 'account-number'],
  accountName: ['account_name', 'depository-bank-name'],
  accountAddress: ['account_address', 'beneficiary-address'],
  accountType: ['account_type'],
  bankName: ['bank_name', 'credit-to'],
  bankAddress: ['bank_address', 'bank-address'],
  bankPhone: ['bank_phone', 'bank-phone'],
  routingNumber: ['routing_number_wire', 'routing-number'],
  swiftCode: ['swift_code'],
} as const;
export type WireDetails = Record<keyof typeof sources, string>;

export const entryOf = (entries: BankEntry[], key: string): string =>
  entries.find((entry) => entry.key === key)?.value ?? '';

/** An order of the new kind brings its own account; what it leaves out is not taken from the list. */
export function getInfo(entries: BankEntry[], { new_pt_flow, bank_detail }: BuyOrder): WireDetails {
  const read = ([inList, inOrder]: readonly string[]) => {
    if (new_pt_flow) return (inOrder && bank_detail?.[inOrder]) || '';
    return entryOf(entries, inList ?? '');
  };
  return Object.fromEntries(Object.entries(sources).map(([name, keys]) => [name, read(keys)])) as WireDetails;
}
