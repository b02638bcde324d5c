import { randomUUID } from 'expo-crypto';
import { type FileContent, writeFile } from './writeFile';

/** The app's folder of the documents on show. A sign-out empties it. */
export const SHOWN = 'shown';

export interface ShownPdf {
  address: string;
  /** For when nobody looks at it any more. */
  forget: () => void;
}

/** Puts a document where the phone's reader opens it page by page. */
export async function showPdf(content: FileContent): Promise<ShownPdf> {
  const { default: files } = await import('react-native-blob-util');
  const path = `${files.fs.dirs.CacheDir}/${SHOWN}/${randomUUID()}.pdf`;
  await writeFile(files, path, content);
  return { address: `file://${path}`, forget: () => void files.fs.unlink(path).catch(() => {}) };
}
