import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { PhoneNumber } from '@/components/outside/PhoneNumber';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { sendEvent } from '@/services/analytics';
import { getAgency } from './agency';
import { ageInModule } from './state';
import { useRecordStep } from './useRecordStep';

interface AgentConsultationProps {
  /** The page that the card stands on, as calls are counted. */
  subCapability: string;
  type: string;
}

/** Whom to call: the member's own agency, or the plan's advisors. */
export function AgentConsultation({ subCapability, type }: AgentConsultationProps) {
  const texts = useTexts('ageInData');
  const record = useRecordStep(subCapability);
  const { state, answer } = useAnswer(ageInModule, ageInModule.calls.ageInInit, {}, { takesHeld: true });
  const agency = getAgency(answer);
  const countCall = () => {
    sendEvent('cta_click', { cta_name: 'call trusted advisor', cta_type: type });
    record('NATIVE_CLICK_TO_CALL');
  };
  return (
    <Card style={styles.card}>
      <AppText variant="heading">{texts.advisorTitle}</AppText>
      <AppText>{agency ? texts.agencyText : texts.advisorText}</AppText>
      {/* Nobody should call one number while another is on its way. */}
      <View style={styles.number}>
        {state === 'loading' ? null : (
          <PhoneNumber variant="amountLarge" onCall={countCall}>
            {agency ? agency.number : texts.CallNumber}
          </PhoneNumber>
        )}
      </View>
      {agency ? null : <AppText variant="note">{texts.advisorHours}</AppText>}
      <PhoneNumber variant="bodyBold" dials={texts.ttyNumber}>
        {texts.tty}
      </PhoneNumber>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 5 }, number: { minHeight: 56 } });
