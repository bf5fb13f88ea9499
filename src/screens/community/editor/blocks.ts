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
import { isVideoFrame, watchAddress } from '../richText/video';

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

type Media = 'picture' | 'video';

type Look = Omit<Run, 'text'> & {
  level?: number;
  /** In how many lists and quotes it stands. */
  depth: number;
  /** How many more of each are shown. */
  left: Record<Media, number>;
};

/** Each video is a page of its own, and each picture a file to fetch: nobody shall open hundreds of them to others. */
const mostShown = { picture: 20, video: 3 };
/** Further in, a phone has no room left for the words. */
const deepestShown = 5;

/**
 * What comes from elsewhere is a link: nobody signs in to a page inside a thread, and no host learns who reads it by
 * means of a picture. So is what comes after many others.
 */
function mediaOf(kind: Media, address: string, left: Look['left']): Block[] {
  if (kind === 'video' ? isVideoFrame(address) : isStoredFile(address)) {
    left[kind] -= 1;
    if (left[kind] >= 0) return [{ kind, address }];
  }
  const href = Utils.webAddress(watchAddress(address));
  return href ? [{ kind: 'text', runs: withTruth([{ text: href, marks: [], href }]) }] : [];
}

function blocksOf(node: PageNode, look: Look): Block[] {
  const name = nameOf(node);
  if (name === 'IMG') return mediaOf('picture', attributeOf(node, 'src') ?? '', look.left);
  if (name === 'IFRAME') return mediaOf('video', attributeOf(node, 'src') ?? '', look.left);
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

/** Of a link's surroundings, so much is looked at. */
const aroundLink = 100;

/**
 * A link that reads like the address of another page than its own tells where it leads. What stands close beside it
 * counts as well: a reader doesn't see where a link begins.
 */
function withTruth(runs: Run[]): Run[] {
  const whole = runs.map(({ text }) => text).join('');
  let start = 0;
  let end = 0;
  return runs.flatMap((run, at) => {
    const { text, href } = run;
    if (runs[at - 1]?.href !== href) start = end;
    end += text.length;
    if (!href || runs[at + 1]?.href === href) return [run];
    const before = /\S*$/.exec(whole.slice(Math.max(start - aroundLink, 0), start))?.[0] ?? '';
    const after = /^\S*/.exec(whole.slice(end, end + aroundLink))?.[0] ?? '';
    const note = Utils.hostNote(before + whole.slice(start, end) + after, href);
    return note ? [run, { text: note, marks: [], href }] : [run];
  });
}

const inline = new Set(['A', 'SPAN', ...Object.keys(markTags)]);

const isEmptyLine = (block?: Block) => block?.kind === 'text' && block.runs.every(({ text }) => text.trim() === '');
/** Two empty lines keep things apart: nobody has to scroll past thousands. */
const withoutGaps = (blocks: Block[]) =>
  blocks.filter((block, at) => !(isEmptyLine(block) && isEmptyLine(blocks[at - 1]) && isEmptyLine(blocks[at - 2])));

function blocksIn(nodes: PageNode[], look: Look): Block[] {
  const blocks: Block[] = [];
  let runs: Run[] = [];
  const close = () => {
    if (runs.length > 0) blocks.push({ kind: 'text', runs: withTruth(runs), level: look.level });
    runs = [];
  };
  const visit = (node: PageNode, { marks, href }: Omit<Run, 'text'>) => {
    const name = nameOf(node);
    const mark = markTags[name];
    if (isText(node)) {
      if (textOf(node)) runs.push({ text: textOf(node).replaceAll(/\n{4,}/g, '\n\n\n'), marks, href });
    } else if (name === 'BR') runs.push({ text: '\n', marks, href });
    else if (inline.has(name)) {
      const inside = {
        marks: mark ? [...marks, mark] : marks,
        href: name === 'A' ? Utils.webAddress(attributeOf(node, 'href')) : href,
      };
      for (const child of nodesIn(node)) visit(child, inside);
    } else {
      close();
      blocks.push(...blocksOf(node, { ...look, marks, href }));
    }
  };
  for (const node of nodes) visit(node, look);
  close();
  return withoutGaps(blocks);
}

/** What the HTML of stored content shows, from top to bottom. */
export const readBlocks = (html: string): Block[] =>
  blocksIn(nodesIn(parseHTML(html)), { marks: [], depth: 0, left: { ...mostShown } });
