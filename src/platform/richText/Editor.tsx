'use dom';

import { type Editor as Core, EditorContent, useEditor } from '@tiptap/react';
import type { DOMProps } from 'expo/dom';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { extensionsFor, withoutTables } from './extensions';
import type { EditorOrder, RichTextEditorProps, TextFormat } from './types';

/** Line breaks and double blanks are part of the text. */
const parseOptions = { preserveWhitespace: 'full' } as const;

/**
 * For each format, first the question whether it is active at the selection, then the command that
 * switches it. Being a Record, it doesn't compile until a new TextFormat has its pair. The focus()
 * in each command brings the cursor back into the text after a button outside was pressed.
 */
const formats: Record<TextFormat, [isActive: (editor: Core) => boolean, toggle: (editor: Core) => boolean]> = {
  heading1: [
    (editor) => editor.isActive('heading', { level: 1 }),
    (editor) => editor.chain().focus().toggleHeading({ level: 1 }).run(),
  ],
  heading3: [
    (editor) => editor.isActive('heading', { level: 3 }),
    (editor) => editor.chain().focus().toggleHeading({ level: 3 }).run(),
  ],
  bold: [(editor) => editor.isActive('bold'), (editor) => editor.chain().focus().toggleBold().run()],
  italic: [(editor) => editor.isActive('italic'), (editor) => editor.chain().focus().toggleItalic().run()],
  underline: [(editor) => editor.isActive('underline'), (editor) => editor.chain().focus().toggleUnderline().run()],
  strike: [(editor) => editor.isActive('strike'), (editor) => editor.chain().focus().toggleStrike().run()],
  bulletList: [(editor) => editor.isActive('bulletList'), (editor) => editor.chain().focus().toggleBulletList().run()],
  orderedList: [
    (editor) => editor.isActive('orderedList'),
    (editor) => editor.chain().focus().toggleOrderedList().run(),
  ],
};
/**
 * The keys keep the order above, so equal sets of active formats give equal lists, on which the
 * comparison in look relies.
 */
const allFormats = Object.keys(formats) as TextFormat[];

/**
 * Carries out one order at the current selection, except "content", which replaces the whole text
 * and doesn't ask for the focus. It sets emitUpdate so that onChange hears of the new text as
 * well. The last branch is "link", the one kind left.
 */
function carryOut(editor: Core, order: EditorOrder) {
  if (order.do === 'format') formats[order.format][1](editor);
  else if (order.do === 'content') editor.commands.setContent(order.markup, { parseOptions, emitUpdate: true });
  else if (order.do === 'html') editor.chain().focus().insertContent(order.markup).run();
  else if (order.do === 'image') {
    // Inserted as a node and not as markup: the picture extension drops any style it parses from
    // HTML, so the order's style would be lost.
    const attrs = { src: order.address, style: order.style };
    editor.chain().focus().insertContent({ type: 'picture', attrs }).run();
  } else {
    // A text node takes the text literally: a "<" in it stays a character and is not read as
    // markup.
    const marks = [{ type: 'link', attrs: { href: order.address } }];
    editor.chain().focus().insertContent({ type: 'text', text: order.text, marks }).run();
  }
}

/** The browser's file holds every weight. */
const ownFace = 'font-weight:100 900;src:url("/fonts/inter-latin.woff2")';

/**
 * The hint lets taps through to the text beneath it. The max-width of pictures needs its
 * !important, because a picture can carry an inline style that would otherwise win.
 */
const css = ({ color, backgroundColor, placeholderColor, minHeight, font }: Look) => `
@font-face{font-family:SFProDisplay;${font ? `font-weight:400;src:url("${font}")` : ownFace}}
body{margin:0}
.rich-text{position:relative;flex:1;min-width:0;background:${backgroundColor};color:${color};font:16px/1.5 SFProDisplay,system-ui,sans-serif}
.rich-text .tiptap{min-height:${minHeight}px;outline:none;overflow-wrap:anywhere;caret-color:#8CBCF9}
.rich-text-hint{position:absolute;top:0;left:0;color:${placeholderColor};pointer-events:none}
/* Each paragraph is written in the direction of its own words, as it is read later. */
.rich-text .tiptap :is(p,h1,h2,h3,h4,h5,h6){unicode-bidi:plaintext}
.rich-text p{margin:0 0 8px}
.rich-text h1{font-size:24px;line-height:1.25;margin:12px 0 8px}
.rich-text h2{font-size:21px;line-height:1.3;margin:12px 0 8px}
.rich-text h3{font-size:18px;line-height:1.35;margin:10px 0 6px}
.rich-text h4,.rich-text h5,.rich-text h6{font-size:16px;margin:10px 0 6px}
.rich-text ul,.rich-text ol{margin:0 0 8px;padding-left:26px}
.rich-text li p{margin:0 0 2px}
.rich-text a,.rich-text-address{color:#8CBCF9;text-decoration:underline}
.rich-text img{max-width:min(400px,100%)!important;height:200px;border-radius:10px;object-fit:cover}
.rich-text img.ProseMirror-selectednode,.rich-text iframe.ProseMirror-selectednode{outline:2px solid #2164DD}
.rich-text iframe{vertical-align:bottom;width:100%;max-width:400px;height:200px;border:0;border-radius:10px;pointer-events:none}
.rich-text-video{display:inline-grid;place-items:center;width:100%;max-width:400px;height:200px;border-radius:10px;background:#26282E;font-size:44px}
.rich-text-video.ProseMirror-selectednode{outline:2px solid #2164DD}
.rich-text blockquote{margin:4px 0 8px;padding-left:14px;border-left:4px solid #4A5BFC;color:#ADB1C5}
.rich-text code{padding:2px 5px;border-radius:4px;background:#F0EEFE;color:#1D2A8C;font-size:14px;white-space:pre-wrap}
.rich-text pre{margin:0 0 8px;padding:8px 12px;border-radius:5px;background:#F0EEFE;color:#1D2A8C;white-space:pre-wrap}
.rich-text pre code{padding:0;background:none}
`;

interface Look extends Pick<RichTextEditorProps, 'color' | 'backgroundColor' | 'placeholderColor' | 'minHeight'> {
  /** The address of the face in which texts are drawn; a browser has it at hand. */
  font?: string;
}

type Props = RichTextEditorProps & Look & { dom?: DOMProps };

/** A text that is written with its format: in a web view on phones, in the page itself in a browser. */
export default function Editor(props: Props) {
  const { initial, orders, label, names, placeholder, autoFocus, frames, pictures } = props;
  const { onReady, onDone, onChange, onFormats, onHeight, onCursor } = props;
  const frame = useRef<HTMLDivElement>(null);
  // The highest id carried out so far. Ids have to be above 0 and rise within the list: an order
  // with a lower id than one already done is skipped.
  const done = useRef(0);
  const told = useRef('');
  const isThere = useRef(false);
  const [isEmpty, setEmpty] = useState(true);

  // Tells where the moving end of the selection stands, measured from the top of the frame: with
  // the cursor at 340 in the window and the frame at 300, top is 40. Without focus it stays
  // silent, or an order for new content would report a cursor while somebody writes elsewhere.
  const tellCursor = ({ view, state }: Core) => {
    if (!frame.current || !view.hasFocus()) return;
    const { top, bottom } = view.coordsAtPos(state.selection.head);
    const start = frame.current.getBoundingClientRect().top;
    onCursor({ top: Math.round(top - start), bottom: Math.round(bottom - start) });
  };
  // Runs after each transaction, so also when the cursor merely moves.
  const look = (editor: Core) => {
    // The cursor takes its place before anything is drawn.
    if (!isThere.current) return;
    tellCursor(editor);
    // An empty text that begins with a heading or a list gets no hint, which is drawn like a plain
    // paragraph.
    setEmpty(editor.isEmpty && editor.state.doc.firstChild?.type.name === 'paragraph');
    const active = allFormats.filter((name) => formats[name][0](editor));
    // The filter makes a new array each time, so the names are compared as text. Typing on within
    // a bold word tells nothing new.
    if (active.join() === told.current) return;
    told.current = active.join();
    onFormats(active);
  };
  const editor = useEditor({
    extensions: extensionsFor({ frames, pictures, names }),
    content: initial,
    parseOptions,
    autofocus: autoFocus ? 'end' : false,
    editorProps: {
      attributes: { role: 'textbox', 'aria-multiline': 'true', 'aria-label': label },
      transformPastedHTML: withoutTables,
    },
    // A transaction can be a mere move of the selection; onUpdate comes when the document has
    // changed, and then hands over the whole HTML.
    onTransaction: ({ editor }) => look(editor),
    onFocus: ({ editor }) => tellCursor(editor),
    onBlur: () => onCursor(),
    onUpdate: ({ editor }) => onChange(editor.getHTML()),
  });

  // Before it leaves, it would draw the text once more, and without our own pictures and frames: what comes from
  // elsewhere would be fetched for a moment.
  useLayoutEffect(() => () => editor.destroy(), [editor]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each start
  useEffect(() => {
    // Has to be set before look, which returns at once without it. Hint, formats and cursor are
    // thus up to date before onReady is called.
    isThere.current = true;
    look(editor);
    // A phone answers it with a promise, which is none of React's business.
    onReady();
  }, []);

  // Stands after the effect that calls onReady, since effects of a component run in the order they
  // are written: the parent hears onReady before the first onDone. Orders may stay in the list
  // after they are done: with done at 4 and the ids 3, 4 and 5, only 5 is carried out.
  useEffect(() => {
    for (const order of orders) {
      if (order.id <= done.current) continue;
      done.current = order.id;
      carryOut(editor, order);
      onDone(order.id);
    }
  }, [editor, orders, onDone]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever hears of it is always the same
  useEffect(() => {
    const box = frame.current;
    if (!box) return;
    // The observer also reports once when it begins, so the first height is told without any
    // change. Rounding up, 120.3 to 121, keeps the last line from being cut off where the height
    // is used for a box around the text.
    const observer = new ResizeObserver(() => onHeight(Math.ceil(box.getBoundingClientRect().height)));
    observer.observe(box);
    return () => observer.disconnect();
  }, []);

  return (
    <div ref={frame} className="rich-text">
      <style>{css(props)}</style>
      {isEmpty && (
        <div aria-hidden className="rich-text-hint">
          {placeholder}
        </div>
      )}
      <EditorContent editor={editor} />
    </div>
  );
}
