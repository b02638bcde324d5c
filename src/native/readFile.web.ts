import { bytesOf } from './bytesOf';
import type { FileContent } from './writeFile';

const TIME_OUT = 15_000;
const PDF = 'application/pdf';

async function read(content: FileContent): Promise<BlobPart> {
  if ('base64' in content) return bytesOf(content.base64);
  if ('text' in content) return content.text;
  const answer = await fetch(content.address, {
    signal: AbortSignal.timeout(TIME_OUT),
    credentials: 'omit',
    referrerPolicy: 'no-referrer',
  });
  if (!answer.ok) throw new Error(`The document was refused with status ${answer.status}`);
  return answer.blob();
}

/** A page that says why there is no document is not the document, whatever its address and status say. */
export async function readFile(content: FileContent, type: string): Promise<Blob> {
  const file = new Blob([await read(content)], { type });
  if (type === PDF && !(await file.slice(0, 1024).text()).includes('%PDF-'))
    throw new Error('This is no PDF.');
  return file;
}
