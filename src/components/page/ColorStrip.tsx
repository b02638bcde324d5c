import { StyleSheet, View } from 'react-native';
import { colors as palette } from '@/themes/colors';

interface ColorStripProps {
  colors?: readonly string[];
  thickness?: number;
  /** The margin on both sides of each block. */
  spacer?: number;
}

/** A band of coloured blocks at the top of a page. */
export function ColorStrip({ colors = palette.colorStrip, thickness = 1, spacer = 0 }: ColorStripProps) {
  if (colors.length === 0 || thickness === 0) return null;
  return (
    <View style={styles.strip} aria-hidden>
      {colors.map((backgroundColor, position) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a colour may come twice
          key={position}
          style={{ flex: 1, height: thickness, marginHorizontal: spacer, backgroundColor }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ strip: { flexDirection: 'row' } });
