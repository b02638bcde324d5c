import { bytesOf } from '../storage/bytesOf';
import { endingInSilence, LONGEST_SILENCE } from './silence';
import type { FileContent } from './writeFile';

const PDF = 'application/pdf';

async function download(address: string): Promise<Blob> {
  const silence = endingInSilence(LONGEST_SILENCE);
  try {
    const answer = await fetch(address, {
      signal: silence.signal,
      credentials: 'omit',
      cache: 'no-store',
      referrerPolicy: 'no-referrer',
    });
    if (!answer.ok) throw new Error(`The document was refused with status ${answer.status}`);
    const pieces: BlobPart[] = [];
    const reader = answer.body?.getReader();
    for (let next = await reader?.read(); next?.value; next = await reader?.read()) {
      silence.moved();
      pieces.push(next.value);
    }
    return new Blob(pieces);
  } finally {
    silence.finish();
  }
}

async function read(content: FileContent): Promise<BlobPart> {
  if ('base64' in content) return bytesOf(content.base64);
  return 'text' in content ? content.text : download(content.address);
}

/** An error page isn't the document, even if its address and status look right. */
export async function readFile(content: FileContent, type: string): Promise<Blob> {
  const file = new Blob([await read(content)], { type });
  if (type === PDF && !(await file.slice(0, 1024).text()).includes('%PDF-'))
    throw new Error('This is no PDF.');
  return file;
}
