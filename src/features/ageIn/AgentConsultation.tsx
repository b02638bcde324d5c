/*
 * Shows whom the member can call for advice. An agency found in the answer takes precedence;
 * without one the card uses the plan's content block, and the app's own texts fill what that
 * lacks. A failed request therefore still leaves a number to call. Calls to the main number are
 * logged twice, as an analytics event and as a recorded step.
 */
import Mail from 'lucide-react-native/icons/mail';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { PhoneNumber } from '@/components/outside/PhoneNumber';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { sendEvent } from '@/services/analytics';
import { colors } from '@/themes/colors';
import { getAgency } from './agency';
import { useBlock } from './blocks/useBlock';
import { ageInModule } from './state';
import { useRecordStep } from './useRecordStep';

interface AgentConsultationProps {
  /** The page with this card, for logging calls. */
  subCapability: string;
  /**
   * Sent as `cta_type` with each counted call.
   */
  type: string;
}

/** The number of the member's own agency, or of the plan's advisors. It is shown even if requests fail. */
export function AgentConsultation({ subCapability, type }: AgentConsultationProps) {
  const texts = useTexts('ageInData');
  const record = useRecordStep(subCapability);
  const { state, answer } = useAnswer(ageInModule, ageInModule.calls.ageInInit, {}, { takesHeld: true });
  const { card } = useBlock('agentAdvisorRequest');
  const agency = getAgency(answer);
  // The defaults build on each other: without `phoneNumber` the button's text is dialled, and
  // without a card both come from `texts.CallNumber`.
  const { buttonText = texts.CallNumber, phoneNumber = buttonText } = card ?? {};
  // An agency with an empty number is still named as the contact, but with other words, and the
  // number's row is left out below.
  const agencyWords = agency?.number ? texts.agencyText : texts.agencyWithoutNumber;
  // The address belongs to the plan's advisors, so it is hidden as soon as the member has an
  // agency.
  const email = agency ? undefined : card?.content2;
  // Passed only to the main number; calls to the TTY number aren't counted.
  const countCall = () => {
    sendEvent('cta_click', { cta_name: 'call trusted advisor', cta_type: type });
    record('NATIVE_CLICK_TO_CALL');
  };
  return (
    <Card style={styles.card}>
      <AppText variant="heading">{card?.headerTitle ?? texts.advisorTitle}</AppText>
      <AppText>{agency ? agencyWords : (card?.content ?? texts.advisorText)}</AppText>
      {agency?.number === '' ? null : (
        <View style={styles.number}>
          {/* Waits until it's clear which number applies, so that it can't change under the member's finger. */}
          {state === 'loading' ? null : (
            <PhoneNumber variant="amountLarge" dials={agency?.number ?? phoneNumber} onCall={countCall}>
              {agency?.number ?? buttonText}
            </PhoneNumber>
          )}
        </View>
      )}
      {agency ? null : <AppText variant="note">{texts.advisorHours}</AppText>}
      <PhoneNumber variant="bodyBold" dials={texts.ttyNumber}>
        {texts.tty}
      </PhoneNumber>
      {email ? (
        <View style={styles.email}>
          <Icon of={Mail} size={20} color={colors.iconPrimary} />
          <AppText selectable style={styles.address}>
            {email}
          </AppText>
        </View>
      ) : null}
    </Card>
  );
}

/**
 * The minimum height keeps the number's place while it loads, so the lines below don't jump.
 * Shrinking lets a long email address wrap beside its icon instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: { gap: 5 },
  number: { minHeight: 56 },
  email: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  address: { flexShrink: 1, minWidth: 0 },
});
