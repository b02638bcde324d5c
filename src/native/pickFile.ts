import { readBase64 } from './readBase64';

export type FileSource = 'camera' | 'gallery' | 'files';

/** A file that the member has chosen; its content is read only when it is asked for. */
export interface ChosenFile {
  name: string;
  /** Such as "image/jpeg"; "" when the device doesn't know. */
  type: string;
  /** In bytes; 0 when the device doesn't know. */
  size: number;
  address: string;
  read: () => Promise<string>;
}

/** Small enough to send from a phone, large enough to read a letter on it. */
const PHOTO = { mediaTypes: 'images', quality: 0.2 } as const;

async function takePhoto(source: 'camera' | 'gallery') {
  const picker = await import('expo-image-picker');
  if (source === 'gallery') return picker.launchImageLibraryAsync(PHOTO);
  const { granted } = await picker.requestCameraPermissionsAsync();
  if (!granted) throw new Error('No access to the camera');
  return picker.launchCameraAsync(PHOTO);
}

async function choosePhoto(source: 'camera' | 'gallery') {
  const [photo] = (await takePhoto(source)).assets ?? [];
  if (!photo) return undefined;
  const { fileName, mimeType = '', fileSize = 0, uri } = photo;
  return {
    name: fileName || `Image - ${new Date().toISOString()}.jpeg`,
    type: mimeType,
    size: fileSize,
    uri,
  };
}

async function chooseDocument() {
  const { getDocumentAsync } = await import('expo-document-picker');
  const [file] = (await getDocumentAsync({ base64: false })).assets ?? [];
  return file && { name: file.name, type: file.mimeType ?? '', size: file.size ?? 0, uri: file.uri };
}

/** Lets the member take or choose a file. Nothing when they change their mind; fails when the device gives no access. */
export async function pickFile(source: FileSource): Promise<ChosenFile | undefined> {
  const chosen = await (source === 'files' ? chooseDocument() : choosePhoto(source));
  if (!chosen) return undefined;
  const { uri, ...file } = chosen;
  return { ...file, address: uri, read: () => readBase64(uri) };
}
