import { AnnotationMode, getDocument, PDFWorker } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { EventBus, LinkTarget, PDFLinkService, PDFViewer } from 'pdfjs-dist/legacy/web/pdf_viewer.mjs';
import type { PdfFrameProps } from './PdfFrame';
import './pdfLook.web';

interface Place extends Pick<PdfFrameProps, 'isPicture' | 'onPage'> {
  container: HTMLDivElement;
  port: Worker;
  /** What a screen reader calls a page. */
  nameOfPage: (page: number, pages: number) => string;
  /** Ends the display. */
  signal: AbortSignal;
}

/** The fonts that a document may use without bringing them, and decoders for scanned pictures. */
const fonts = require.context('../../../node_modules/pdfjs-dist/standard_fonts', false, /\.(pfb|ttf)$/);
const decoders = require.context('../../../node_modules/pdfjs-dist/wasm', false, /(openjpeg|jbig2)\.wasm$/);

/** Loads them for the documents that need them. */
class Extras {
  async fetch({ kind, filename }: { kind: string; filename: string }) {
    const address = (kind === 'wasmUrl' ? decoders : fonts)(`./${filename}`);
    return new Uint8Array(await (await fetch(address)).arrayBuffer());
  }
}

/** A pixel for each point of a document: half of a small computer's screen still shows a letter's full width. */
const LEAST_SCALE = 0.75;

/** Shows all pages below each other. Those out of sight are drawn when they come near. */
export async function drawPdf(file: Blob, place: Place) {
  const { container, port, isPicture, onPage, nameOfPage, signal } = place;
  const data = await file.arrayBuffer();
  signal.throwIfAborted();
  const loading = getDocument({
    data,
    worker: PDFWorker.create({ port }),
    BinaryDataFactory: Extras,
    // Phones have other fonts, whose letters would overlap.
    useSystemFonts: false,
    isEvalSupported: false,
  });
  signal.addEventListener('abort', () => loading.destroy());
  const pdf = await loading.promise;
  signal.throwIfAborted();

  const eventBus = new EventBus();
  const linkService = new PDFLinkService({ eventBus, externalLinkTarget: LinkTarget.BLANK });
  const options = {
    container,
    eventBus,
    linkService,
    removePageBorders: true,
    // Fields can't be filled in here: what somebody wrote would be missing in the saved document.
    annotationMode: AnnotationMode.ENABLE,
    // The viewer's own words are English.
    l10n: { pause() {}, resume() {} } as never,
    // The types don't know this one.
    abortSignal: signal,
  };
  const viewer = new PDFViewer(options);
  // A page fills a phone's screen, but not a wide window.
  const fit = () => {
    if (!viewer.pagesCount) return;
    viewer.currentScaleValue = isPicture ? 'page-width' : 'auto';
    // Computers enlarge a page by giving it fewer pixels: a letter that always fits would stay small.
    if (!isPicture && window.matchMedia('(pointer: fine)').matches)
      viewer.currentScale = Math.max(viewer.currentScale, LEAST_SCALE);
  };
  const size = new ResizeObserver(fit);
  size.observe(container);
  signal.addEventListener('abort', () => size.disconnect());
  eventBus.on('pagesinit', () => {
    fit();
    for (const [index, page] of container.querySelectorAll('.page').entries())
      page.setAttribute('aria-label', nameOfPage(index + 1, viewer.pagesCount));
    onPage(1, viewer.pagesCount);
  });
  // Tab would otherwise stop at each page. Links within the document still move the focus there.
  eventBus.on('textlayerrendered', () => {
    for (const text of container.querySelectorAll<HTMLElement>('.textLayer')) text.tabIndex = -1;
  });
  eventBus.on('pagechanging', ({ pageNumber }: { pageNumber: number }) =>
    onPage(pageNumber, viewer.pagesCount),
  );
  linkService.setViewer(viewer);
  linkService.setDocument(pdf);
  viewer.setDocument(pdf);
}
