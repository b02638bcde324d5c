import { StyleSheet, View } from 'react-native';
import type { TextVariant } from '@/themes/text';
import { Label } from './Label';

export type Fact = readonly [title: string, value: string | null | undefined];

interface FactsProps {
  facts: readonly Fact[];
  /** How the values are written. */
  variant?: TextVariant;
}

/** Names and values in lines. What is not known has no line. */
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
