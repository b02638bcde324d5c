import { printToFileAsync } from 'expo-print';
import type { FileContent } from './files';

/** The document that a page makes on paper. */
export async function htmlToPdf(html: string): Promise<FileContent> {
  const { base64 = '' } = await printToFileAsync({ html, base64: true });
  return { base64 };
}
