/*
 * Renders the step in which caregivers identify themselves, and sends what they typed to be
 * checked. The status in the answer decides what follows: the details go to the store and the next
 * step opens, a banner explains a refusal, or the status is handed back to useStep. The four
 * digits take a separate path: they are split off before anything is stored and reach the next
 * step only through onKnown.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { StepPage } from '@/components/form/StepPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import { STATUS } from '@/services/registration/statuses';
import { type Frame, useBasics } from '../member/steps';
import { ACCOUNT_AGE } from '../shared/age';
import { LastFour, useLastFourCheck } from '../shared/LastFour';
import { changeWay } from '../shared/leave';
import { useStep } from '../shared/useStep';
import { beginWith, useTypedForm } from '../shared/useTypedForm';
import { registration } from '../state';

/**
 * The digits are missing here on purpose: beginWith must not receive them, and useTypedForm is
 * told about them separately.
 */
const FIELDS = ['firstName', 'lastName', 'dateOfBirth', 'zipCode'] as const;
type Fields = Record<(typeof FIELDS)[number] | 'lastFour', string>;

/**
 * Maps each field to the kind of check it gets; the names differ for dateOfBirth and zipCode.
 */
const KINDS = {
  firstName: 'firstName',
  lastName: 'lastName',
  dateOfBirth: 'birthday',
  zipCode: 'zip',
} as const;

interface AboutCaregiverProps {
  frame: Frame;
  /** Receives the digits, which are needed for the next request and stored nowhere else. */
  onKnown: (lastFour: string) => void;
}

/** Asks for the personal details of somebody who wants to help a member. */
export function AboutCaregiver({ frame, onKnown }: AboutCaregiverProps) {
  const texts = useTexts('registration');
  const store = useStore<object>();
  const { appId, transactionId } = useBasics();
  // Undefined while nothing has been refused. The value is also the start of a text's key:
  // 'notFound' shows texts.notFoundTitle, so a new value needs a matching text.
  const [refusal, setRefusal] = useState<'notFound' | 'hasAccount'>();
  const checks = [
    ...usePersonChecks<Fields>(KINDS, { fromAge: ACCOUNT_AGE }),
    useLastFourCheck<'lastFour'>('lastFour'),
  ];
  // Although lastFour is passed apart from FIELDS, its value is found in form.values with the
  // others.
  const form = useTypedForm(FIELDS, checks, ['lastFour']);
  const { ask, notice } = useStep(
    registration.actions.sendRegistrationIdentificationRequest,
    'identificationStatus',
    status => {
      // This handler returns false for a status it has no answer to, which leaves the message to
      // useStep's notice.
      if (status === STATUS.done) {
        const { lastFour, ...typed } = form.values;
        // The welcome ID was typed one step earlier. It is read from the store and passed on,
        // because beginWith starts the registration data afresh and would otherwise drop it. It
        // stays undefined for caregivers without an invitation.
        const { welcomeId } = registration.read(store.getState()).registrationData ?? {};
        // Must come before onKnown, since the next step reads the name and date of birth from the
        // store when it renders.
        beginWith(store, { ...typed, welcomeId });
        return onKnown(lastFour);
      }
      if (status === STATUS.hasAccount) return setRefusal('hasAccount');
      if (status !== STATUS.noMatch) return false;
      setRefusal('notFound');
    },
  );
  const identify = () => {
    // Takes away the banner of the last attempt, so that it doesn't stand beside the result of
    // this one.
    setRefusal(undefined);
    if (!form.check(checks, { every: true })) return;
    // The request has its own names for three of the fields, so they are renamed here and not in
    // the form.
    const { firstName, lastName, dateOfBirth: dob, zipCode: zip, lastFour: lastFourSSN } = form.values;
    const person = { firstName, lastName, dob, zip, lastFourSSN };
    return ask({ role: 'delegate', context: 'register', appId, transactionId, ...person });
  };
  const { pressOnce, isBusy } = usePress(identify);
  const findUserId = () => {
    // The date of birth goes along under the name delegateDob, so it isn't lost on the way to the
    // other screen.
    const typed = { delegateDob: form.values.dateOfBirth };
    changeWay('forgotUserID', { screen: 'delegateForgotUserId', typed });
  };
  return (
    <StepPage
      {...frame}
      title={texts.whoAreYou}
      note={texts.caregiverNote}
      bottom={
        <>
          {notice}
          {refusal ? (
            <MessageBanner
              level="error"
              title={texts[`${refusal}Title`]}
              link={refusal === 'hasAccount' ? { title: texts.findUserId, onPress: findUserId } : undefined}
            >
              <PhoneText variant="small">
                {refusal === 'notFound' ? texts.caregiverNotFound : texts.hasAccount}
              </PhoneText>
            </MessageBanner>
          ) : null}
          <AppButton title={texts.next} busy={isBusy} onPress={pressOnce} />
        </>
      }
    >
      <PersonField kind="firstName" {...form.field('firstName')} />
      <PersonField kind="lastName" {...form.field('lastName')} />
      <PersonField kind="birthday" {...form.field('dateOfBirth')} />
      <PersonField kind="zip" {...form.field('zipCode')} />
      <LastFour {...form.field('lastFour')} onSubmitEditing={pressOnce} />
    </StepPage>
  );
}
