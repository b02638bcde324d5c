import { isValidElement, type ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { spelled } from '@/native/speech/spelled';
import { fontPoints } from '@/themes/fontUnit';
import type { TextVariant } from '@/themes/text';

type Fact = readonly [label: string, value: string | ReactElement | null | undefined];

interface FactProps {
  fact: Fact;
  variant?: TextVariant;
}

/** Matches numbers such as "KX1001", but not names and dates, which contain other characters. */
const NUMBER = /^[A-Z\d]+$/;

/** A label with its value below. The value can be copied. */
export function FactText({ fact: [label, value], variant = 'amount' }: FactProps) {
  return (
    <View>
      <AppText variant="note">{label}</AppText>
      {isValidElement(value) ? (
        value
      ) : (
        <AppText variant={variant} selectable {...(value && NUMBER.test(value) ? spelled(value) : null)}>
          {value}
        </AppText>
      )}
    </View>
  );
}

/** All known facts in two columns, or in one if the text is large. */
export function Facts({ facts, variant }: { facts: readonly Fact[]; variant?: TextVariant }) {
  const { fontScale } = useWindowDimensions();
  const known = facts.filter(([, value]) => value);
  if (!known.length) return null;
  return (
    <View style={styles.facts}>
      {known.map(fact => (
        <View
          key={fact[0]}
          style={[
            styles.fact,
            // Phone numbers need the whole width.
            isValidElement(fact[1]) && styles.alone,
            { minWidth: fontPoints(112) * fontScale },
          ]}
        >
          <FactText fact={fact} variant={variant} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Aligned at the bottom, so that the values line up even if a label takes two lines. */
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', rowGap: 8 },
  fact: { flexGrow: 1, flexBasis: '50%', paddingRight: 8 },
  alone: { flexBasis: '100%' },
});
