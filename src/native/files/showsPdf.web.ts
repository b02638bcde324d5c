/**
 * Browsers on Android, and those set to download PDFs, show an error in place of the document. Others would let a document
 * that somebody has uploaded replace the app, with a link to a page that looks like the sign-in.
 */
export const showsPdf = (isUploaded = false) => !isUploaded && navigator.pdfViewerEnabled !== false;
