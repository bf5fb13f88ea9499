/** JavaScript writes 0.0000005 as "5e-7" and some servers as "5E-7". */
export const hasExponent = (text: string) => /^[-+]?[\d.]+e[-+]?\d{1,3}$/i.test(text);

/** The number in a text that people or `formatMoneyByLocale` wrote; anything but a text comes back as it is. */
export function convertStringNumber(value: string): number;
export function convertStringNumber<T>(value: T): T extends string ? number : T;
export function convertStringNumber(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  return hasExponent(value) ? Math.abs(Number(value)) : Number(value.replace(/[^\d.]/g, ''));
}
