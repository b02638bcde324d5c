import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator } from 'expo-image-manipulator';
import { getPendingResultAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Image } from 'react-native';
import { sizeOfFile } from './fileContent';
import { pickFile } from './pickFile';

jest.mock('expo-image-picker', () => ({
  getPendingResultAsync: jest.fn(async () => null),
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: { manipulate: jest.fn() },
}));
jest.mock('./fileContent', () => ({ readBase64: jest.fn(), sizeOfFile: jest.fn() }));

const photoIs = (photo: object) =>
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: [photo] } as never);
const documentIs = (document: object) =>
  jest.mocked(getDocumentAsync).mockResolvedValue({ assets: [document] } as never);

/** A phone that makes copies of a photo with one byte for every two pixels. */
function drawPhotos() {
  const widths: number[] = [];
  jest.spyOn(Image, 'getSize').mockImplementation((_address, tell) => tell?.(3000, 4000) as never);
  jest.mocked(sizeOfFile).mockImplementation(async address => Number(/\d+/.exec(address)?.[0] ?? 0));
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({
    resize({ width }: { width: number }) {
      widths.push(width);
      const saveAsync = async () => ({ uri: `copy-${Math.round((width * width * 4) / 3 / 2)}` });
      return { renderAsync: async () => ({ saveAsync }) };
    },
  } as never);
  return widths;
}

test('a large photo is sent as a smaller one, also when it comes as a document', async () => {
  const widths = drawPhotos();
  photoIs({ fileName: 'IMG_1.HEIC', mimeType: 'image/heic', uri: '3500000' });
  const smaller = { name: 'IMG_1.jpeg', type: 'image/jpeg', size: 540_000, address: 'copy-540000' };
  expect(await pickFile('gallery')).toMatchObject(smaller);
  expect(widths).toEqual([1500, 1200, 900]);

  documentIs({ name: 'letter.jpg', size: 3_500_000, uri: 'letter' });
  expect(await pickFile('files')).toMatchObject({ name: 'letter.jpeg', size: 540_000, isPhoto: true });
});

test('a photo is called a JPEG if Android has made one of it', async () => {
  photoIs({ fileName: 'IMG_1.heic', mimeType: 'image/heic', fileSize: 700_000, uri: 'file:///cache/1.jpeg' });
  expect(await pickFile('gallery')).toMatchObject({ name: 'IMG_1.jpeg', type: 'image/jpeg' });
});

test.each([
  ['Letter', 'application/pdf', 'Letter.pdf'],
  ['Dr. Lee, visit 2.1', 'image/png', 'Dr. Lee, visit 2.1.png'],
  ['bill.PDF', 'application/pdf', 'bill.PDF'],
  ['photo.jpg', 'image/jpeg', 'photo.jpg'],
  ['program.apk', 'application/vnd.android.package-archive', 'program.apk'],
])('a document that a phone calls "%s", a %s, is known as "%s"', async (name, mimeType, full) => {
  documentIs({ name, mimeType, size: 5000, uri: 'document' });
  expect(await pickFile('files')).toMatchObject({ name: full });
});

test('what is small, no photo, or can’t be drawn stays as it is', async () => {
  drawPhotos();
  documentIs({ name: 'bill.pdf', uri: '3500000' });
  expect(await pickFile('files')).toMatchObject({ name: 'bill.pdf', size: 3_500_000, isPhoto: false });

  photoIs({ fileName: 'a.png', mimeType: 'image/png', uri: '5000' });
  expect(await pickFile('gallery')).toMatchObject({ name: 'a.png', size: 5000 });

  jest.spyOn(Image, 'getSize').mockImplementation((_address, _tell, fail) => fail?.('broken') as never);
  photoIs({ fileName: 'b.png', mimeType: 'image/png', uri: '2000000' });
  expect(await pickFile('gallery')).toMatchObject({ name: 'b.png', size: 2_000_000, address: '2000000' });
});

test('a photo that Android kept while the app’s pages were gone is the next one', async () => {
  const kept = { canceled: false, assets: [{ fileName: 'knee.png', mimeType: 'image/png', uri: '5000' }] };
  jest.mocked(getPendingResultAsync).mockResolvedValueOnce(kept as never);
  expect(await pickFile('camera')).toMatchObject({ name: 'knee.png' });
});
