import { readFile } from './readFile.web';
import type { ShownPdf } from './shownPdf';
import type { FileContent } from './writeFile';

/** Makes a file that the browser takes for nothing but a PDF: a page in its place could do whatever the app can. */
export async function showPdf(content: FileContent): Promise<ShownPdf> {
  const address = URL.createObjectURL(await readFile(content, 'application/pdf'));
  return { address, forget: () => URL.revokeObjectURL(address) };
}
