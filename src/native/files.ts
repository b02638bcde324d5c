import { PermissionsAndroid, Platform } from 'react-native';
import { getDeviceVersion } from './deviceVersion';
import { fileName } from './fileName';
import { SHOWN } from './shownPdf';
import { type FileContent, type Files, writeFile } from './writeFile';

export type { FileContent } from './writeFile';

export type FileToSave = FileContent & {
  title: string;
  extension: string;
  /** Such as "application/pdf". */
  type: string;
  /** Hands the file to another app instead of opening it. */
  share?: boolean;
};

/** What older Android phones say before they let an app save files for everybody. */
export interface PermissionNotice {
  title: string;
  message: string;
  buttonNeutral: string;
  buttonNegative: string;
  buttonPositive: string;
}

/** The app's folder of what this member has saved. */
const SAVED = 'saved';
/** Where printing, the camera and the choice of files leave copies. */
const COPIES = ['Print', 'ImagePicker', 'ImageManipulator', 'DocumentPicker'];
/** From this Android on, apps may add to the common downloads without asking. */
const ANDROID_10 = 29;

async function mayWrite(notice: PermissionNotice) {
  const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
  if (!WRITE_EXTERNAL_STORAGE) return false;
  const answer = await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE, notice);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

async function addToDownloads(files: Files, path: string, name: string, mime: string) {
  if ((await getDeviceVersion()) >= ANDROID_10) {
    await files.MediaCollection.copyToMediaStore(
      { name, parentFolder: '', mimeType: mime },
      'Download',
      path,
    );
    return;
  }
  const target = `${files.fs.dirs.DownloadDir}/${name}`;
  await files.fs.cp(path, target);
  await files.android.addCompleteDownload({
    title: name,
    description: name,
    mime,
    path: target,
    showNotification: true,
  });
}

/**
 * Saves a document on the phone and opens it: Android keeps it among the downloads, an iPhone among the app's
 * documents, from where the member can hand it on.
 */
export async function saveFile(file: FileToSave, notice: PermissionNotice) {
  const { default: files } = await import('react-native-blob-util');
  const { title, extension, type, share } = file;
  const name = fileName(title, extension);
  const isAndroid = Platform.OS === 'android';
  if (isAndroid && (await getDeviceVersion()) < ANDROID_10 && !(await mayWrite(notice))) return;

  const path = `${isAndroid ? files.fs.dirs.CacheDir : files.fs.dirs.DocumentDir}/${SAVED}/${name}`;
  await writeFile(files, path, file);
  if (isAndroid) await addToDownloads(files, path, name, type);
  if (share) {
    const { shareAsync } = await import('expo-sharing');
    await shareAsync(`file://${path}`, { mimeType: type });
  } else if (isAndroid) await files.android.actionViewIntent(path, type).catch(() => {});
  // What an iPhone can't show it offers to other apps.
  else await files.ios.openDocument(path).catch(() => files.ios.previewDocument(path));
}

/** Removes the member's documents from the app's own folders. What the phone keeps among its downloads is theirs. */
export async function forgetFiles() {
  const { default: files } = await import('react-native-blob-util');
  const { fs } = files;
  const { CacheDir, DocumentDir } = fs.dirs;
  const folders = [
    `${DocumentDir}/${SAVED}`,
    ...[SAVED, SHOWN, ...COPIES].map(name => `${CacheDir}/${name}`),
  ];
  // A folder that was never made is no reason to keep the others.
  await Promise.allSettled(folders.map(folder => fs.unlink(folder)));
  // A photo that waits for its member isn't for the next one.
  const picker = await import('expo-image-picker');
  await picker.getPendingResultAsync().catch(() => null);
}
