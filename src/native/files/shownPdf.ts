import { randomUUID } from 'expo-crypto';
import { type FileContent, writeFile } from './writeFile';

/** The app's folder for documents that are being shown. A sign-out empties it. */
export const SHOWN = 'shown';

export interface ShownPdf {
  address: string;
  /** Deletes the file. Call it when the document is no longer shown. */
  forget: () => void;
}

/** Stores a document where the phone's viewer can show it page by page. */
export async function showPdf(content: FileContent): Promise<ShownPdf> {
  const { default: files } = await import('react-native-blob-util');
  const path = `${files.fs.dirs.CacheDir}/${SHOWN}/${randomUUID()}.pdf`;
  await writeFile(files, path, content);
  return { address: `file://${path}`, forget: () => void files.fs.unlink(path).catch(() => {}) };
}
