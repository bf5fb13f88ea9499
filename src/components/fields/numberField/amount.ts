import { FIAT_CURRENCY, STABLE_COIN } from '../../../tables/amounts';
import { formatCurrency } from '../../../utils/money';

/** An amount while it is typed. */
export interface TypedAmount {
  /** What the field shows and holds: digits with one point. */
  text: string;
  /** The keys that led to it. Whether a comma parts thousands is known only three digits later. */
  keys: string;
}

/** The zeros of the scripts whose digits keyboards write. */
const zeros = [
  0x660, 0x6f0, 0x966, 0x9e6, 0xa66, 0xae6, 0xb66, 0xbe6, 0xc66, 0xce6, 0xd66, 0xe50, 0xed0, 0xf20, 0x1040, 0x17e0,
  0xff10,
];
const signs: Partial<Record<string, string>> = {
  '．': '.',
  '。': '.',
  '｡': '.',
  '٫': '.',
  '，': ',',
  '、': ',',
  '٬': ',',
  '’': "'",
};
/** What stands around amounts unseen, such as the marks of a text that runs to the left. */
const unseen = /[\u200b-\u200f\u2060-\u2069\ufeff]/g;

/** Every script's digits and signs as those that we write. */
const plain = (text: string) =>
  text.replace(unseen, '').replace(/[^\0-\x7f]/g, (sign) => {
    const code = sign.charCodeAt(0);
    const zero = zeros.find((first) => code >= first && code < first + 10);
    return zero === undefined ? (signs[sign] ?? sign) : String(code - zero);
  });

const isGrouped = (digits: string, sign: string) =>
  digits
    .split(sign)
    .every((group, at, { length }) => (at > 0 ? /^\d{3}$/ : length > 1 ? /^[1-9]\d{0,2}$/ : /^$/).test(group));

/** Parts at the last sign: what stands before it may be grouped by the other one, or by the same. */
function parts(text: string) {
  const at = Math.max(text.lastIndexOf('.'), text.lastIndexOf(','));
  const before = text.slice(0, at);
  const group = /[.,]/.exec(before)?.[0];
  if (group && !isGrouped(before, group)) return undefined;
  return { sign: text[at] ?? '', group, whole: before.replace(/[.,]/g, '') || '0', fraction: text.slice(at + 1) };
}

/** The amount that keys make up so far; nothing when they make none. */
function typed(keys: string, decimals: number): string | undefined {
  if (/^\d*$/.test(keys)) return keys;
  const found = /^[\d.,]+$/.test(keys) ? parts(keys) : undefined;
  if (!found) return undefined;
  const { sign, group, whole, fraction } = found;
  // A third digit behind a comma parts thousands where there are cents at most.
  const isGroup = group ? group === sign : sign === ',' && decimals <= 2 && isGrouped(`${whole},000`, ',');
  if (isGroup && fraction.length >= 3) return fraction.length === 3 ? whole + fraction : undefined;
  return `${whole}.${fraction.slice(0, decimals)}`;
}

const money = '[$€£¥₽₫₱₿₹₩]';
const codes = [...new Set([...Object.keys(FIAT_CURRENCY), ...STABLE_COIN])].join('|');
/** "$1,500", "USD 1500", "0.5 BTC", "1 500,50 €"; but no reference, date or range. */
const single = new RegExp(
  `^(?:${codes})? ?(?:[A-Z]{0,2}${money})? ?((?:\\d|[.,]\\d)(?:[\\d.,]|[ ']\\d)*) ?${money}? ?(?:[A-Z]{2,5}|dollars?|usd)?$`,
);

/** The amount that a whole text names; nothing when it names none, several, or one that the field can't hold. */
export function readAmount(text: string, decimals = Number.POSITIVE_INFINITY): string | undefined {
  const number = single.exec(plain(text).replace(/\s+/g, ' ').trim())?.[1];
  if (number === undefined) return undefined;
  const digits = /^\d{1,3}([ '])\d{3}(\1\d{3})*([.,]\d*)?$/.test(number) ? number.replace(/[ ']/g, '') : number;
  if (/^\d+$/.test(digits)) return digits;
  const found = /^[\d.,]+$/.test(digits) ? parts(digits) : undefined;
  if (!found) return undefined;
  const { sign, group, whole, fraction } = found;
  const couldBeGrouped = isGrouped(digits, sign);
  if (couldBeGrouped && (sign === ',' || group)) return whole + fraction;
  // Fifteen, or fifteen thousand?
  if (group === sign || (couldBeGrouped && decimals <= 2)) return undefined;
  const rest = fraction.slice(decimals);
  return /^0*$/.test(rest) ? `${whole}.${fraction.slice(0, decimals)}` : undefined;
}

/** One sign more somewhere, or some less. */
function isEdited(before: string, after: string): boolean {
  let at = 0;
  while (at < before.length && before[at] === after[at]) at += 1;
  return after.length === before.length + 1
    ? before.slice(at) === after.slice(at + 1)
    : before.endsWith(after.slice(at));
}

/**
 * What becomes of an amount when its field reports another text. One more key is part of what is being typed; what
 * arrives at once is read as a whole. Where that makes no amount, the old one stays.
 */
export function typeAmount(before: TypedAmount, next: string, decimals = Number.POSITIVE_INFINITY): TypedAmount {
  const text = plain(next);
  const take = (keys: string): TypedAmount | undefined => {
    const found = typed(keys, decimals);
    return found === undefined ? undefined : { text: found, keys };
  };
  if (text.slice(0, -1) === before.text) return take(before.keys + text.slice(-1)) ?? take(text) ?? before;
  const shorter = take(before.keys.slice(0, -1));
  if (shorter?.text === text) return shorter;
  if (!isEdited(before.text, text)) {
    const found = readAmount(next, decimals);
    return found === undefined ? before : { text: found, keys: found };
  }
  const found = take(text);
  // Digits that are there already are never pushed out.
  return found && Number(found.text) === Number(typed(text, Number.POSITIVE_INFINITY)) ? found : before;
}

/** The text of an amount that the form holds. A "," in it groups thousands, as nothing typed is stored with one. */
export const storedAmount = (value: string | number | null | undefined, decimals?: number, group = false): string =>
  formatCurrency(value, decimals ?? Number.POSITIVE_INFINITY, group);
