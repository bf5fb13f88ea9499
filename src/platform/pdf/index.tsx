import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import type { TextContent } from 'pdfjs-dist/types/src/display/api';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { orRenew } from '../lateScripts';
import type { PdfViewProps } from './types';

export type * from './types';

async function open(path: string): Promise<PDFDocumentProxy> {
  const [{ getDocument }, worker] = await orRenew(() =>
    Promise.all([import('pdfjs-dist/legacy/build/pdf.mjs'), import('pdfjs-dist/legacy/build/pdf.worker.mjs')]),
  );
  // Where it finds its other half: as a worker that would be one more file to serve.
  Object.assign(globalThis, { pdfjsWorker: worker });
  const data = await (await fetch(path)).arrayBuffer();
  // What stands in a document is drawn, and never run.
  return getDocument({ data, isEvalSupported: false, enableXfa: false }).promise;
}

/** What stands on a page. Safari has no `for await` for a stream, which `getTextContent` would need. */
async function textOf(page: PDFPageProxy): Promise<string> {
  const reader: ReadableStreamDefaultReader<TextContent> = page.streamTextContent().getReader();
  const words: string[] = [];
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    words.push(...part.value.items.map((item) => ('str' in item ? item.str : '')));
  }
  return words.join(' ');
}

interface PageProps {
  document: PDFDocumentProxy;
  number: number;
  width: number;
  onSeen: (page: number) => void;
}

/** Draws itself when it comes into sight. */
function Page({ document, number, width, onSeen }: PageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isNear, setNear] = useState(number === 1);
  const [text, setText] = useState('');
  const seen = useEffectEvent(onSeen);

  useEffect(() => {
    const element = canvas.current as HTMLCanvasElement;
    const near = new IntersectionObserver(([entry]) => entry?.isIntersecting && setNear(true), { rootMargin: '100%' });
    // The page that covers the middle of the window is the one that is read.
    const middle = new IntersectionObserver(([entry]) => entry?.isIntersecting && seen(number), {
      rootMargin: '-50% 0px',
    });
    near.observe(element);
    middle.observe(element);
    return () => {
      near.disconnect();
      middle.disconnect();
    };
  }, [number]);

  useEffect(() => {
    if (!isNear || !width) return;
    let stop = () => {};
    const draw = async () => {
      const page = await document.getPage(number);
      const viewport = page.getViewport({ scale: (width / page.getViewport({ scale: 1 }).width) * devicePixelRatio });
      const element = canvas.current;
      if (!element) return;
      Object.assign(element, { width: viewport.width, height: viewport.height });
      const task = page.render({ canvas: element, viewport });
      stop = () => task.cancel();
      await task.promise;
      setText(await textOf(page));
    };
    // Cancelled, as the width has changed or the page has gone.
    draw().catch(() => undefined);
    return () => stop();
  }, [document, number, width, isNear]);

  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label={text || String(number)}
      style={{ display: 'block', width: '100%', minHeight: isNear ? undefined : width * 1.4, background: '#FFF' }}
    />
  );
}

/** A PDF document, page by page. */
export function PdfView({ path, gap, label, onPage, onFailed, style }: PdfViewProps) {
  const frame = useRef<HTMLDivElement>(null);
  const [document, setDocument] = useState<PDFDocumentProxy>();
  const [width, setWidth] = useState(0);
  const failed = useEffectEvent(onFailed);

  useEffect(() => {
    let gone = false;
    let shown: PDFDocumentProxy | undefined;
    open(path).then(
      (found) => {
        shown = found;
        if (gone) void found.destroy();
        else setDocument(found);
      },
      () => gone || failed(),
    );
    return () => {
      gone = true;
      void shown?.destroy();
    };
  }, [path]);

  useEffect(() => {
    const watcher = new ResizeObserver(([entry]) => setWidth(Math.round(entry?.contentRect.width ?? 0)));
    watcher.observe(frame.current as HTMLDivElement);
    return () => watcher.disconnect();
  }, []);

  const pages = document?.numPages ?? 0;
  return (
    <div
      ref={frame}
      role="document"
      aria-label={label}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: by keyboard it scrolls only once it has the focus
      tabIndex={0}
      style={{ flex: 1, overflowY: 'auto', minHeight: 0, ...(StyleSheet.flatten(style) as object) }}
    >
      <div style={{ display: 'flex', flexDirection: 'column', gap }}>
        {document &&
          Array.from({ length: pages }, (_, at) => at + 1).map((number) => (
            <Page
              key={number}
              document={document}
              number={number}
              width={width}
              onSeen={(page) => onPage(page, pages)}
            />
          ))}
      </div>
    </div>
  );
}
