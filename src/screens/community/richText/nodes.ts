import { jsonIn } from '../../../api/answers';

/** What a thread or a reply is stored as. */
export type RichTextNode = RichTextElement | RichTextLeaf;

export interface RichTextElement {
  type?: string;
  children: (RichTextNode | string)[];
  /** Of a link, a picture or a video. */
  url?: string;
  /** A video that another client has written. */
  videoId?: string;
}

export type Mark = 'bold' | 'italic' | 'underline' | 'strikethrough' | 'code';
export type RichTextLeaf = { text: string } & { [Name in Mark]?: boolean };

/** At the very top a text can stand alone. */
export type RichText = (RichTextNode | string)[];

export const isLeaf = (node: unknown): node is RichTextLeaf =>
  typeof node === 'object' && node !== null && typeof (node as RichTextLeaf).text === 'string';

export const childrenOf = (node: unknown): RichText => {
  const children = typeof node === 'object' && node !== null ? (node as RichTextElement).children : undefined;
  return Array.isArray(children) ? children : [];
};

/** Nobody writes so deep, and drawing it would end in an error. */
const deepest = 100;

function isTooDeep(nodes: RichText): boolean {
  let level: RichText = nodes;
  for (let depth = 0; level.length > 0; depth += 1) {
    if (depth > deepest) return true;
    level = level.flatMap(childrenOf);
  }
  return false;
}

/** Stored content; nothing where there is none, and where it can't be read. */
export function readContent(content: string | undefined): RichText | undefined {
  const nodes = jsonIn(content);
  return Array.isArray(nodes) && !isTooDeep(nodes) ? nodes : undefined;
}
