/*
 * Draws the border as two flat halves and two curves, each in the colour of the opposite half.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';
import { metrics } from '@/themes/metrics';

interface WaveProps {
  topColor: string;
  bottomColor: string;
  screenWidth?: number;
  isPortrait?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Separates two coloured areas with a wave that rises on the left and dips on the right. */
export function Wave({ topColor, bottomColor, screenWidth, isPortrait, style }: WaveProps) {
  const width = screenWidth ?? metrics.screenWidth;
  // A `screenWidth` of 700 gives a height of 70 in portrait and 50 otherwise.
  const height = width / (screenWidth === undefined || isPortrait ? 10 : 14);
  const middle = height / 2;
  // Serves as both control points of its curve. At width 400 and height 40, it is at 100, 3.3 and
  // the other at 300, 40, on either side of the middle at 20.
  const rise = `${width / 4} ${middle / 6}`;
  const dip = `${(3 * width) / 4} ${2 * middle}`;
  return (
    <Svg width={width} height={height} style={style} aria-hidden>
      <Rect y={middle} width={width} height={middle} fill={bottomColor} />
      <Rect width={width} height={middle} fill={topColor} />
      <Path d={`M0 ${middle} C${rise} ${rise} ${width / 2} ${middle} v1 H0 Z`} fill={bottomColor} />
      <Path
        d={`M${width / 2} ${middle} C${dip} ${dip} ${width} ${middle} v-1 H${width / 2} Z`}
        fill={topColor}
      />
    </Svg>
  );
}
