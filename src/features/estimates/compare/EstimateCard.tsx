/*
 * Shows the name and total of one estimate, with a link to open it and a button to take it out of
 * the comparison. It holds no state: both presses go to the caller, which decides what is shown
 * next.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import type { ComparedEstimate } from '@/services/member/estimateRecords';
import { colors } from '@/themes/colors';
import { totalOf } from '../priced';
import { isPartly } from './partly';

interface EstimateCardProps {
  estimate: ComparedEstimate;
  onOpen: () => void;
  onTakeOut: () => void;
}

/** One of the compared estimates, with its total. */
export function EstimateCard({ estimate, onOpen, onTakeOut }: EstimateCardProps) {
  const texts = useTexts('setsOfServicesCompare');
  // Also part of the label of the take-out button, so that the buttons of several cards can be
  // told apart when read aloud.
  const name = `${texts.estimate} ${estimate.estimate}`;
  // isPartly searches all nested values, so one partial price deep inside a part is enough to
  // colour the total. A NOT_AVAILABLE status alone doesn't do it.
  const isGapped = isPartly(estimate);
  return (
    <Card>
      <View style={styles.line}>
        <AppButton kind="link" title={name} onPress={onOpen} />
        <IconButton icon={X} size={18} label={`${texts.takeOut}, ${name}`} onPress={onTakeOut} />
      </View>
      <View style={styles.line}>
        <AppText variant="note">{texts.youPayAbout}</AppText>
        <View style={styles.amount}>
          {isGapped ? <Icon of={TriangleAlert} size={18} color={colors.cautionText} /> : null}
          <AppText variant="amount" color={isGapped ? colors.cautionText : undefined}>
            {totalOf(estimate)}
          </AppText>
        </View>
      </View>
    </Card>
  );
}

/**
 * Lines wrap, so a long name or a large amount moves to the next line instead of being squeezed.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 10,
  },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
