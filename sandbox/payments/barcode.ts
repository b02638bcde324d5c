/** Which of the five bars or gaps of a digit are wide. */
const WIDE = ['00110', '10001', '01001', '11000', '00101', '10100', '01100', '00011', '10010', '01010'];

const QUIET = 10;
const HEIGHT = 18;

/**
 * Black and white stripes from left to right, in the barcode format "Interleaved 2 of 5", which reads pairs of digits.
 */
function stripes(digits: string): boolean[] {
  const widths = [1, 1, 1, 1];
  for (let place = 0; place + 1 < digits.length; place += 2) {
    const bars = WIDE[Number(digits[place])] ?? '';
    const gaps = WIDE[Number(digits[place + 1])] ?? '';
    for (let part = 0; part < 5; part++) widths.push(bars[part] === '1' ? 3 : 1, gaps[part] === '1' ? 3 : 1);
  }
  widths.push(3, 1, 1);
  const quiet = Array<boolean>(QUIET).fill(false);
  return [
    ...quiet,
    ...widths.flatMap((width, place) => Array<boolean>(width).fill(place % 2 === 0)),
    ...quiet,
  ];
}

const segment = (marker: number, ...content: number[]) => [
  0xff,
  marker,
  (content.length + 2) >> 8,
  (content.length + 2) & 0xff,
  ...content,
];

/** Codes for the number of bits in a change of brightness. The most frequent ones have the shortest codes. */
const STEP_CODES = ['00', '010', '011', '100', '101', '110', '1110', '11110', '111110'];
const STEP_LENGTHS = [0, 1, 5, 1, 1, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0];
const END_OF_SQUARE = '0';

function stepBits(step: number): string {
  const size = step ? Math.floor(Math.log2(Math.abs(step))) + 1 : 0;
  const value = step < 0 ? step + 2 ** size - 1 : step;
  return STEP_CODES[size] + (size ? value.toString(2).padStart(size, '0') : '');
}

/** A JPEG picture in which each square of 8 by 8 pixels is black or white. */
function jpegOf(rows: readonly (readonly boolean[])[]): Buffer {
  let before = 0;
  let bits = '';
  for (const isBlack of rows.flat()) {
    const brightness = isBlack ? -128 : 127;
    bits += stepBits(brightness - before) + END_OF_SQUARE;
    before = brightness;
  }
  const bytes = (bits.match(/.{1,8}/g) ?? []).map(byte => Number.parseInt(byte.padEnd(8, '1'), 2));
  const [height, width] = [rows.length * 8, (rows[0]?.length ?? 0) * 8];
  return Buffer.from([
    0xff,
    0xd8,
    ...segment(0xdb, 0, ...Array<number>(64).fill(8)),
    ...segment(0xc0, 8, height >> 8, height & 0xff, width >> 8, width & 0xff, 1, 1, 0x11, 0),
    ...segment(0xc4, 0, ...STEP_LENGTHS, ...STEP_CODES.keys()),
    ...segment(0xc4, 0x10, 1, ...Array<number>(15).fill(0), 0),
    ...segment(0xda, 1, 1, 0, 0, 63, 0),
    ...bytes.flatMap(byte => (byte === 0xff ? [0xff, 0] : byte)),
    0xff,
    0xd9,
  ]);
}

/** A picture for the scanner in a shop. */
export const barcode = (digits: string): Buffer => {
  const row = stripes(digits.length % 2 ? `0${digits}` : digits);
  return jpegOf(Array.from({ length: HEIGHT }, () => row));
};
