/*
 * Draws a simple portrait from a provider's key, gender, skin tone and year of graduation, so the
 * same provider gets the same picture after a restart. `painter` turns these into a function that
 * gives the colour at any point, `draw` averages points into pixels, and `portraitOf` keeps the
 * finished pictures.
 */
import { pick } from '../../table';
import type { CareProvider } from '../provider';
import { type Color, writePng } from './png';

const SKINS: readonly Color[] = [
  [246, 211, 184],
  [231, 184, 148],
  [204, 150, 112],
  [160, 108, 76],
  [112, 72, 50],
];
const HAIR: readonly Color[] = [
  [44, 34, 30],
  [30, 26, 30],
  [84, 56, 38],
  [126, 84, 48],
];
const GREY: Color = [158, 156, 158];
const BACKGROUNDS: readonly Color[] = [
  [214, 230, 240],
  [226, 236, 222],
  [240, 230, 216],
  [228, 224, 240],
];
const COAT: Color = [250, 251, 252];
const SHIRTS: readonly Color[] = [
  [70, 118, 158],
  [88, 140, 124],
  [150, 92, 104],
  [92, 96, 140],
];

/** An ellipse: its centre, and half its width and height, as fractions of the picture's size. */
type Shape = readonly [x: number, y: number, width: number, height: number];

const holds = ([cx, cy, width, height]: Shape, x: number, y: number) =>
  ((x - cx) / width) ** 2 + ((y - cy) / height) ** 2 <= 1;

const FACE: Shape = [0.5, 0.42, 0.155, 0.19];
const NECK: Shape = [0.5, 0.62, 0.075, 0.13];
const SHOULDERS: Shape = [0.5, 1.02, 0.4, 0.32];
const COLLAR: Shape = [0.5, 0.72, 0.1, 0.17];
const SHORT_HAIR: Shape = [0.5, 0.345, 0.178, 0.165];
const LONG_HAIR: Shape = [0.5, 0.45, 0.215, 0.28];
const FRINGE: Shape = [0.5, 0.47, 0.15, 0.165];

/** Hair is dark unless the skin is light, and grey after many years of work. */
function hairOf(seed: number, tone: number, graduated = 2000) {
  // Without a known year the default of 2000 applies, so the hair isn't grey.
  if (graduated < 1990) return GREY;
  return pick(tone === 0 ? HAIR : HAIR.slice(0, 2), seed);
}

function painter({ key, person, graduated }: CareProvider) {
  const seed = Number(key);
  const tone = person?.tone ?? 0;
  const skin = pick(SKINS, tone);
  const hair = hairOf(seed, tone, graduated);
  const background = pick(BACKGROUNDS, seed);
  const shirt = pick(SHIRTS, seed * 5);
  const hairShape = person?.gender === 'F' ? LONG_HAIR : SHORT_HAIR;
  return (x: number, y: number): Color => {
    // The shapes are tested from front to back and the first that holds the point wins. Above 0.33
    // the face only shows within the fringe: the point (0.5, 0.25) lies in the face but not in the
    // fringe, so it falls through to the hair.
    if (holds(FACE, x, y) && (y > 0.33 || holds(FRINGE, x, y))) return skin;
    // Tested for both genders, as it covers the top of the head. Long hair comes last and so lies
    // behind the neck and shoulders.
    if (holds(SHORT_HAIR, x, y)) return hair;
    if (holds(NECK, x, y)) return skin;
    if (holds(COLLAR, x, y)) return shirt;
    if (holds(SHOULDERS, x, y)) return COAT;
    return holds(hairShape, x, y) ? hair : background;
  };
}

const SIZE = 96;
/** Each pixel is the average of this many by this many points, which makes edges smooth. */
const FINER = 3;

function draw(provider: CareProvider) {
  const colorOf = painter(provider);
  return writePng(SIZE, (x, y) => {
    // The points lie at 1/6, 3/6 and 5/6 of the pixel. Part 5 is in column 2 and row 1, so at 5/6
    // across and 1/2 down.
    const parts = Array.from({ length: FINER * FINER }, (_, part) =>
      colorOf(
        (x + ((part % FINER) + 0.5) / FINER) / SIZE,
        (y + (Math.floor(part / FINER) + 0.5) / FINER) / SIZE,
      ),
    );
    // Rounded because each band becomes one byte of the picture.
    const mean = (band: 0 | 1 | 2) =>
      Math.round(parts.reduce((sum, color) => sum + color[band], 0) / parts.length);
    return [mean(0), mean(1), mean(2)];
  });
}

/**
 * Kept by key for as long as the program runs. A provider changed under the same key would still
 * show the earlier picture.
 */
const drawn = new Map<string, Buffer>();

/** Pictures are drawn when somebody first looks at them. */
export function portraitOf(provider: CareProvider): Buffer {
  const picture = drawn.get(provider.key) ?? draw(provider);
  drawn.set(provider.key, picture);
  return picture;
}
