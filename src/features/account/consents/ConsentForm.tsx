import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getPermissions } from '@/member/account/permissions';
import type { CommunicationPreferenceItem } from '@/member/account/preferences';
import { useTexts } from '@/member/texts';
import { CallsCard } from './CallsCard';
import { ConsentStep } from './ConsentStep';
import { PaperlessCard } from './PaperlessCard';
import { PartnerCard } from './PartnerCard';
import { PlanCard } from './PlanCard';
import { useConsents } from './useConsents';
import { wordingsFor } from './wordings';

interface ConsentFormProps {
  items: readonly CommunicationPreferenceItem[];
  /** How the last change ended. */
  notice: ReactNode;
  onSaved: (stillCalled?: string) => void;
}

/** One card for each consent. What is given anew is read and agreed to before it is sent. */
export function ConsentForm({ items, notice, onSaved }: ConsentFormProps) {
  const texts = useTexts('myAccount');
  const { tryAgain } = useTexts('general');
  const rules = useSelector(getPermissions)?.communicationPreferences ?? {};
  const mayChange = Object.values(rules).includes('edit');
  const consents = useConsents(items, onSaved);
  const { choices, sending, problem, save, phones } = consents;
  const [isReading, setReading] = useState(false);
  const wordings = wordingsFor(items, choices, phones);
  const isUnknown = sending.state === 'unknown';

  const end = (
    <>
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
      {isUnknown ? <AppButton title={tryAgain} onPress={sending.findOut} /> : null}
    </>
  );
  if (isReading)
    return (
      <ConsentStep
        wordings={wordings}
        isBusy={sending.isResting}
        onAgree={save}
        onBack={() => setReading(false)}
        end={end}
      />
    );
  const cards = { items, consents };
  return (
    <Screen
      bottom={
        <>
          {end}
          {isUnknown || !mayChange ? null : (
            <AppButton
              title={texts.saveAndContinue}
              disabled={!consents.isChanged}
              busy={sending.state === 'sending'}
              onPress={() => (wordings.length ? setReading(true) : save())}
            />
          )}
        </>
      }
    >
      {notice}
      <AppText variant="title">{texts.communicationSettings}</AppText>
      {mayChange ? <AppText>{texts.preferredChannel}</AppText> : null}
      {rules.EOB === 'edit' ? (
        <AppText variant="note">{`${texts.notes}: ${texts.optInDescription}`}</AppText>
      ) : null}
      <Inert isInert={sending.isResting} style={styles.cards}>
        <PaperlessCard {...cards} />
        <PlanCard {...cards} />
        <CallsCard {...cards} />
        <PartnerCard {...cards} />
      </Inert>
    </Screen>
  );
}

const styles = StyleSheet.create({ cards: { gap: 15 } });
