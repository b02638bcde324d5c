import { bytesOf } from './bytesOf';
import { fileName } from './fileName';
import type { FileContent, FileToSave } from './files';

const TIME_OUT = 15_000;

async function read(content: FileContent, type: string): Promise<Blob> {
  if ('base64' in content) return new Blob([bytesOf(content.base64)], { type });
  if ('text' in content) return new Blob([content.text], { type });
  const answer = await fetch(content.address, { signal: AbortSignal.timeout(TIME_OUT) });
  // A page that says why there is no document is not the document.
  if (!answer.ok) throw new Error(`The document was refused with status ${answer.status}`);
  return answer.blob();
}

/** Browsers keep files among their downloads; some can hand them to another app as well. */
export async function saveFile(file: FileToSave) {
  const name = fileName(file.title, file.extension);
  const content = await read(file, file.type);
  const shared = { files: [new File([content], name, { type: file.type })] };
  if (file.share && navigator.canShare?.(shared)) {
    // Whoever closes the list of apps has changed their mind.
    await navigator.share(shared).catch(() => {});
    return;
  }
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = name;
  link.click();
  URL.revokeObjectURL(link.href);
}

/** Browsers keep downloads where the app has no say. */
export async function forgetFiles() {}
