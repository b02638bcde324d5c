import { readFile } from './readFile.web';
import type { ShownPdf } from './shownPdf';
import type { FileContent } from './writeFile';

/** Has the browser treat the file as a PDF only: a web page in its place could do all that the app can. */
export async function showPdf(content: FileContent): Promise<ShownPdf> {
  const address = URL.createObjectURL(await readFile(content, 'application/pdf'));
  return { address, forget: () => URL.revokeObjectURL(address) };
}
