import { formatCurrency } from '../../utils/money';

/** What becomes of a typed or pasted amount: digits, one point, and no more decimals than allowed. */
export function typedAmount(text: string, decimal?: number): string {
  const [, whole, point = '', fraction = ''] = /^(\d+)([.,]?)(\d*)/.exec(text.replace(/[^\d.,]/g, '')) ?? [];
  if (whole === undefined) return '';
  return whole + (point && '.') + fraction.slice(0, decimal);
}

/** 0.0000001 is 1e-7 to JavaScript. */
function plain(value: number): string {
  const [digits = '', exponent] = String(value).split('e-');
  return exponent ? `0.${'0'.repeat(Number(exponent) - 1)}${digits.replace('.', '')}` : digits;
}

/** The text of an amount that the form holds. A "," in it groups thousands, as nothing typed is stored with one. */
export function storedAmount(value: unknown, decimal?: number, isGrouped = false): string {
  if (value === undefined || value === null || value === '') return '';
  const text = typedAmount((typeof value === 'number' ? plain(value) : String(value)).replaceAll(',', ''), decimal);
  return isGrouped ? formatCurrency(text, decimal ?? Number.POSITIVE_INFINITY) : text;
}
