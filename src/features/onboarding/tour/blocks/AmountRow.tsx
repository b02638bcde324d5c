import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppText } from '@/components/text/AppText';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';

interface AmountRowProps {
  /** Such as "$1,500", or a text such as "20% of the price". */
  amount: string;
  label: string;
  /** An explanation of the label. */
  tip?: { title: string; text: string; onOpen?: () => void };
  /** Additional information, such as the price in another tier. */
  notes?: readonly string[];
}

/** Matches an amount such as "$60" or "20%", followed by the plan's word for it, such as "copay". */
const FIGURE = /^(\$? ?[\d,.]+%?)\s+(.+)$/;

/** Longer amounts are texts, not numbers. */
const LONGEST_FIGURE = 9;

/** The width of amounts at the default text size. They must not wrap. */
const AMOUNT = 105;

/** An amount on the left, and what it is for on the right. With large text, the latter is below. */
export function AmountRow({ amount, label, tip, notes = [] }: AmountRowProps) {
  const { fontScale } = useWindowDimensions();
  const [, figure = amount, kind] = FIGURE.exec(amount) ?? [];
  return (
    <View style={styles.row}>
      <View style={[styles.amount, { flexBasis: fontPoints(AMOUNT) * fontScale }]}>
        <AppText
          variant={figure.length > LONGEST_FIGURE ? 'bodyBold' : 'amountLarge'}
          color={colors.core3Dark}
        >
          {figure}
        </AppText>
        {kind ? <AppText variant="small">{kind}</AppText> : null}
      </View>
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
  amount: { flexGrow: 2 },
  words: { flexGrow: 3, flexBasis: 170 },
  meaning: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
});
