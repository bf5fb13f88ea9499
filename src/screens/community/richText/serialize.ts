/*
 * Draws stored nodes as HTML and also gives their plain text. `renderContent` reads the JSON and
 * hands the list to `serializeHTML` as the children of a node without a type. From there the walk
 * goes down first: the children become a string, which the wrapper of their parent's type then
 * encloses. As the result is joined from strings, texts and addresses are escaped where they enter
 * it. `bodyOf` compares this HTML with the editor's to see whether anything was changed, so the
 * same content has to give the same string.
 */
import { Dimensions } from 'react-native';
import { settings } from '../../../settings';
import { childrenOf, isLeaf, type RichText, type RichTextElement, type RichTextLeaf, readContent } from './nodes';

/**
 * `&` has to go first. Done last, it would also hit the `&` of the new entities, and `<` would end
 * up as `&amp;lt;`.
 */
const written = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
/**
 * For values between double quotes, as they are written in the wrappers below; a single quote
 * stays as it is.
 */
const attribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
/** What names no protocol is a web page. */
const addressOf = (url: unknown) => {
  const address = typeof url === 'string' ? url : '';
  return attribute(address.startsWith('http') ? address : `https://${address}`);
};

export const embedAddress = (videoId: string) => settings.VIDEO_EMBED_URL + videoId;

const codeStyle =
  'background-color: #F0EEFE;padding: 2px 5px;white-space: pre-wrap;font-size: 13px;color: #4A5BFC;lineHeight: 23px';
const paragraphStyle = "font-family:'SFProDisplay';font-size:14px;line-height:22px;margin-top:0px";
const linkStyle = 'text-decoration:underline;color:#0052CC;';
const imageStyle =
  'max-width:400px;height:200px;border-radius:10px;border: 1px solid rgb(200, 200, 200);object-fit: cover;margin-bottom:16px;';
const barStyle = 'width: 2px;border: 2px solid #4A5BFC;margin-right: 18px;';
const quoteStyle = 'font-size: 13px;line-height:25px;width:100%;color:#7F868E;margin:0';
/**
 * `white-space: pre` keeps the line breaks and indents that the text of a block of code holds.
 */
const preStyle =
  'background-color:#F0EEFE;border-radius:5px;padding:8px 12px;margin-bottom:4px;white-space: pre; width: 100%;max-width: 100%;min-width: 0;min-height: 0;transition-duration: 0.2s;';

function drawLeaf(leaf: RichTextLeaf): string {
  // The text is escaped before the marks go around it, or their tags would be escaped as well. The
  // marks then nest in a fixed order, so bold and italic give `<i><strong>word</strong></i>`
  // whatever the order of the keys.
  let html = written(leaf.text);
  if (leaf.bold) html = `<strong>${html}</strong>`;
  if (leaf.italic) html = `<i>${html}</i>`;
  if (leaf.underline) html = `<u>${html}</u>`;
  if (leaf.strikethrough) html = `<strike>${html}</strike>`;
  if (leaf.code) html = `<code style="${codeStyle}">${html}</code>`;
  return html;
}

const tag = (name: string) => (inside: string) => `<${name}>${inside}</${name}>`;
const quote = (inside: string) =>
  `<div style="display: flex;margin: 4px 0;"><div style="${barStyle}"></div><blockquote style="${quoteStyle}">${inside}</blockquote></div>`;
/**
 * Reading a `pre` looks straight into a `code` that comes first in it, so this pair comes back as
 * one block and its text doesn't gain the mark for code.
 */
const code = (inside: string) => `<pre style="${preStyle}"><code>${inside}</code></pre>`;

function video({ videoId, url }: RichTextElement): string {
  // An id wins over an address. It comes from JSON and may be a number, so it is made a string
  // first.
  const source = videoId ? attribute(embedAddress(String(videoId))) : addressOf(url);
  // Measured when the HTML is drawn: a window 390 wide gives a frame of 350.
  const width = Dimensions.get('window').width - 40;
  return `<iframe title="Youtube video" style="width:${width}px;height:200px;position:relative" src="${source}" frameborder="0"></iframe>`;
}

/**
 * Keyed by the type of a node. Quotes and blocks of code have two names each, of which reading
 * HTML gives only `quote` and `code`.
 */
const wrappers: Record<string, (inside: string, element: RichTextElement) => string> = {
  paragraph: (inside) => `<p style="${paragraphStyle}">${inside}</p>`,
  'heading-one': tag('h1'),
  'heading-two': tag('h2'),
  'heading-three': tag('h3'),
  'heading-four': tag('h4'),
  'heading-five': tag('h5'),
  'heading-six': tag('h6'),
  'bulleted-list': tag('ul'),
  'numbered-list': tag('ol'),
  'list-item': tag('li'),
  link: (inside, { url }) => `<a href="${addressOf(url)}" style="${linkStyle}" target="_blank">${inside}</a>`,
  // What is inside is left out: a picture holds only the empty leaf that reading put there.
  image: (_inside, { url }) => `<img style="${imageStyle}" src="${attribute(String(url ?? ''))}" />`,
  video: (_inside, element) => video(element),
  'block-quote': quote,
  quote,
  'code-block': code,
  code,
};

/** The HTML of a node; whole content is the children of a node without a type. */
function serializeHTML(node: unknown): string {
  if (typeof node === 'string') return written(node);
  if (isLeaf(node)) return drawLeaf(node);
  // Calls itself once for each level, which ends because `readContent` turns away content that is
  // nested too deep.
  const inside = childrenOf(node).map(serializeHTML).join('');
  const type = String((node as RichTextElement | null)?.type);
  // Only the table's own keys count, as a type such as `constructor` would otherwise find an
  // inherited function. A node with an unknown type or none adds nothing around its children.
  return Object.hasOwn(wrappers, type) ? (wrappers[type]?.(inside, node as RichTextElement) ?? '') : inside;
}

const plainOf = (node: unknown): string =>
  typeof node === 'string' ? node : isLeaf(node) ? node.text : childrenOf(node).map(plainOf).join('');

/**
 * Only nodes at the top are parted by a line break. Breaks within a text are already part of it,
 * since a `<br>` is read as one.
 */
export const serializePlainText = (nodes: RichText = []): string => nodes.map(plainOf).join('\n');

/** Stored content as HTML. What can't be read is empty. */
export const renderContent = (content: string | undefined): string =>
  serializeHTML({ children: readContent(content) ?? [] });
