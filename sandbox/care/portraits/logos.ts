import { type Color, writePng } from './png';

const SIZE = 96;
const GROUND: Color = [0, 79, 138];
const SIGN: Color = [255, 255, 255];

type Sign = (x: number, y: number) => boolean;

const isNear = (x: number, y: number, radius: number) => Math.hypot(x, y) <= radius;

/** Each is drawn in a square, with 0 in the middle and 1 at the edges. */
const SIGNS: Readonly<Record<string, Sign>> = {
  /** A ring, a shaft, a bar and a bow. */
  anchor: (x, y) =>
    (isNear(x, y + 0.55, 0.17) && !isNear(x, y + 0.55, 0.07)) ||
    (Math.abs(x) < 0.06 && y > -0.4 && y < 0.65) ||
    (Math.abs(y + 0.22) < 0.06 && Math.abs(x) < 0.28) ||
    (isNear(x, y, 0.65) && !isNear(x, y, 0.53) && y > 0.15),
  /** A camera with its lens. */
  video: (x, y) =>
    (Math.abs(y) < 0.35 && x > -0.6 && x < 0.2) || (x > 0.27 && x < 0.6 && Math.abs(y) < x * 0.6),
};

/** The logos of some providers, by name. */
export function logoNamed(name: string): Buffer | undefined {
  const sign = SIGNS[name];
  const within = (place: number) => (2 * place) / SIZE - 1;
  return sign && writePng(SIZE, (x, y) => (sign(within(x), within(y)) ? SIGN : GROUND));
}
