import { Image } from 'react-native';
import { sizeOfFile } from './fileContent';

/** In bytes. Photos of this size are sent quickly, and accepted by every page that takes photos. */
const SMALL_ENOUGH = 900_000;
/** In pixels: a photographed letter is still readable at the last size. */
const LONGEST_SIDES = [2000, 1600, 1200, 900];
const QUALITY = 0.7;

interface Photo {
  address: string;
  /** In bytes. */
  size: number;
}

const measure = (address: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) =>
    Image.getSize(address, (width, height) => resolve({ width, height }), reject),
  );

/** A copy that is small enough to send. Undefined if the photo already is, or the device can't draw it. */
export async function shrinkPhoto({ address, size }: Photo, most = SMALL_ENOUGH): Promise<Photo | undefined> {
  if (size <= most) return undefined;
  try {
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    const { width, height } = await measure(address);
    let smaller: Photo | undefined;
    for (const side of LONGEST_SIDES) {
      const share = Math.min(1, side / Math.max(width, height));
      const drawing = ImageManipulator.manipulate(address).resize({ width: Math.round(width * share) });
      const drawn = await drawing.renderAsync();
      const { uri } = await drawn.saveAsync({ compress: QUALITY, format: SaveFormat.JPEG });
      smaller = { address: uri, size: await sizeOfFile(uri) };
      if (smaller.size <= most) break;
    }
    return smaller && smaller.size < size ? smaller : undefined;
  } catch {
    return undefined;
  }
}
