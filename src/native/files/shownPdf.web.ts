import { readFile } from './readFile.web';
import type { ShownPdf } from './shownPdf';
import type { FileContent } from './writeFile';

const PDF = 'application/pdf';
const IDS = /\/ID\s*\[[^\]]*\]/g;
const ZERO = '0'.charCodeAt(0);
const ID = /<([\da-f]+)/gi;

/**
 * Some browsers remember by a document's ID where somebody stopped reading, and tell the next person. So it has another one
 * each time. Encrypted documents can't be read without theirs.
 */
async function withNewId(file: Blob) {
  const bytes = new Uint8Array(await file.arrayBuffer());
  // One letter for each byte.
  const text = new TextDecoder('latin1').decode(bytes);
  if (text.includes('/Encrypt')) return file;
  for (const { 0: ids, index } of text.matchAll(IDS))
    for (const { 1: id = '', index: start } of ids.matchAll(ID))
      for (const place of Array(id.length).keys())
        bytes[index + start + 1 + place] = ZERO + Math.floor(Math.random() * 10);
  return new Blob([bytes], { type: PDF });
}

/** Has the browser treat the file as a PDF only: a web page in its place could do all that the app can. */
export async function showPdf(content: FileContent): Promise<ShownPdf> {
  const address = URL.createObjectURL(await withNewId(await readFile(content, PDF)));
  return { address, forget: () => URL.revokeObjectURL(address) };
}
