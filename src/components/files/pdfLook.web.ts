/** What the viewer needs from its own styles, most of which are for forms and for drawing on documents. */
const rules = `
.pdfViewer .page { --total-scale-factor: var(--scale-factor); --scale-round-x: 1px; --scale-round-y: 1px; direction: ltr; position: relative; margin: 0 auto 8px; background: white; }
.pdfViewer .canvasWrapper { overflow: hidden; width: 100%; height: 100%; }
.pdfViewer canvas { position: absolute; top: 0; left: 0; width: 100%; height: 100%; }
.pdfViewer .textLayer { --min-font-size: 1; position: absolute; inset: 0; overflow: clip; line-height: 1; text-align: initial; -webkit-text-size-adjust: none; text-size-adjust: none; forced-color-adjust: none; transform-origin: 0 0; }
.pdfViewer .textLayer :is(span, br) { color: transparent; position: absolute; white-space: pre; cursor: text; transform-origin: 0 0; }
.pdfViewer .textLayer > :not(.markedContent), .pdfViewer .markedContent span:not(.markedContent) { --scale-x: 1; --rotate: 0deg; font-size: calc(var(--total-scale-factor) * var(--min-font-size) * var(--font-height)); transform: rotate(var(--rotate)) scaleX(var(--scale-x)) scale(calc(1 / var(--min-font-size))); }
.pdfViewer .textLayer .markedContent { position: static; }
.pdfViewer .textLayer ::selection { background: rgb(0 0 255 / 0.25); }
.pdfViewer .endOfContent { position: absolute; inset: 100% 0 0; user-select: none; }
.pdfViewer .selecting .endOfContent { top: 0; }
.pdfViewer .annotationLayer { position: absolute; top: 0; left: 0; transform-origin: 0 0; pointer-events: none; }
.pdfViewer .annotationLayer section { position: absolute; pointer-events: auto; }
.pdfViewer .annotationLayer a { position: absolute; inset: 0; }
.hiddenCanvasElement { display: none; }
`;

document.head.append(Object.assign(document.createElement('style'), { textContent: rules }));
