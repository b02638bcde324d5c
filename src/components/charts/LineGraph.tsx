import { scaleLinear } from 'd3-scale';
import { area, line } from 'd3-shape';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Path } from 'react-native-svg';
import { colors } from '@/themes/colors';
import { AppText } from '../text/AppText';
import { asPicture, firstBar, inOwnColors, unused } from './chart';

interface LineGraphProps {
  /** How far along the axis, from 0 to 1, and how high. */
  points: readonly { at: number; value: number }[];
  /** Below the axis, at their places along it. */
  axisLabels: readonly { at: number; text: string; line?: number }[];
  /** Formats the heights at the side, such as "$1,500". */
  write: (value: number) => string;
  /** What a screen reader says: the trend and the last value. Omit it if text next to the graph says this. */
  label?: string;
}

/** Space for the dots at both ends of the line, and for the highest figure above it. */
const margin = 6;
const top = 22;
const height = 200;

/** The growth of a value over time. */
export function LineGraph(props: LineGraphProps) {
  const { points, axisLabels, write, label } = props;
  const [width, setWidth] = useState(0);
  const highest = Math.max(0, ...points.map(({ value }) => value));
  const up = scaleLinear([0, highest || 1], [height - margin, top]).nice(3);
  const ticks = up.ticks(3);
  const along = scaleLinear([0, 1], [margin, width - margin]);
  const places = points.map(({ at, value }): [number, number] => [along(at), up(value)]);
  const last = places.at(-1);
  const lines = 1 + Math.max(0, ...axisLabels.map(({ line: below = 0 }) => below));

  return (
    <View {...asPicture(label)}>
      <View style={{ height }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 ? (
          <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
            {ticks.map(tick => (
              <Line key={tick} x2={width} y1={up(tick)} y2={up(tick)} stroke={colors.neutral300} />
            ))}
            <Path d={area().y0(up(0))(places) ?? undefined} fill={unused} opacity={0.6} />
            <Path d={line()(places) ?? undefined} stroke={firstBar} strokeWidth={2.5} fill="none" />
            {last ? (
              <Circle cx={last[0]} cy={last[1]} r={5} fill={firstBar} {...inOwnColors(firstBar)} />
            ) : null}
          </Svg>
        ) : null}
        {ticks
          .filter(tick => highest > 0 && tick > 0)
          .map(tick => (
            <AppText key={tick} variant="tab" style={[styles.figure, { bottom: height - up(tick) }]}>
              {write(tick)}
            </AppText>
          ))}
      </View>
      <View style={styles.axis}>
        {/* Keeps space for the labels' lines, however large the member's text is. */}
        <AppText variant="tab">{' \n'.repeat(lines - 1)} </AppText>
        {axisLabels.map(({ at, text, line: below = 0 }) => (
          // The first label starts where the axis does, and the last one ends with it.
          <View
            key={text}
            style={[
              styles.label,
              { left: `${at * 100}%` },
              { transform: [{ translateX: `${-at * 100}%` }, { translateY: `${below * 100}%` }] },
            ]}
          >
            <AppText variant="tab">{text}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { position: 'absolute', left: 0 },
  axis: { paddingTop: 6 },
  label: { position: 'absolute', top: 6 },
});
