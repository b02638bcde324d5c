import type ReactNativeBlobUtil from 'react-native-blob-util';

export type Files = typeof ReactNativeBlobUtil;

export type FileContent =
  | { base64: string }
  | { text: string }
  /** Fetched without any token of the member's. */
  | { address: string };

const TIME_OUT = 15_000;

/** A page that says why there is no document is not the document. */
async function fetchTo(path: string, address: string, { config }: Files) {
  const answer = await config({ path, timeout: TIME_OUT }).fetch('GET', address);
  const { status } = answer.info();
  if (status >= 200 && status < 300) return;
  answer.flush();
  throw new Error(`The document was refused with status ${status}`);
}

/** Puts a file on the phone, and makes the folder for it. */
export async function writeFile(files: Files, path: string, content: FileContent) {
  const { fs } = files;
  if ('address' in content) await fetchTo(path, content.address, files);
  // An iPhone refuses base64 with line breaks, which many back ends write.
  else if ('base64' in content) await fs.writeFile(path, content.base64.replace(/\s+/g, ''), 'base64');
  else await fs.writeFile(path, content.text, 'utf8');
}
