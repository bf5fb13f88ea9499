/** Tags and hard blanks: they go without leaving a blank. */
const regex = /<[^>]+>|&nbsp;/gi;

const named: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: '’',
  hellip: '…',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  bull: '•',
  middot: '·',
  euro: '€',
  pound: '£',
  copy: '©',
  reg: '®',
  trade: '™',
};

function characterOf(whole: string, name: string): string {
  if (!name.startsWith('#')) return named[name] ?? whole;
  const code = /^#x/i.test(name) ? Number.parseInt(name.slice(2), 16) : Number(name.slice(1));
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : whole;
}

/** What the blog's HTML says, as plain text. */
export const plainText = (html: string | null | undefined): string =>
  (html ?? '')
    .replace(regex, '')
    .replace(/&(#\d+|#x[\da-f]+|[a-z]+);/gi, characterOf)
    .trim();

/** The page of a post without what surrounds it in a browser. */
export function inApp(link: string): string {
  const [page = '', anchor] = link.split('#');
  return `${page}${page.includes('?') ? '&' : '?'}isApp=true${anchor === undefined ? '' : `#${anchor}`}`;
}
