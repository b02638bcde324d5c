import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getPermissions } from '@/member/account/permissions';
import type { CommunicationPreferenceItem } from '@/member/account/preferences';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { CallsCard } from './CallsCard';
import { ConsentStep } from './ConsentStep';
import { PaperlessCard } from './PaperlessCard';
import { PartnerCard } from './PartnerCard';
import { PlanCard } from './PlanCard';
import { SavingTrouble } from './SavingTrouble';
import { useConsentLog } from './useConsentLog';
import { useConsents } from './useConsents';

interface ConsentFormProps {
  items: readonly CommunicationPreferenceItem[];
  /** The outcome of the last change. It disappears with the next one. */
  notice: ReactNode;
  onSaved: (stillCalled?: string) => void;
}

/** The form with a card for each consent. */
export function ConsentForm({ items, notice, onSaved }: ConsentFormProps) {
  const texts = useTexts('myAccount');
  const { navigate, layout } = useModule<typeof layouts.navreimagined>();
  const { tell, tellOfContacts } = useConsentLog();
  const rules = useSelector(getPermissions)?.communicationPreferences ?? {};
  const mayChange = Object.values(rules).includes('edit');
  const consents = useConsents(items, onSaved);
  const { sending } = consents;
  if (consents.isReading) return <ConsentStep consents={consents} />;

  const openContacts = () => {
    tellOfContacts();
    navigate('myAccountDetailPages', {
      data: { key: 'contactInformation' },
      parentLabel: texts.personalInformationMenuLabel,
    });
  };
  const cards = { items, consents, tell, openContacts };
  return (
    <Screen
      bottom={
        <>
          <SavingTrouble consents={consents} />
          {sending.state === 'unknown' || !mayChange ? null : (
            <AppButton
              title={texts.saveAndContinue}
              disabled={!consents.isChanged}
              busy={consents.isBusy}
              onPress={consents.submit}
            />
          )}
        </>
      }
    >
      {consents.isChanged || consents.problem ? null : notice}
      <AppText variant="title">{texts.communicationSettings}</AppText>
      {mayChange ? <AppText>{texts.preferredChannel}</AppText> : null}
      {rules.EOB === 'edit' ? (
        <AppText variant="note">{`${texts.notes}: ${texts.optInDescription}`}</AppText>
      ) : null}
      <Inert isInert={sending.isResting} style={styles.cards}>
        <PaperlessCard {...cards} />
        <PlanCard {...cards} />
        <CallsCard {...cards} />
        {layout === 'digital' ? null : <PartnerCard {...cards} />}
      </Inert>
    </Screen>
  );
}

const styles = StyleSheet.create({ cards: { gap: 15 } });
