import { fileName } from './fileName';
import type { FileToSave, SavedFile } from './files';
import { typeOf } from './fileType';
import { readFile } from './readFile.web';

/** Browsers keep files among their downloads; some can hand them to another app as well. */
export async function saveFile(file: FileToSave): Promise<SavedFile> {
  const type = typeOf(file.extension);
  const name = fileName(file.title, file.extension);
  const content = await readFile(file, type);
  const shared = { files: [new File([content], name, { type })] };
  if (file.share && navigator.canShare?.(shared)) {
    // Whoever closes the list of apps has changed their mind.
    await navigator.share(shared).catch(() => {});
    return 'opened';
  }
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = name;
  link.click();
  URL.revokeObjectURL(link.href);
  return 'opened';
}

/** Browsers keep downloads where the app has no say. */
export async function forgetFiles() {}
