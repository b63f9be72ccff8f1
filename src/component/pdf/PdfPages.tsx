'use dom';
import type { DOMProps } from 'expo/dom';
import type { PDFDocumentProxy } from 'pdfjs-dist';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { openDocument } from './openDocument';

// Lets the user zoom the PDF on phones, where it is a web page of its own.
if ('ReactNativeWebView' in window) {
  const viewport = document.querySelector('meta[name=viewport]');
  viewport?.setAttribute('content', 'width=device-width, initial-scale=1, maximum-scale=4');
}

interface PdfPagesProps {
  dom?: DOMProps;
  /** Undefined at first if a phone's web view gets its props late. */
  url?: string;
  onProgress: (part: number) => void;
  onShown: () => void;
  onFailure: () => void;
}

/** All pages of a PDF, as web content: part of the page in browsers, in a web view on phones. */
export default function PdfPages({ url, ...handlers }: PdfPagesProps) {
  const view = useRef<HTMLDivElement>(null);
  const width = useWidth(view);
  const [document, setDocument] = useState<PDFDocumentProxy>();
  const progress = useEffectEvent(handlers.onProgress);
  const failure = useEffectEvent(handlers.onFailure);

  useEffect(() => {
    if (!url) return;
    const closing = new AbortController();
    let opened: PDFDocumentProxy | undefined;
    openDocument(url, closing.signal, (part) => progress(part)).then(
      (found) => {
        if (closing.signal.aborted) return found.destroy();
        opened = found;
        setDocument(found);
      },
      () => closing.signal.aborted || failure(),
    );
    return () => {
      closing.abort();
      opened?.destroy();
    };
  }, [url]);

  return (
    <div ref={view} style={{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'auto' }}>
      {document &&
        Array.from({ length: document.numPages }, (_, index) => index + 1).map((number) => (
          <Page
            key={number}
            document={document}
            number={number}
            width={width}
            onDrawn={number === 1 ? handlers.onShown : undefined}
            onFailure={number === 1 ? handlers.onFailure : undefined}
          />
        ))}
    </div>
  );
}

/** Returns the width of the view, renewed once it rests. The same place of the document stays at the top. */
function useWidth(view: RefObject<HTMLDivElement | null>) {
  const [width, setWidth] = useState(0);
  useEffect(() => {
    const list = view.current;
    if (!list) return;
    let known = 1;
    let top = 0;
    let resting: ReturnType<typeof setTimeout> | undefined;
    const noteTop = () => {
      // A new width makes browsers scroll, too.
      if (list.clientWidth === known) top = list.scrollTop;
    };
    const observer = new ResizeObserver(() => {
      // The view has no width while another page covers it.
      if (list.clientWidth === 0 || list.clientWidth === known) return;
      // All heights grow with the width.
      top *= list.clientWidth / known;
      list.scrollTop = top;
      known = list.clientWidth;
      setWidth((before) => before || known);
      // Pages drawn at each step of a window's edge would flicker.
      clearTimeout(resting);
      resting = setTimeout(() => setWidth(known), 200);
    });
    observer.observe(list);
    list.addEventListener('scroll', noteTop);
    return () => observer.disconnect();
  }, [view]);
  return width;
}

interface PageProps {
  document: PDFDocumentProxy;
  number: number;
  /** In points. */
  width: number;
  onDrawn?: () => void;
  onFailure?: () => void;
}

/** Height divided by width of an upright A4 page, assumed until the page's own ratio is known. */
const SHEET_RATIO = Math.SQRT2;

/** Minimum pixels per point: keeps the page sharp when slightly zoomed in. */
const DENSITY = 2;

/** Renders a page only while it is near the viewport, to save memory on long documents. */
function Page({ document, number, width, onDrawn, onFailure }: PageProps) {
  const frame = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isNear, setNear] = useState(number === 1);
  const [ratio, setRatio] = useState(SHEET_RATIO);
  const drawn = useEffectEvent(() => onDrawn?.());
  const failure = useEffectEvent(() => onFailure?.());

  useEffect(() => {
    if (!frame.current) return;
    const observer = new IntersectionObserver((entries) => setNear(!!entries.at(-1)?.isIntersecting), {
      root: frame.current.parentElement,
      rootMargin: '100%',
    });
    observer.observe(frame.current);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    const target = canvas.current;
    if (!isNear || !target) return;
    let stop: (() => void) | undefined;
    let isWanted = true;
    const draw = async () => {
      const page = await document.getPage(number);
      if (!isWanted) return;
      const size = page.getViewport({ scale: 1 });
      setRatio(size.height / size.width);
      const viewport = page.getViewport({
        scale: (width / size.width) * Math.max(DENSITY, devicePixelRatio),
      });
      target.width = viewport.width;
      target.height = viewport.height;
      const task = page.render({
        canvasContext: target.getContext('2d') as CanvasRenderingContext2D,
        viewport,
      });
      stop = () => task.cancel();
      await task.promise;
      drawn();
    };
    draw().catch(() => isWanted && failure());
    return () => {
      isWanted = false;
      stop?.();
    };
  }, [document, number, width, isNear]);

  return (
    <div
      ref={frame}
      style={{
        position: 'relative',
        paddingTop: `${100 * ratio}%`,
        marginBottom: '2%',
        background: '#FFFFFF',
      }}
    >
      {isNear && (
        <canvas
          ref={canvas}
          role="img"
          aria-label={`第${number}页`}
          style={{ position: 'absolute', top: 0, left: 0, width: '100%' }}
        />
      )}
    </div>
  );
}
