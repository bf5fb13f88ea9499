import { isStoredFile } from '../../../api';
import { Utils } from '../../../utils';
import {
  attributeOf,
  isText,
  markTags,
  nameOf,
  nodesIn,
  type PageNode,
  parseHTML,
  textOf,
} from '../richText/deserialize';
import type { Mark } from '../richText/nodes';
import { isVideoFrame } from '../richText/video';

/** A piece of text that looks the same from end to end. */
export interface Run {
  text: string;
  marks: readonly Mark[];
  /** Where a press leads. */
  href?: string;
}

/** What stands below each other. */
export type Block =
  | { kind: 'text'; runs: Run[]; level?: number }
  | { kind: 'picture'; address: string }
  | { kind: 'video'; address: string }
  | { kind: 'list'; isNumbered: boolean; items: Block[][] }
  | { kind: 'quote'; blocks: Block[] }
  | { kind: 'code'; blocks: Block[] };

type Look = Omit<Run, 'text'> & {
  level?: number;
  /** In how many lists and quotes it stands. */
  depth: number;
};

const plain: Look = { marks: [], depth: 0 };
/** Further in, a phone has no room left for the words. */
const deepestShown = 5;

/**
 * What comes from elsewhere is a link: nobody signs in to a page inside a thread, and no host learns who reads it by
 * means of a picture.
 */
function mediaOf(kind: 'picture' | 'video', address: string): Block[] {
  if (kind === 'video' ? isVideoFrame(address) : isStoredFile(address)) return [{ kind, address }];
  const href = Utils.webAddress(address);
  return href ? [{ kind: 'text', runs: [{ text: href, marks: [], href }] }] : [];
}

function blocksOf(node: PageNode, look: Look): Block[] {
  const name = nameOf(node);
  if (name === 'IMG') return mediaOf('picture', attributeOf(node, 'src') ?? '');
  if (name === 'IFRAME') return mediaOf('video', attributeOf(node, 'src') ?? '');
  const inner = { ...look, depth: look.depth + 1 };
  const isIndented = look.depth < deepestShown;
  if (name === 'UL' || name === 'OL') {
    const items = nodesIn(node).map((item) => blocksIn(nameOf(item) === 'LI' ? nodesIn(item) : [item], inner));
    return isIndented ? [{ kind: 'list', isNumbered: name === 'OL', items }] : items.flat();
  }
  if (name === 'BLOCKQUOTE') {
    const blocks = blocksIn(nodesIn(node), inner);
    return isIndented ? [{ kind: 'quote', blocks }] : blocks;
  }
  if (name === 'PRE') {
    const [first] = nodesIn(node);
    const source = first && nameOf(first) === 'CODE' ? first : node;
    return [{ kind: 'code', blocks: blocksIn(nodesIn(source), look) }];
  }
  const level = Number(/^H([1-6])$/.exec(name)?.[1]) || look.level;
  const inside = blocksIn(nodesIn(node), { ...look, level });
  // An empty paragraph is an empty line.
  return inside.length === 0 && name === 'P' ? [{ kind: 'text', runs: [{ text: ' ', marks: [] }] }] : inside;
}

/** The host that an address, or what reads like one, names. */
const hostIn = (text: string) =>
  /^(?:https?:\/\/)?(?:[^/?#\\\s]*@)?((?:[^/?#\\:\s.]+\.)+[^/?#\\:\s.]{2,})(?:[/?#\\:]\S*)?$/i
    .exec(text.trim())?.[1]
    ?.toLowerCase()
    .replace(/^www\./, '');

/** A link that reads like the address of another page than its own tells where it leads. */
function truthOf(words: string, href: string | undefined): Run[] {
  const [named, host] = [hostIn(words), hostIn(href ?? '')];
  return href && host && named && named !== host ? [{ text: ` (${host})`, marks: [], href }] : [];
}

const inline = new Set(['A', 'SPAN', ...Object.keys(markTags)]);

function blocksIn(nodes: PageNode[], look: Look): Block[] {
  const blocks: Block[] = [];
  let runs: Run[] = [];
  const close = () => {
    if (runs.length > 0) blocks.push({ kind: 'text', runs, level: look.level });
    runs = [];
  };
  const visit = (node: PageNode, { marks, href }: Omit<Run, 'text'>) => {
    const name = nameOf(node);
    const mark = markTags[name];
    if (isText(node)) {
      if (textOf(node)) runs.push({ text: textOf(node), marks, href });
    } else if (name === 'BR') runs.push({ text: '\n', marks, href });
    else if (inline.has(name)) {
      const inside = {
        marks: mark ? [...marks, mark] : marks,
        href: name === 'A' ? Utils.webAddress(attributeOf(node, 'href')) : href,
      };
      const before = runs.length;
      for (const child of nodesIn(node)) visit(child, inside);
      const words = runs.slice(before).map(({ text }) => text);
      if (name === 'A') runs.push(...truthOf(words.join(''), inside.href));
    } else {
      close();
      blocks.push(...blocksOf(node, { ...look, marks, href }));
    }
  };
  for (const node of nodes) visit(node, look);
  close();
  return blocks;
}

/** What the HTML of stored content shows, from top to bottom. */
export const readBlocks = (html: string): Block[] => blocksIn(nodesIn(parseHTML(html)), plain);
