import { type AnyExtension, type Mark, Node } from '@tiptap/react';
import StarterKit from '@tiptap/starter-kit';
import { isFrameOf } from './isFrameOf';

const Picture = Node.create({
  name: 'picture',
  group: 'inline',
  inline: true,
  draggable: true,
  addAttributes: () => ({
    src: { default: null },
    // What comes with a pasted picture could lie over the page.
    style: { default: null, parseHTML: () => null },
  }),
  parseHTML: () => [{ tag: 'img[src]' }],
  renderHTML: ({ HTMLAttributes }) => ['img', HTMLAttributes],
});

/** What an address is shown as in the text that is being written; what is stored stays a frame. */
function drawFrame(frames: string, address: string): HTMLElement {
  if (!isFrameOf(frames, address)) {
    const link = document.createElement('u');
    link.textContent = address;
    return link;
  }
  const frame = document.createElement('iframe');
  frame.src = address;
  frame.title = 'Video';
  // It can lead the page nowhere.
  frame.setAttribute('sandbox', 'allow-scripts allow-same-origin');
  return frame;
}

const Video = Node.create<{ frames: string }>({
  name: 'video',
  group: 'inline',
  inline: true,
  atom: true,
  addOptions: () => ({ frames: '' }),
  addAttributes: () => ({ src: { default: '' } }),
  parseHTML: () => [{ tag: 'iframe[src]' }],
  renderHTML: ({ HTMLAttributes }) => [
    'iframe',
    { ...HTMLAttributes, width: '100%', height: '200px', frameborder: '0' },
  ],
  addNodeView() {
    return ({ node }) => ({ dom: drawFrame(this.options.frames, String(node.attrs.src)) });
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

const Texts = StarterKit.extend({
  addExtensions() {
    return (this.parent?.() ?? []).map((extension) => changes[extension.name]?.(extension) ?? extension);
  },
}).configure({
  link: { openOnClick: false, autolink: false },
  // Nothing that can't be stored, and nothing that nobody has written.
  horizontalRule: false,
  trailingNode: false,
});

export const extensionsFor = (frames: string) => [Texts, Picture, Video.configure({ frames })];
