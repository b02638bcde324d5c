import type { ComponentType } from 'react';
// @ts-expect-error: only browsers have it, and the types are those of phones.
import { unstable_createElement as createElement } from 'react-native';
import type { SvgProps } from 'react-native-svg';

/**
 * Replaces `react-native-svg` in browsers, which can draw SVG themselves. Shapes accept only what SVG knows,
 * so use `transform="translate(…)"` to move or turn something.
 */
const drawnAs =
  (tag: string): ComponentType<SvgProps> =>
  props =>
    createElement(tag, props);

export const Svg = drawnAs('svg');
export default Svg;

export const Circle = drawnAs('circle');
export const ClipPath = drawnAs('clipPath');
export const Defs = drawnAs('defs');
export const Ellipse = drawnAs('ellipse');
export const G = drawnAs('g');
export const Line = drawnAs('line');
export const LinearGradient = drawnAs('linearGradient');
export const Mask = drawnAs('mask');
export const Path = drawnAs('path');
export const Pattern = drawnAs('pattern');
export const Polygon = drawnAs('polygon');
export const Polyline = drawnAs('polyline');
export const RadialGradient = drawnAs('radialGradient');
export const Rect = drawnAs('rect');
export const Stop = drawnAs('stop');
export const Text = drawnAs('text');
export const TSpan = drawnAs('tspan');
