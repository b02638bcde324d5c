/*
 * Encodes a square picture as a PNG in memory, asking a function for the colour of each pixel. The
 * file is a signature followed by chunks for the format, the compressed pixels and the end.
 */
import { crc32, deflateSync } from 'node:zlib';

export type Color = readonly [red: number, green: number, blue: number];

const number = (value: number) => {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
};

/**
 * The checksum covers the type and the data but not the length, as PNG requires.
 */
function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([number(data.length), body, number(crc32(body))]);
}

const SIGNATURE = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);
/** Eight bits for each of three colours, not interlaced. */
const FORMAT = Buffer.from([8, 2, 0, 0, 0]);

/** Writes a square picture, pixel by pixel. */
export function writePng(size: number, colorAt: (x: number, y: number) => Color): Buffer {
  // Each row starts with a 0, which tells PNG readers that its bytes aren't filtered. Without it,
  // the pixels would shift.
  const rows = Array.from({ length: size }, (_row, y) => [
    0,
    ...Array.from({ length: size }, (_pixel, x) => colorAt(x, y)).flat(),
  ]);
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', Buffer.concat([number(size), number(size), FORMAT])),
    chunk('IDAT', deflateSync(Buffer.from(rows.flat()), { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
