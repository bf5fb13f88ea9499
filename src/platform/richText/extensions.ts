import { type AnyExtension, type Mark, Node } from '@tiptap/react';
import StarterKit from '@tiptap/starter-kit';
import { isFrameOf } from './isFrameOf';
import type { RichTextEditorProps } from './types';

/** Where what is shown inside a text may come from, and what it is called. */
type Sources = Pick<RichTextEditorProps, 'frames' | 'pictures' | 'names'>;
const nothing = (): Sources => ({ frames: '', pictures: [], names: { picture: '', video: '' } });

/** In place of what comes from elsewhere stands its address; what is stored stays as it is. */
function drawAddress(address: string): HTMLElement {
  const link = document.createElement('u');
  link.textContent = address;
  link.className = 'rich-text-address';
  return link;
}

function drawPicture({ pictures, names }: Sources, address: string, style: string | null): HTMLElement {
  if (!pictures.some((place) => address.startsWith(place))) return drawAddress(address);
  const picture = document.createElement('img');
  picture.src = address;
  picture.alt = names.picture;
  picture.style.cssText = style ?? '';
  return picture;
}

const Picture = Node.create<Sources>({
  name: 'picture',
  group: 'inline',
  inline: true,
  draggable: true,
  addOptions: nothing,
  addAttributes: () => ({
    src: { default: null },
    // What comes with a pasted picture could lie over the page.
    style: { default: null, parseHTML: () => null },
  }),
  // A pasted picture can hold itself, or lie on this device: nobody else would see it.
  parseHTML: () => [{ tag: 'img[src^="http" i]' }],
  renderHTML: ({ HTMLAttributes }) => ['img', HTMLAttributes],
  addNodeView() {
    return ({ node: { attrs } }) => ({ dom: drawPicture(this.options, String(attrs.src), attrs.style) });
  },
});

function drawFrame({ frames, names }: Sources, address: string): HTMLElement {
  if (!isFrameOf(frames, address)) return drawAddress(address);
  // A phone's editor is a file, to which the videos' host shows nothing but an error.
  if (location.protocol === 'file:') {
    const sign = document.createElement('span');
    sign.className = 'rich-text-video';
    sign.setAttribute('role', 'img');
    sign.setAttribute('aria-label', names.video);
    sign.textContent = '\u25B6\uFE0E';
    return sign;
  }
  const frame = document.createElement('iframe');
  frame.src = address;
  frame.title = names.video;
  // It can lead the page nowhere.
  frame.setAttribute('sandbox', 'allow-scripts allow-same-origin');
  return frame;
}

const Video = Node.create<Sources>({
  name: 'video',
  group: 'inline',
  inline: true,
  atom: true,
  addOptions: nothing,
  addAttributes: () => ({ src: { default: '' } }),
  parseHTML: () => [{ tag: 'iframe[src]' }],
  renderHTML: ({ HTMLAttributes }) => [
    'iframe',
    { ...HTMLAttributes, width: '100%', height: '200px', frameborder: '0' },
  ],
  addNodeView() {
    return ({ node }) => ({ dom: drawFrame(this.options, String(node.attrs.src)) });
  },
});

/** A quote is drawn as a bar beside it: both together are one quote. */
const isDrawnQuote = ({ children: [bar, quote, ...more] }: HTMLElement) =>
  bar?.tagName === 'DIV' && !bar.hasChildNodes() && quote?.tagName === 'BLOCKQUOTE' && more.length === 0;

const changes: Record<string, (extension: AnyExtension) => AnyExtension> = {
  // A piece of code can be bold as well.
  code: (extension) => (extension as Mark).extend({ excludes: '' }),
  // The line under a link is the link's.
  underline: (extension) => (extension as Mark).extend({ parseHTML: () => [{ tag: 'u' }] }),
  blockquote: (extension) =>
    (extension as Node).extend({
      parseHTML: () => [
        { tag: 'blockquote' },
        {
          tag: 'div',
          priority: 60,
          getAttrs: (element) => (isDrawnQuote(element as HTMLElement) ? null : false),
          contentElement: 'blockquote',
        },
      ],
    }),
};

/** In front of a port stands a host, and no protocol. */
const withPort = /^[\w-]+(\.[\w-]+)+:\d+(?!\w)/;

const Texts = StarterKit.extend({
  addExtensions() {
    return (this.parent?.() ?? []).map((extension) => changes[extension.name]?.(extension) ?? extension);
  },
}).configure({
  link: {
    openOnClick: false,
    autolink: false,
    isAllowedUri: (address, { defaultValidate }) => withPort.test(address) || defaultValidate(address),
  },
  // Nothing that can't be stored, and nothing that nobody has written.
  horizontalRule: false,
  trailingNode: false,
});

/** Nothing stored is a table: each row becomes a line, with its cells beside each other. */
export function withoutTables(html: string): string {
  if (!/<tr[\s>]/i.test(html)) return html;
  // This page is never drawn: it fetches nothing.
  const page = new DOMParser().parseFromString(html, 'text/html');
  for (const row of page.querySelectorAll<HTMLElement>('caption, tr')) {
    const line = page.createElement('p');
    for (const cell of row.tagName === 'TR' ? [...row.children] : [row]) {
      for (const block of cell.querySelectorAll('p, div')) block.replaceWith(...block.childNodes, ' ');
      if (line.hasChildNodes()) line.append(' | ');
      line.append(...cell.childNodes);
    }
    row.replaceWith(line);
  }
  for (const box of page.querySelectorAll('table, thead, tbody, tfoot')) box.replaceWith(...box.childNodes);
  return page.body.innerHTML;
}

export const extensionsFor = (sources: Sources) => [Texts, Picture.configure(sources), Video.configure(sources)];
