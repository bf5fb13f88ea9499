/*
 * Turns the form and a quote into the two things that must agree: the request sent to the platform
 * and the rows the customer confirms. Both branch on the same predicates for wire, ACH, Zelle and
 * dong. The request also depends on whether the custodian pays, which picks the payment type that
 * isCustodians later reads back. Custodian fees come in cents and quoted fees in dollars, so 250
 * cents counts as 2.5.
 */
import type { LinkedBank, SellAmountQuote, SellOrderRequest, WireBank } from '../../../api';
import type { TextKey } from '../../../i18n';
import { PAYMENT_TYPE } from '../../../tables';
import { Utils } from '../../../utils';
import { isAch, isPaidInDong, isWire, isZelle, US, type WithdrawFiatValues } from './values';

const numberOf = ({ AccountMask }: LinkedBank) => `**** **** **** ${AccountMask}`;

/** Where the money goes, as the platform wants to be told. */
function targetOf(values: WithdrawFiatValues, isPrimeTrust: boolean): Partial<SellOrderRequest> {
  const { Bank, Recipient, FullName, Note } = values;
  // Zelle has no bank record: the e-mail address takes the place of the account number, and the
  // full name travels in the note.
  if (isZelle(values)) return { payment_type: PAYMENT_TYPE.EMAIL, bank_account_number: Recipient, note: FullName };
  // An ACH withdrawal that the custodian doesn't pay falls through to the last return and is
  // ordered as fiat.
  if (isPrimeTrust && isAch(values)) {
    const bank = Bank as LinkedBank;
    return {
      payment_type: PAYMENT_TYPE.PLAID,
      bank_id: bank.ID,
      bank_country: US,
      bank_account_name: bank.AccountName,
      bank_account_number: numberOf(bank),
      note: Note,
    };
  }
  // For a linked bank only the ID is found here, since its other fields have different names;
  // without a bank every field stays undefined.
  const bank = (Bank ?? {}) as Partial<WireBank>;
  return {
    payment_type: isPrimeTrust ? PAYMENT_TYPE.PRIMETRUST : PAYMENT_TYPE.FIAT,
    bank_id: bank.ID,
    bank_country: bank.BankCountry,
    bank_account_name: bank.BankAccountName,
    bank_account_number: bank.BankAccountNumber,
    note: Note,
  };
}

/** The dollars that a withdrawal costs: the custodian's fee counts where it was asked, in cents. */
export const feeOf = ({ fee }: Pick<SellAmountQuote, 'fee'>, cents: number | undefined) =>
  cents === undefined ? fee : cents / 100;

/**
 * The amount goes out as typed, not as displayed: "12.345" is sent as 12.345.
 */
export const requestOf = (values: WithdrawFiatValues, quote: SellAmountQuote, isPrimeTrust: boolean) =>
  ({
    amount: Number(values.Amount),
    fiat_amount: quote.fiat_amount,
    fee: quote.fee,
    fiat_currency: isPaidInDong(values) ? 'VND' : 'USD',
    ...targetOf(values, isPrimeTrust),
  }) as SellOrderRequest;

/** Whether it leaves from the customer's account at the custodian. Zelle and the other ways don't. */
export const isCustodians = ({ payment_type }: SellOrderRequest): boolean =>
  payment_type === PAYMENT_TYPE.PLAID || payment_type === PAYMENT_TYPE.PRIMETRUST;

/**
 * A row without a value may be listed freely, as confirmRows leaves it out at the end.
 */
type Row = [label: TextKey, value: string | null | undefined];

function bankRows({ Bank }: WithdrawFiatValues): Row[] {
  const bank = (Bank ?? {}) as Partial<WireBank>;
  return [
    ['withdraw_fiat.beneficiary_name', bank.BankAccountName],
    ['withdraw_fiat.bank_country', bank.BankCountry],
    ['withdraw_fiat.account_number', bank.BankAccountNumber],
    ['withdraw_fiat.bank_name', bank.BankName],
    ['withdraw_fiat.swift_code', bank.SwiftCode],
    ['withdraw_fiat.routing_number', bank.RoutingNumber],
    ['withdraw_fiat.ach_check_type', bank.BankCountry === US ? bank.AchCheckType : undefined],
    ['withdraw_fiat.bank_account_type', bank.BankAccountType],
  ];
}

/**
 * Linked banks name their fields differently from wire banks, and only the masked number is known.
 */
function linkedRows({ Bank }: WithdrawFiatValues): Row[] {
  const bank = Bank as LinkedBank | undefined;
  return [
    ['withdraw_fiat.beneficiary_name', bank?.AccountName],
    ['withdraw_fiat.account_number', bank && numberOf(bank)],
    ['withdraw_fiat.bank_name', bank?.InstitutionName],
  ];
}

/** What the customer reads before the money leaves; a fee is told where there is one. */
export function confirmRows(values: WithdrawFiatValues, { fiat_amount }: SellAmountQuote, fee: number) {
  // The order of pushing is the order on screen.
  const rows: Row[] = [
    ['common.amount', Utils.formatCoins(values.Amount || 0, 'USD')],
    ['withdraw_crypto.fee', fee > 0 ? Utils.formatCoins(fee, 'USD') : undefined],
  ];
  if (isZelle(values)) {
    rows.push(['withdraw_fiat.recipient', values.Recipient], ['withdraw_fiat.full_name', values.FullName]);
  }
  if (isPaidInDong(values)) rows.push(['withdraw_fiat.receive_amount', Utils.formatCoins(fiat_amount, 'VND')]);
  if (isWire(values)) rows.push(...bankRows(values));
  if (isAch(values)) rows.push(...linkedRows(values));
  rows.push(['withdraw_fiat.note', values.Note]);
  // For other labels this is false, and spreading false adds no property.
  const isAmount = (label: TextKey) => label === 'common.amount' && { isAmount: true };
  // The filter has removed empty values already; the fallback is there for the type, which the
  // filter doesn't narrow.
  return rows.filter(([, value]) => value).map(([label, value]) => ({ label, value: value ?? '', ...isAmount(label) }));
}
