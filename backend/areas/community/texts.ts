/** A piece of formatted text, as the application stores it. */
export type Node =
  | { text: string; bold?: true; italic?: true; underline?: true; strikethrough?: true; code?: true }
  | { type: string; children: Node[]; url?: string; videoId?: string };

/**
 * Lets the builders take plain strings next to finished nodes.
 */
const leaf = (piece: string | Node): Node => (typeof piece === 'string' ? { text: piece } : piece);
/**
 * Called twice: first with the type, which gives a builder, then with the children.
 */
const element =
  (type: string) =>
  (...children: (string | Node)[]): Node => ({ type, children: children.map(leaf) });

export const p = element('paragraph');
export const h1 = element('heading-one');
export const h3 = element('heading-three');
export const quote = element('quote');
export const code = element('code');
/**
 * The text sits in a paragraph within the item, so a list is three levels deep before its first
 * text.
 */
const item = (text: string | Node) => element('list-item')(p(text));
export const ul = (...items: (string | Node)[]): Node => ({ type: 'bulleted-list', children: items.map(item) });
export const ol = (...items: (string | Node)[]): Node => ({ type: 'numbered-list', children: items.map(item) });
export const a = (text: string, url: string): Node => ({ type: 'link', url, children: [{ text }] });
export const img = (url: string): Node => ({ type: 'image', url, children: [{ text: '' }] });
export const b = (text: string): Node => ({ text, bold: true });
export const i = (text: string): Node => ({ text, italic: true });

/**
 * Joins all text below a node without separators: a list of "one" and "two" gives "onetwo".
 */
const plain = (node: Node): string => ('text' in node ? node.text : node.children.map(plain).join(''));
/**
 * Only outermost nodes get a line each.
 */
export const plainText = (nodes: Node[]) => nodes.map(plain).join('\n');
