/*
 * Shows the controls above the amounts: the list of people, then a line with the network and the
 * date of the last update. Both choices are written back through the shown object, so the amounts
 * and these controls read the same state.
 */
import { StyleSheet, View } from 'react-native';
import { UserList } from '@/components/form/UserList';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { touchSize } from '@/themes/metrics';
import { NetworkChoice } from './NetworkChoice';
import type { Amounts } from './useAmounts';

/** Chooses the person and network, and shows how recent the amounts are. */
export function PersonAndNetwork({ shown }: { shown: Amounts }) {
  const { whose, networks, network, chooseNetwork, answer } = shown;
  const texts = useTexts('deductibles');
  const language = useLanguage();
  // Without an answer there is no date, and the note is left out. The line's minimum height keeps
  // it as tall as a touch target even when the network is plain text.
  const updated = formatDate(answer?.lastUpdateDate, 'medium', { language });
  return (
    <>
      <UserList
        people={whose.people}
        selected={whose.position}
        onSelect={(_person, position) => whose.choose(position)}
      />
      <View style={styles.line}>
        <NetworkChoice networks={networks} selected={network} onSelect={chooseNetwork} />
        {updated ? <AppText variant="note">{fill(texts.updated, { date: updated })}</AppText> : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    minHeight: touchSize,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 10,
  },
});
