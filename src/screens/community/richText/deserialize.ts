import { parseDocument } from 'htmlparser2';
import { isLeaf, type Mark, type RichText, type RichTextElement, type RichTextLeaf, type RichTextNode } from './nodes';

/** A node of the page as the parser gives it. */
export type PageNode = ReturnType<typeof parseDocument> | ReturnType<typeof parseDocument>['children'][number];

/** The nodes as they were written: none is added at the top. */
export const parseHTML = (html: string) => parseDocument(html);

export const isText = (node: PageNode) => node.nodeType === 3;
export const nameOf = (node: PageNode) => ('name' in node ? node.name.toUpperCase() : '');
export const textOf = (node: PageNode) => ('data' in node ? node.data : '');
export const nodesIn = (node: PageNode): PageNode[] => ('children' in node ? node.children : []);
export const attributeOf = (node: PageNode, name: string): string | undefined =>
  'attribs' in node ? node.attribs[name] : undefined;

type Fields = Omit<RichTextElement, 'children'>;

const heading = (type: string) => () => ({ type: `heading-${type}` });
const elements: Record<string, (node: PageNode) => Fields> = {
  A: (node) => ({ type: 'link', url: attributeOf(node, 'href') }),
  BLOCKQUOTE: () => ({ type: 'quote' }),
  H1: heading('one'),
  H2: heading('two'),
  H3: heading('three'),
  H4: heading('four'),
  H5: heading('five'),
  H6: heading('six'),
  IMG: (node) => ({ type: 'image', url: attributeOf(node, 'src') }),
  LI: () => ({ type: 'list-item' }),
  OL: () => ({ type: 'numbered-list' }),
  P: () => ({ type: 'paragraph' }),
  DIV: () => ({ type: 'paragraph' }),
  PRE: () => ({ type: 'code' }),
  UL: () => ({ type: 'bulleted-list' }),
  IFRAME: (node) => ({ type: 'video', url: attributeOf(node, 'src') }),
};

export const markTags: Record<string, Mark> = {
  CODE: 'code',
  DEL: 'strikethrough',
  S: 'strikethrough',
  STRIKE: 'strikethrough',
  EM: 'italic',
  I: 'italic',
  STRONG: 'bold',
  B: 'bold',
  U: 'underline',
};

/** Texts side by side become one; what has a mark stays by itself. */
function build(items: RichText): RichTextNode[] {
  const built: RichTextNode[] = [];
  let open: RichTextLeaf | undefined;
  for (const item of items) {
    if (typeof item !== 'string') {
      open = undefined;
      built.push(item);
    } else if (open) open.text += item;
    else {
      open = { text: item };
      built.push(open);
    }
  }
  return built;
}

/** A mark around a picture or a link goes to the texts in it. */
function withMark(item: RichTextNode | string, mark: Mark): RichTextNode {
  if (typeof item === 'string') return { text: item, [mark]: true };
  if (isLeaf(item)) return { ...item, [mark]: true };
  return { ...item, children: item.children.map((child) => withMark(child, mark)) };
}

/** The node tree of what the editor holds: for a whole page the list that is stored. */
function deserialize(node: PageNode): string | RichTextNode | RichText {
  if (isText(node)) return textOf(node);
  const name = nameOf(node);
  if (name === 'BR') return '\n';

  const [first] = nodesIn(node);
  const source = name === 'PRE' && first && nameOf(first) === 'CODE' ? first : node;
  const found = nodesIn(source).flatMap(deserialize);
  const items = found.length > 0 ? found : [{ text: '' }];

  if (name === 'BODY') return build(items);
  const fields = elements[name]?.(node);
  if (fields) return { ...fields, children: build(items) };
  const mark = markTags[name];
  return mark ? items.map((item) => withMark(item, mark)) : items;
}

/** What is stored of the editor's HTML. */
export const nodesOf = (html: string): RichText => [deserialize(parseHTML(html))].flat();
