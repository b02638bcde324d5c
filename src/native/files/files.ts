import { PermissionsAndroid, Platform } from 'react-native';
import { getDeviceVersion } from '../device/deviceVersion';
import { fileName } from './fileName';
import { typeOf } from './fileType';
import { SHOWN } from './shownPdf';
import { type FileContent, type Files, urlOf, writeFile } from './writeFile';

export type { FileContent } from './writeFile';

export type FileToSave = FileContent & {
  title: string;
  extension: string;
  /** Hands the file to another app instead of opening it. */
  share?: boolean;
};

/** What older Android phones show before they let an app save files for all apps. */
interface PermissionNotice {
  title: string;
  message: string;
  buttonNeutral: string;
  buttonNegative: string;
  buttonPositive: string;
}

/** "kept": no app on this phone opens such a file, so the member has to be told where it is. */
export type SavedFile = 'opened' | 'kept';

/** The app's folder for files that go to other apps. */
const SAVED = 'saved';
/** Folders where printing, the camera and the file picker leave copies. */
const COPIES = ['Print', 'ImagePicker', 'ImageManipulator', 'DocumentPicker'];
/** From this version on, apps may add to the common downloads without permission. */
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
  // `DownloadDir` is a folder of the app's own.
  const target = `${files.fs.dirs.LegacyDownloadDir}/${name}`;
  await files.fs.cp(path, target);
  await files.android.addCompleteDownload({
    title: name,
    description: name,
    mime,
    path: target,
    showNotification: true,
  });
}

/** Documents of one kind often have the same name: a new one gets a number and replaces none. */
async function addToDocuments({ fs }: Files, path: string, name: string) {
  const content = await fs.hash(path, 'sha256');
  for (let copy = 1; ; copy += 1) {
    const target = `${fs.dirs.DocumentDir}/${copy > 1 ? name.replace(/(?=\.\w+$)/, ` ${copy}`) : name}`;
    if (!(await fs.exists(target))) {
      await fs.mv(path, target);
      return target;
    }
    if ((await fs.hash(target, 'sha256')) === content) return target;
  }
}

/**
 * Saves a document on the phone and opens it. Android keeps it in the downloads; on an iPhone, the Files app
 * shows it under the app's name. If the member doesn't allow saving, nothing happens.
 */
export async function saveFile(file: FileToSave, notice: PermissionNotice): Promise<SavedFile | undefined> {
  const { default: files } = await import('react-native-blob-util');
  const { title, extension, share } = file;
  const name = fileName(title, extension);
  const type = typeOf(extension);
  const isAndroid = Platform.OS === 'android';
  // Whoever only shares or prints a document doesn't expect a copy to stay on the phone.
  const isAdded = isAndroid && !share;
  if (isAdded && (await getDeviceVersion()) < ANDROID_10 && !(await mayWrite(notice))) return;

  const path = `${files.fs.dirs.CacheDir}/${SAVED}/${name}`;
  await writeFile(files, path, file);
  if (isAdded) await addToDownloads(files, path, name, type);
  if (share) await handOn(path, type);
  else if (isAndroid) return openOnAndroid(files, path, type);
  else {
    const kept = await addToDocuments(files, path, name);
    await files.ios.openDocument(kept).catch(() => handOn(kept, type));
  }
  return 'opened';
}

const openOnAndroid = (files: Files, path: string, type: string): Promise<SavedFile> =>
  files.android.actionViewIntent(path, type).then(
    () => 'opened',
    () => 'kept',
  );

/** Offers a file to the phone's other apps. */
async function handOn(path: string, mimeType: string) {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(urlOf(path), { mimeType });
}

/**
 * Deletes the member's documents from the app's own folders. Those saved in the phone's downloads or in an
 * iPhone's Files app belong to the member, and stay.
 */
export async function forgetFiles() {
  const { default: files } = await import('react-native-blob-util');
  const { fs } = files;
  const folders = [SAVED, SHOWN, ...COPIES].map(name => `${fs.dirs.CacheDir}/${name}`);
  // `allSettled`, because deleting a folder that was never made fails.
  await Promise.allSettled(folders.map(folder => fs.unlink(folder)));
  // A photo that Android still holds for this member must not reach the next one.
  const picker = await import('expo-image-picker');
  await picker.getPendingResultAsync().catch(() => null);
}
