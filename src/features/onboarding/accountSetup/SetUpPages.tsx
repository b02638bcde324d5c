/*
 * Shows the current page of the account set-up in a step frame, and puts the phone check or the
 * consent text in its place while one of them is open. The caller owns the step and changes it
 * through onStep and onSaved, while this component keeps the state of the phone check and of the
 * unsaved choices. Going on with changed choices first submits them, and the saved result then
 * opens the next page. Skipping goes through onStep without submitting anything.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { type Step, StepFrame } from '@/components/form/StepFrame';
import { AppHeader } from '@/components/page/AppHeader';
import { RecordingMark } from '@/components/text/RecordingMark';
import { ConsentStep, SavingTrouble, useConsentItems, useConsents } from '@/features/account/parts';
import { ContactDetails } from '@/features/profile/parts';
import { getOrvStatus } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { fill } from '@/texts/fill';
import { countPress } from '../countPress';
import { getAccountSetupItems } from '../events';
import { useRecordStep } from '../useRecordStep';
import { ConsentCards } from './ConsentCards';
import { PhoneCheck } from './PhoneCheck';
import { isAsked, PAGES, type SetUpPage, type SetUpStep, stepAfter, stepAfterSkipping } from './steps';
import { useContactSteps } from './useContactSteps';
import { useMobile } from './useMobile';

interface SetUpPagesProps {
  step: SetUpPage;
  rules: Parameters<typeof isAsked>[1];
  /** The result of the previous page. */
  notice: ReactNode;
  onStep: (step: SetUpStep) => void;
  /**
   * The choices on this page have been saved. `stillCalled` is a number that the plan may still call although the
   * member opted out.
   */
  onSaved: (next: SetUpStep, stillCalled?: string) => void;
}

/** One page of the set-up. Its choices are saved before the next page opens. */
export function SetUpPages({ step, rules, notice, onStep, onSaved }: SetUpPagesProps) {
  const texts = useTexts('unBoxYourPlan');
  const account = useTexts('myAccount');
  const { unboxYourPlan: header } = useTexts('appNavigation');
  const { pop } = useModule();
  const record = useRecordStep(getAccountSetupItems);
  const { tell, tellOfAddress } = useContactSteps();
  const isMedicare = useSelector(getOrvStatus);
  const onlyLooks = useSelector(mayOnlyLook);
  const known = useConsentItems();
  // Runs after the choices have been saved and picks the next page that the rules ask for. Items
  // that haven't arrived yet count as an empty list, because a hook can't be called conditionally.
  const consents = useConsents(known.items ?? [], stillCalled =>
    onSaved(stepAfter(step, rules), stillCalled),
  );
  const mobile = useMobile();
  // 'checked' means that the phone check is open, and 'proven' that its code was accepted. The
  // hooks run above the early returns below, so choices that aren't saved yet survive the phone
  // check.
  const [phone, setPhone] = useState<'known' | 'checked' | 'proven'>('known');

  // Recordings must not contain the member's contact data or consents.
  if (phone === 'checked')
    return (
      <RecordingMark as="leftOut" style={styles.page}>
        <PhoneCheck
          tell={tell}
          onProven={() => setPhone('proven')}
          onBack={() => setPhone('known')}
          onChange={() => {
            // The phone check is shown whenever this state is 'checked', whatever the step is.
            // Without the reset it would go on covering the contact page.
            setPhone('known');
            onStep('contact_information');
          }}
        />
      </RecordingMark>
    );
  // Consents that must be read before saving take the place of the page. Back closes the text and
  // returns to the choices.
  if (consents.isReading)
    return (
      <RecordingMark as="leftOut" style={styles.page}>
        <AppHeader text={header} onBack={() => consents.setReading(false)} />
        <ConsentStep consents={consents} />
      </RecordingMark>
    );

  const cards = {
    known,
    consents,
    openContacts: () => onStep('contact_information'),
    confirmMobile: () => {
      record('COMMUNICATION_SETTINGS_MOBILE_PHONE_VERIFY_CTA');
      setPhone('checked');
    },
  };
  const pages: Record<SetUpPage, Pick<Step, 'name' | 'title' | 'note' | 'content'>> = {
    contact_information: {
      name: texts.contactStep,
      content: <ContactDetails tell={tell} tellOfAddress={tellOfAddress} changesEach={isMedicare} />,
    },
    enroll_in_paperless: {
      name: texts.paperlessStep,
      title: texts.paperlessTitle,
      content: <ConsentCards {...cards} about="letters" />,
    },
    communication_preferences: {
      name: texts.preferencesStep,
      title: texts.communicationSetting,
      note: isMedicare ? account.communicationSettingTitleM : texts.communicationSettingTitle,
      content: <ConsentCards {...cards} about="messages" />,
    },
  };
  // The news of a confirmed number takes precedence over the notice from the previous page.
  const news =
    phone === 'proven' ? (
      <MessageBanner level="success">
        {fill(account.contactConfirmed, { value: mobile.written })}
      </MessageBanner>
    ) : (
      notice
    );
  // Returns true if there is nothing to save. With changes it submits them and returns false, and
  // the step then changes through the callback given to useConsents.
  const save = () => {
    countPress('Continue');
    if (consents.isChanged) consents.submit();
    return !consents.isChanged;
  };
  const trouble = <SavingTrouble consents={consents} />;
  // If it is unknown whether the choices were saved, the trouble is passed as a replacement for
  // the page instead of a notice on it.
  const isUnknown = consents.sending.state === 'unknown';
  // The current page is never left out, even if the rules don't ask for it, because skipping can
  // lead to such a page.
  return (
    <StepFrame
      title={header}
      steps={PAGES.map(key => ({
        key,
        ...pages[key],
        content: (
          <RecordingMark as="leftOut" style={styles.content}>
            {news}
            {pages[key].content}
          </RecordingMark>
        ),
        isLeftOut: key !== step && !isAsked(key, rules),
        next: consents.isChanged ? account.saveAndContinue : undefined,
        check: save,
        skip: onlyLooks ? undefined : texts.skipPage,
        onSkip: () => onStep(stepAfterSkipping(key, rules)),
      }))}
      step={step}
      onStep={next => {
        // A press counts as 'Back' if the target comes earlier in PAGES, for example from index 2
        // to index 1.
        if (PAGES.indexOf(next) < PAGES.indexOf(step)) countPress('Back');
        onStep(next);
      }}
      onDone={() => onStep('completed')}
      onLeave={pop}
      leave=""
      hasBack
      busy={consents.isBusy}
      notice={isUnknown ? null : trouble}
      instead={isUnknown ? trouble : undefined}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { gap: 15 } });
