import type { FileContent } from './files';

/** Browsers can't make a PDF by themselves, so the page is returned as it is. */
export const htmlToPdf = async (html: string): Promise<FileContent> => ({ text: html });
