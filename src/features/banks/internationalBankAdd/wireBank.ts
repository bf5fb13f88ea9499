import type { WireBank } from '../../../api';
import { t } from '../../../i18n';
import type { ToastItem } from '../../../store';
import { ACH_CHECK_TYPE, BANK_ACCOUNT_TYPE, COUNTRIES } from '../../../tables';
import { type ErrorRecord, Utils } from '../../../utils';

export type Country = (typeof COUNTRIES)[number];
export const US = 'US';
/** Its banks are reached without a SWIFT code. */
export const VIETNAM = 'VN';

const own = [
  'BankAccountName',
  'BankAccountNumber',
  'RoutingNumber',
  'BankName',
  'SwiftCode',
  'AchCheckType',
  'BankAccountType',
  'Iban',
] as const;
/** What the form holds. */
export interface BankValues extends Partial<Record<(typeof own)[number], string>> {
  BankCountry?: Country;
}

/** What most new accounts in the United States are. */
export const usualUS = { AchCheckType: ACH_CHECK_TYPE.PERSONAL, BankAccountType: BANK_ACCOUNT_TYPE.CHECKING };

/** Places whose ISO code means another one in the list of countries. */
const foreignCodes = ['IR', 'TM', 'CD', 'VA', 'NU', 'BL'];

const countryOf = (code: string | undefined) => COUNTRIES.find(({ value }) => value === code);

/** A new bank is looked for where the customer seems to be. */
export function initialValues(bank: WireBank | undefined, placeCode: string | undefined): BankValues {
  if (bank) return { ...bank, BankCountry: countryOf(bank.BankCountry) };
  const BankCountry = placeCode && foreignCodes.includes(placeCode) ? undefined : countryOf(placeCode);
  return { BankCountry, ...(BankCountry?.value === US && usualUS) };
}

/** The form doesn't ask for them, but they must not get lost. */
const address = (['City', 'Country', 'PostalCode', 'Region', 'Street1', 'Street2'] as const).map(
  (part) => `BeneficiaryAddress${part}` as const,
);

export const bodyOf = (values: BankValues, bank: WireBank | undefined): Omit<WireBank, 'ID'> & Partial<WireBank> => ({
  ...Object.fromEntries(own.map((field) => [field, values[field]])),
  ...Object.fromEntries(address.map((field) => [field, bank?.[field] || ''])),
  BankCountry: values.BankCountry?.value ?? '',
  ...(bank && { ID: bank.ID }),
});

/** Why the platform did not take a bank, in words that help. */
export function refusalOf(error: ErrorRecord, values: BankValues): ToastItem {
  const duration = 3000;
  switch (Utils.getErrorResponseCode(error)) {
    case -1084:
      return { message: 'withdraw_fiat.invalid_bank_name', duration };
    case -1019:
      return { message: 'withdraw_fiat.invalid_bank_info', duration };
    case -1020: {
      const digits = `*****${String(values.BankAccountNumber ?? '').slice(-4)}`;
      const message_props = { digits, bank_name: values.BankName || t('bank_info.your_bank') };
      return { message: 'withdraw_fiat.duplicated_bank', message_props, duration };
    }
    default:
      return { message: Utils.getErrorRequestMessage(error), duration };
  }
}
