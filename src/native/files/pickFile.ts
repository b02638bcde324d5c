import { getDocumentAsync } from 'expo-document-picker';
// Loaded with the page: Safari opens its dialog only within a second of the press.
import * as picker from 'expo-image-picker';
import { readBase64, sizeOfFile } from './fileContent';
import { extensionOf, typeOf } from './fileType';
import { shrinkPhoto } from './shrinkPhoto';

export type FileSource = 'camera' | 'gallery' | 'files';

/** A file that the member has chosen. Its content is read only on demand. */
export interface ChosenFile {
  name: string;
  /** Such as "image/jpeg"; "" if the device doesn't know. */
  type: string;
  /** In bytes. */
  size: number;
  /** True also if it was chosen as a document. */
  isPhoto: boolean;
  address: string;
  read: () => Promise<string>;
}

type Found = Omit<ChosenFile, 'isPhoto' | 'read'>;

const PHOTO = { mediaTypes: 'images', quality: 0.2 } as const;
/** Matches a type such as "image/jpeg" or the end of a file name. */
const KNOWN_PHOTO = /(^image\/|\.)(jpe?g|png|bmp|heic)$/i;

/** The device has no camera. */
export class NoCameraError extends Error {}

async function takePhoto(source: 'camera' | 'gallery') {
  // Behind the camera Android may destroy the app's pages, but keeps the photo, unless it ends the whole app.
  const kept = await picker.getPendingResultAsync().catch(() => null);
  if (kept && 'assets' in kept && kept.assets) return kept;
  if (source === 'gallery') return picker.launchImageLibraryAsync(PHOTO);
  const { granted } = await picker.requestCameraPermissionsAsync();
  if (!granted) throw new Error('No access to the camera');
  return picker.launchCameraAsync(PHOTO).catch(() => {
    throw new NoCameraError();
  });
}

const asJpeg = (photo: Found): Found => ({
  ...photo,
  name: photo.name.replace(/(\.\w+)?$/, '.jpeg'),
  type: 'image/jpeg',
});

async function choosePhoto(source: 'camera' | 'gallery'): Promise<Found | undefined> {
  const [photo] = (await takePhoto(source)).assets ?? [];
  if (!photo) return undefined;
  const { fileName, mimeType = '', fileSize = 0, uri } = photo;
  const name = fileName || `Image - ${new Date().toISOString()}.jpeg`;
  const found = { name, type: mimeType, size: fileSize, address: uri };
  // Android makes JPEGs of other kinds of photos, but returns them with the original name and type.
  return /\.jpe?g$/i.test(uri) && mimeType !== 'image/jpeg' ? asJpeg(found) : found;
}

/** Cloud storage on Android may name a document "Letter", and only its type says that it is a PDF. */
function fullName(name: string, type: string) {
  const isComplete = typeOf(extensionOf(name)) !== typeOf('');
  const extension = extensionOf('', type);
  return isComplete || !extension ? name : `${name}.${extension}`;
}

async function chooseDocument(): Promise<Found | undefined> {
  const [file] = (await getDocumentAsync({ base64: false })).assets ?? [];
  if (!file) return undefined;
  const { name, mimeType = '', size = 0, uri } = file;
  return { name: fullName(name, mimeType), type: mimeType, size, address: uri };
}

export interface Shrinking {
  /** In bytes: larger photos are shrunk to this. */
  photosTo?: number;
  /** Files chosen as documents are never shrunk, even photos. */
  keepsFiles?: boolean;
}

/** Lets the member take or choose a file. Undefined if they change their mind; fails without permission or a camera. */
export async function pickFile(
  source: FileSource,
  { photosTo, keepsFiles }: Shrinking = {},
): Promise<ChosenFile | undefined> {
  const found = await (source === 'files' ? chooseDocument() : choosePhoto(source));
  if (!found) return undefined;
  const size = found.size || (await sizeOfFile(found.address).catch(() => 0));
  const isKnownPhoto = KNOWN_PHOTO.test(found.type || found.name);
  const mayShrink = isKnownPhoto && !(keepsFiles && source === 'files');
  const smaller = mayShrink ? await shrinkPhoto({ address: found.address, size }, photosTo) : undefined;
  const file = smaller ? asJpeg({ ...found, ...smaller }) : { ...found, size };
  return { ...file, isPhoto: isKnownPhoto || source !== 'files', read: () => readBase64(file.address) };
}
