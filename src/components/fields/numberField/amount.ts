import { withoutExponent } from '../../../utils/decimal';
import { formatCurrency } from '../../../utils/money';

/** What becomes of a typed or pasted amount: digits, one point, and no more decimals than allowed. */
export function typedAmount(text: string, decimal?: number): string {
  const [, whole, point = '', fraction = ''] = /^(\d+)([.,]?)(\d*)/.exec(text.replace(/[^\d.,]/g, '')) ?? [];
  if (whole === undefined) return '';
  return whole + (point && '.') + fraction.slice(0, decimal);
}

/** The text of an amount that the form holds. A "," in it groups thousands, as nothing typed is stored with one. */
export function storedAmount(value: unknown, decimal?: number, isGrouped = false): string {
  if (value === undefined || value === null || value === '') return '';
  const text = typedAmount(withoutExponent(String(value)).replaceAll(',', ''), decimal);
  return isGrouped ? formatCurrency(text, decimal ?? Number.POSITIVE_INFINITY) : text;
}
