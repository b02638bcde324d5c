import { printToFileAsync } from 'expo-print';
import type { FileContent } from './files';

/** The PDF that a page makes when printed. */
export async function htmlToPdf(html: string): Promise<FileContent> {
  const { base64 = '' } = await printToFileAsync({ html, base64: true });
  return { base64 };
}
