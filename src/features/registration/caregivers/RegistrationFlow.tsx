/*
 * Shows one row for members and one for caregivers, each of which opens its own registration.
 * Before either begins, an effect empties the registration data in the store, so a new attempt
 * doesn't start with the values of an abandoned one.
 */
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import UserRound from 'lucide-react-native/icons/user-round';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { StepPage } from '@/components/form/StepPage';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { registrationLayouts } from '../screens';
import { RegistrationFooter } from '../shared/RegistrationFooter';
import { useHelp } from '../shared/useHelp';
import { beginWith } from '../shared/useTypedForm';

/** Chooses between registering as a member and as a caregiver. */
export default function RegistrationFlow() {
  const texts = useTexts('registration');
  // The header comes from the login texts, unlike everything else on the page.
  const { createAccount } = useTexts('login');
  // The layout is imported as a type only. It lets the compiler check the route names below
  // without loading the screens module at run time.
  const { navigate } = useModule<typeof registrationLayouts.frog>();
  const store = useStore<object>();
  // Whoever returns from a registration has given up what they typed there.
  useEffect(() => beginWith(store, {}), [store]);
  return (
    <StepPage header={createAccount} title={texts.whoRegisters} action={useHelp()}>
      <RowCard>
        <LinkRow
          icon={UserRound}
          title={texts.asMember}
          note={texts.asMemberNote}
          onPress={() => navigate('registration')}
        />
        <LinkRow
          icon={HeartHandshake}
          title={texts.asCaregiver}
          note={texts.asCaregiverNote}
          onPress={() => navigate('delegateRegistration')}
        />
      </RowCard>
      <RegistrationFooter />
    </StepPage>
  );
}
