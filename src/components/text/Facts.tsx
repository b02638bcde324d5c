import { StyleSheet, View } from 'react-native';
import type { TextVariant } from '@/themes/text';
import { Label } from './Label';

export type Fact = readonly [title: string, value: string | null | undefined];

interface FactsProps {
  facts: readonly Fact[];
  /** The text style of the values. */
  variant?: TextVariant;
}

/** Names and values, one pair per line. Unknown values are omitted. */
export function Facts({ facts, variant }: FactsProps) {
  return (
    <View style={styles.facts}>
      {facts.map(([title, value]) =>
        value ? <Label key={title} inLine title={title} value={value} variant={variant} /> : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({ facts: { gap: 8 } });
