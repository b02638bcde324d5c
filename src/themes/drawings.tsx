/*
 * Draws the app's own pictures as SVG components that take the same properties as the icons. Each
 * picture is a list of paths in the coordinates of its view box, painted in the order given, so
 * later paths cover earlier ones. Helpers compute the paths of stars and round bars; the other
 * shapes are written out.
 */
import type { ComponentType } from 'react';
import { Path, Svg, type SvgProps } from 'react-native-svg';
import { baseColors } from './baseColors';

/** An icon of `lucide-react-native/icons/…`, or a drawing of our own that takes the same properties. */
export type Drawing = ComponentType<SvgProps>;

/**
 * Read once from the base colours, not from the table in colors.ts, so a later applyColors doesn't
 * recolour the drawings.
 */
const blue = baseColors.core1Medium;
const yellow = baseColors.systemCautionStandard;

/** A drawing fills whatever width and height it is given. */
const drawing =
  (width: number, height: number, ...paths: { d: string; fill: string }[]): Drawing =>
  props => (
    <Svg viewBox={`0 0 ${width} ${height}`} width={width} height={height} {...props}>
      {paths.map(path => (
        <Path key={path.d} {...path} />
      ))}
    </Svg>
  );

/**
 * Corners of a star with radius 1 around 0,0, clockwise from the top in steps of 36 degrees. Even
 * corners are points, odd ones the notches at 0.4. The cosine is negated because y grows downwards
 * in SVG.
 */
const fivePoints = Array.from({ length: 10 }, (_, corner) => {
  const angle = (corner * Math.PI) / 5;
  const reach = corner % 2 === 0 ? 1 : 0.4;
  return [Math.sin(angle) * reach, -Math.cos(angle) * reach] as const;
});

/**
 * For star(42, 46, 34) the first corner is [0, -1], so the path starts at 42 12, right above the
 * centre.
 */
const star = (x: number, y: number, radius: number, fill = yellow) => ({
  d: `M${fivePoints.map(([right, down]) => `${x + right * radius} ${y + down * radius}`).join('L')}Z`,
  fill,
});

export const BlueAndYellowWave = drawing(
  375.7,
  39.4,
  { d: 'M0 14C70-6 130 2 190 16s120 14 185.7-6v14c-65 18-126 18-186 5S70 6 0 28Z', fill: yellow },
  { d: 'M0 24C70 4 130 12 190 26s120 12 185.7-7v20.4H0Z', fill: blue },
);

export const WaveBlueYellow = drawing(
  375,
  76.7,
  { d: 'M0 26C70-10 130 4 190 30s120 26 185-12v26c-65 34-126 34-185 9S70 14 0 52Z', fill: yellow },
  { d: 'M0 46C70 10 130 24 190 50s120 24 185-13v39.7H0Z', fill: blue },
);

export const StarsLeft = drawing(
  195,
  179.5,
  star(42, 46, 34),
  star(118, 30, 18, blue),
  star(96, 104, 24),
  star(30, 134, 16, blue),
  star(166, 76, 12),
  star(150, 146, 20, blue),
);

export const StarsRight = drawing(
  179,
  200.4,
  star(136, 50, 34),
  star(58, 32, 18, blue),
  star(84, 112, 24),
  star(150, 132, 16, blue),
  star(22, 84, 12),
  star(40, 164, 20, blue),
);

/**
 * Palm, thumb and fingers share this colour. The fingers come after the phone in the list, so they
 * lie over its edge.
 */
const skin = '#D9A57C';
/** A bar with round ends. */
const bar = (x: number, y: number, length: number, thickness: number, fill: string) => ({
  d: `M${x} ${y}h${length}a${thickness / 2} ${thickness / 2} 0 0 1 0 ${thickness}h${-length}a${thickness / 2} ${thickness / 2} 0 0 1 0 ${-thickness}Z`,
  fill,
});

/** Somebody waves from the screen. */
export const HandHoldingPhone = drawing(
  275,
  210,
  { d: 'M92 210v-52c0-20 10-34 26-44h60c10 16 14 34 14 54v42Z', fill: skin },
  {
    d: 'M102 8h72a12 12 0 0 1 12 12v140a12 12 0 0 1-12 12h-72a12 12 0 0 1-12-12V20a12 12 0 0 1 12-12Z',
    fill: baseColors.core3Dark,
  },
  { d: 'M98 24h80v128H98Z', fill: baseColors.core1Light },
  { d: 'M138 54a20 20 0 0 1 0 40a20 20 0 0 1 0-40Z', fill: blue },
  { d: 'M104 152c0-30 14-46 34-46s34 16 34 46Z', fill: blue },
  ...[62, 84, 106, 128].map(y => bar(178, y, 14, 18, skin)),
  { d: 'M84 176c-8-20-8-44 2-64c4-8 16-6 16 4v54Z', fill: skin },
);
