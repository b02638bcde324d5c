import type { FileContent } from './files';

/** Browsers make no documents on their own: the page stays as it is. */
export const htmlToPdf = async (html: string): Promise<FileContent> => ({ text: html });
