import { StyleSheet, View } from 'react-native';
import { Label } from '@/components/text/Label';

export type Fact = readonly [title: string, value: string | null | undefined];

/** Names and values in lines. What is not known has no line. */
export function Facts({ facts }: { facts: readonly Fact[] }) {
  return (
    <View style={styles.facts}>
      {facts.map(([title, value]) =>
        value ? <Label key={title} inLine title={title} value={value} /> : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({ facts: { gap: 8 } });
