import { mayDial } from '../device/dialler';
import { fileName } from './fileName';
import type { FileToSave, SavedFile } from './files';
import { typeOf } from './fileType';
import { readFile } from './readFile.web';

/** In milliseconds. Some browsers first ask the member, and read the file only after the answer. */
const TIME_TO_ANSWER = 60_000;

/** In milliseconds, for the sign-in page. */
const TIME_TO_DRAW = 300;

/** Tabs that show a member's documents, by the address at which a browser would open them again. */
const tabs = new Map<string, Window>();

/** Only the browser's own viewer can print on a computer. It also searches and enlarges. */
async function showInTab(tab: Window, content: Promise<Blob>) {
  // Otherwise, whoever uses that tab next could reach into this page, even if its session should have ended.
  tab.opener = null;
  try {
    const address = URL.createObjectURL(await content);
    tabs.set(address, tab);
    tab.location.replace(address);
  } catch (error) {
    tab.close();
    throw error;
  }
}

/** Browsers save files in their downloads. Those on phones and tablets can also pass them to another app. */
export async function saveFile(file: FileToSave): Promise<SavedFile> {
  const type = typeOf(file.extension);
  const name = fileName(file.title, file.extension);
  const reading = readFile(file, type);
  const filesWith = (parts: BlobPart[]) => ({ files: [new File(parts, name, { type })] });
  const isHandedOn = file.share && mayDial && navigator.canShare?.(filesWith([]));
  // Safari allows this during the press only, not once the file is read.
  const tab = file.share && !isHandedOn ? window.open('') : null;
  if (tab) {
    await showInTab(tab, reading);
    return 'opened';
  }
  const content = await reading;
  if (isHandedOn) {
    // Closing the list of apps only means that the member has changed their mind.
    await navigator.share(filesWith([content])).catch(() => {});
    return 'opened';
  }
  const address = URL.createObjectURL(content);
  setTimeout(() => URL.revokeObjectURL(address), TIME_TO_ANSWER);
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  return 'opened';
}

function closeTabs() {
  for (const [address, tab] of tabs) {
    tab.close();
    URL.revokeObjectURL(address);
  }
  tabs.clear();
}

/**
 * Closes the documents that are still open. Downloads are out of the app's reach. If somebody has drawn on a document, the
 * browser first asks about that, and this page stands still: by then, the member's data must be gone from it.
 */
export async function forgetFiles() {
  await new Promise(resolve => setTimeout(resolve, TIME_TO_DRAW));
  closeTabs();
}

// After a reload the page would no longer know about these tabs.
addEventListener('pagehide', closeTabs);
