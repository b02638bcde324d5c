import type ReactNativeBlobUtil from 'react-native-blob-util';
import { endingInSilence, LONGEST_SILENCE } from './silence';

export type Files = typeof ReactNativeBlobUtil;

export type FileContent =
  | { base64: string }
  | { text: string }
  /** Fetched without any of the member's tokens. */
  | { address: string };

/** In milliseconds: how often the phone reports the progress of a file. */
const NEWS = { interval: 1000 };

async function fetchTo(path: string, address: string, { config }: Files) {
  const download = config({ path, timeout: LONGEST_SILENCE }).fetch('GET', address);
  const silence = endingInSilence(LONGEST_SILENCE);
  silence.signal.addEventListener('abort', () => void download.cancel());
  const answer = await download.progress(NEWS, silence.moved).finally(silence.finish);
  const { status } = answer.info();
  if (status >= 200 && status < 300) return;
  answer.flush();
  throw new Error(`The document was refused with status ${status}`);
}

/** As a URL, in which "#" and "%" have other meanings than in a title. */
export const urlOf = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;

/** An error page isn't the document, even if its status looks right. */
async function checkPdf(path: string, { fs }: Files) {
  const { File } = await import('expo-file-system');
  const file = new File(urlOf(path)).open();
  const start = String.fromCharCode(...file.readBytesSync(1024));
  file.close();
  if (start.includes('%PDF-')) return;
  await fs.unlink(path);
  throw new Error('This is no PDF.');
}

/** Writes a file to the phone, and creates its folder. */
export async function writeFile(files: Files, path: string, content: FileContent) {
  const { fs } = files;
  if ('address' in content) await fetchTo(path, content.address, files);
  // An iPhone refuses base64 with line breaks, which many back ends write.
  else if ('base64' in content) await fs.writeFile(path, content.base64.replace(/\s+/g, ''), 'base64');
  else await fs.writeFile(path, content.text, 'utf8');
  if (path.endsWith('.pdf')) await checkPdf(path, files);
}
