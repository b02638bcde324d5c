import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { ActionCard } from '@/components/cards/ActionCard';
import { useCall } from '@/components/outside/useCall';
import { useIsWide } from '@/components/page/useIsWide';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';

const PAGE = 'BH_TRIAGE';

/** Phone numbers for members who would rather talk to somebody first. */
export function CareLines() {
  const { careLines } = useTexts('behavioralhealth');
  const { callNumber } = useTexts('providerSearch');
  const dial = useCall();
  const tell = useFindCareEvent();
  const isWide = useIsWide();
  const ring = (number: string, event: string) => {
    dial(number);
    sendEvent('FIND_CARE', PAGE, event);
    tell(PAGE, event);
  };
  return (
    <View style={[styles.cards, isWide && styles.row]}>
      {(careLines || []).map(({ title, text, number, event }) => (
        <View key={event} style={isWide && styles.column}>
          <ActionCard
            fillsRow
            icon={Phone}
            title={title}
            text={text}
            links={[{ title: fill(callNumber, { number }), onPress: () => ring(number, event) }]}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10 },
  row: { flexDirection: 'row' },
  column: { flex: 1 },
});
