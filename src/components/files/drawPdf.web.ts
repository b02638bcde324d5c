import { getDocument, PDFWorker } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { EventBus, LinkTarget, PDFLinkService, PDFViewer } from 'pdfjs-dist/legacy/web/pdf_viewer.mjs';
import type { PdfFrameProps } from './PdfFrame';
import './pdfLook.web';

interface Place extends Pick<PdfFrameProps, 'isPicture' | 'onPage'> {
  container: HTMLDivElement;
  port: Worker;
  /** Ends the display. */
  signal: AbortSignal;
}

/** Shows all pages below each other. Those out of sight are drawn when they come near. */
export async function drawPdf(file: Blob, { container, port, isPicture, onPage, signal }: Place) {
  const data = await file.arrayBuffer();
  signal.throwIfAborted();
  const loading = getDocument({ data, worker: PDFWorker.create({ port }), isEvalSupported: false });
  signal.addEventListener('abort', () => loading.destroy());
  const pdf = await loading.promise;
  signal.throwIfAborted();

  const eventBus = new EventBus();
  const linkService = new PDFLinkService({ eventBus, externalLinkTarget: LinkTarget.BLANK });
  // The types don't know the signal.
  const options = { container, eventBus, linkService, removePageBorders: true, abortSignal: signal };
  const viewer = new PDFViewer(options);
  // A page fills a phone's screen, but not a wide window.
  const fit = () => {
    if (viewer.pagesCount) viewer.currentScaleValue = isPicture ? 'page-width' : 'auto';
  };
  const size = new ResizeObserver(fit);
  size.observe(container);
  signal.addEventListener('abort', () => size.disconnect());
  eventBus.on('pagesinit', () => {
    fit();
    onPage(1, viewer.pagesCount);
  });
  eventBus.on('pagechanging', ({ pageNumber }: { pageNumber: number }) =>
    onPage(pageNumber, viewer.pagesCount),
  );
  linkService.setViewer(viewer);
  linkService.setDocument(pdf);
  viewer.setDocument(pdf);
}
