import { fileName } from './fileName';
import type { FileToSave, SavedFile } from './files';
import { typeOf } from './fileType';
import { readFile } from './readFile.web';

/** Some browsers ask the member first, and read the file only after the answer. */
const TIME_TO_ANSWER = 60_000;

/** Tabs that show a member's documents, by the address under which a browser would open them again. */
const tabs = new Map<string, Window>();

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
  const address = URL.createObjectURL(content);
  setTimeout(() => URL.revokeObjectURL(address), TIME_TO_ANSWER);
  // Where no app takes it, the browser's own reader prints it.
  const tab = file.share && window.open(address);
  if (tab) {
    tabs.set(address, tab);
    return 'opened';
  }
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  return 'opened';
}

/** Closes the documents that are still open. Browsers keep downloads where the app has no say. */
export async function forgetFiles() {
  for (const [address, tab] of tabs) {
    tab.close();
    URL.revokeObjectURL(address);
  }
  tabs.clear();
}

// A page that is loaded anew, or closed, knows nothing of them any more.
addEventListener('pagehide', () => void forgetFiles());
