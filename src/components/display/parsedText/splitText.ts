import type { ParseRule } from './ParsedText';

const types = {
  url: /(?:https?:\/\/|www\.)[^\s<>"']*[^\s<>"'.,;:!?)\]]/gi,
  // No name is longer. Without an end, a long word without "@" would be read to its last letter from each of them.
  email: /[\w.+-]{1,64}@[\w-]+(?:\.[\w-]+)+/gi,
  /** With its country, or as it is written in North America: dates, amounts, orders and cards have digits, too. */
  phone:
    /(?:\+\d(?:[ ()-]{0,2}\d){8,14}|(?:\+?1[ .-]?)?(?:\([2-9]\d\d\) ?|[2-9]\d\d[ .-])\d{3}[ .-]\d{4})(?![\w%]|[.,:/-]\d)/g,
};
/** A longer number, an amount or an address goes on with what looks like a telephone number. */
const goesOn = /[\w$€£#=/-]/;

function patternOf({ pattern, type }: ParseRule): RegExp {
  if (type) return types[type];
  if (typeof pattern === 'string') return new RegExp(pattern.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'), 'g');
  if (!pattern) return /$^/g;
  return pattern.global ? pattern : new RegExp(pattern.source, `${pattern.flags}g`);
}

interface Fragment {
  text: string;
  rule?: ParseRule;
  /** Where in the whole text it begins. */
  at: number;
}

/** The text in pieces; an earlier rule keeps what it matches from the later ones. */
export function splitText(text: string, rules: ParseRule[]): Fragment[] {
  let fragments: Fragment[] = [{ text, at: 0 }];
  for (const rule of rules) {
    const pattern = patternOf(rule);
    fragments = fragments.flatMap((fragment) => {
      if (fragment.rule) return fragment;
      const pieces: Fragment[] = [];
      let from = 0;
      for (const match of fragment.text.matchAll(pattern)) {
        if (!match[0] || (rule.type === 'phone' && goesOn.test(fragment.text[match.index - 1] ?? ''))) continue;
        pieces.push({ text: fragment.text.slice(from, match.index), at: fragment.at + from });
        pieces.push({ text: match[0], rule, at: fragment.at + match.index });
        from = match.index + match[0].length;
      }
      return [...pieces, { text: fragment.text.slice(from), at: fragment.at + from }];
    });
    fragments = fragments.filter((fragment) => fragment.text);
  }
  return fragments;
}
