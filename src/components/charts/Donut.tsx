import { arc } from 'd3-shape';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import { fontPoints } from '@/themes/fontUnit';
import { asPicture, firstBar, inOwnColors, secondBar, type UsageProps, unused, withinLimit } from './chart';

interface DonutProps extends UsageProps {
  /** Grows with the member's text size, as far as the page allows. */
  size?: number;
  /** Drawn in the middle: the figure that the ring shows. */
  children?: ReactNode;
}

const fullCircle = 2 * Math.PI;
const pageMargin = 40;
const thickness = 16;

/** How much of a limit is used, clockwise from the top. */
export function Donut(props: DonutProps) {
  const { values, limit = 0, barColors = [firstBar, secondBar], label, children } = props;
  const { width, fontScale } = useWindowDimensions();
  const size = Math.min(fontPoints(props.size ?? 160) * fontScale, width - 2 * pageMargin);
  const outerRadius = size / 2;
  const ring = (startAngle: number, endAngle: number) =>
    arc()({ innerRadius: outerRadius - thickness, outerRadius, startAngle, endAngle }) ?? undefined;

  const bars: (string | undefined)[] = [];
  let start = 0;
  for (const amount of withinLimit(values, limit)) {
    const end = start + (limit > 0 ? (amount / limit) * fullCircle : 0);
    bars.push(ring(start, end));
    start = end;
  }
  return (
    <View {...asPicture(label)} style={[styles.frame, { width: size, height: size }]}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <G transform={`translate(${outerRadius}, ${outerRadius})`}>
          <Path d={ring(0, fullCircle)} fill={unused} />
          {bars.map((path, bar) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place
            <Path key={bar} d={path} fill={barColors[bar]} {...inOwnColors(barColors[bar])} />
          ))}
        </G>
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
});
