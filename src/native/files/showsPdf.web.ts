/** Browsers on Android, and those set to download PDFs, show an error in place of the document. */
export const showsPdf = () => navigator.pdfViewerEnabled !== false;
