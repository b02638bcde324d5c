import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { asPicture, firstBar, secondBar, type UsageProps, unused, withinLimit } from './chart';
import { Stripes } from './Stripes';

/** With more pieces than this, they would be too thin to see. */
const mostPieces = 60;

interface SegmentBarProps extends UsageProps {
  /** Draws each unit of the limit, such as a visit, as a separate piece. */
  inPieces?: boolean;
  /** Draws what is added on top with stripes and a frame, so that it doesn't depend on colour. */
  striped?: boolean;
  thickness?: number;
}

/** How much of a limit is used, from left to right. */
export function SegmentBar(props: SegmentBarProps) {
  const { values, limit = 0, barColors = [firstBar, secondBar], label, inPieces, thickness = 10 } = props;
  const { striped = false } = props;
  const used = withinLimit(values, limit);
  const rest = Math.max(limit, 0) - used.reduce((sum, amount) => sum + amount, 0);
  const bars = [...used, used.length > 0 && limit > 0 ? rest : 1].map((length, bar) => ({
    length,
    color: bar < used.length ? barColors[bar] : unused,
    isStriped: striped && bar > 0 && bar < used.length && length > 0,
  }));
  const pieces = inPieces && limit <= mostPieces;
  const shown = pieces
    ? bars.flatMap(({ length, color }) =>
        Array.from({ length }, () => ({ length: 1, color, isStriped: false })),
      )
    : bars;
  return (
    <View {...asPicture(label)} style={[styles.bar, { height: thickness }, pieces && styles.pieces]}>
      {shown.map(({ length, color = unused, isStriped }, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place
          key={place}
          style={[
            { flexGrow: length, flexBasis: 0 },
            isStriped && styles.striped,
            // If the member's own colours remove backgrounds, the border remains. The unused part has none.
            color === unused
              ? { backgroundColor: color }
              : { borderColor: color, borderTopWidth: isStriped ? 1 : thickness },
          ]}
        >
          {isStriped ? <Stripes color={color} /> : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Visible only with the member's own colours, where the unused part has no background.
  bar: { flexDirection: 'row', outlineWidth: 1, outlineStyle: 'solid', outlineColor: colors.transparent },
  pieces: { gap: 3 },
  striped: { borderWidth: 1, overflow: 'hidden' },
});
