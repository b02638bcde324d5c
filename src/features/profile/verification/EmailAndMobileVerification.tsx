import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { showAlert } from '@/components/feedback/showAlert';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { isSameNumber } from '@/member/account/contacts';
import { useAccountRules } from '@/member/account/useAccountRules';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import type { MemberContact } from '@/services/member/account';
import { fill } from '@/texts/fill';
import { ContactCard } from '../contact/ContactCard';
import { contactKinds } from '../contact/kinds';
import { countPress } from './events';
import { OptInCard } from './OptInCard';
import { useOptIn } from './useOptIn';

export interface VerificationParams {
  /** The contact to confirm. Only its kind is required. */
  data?: MemberContact;
  /** The same contact, for links into the account. */
  selectedChildData?: MemberContact;
  comingFrom?: string;
  /** The member has already asked to change the contact. */
  isChanging?: boolean;
}

/**
 * Confirms a contact with a code, and lets the member choose what the plan sends there.
 */
export default function EmailAndMobileVerification({
  selectedChildData,
  data = selectedChildData,
  isChanging,
}: VerificationParams) {
  const texts = useTexts('myAccount');
  const { pop } = useModule();
  useAccountRules();
  const kind = data?.type === 'mobile' || data?.type === 'home' ? data.type : 'email';
  const { state, answer, retry } = useAnswer(
    myAccount,
    myAccount.calls.getMyAccount,
    {},
    { takesHeld: true },
  );
  const contacts = answer?.data?.contacts;
  const contact = contacts?.find(({ type }) => type === kind);
  // Landlines can't receive messages.
  const written = kind === 'home' ? undefined : kind;
  const optIn = useOptIn(written ?? 'mobile');
  const [hasProven, setProven] = useState(false);

  const finish = async (value: string) => {
    setProven(true);
    if (kind === 'mobile' && !optIn.isKnown && !isSameNumber(value, contact?.value))
      showAlert({ message: texts.textsMayBeOff });
    // Messages instead of letters may be what the member came for, and only start with the switch on this page.
    if (written && !optIn.isOn && !optIn.isWanted) return;
    // The plan forgets what it may send to the old address or number. If this couldn't be saved, the member stays on the
    // page and can try again.
    const isDone = !written || (await optIn.save(value, optIn.isWanted));
    if (!isDone) return;
    pop();
    const { channel, write } = contactKinds[kind];
    const words = channel ? texts.contactConfirmed : texts.numberSaved;
    showAlert({ message: fill(words, { value: write(value) }) });
  };
  const isConfirmed = contact?.verified === true || hasProven || !contactKinds[kind].channel;
  const title = kind === 'email' ? texts.confirmYourEmail : texts.confirmYourMobile;
  return (
    <>
      <AppHeader text={texts.contactInformationMenuLabel} />
      <Screen
        bottom={
          isConfirmed ? (
            <AppButton title={texts.done} onPress={() => pop()} disabled={optIn.isSending} />
          ) : null
        }
      >
        <PageState state={partState(state, contacts)} onRetry={retry}>
          <AppText variant="title">{isConfirmed ? texts[kind] : title}</AppText>
          <ContactCard
            kind={kind}
            contact={contact}
            tell={countPress}
            asksTwice
            startsOpen={isChanging}
            onProven={finish}
          />
          {written ? (
            <OptInCard kind={written} contact={{ ...contact, verified: isConfirmed }} optIn={optIn} />
          ) : null}
        </PageState>
      </Screen>
    </>
  );
}
