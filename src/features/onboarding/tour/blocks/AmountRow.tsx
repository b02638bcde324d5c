import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppText } from '@/components/text/AppText';
import { colors } from '@/themes/colors';

interface AmountRowProps {
  /** "$1,500", or what else is to be paid, such as "20% of the price". */
  amount: string;
  label: string;
  /** Explains the label. */
  tip?: { title: string; text: string; onOpen?: () => void };
  /** What else holds, such as the price in another tier. */
  notes?: readonly string[];
  children?: ReactNode;
}

/** A longer one is words, no figure. */
const LONGEST_FIGURE = 9;

/** What the member pays on the left, what it is for on the right. */
export function AmountRow({ amount, label, tip, notes = [], children }: AmountRowProps) {
  return (
    <View style={styles.row}>
      <AppText
        variant={amount.length > LONGEST_FIGURE ? 'bodyBold' : 'amountLarge'}
        color={colors.core3Dark}
        style={styles.amount}
      >
        {amount}
      </AppText>
      <View style={styles.words}>
        <View style={styles.meaning}>
          <AppText style={styles.label}>{label}</AppText>
          {tip ? (
            <InfoTip title={tip.title} onOpen={tip.onOpen}>
              {tip.text}
            </InfoTip>
          ) : null}
        </View>
        {notes.map(note => (
          <AppText key={note} variant="note">
            {note}
          </AppText>
        ))}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 10,
    padding: 15,
    backgroundColor: colors.cardTertiaryBackgroundColor,
  },
  amount: { flexGrow: 2, flexBasis: 105 },
  words: { flexGrow: 3, flexBasis: 170 },
  meaning: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
});
