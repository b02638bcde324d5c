/*
 * Renders the step that asks which member the caregiver helps. It joins three sources into one
 * request: the fields on this page, the caregiver's details from the store and the digits from the
 * parent. With a welcome ID the plan's answer decides whether the step is done; without one, the
 * typed values go straight to onDone.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { CheckBox } from '@/components/form/CheckBox';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { StepPage } from '@/components/form/StepPage';
import { useFormValue } from '@/components/form/useFormValue';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { STATUS } from '@/services/registration/statuses';
import { type Frame, type Inviting, useBasics } from '../member/steps';
import { useStep } from '../shared/useStep';
import { useTypedForm } from '../shared/useTypedForm';
import { registration } from '../state';

/**
 * These names are also those of the request, into which the values are spread unchanged. Renaming
 * one here changes what is sent.
 */
const FIELDS = ['memberId', 'memberFname', 'memberLname', 'memberEmail'] as const;
type Fields = Record<(typeof FIELDS)[number], string>;

const KINDS = {
  memberId: 'memberId',
  memberFname: 'firstName',
  memberLname: 'lastName',
  memberEmail: 'email',
} as const;

interface InvitingMemberProps {
  frame: Frame;
  /**
   * Comes as a prop because the store doesn't hold it.
   */
  lastFour: string;
  onDone: (inviting: Inviting) => void;
}

/** Asks for the member whom the caregiver helps. With a welcome ID, the plan checks this against its invitations. */
export function InvitingMember({ frame, lastFour, onDone }: InvitingMemberProps) {
  const texts = useTexts('registration');
  const store = useStore<object>();
  const basics = useBasics();
  // Reads the store without subscribing to it, which is enough because the step before wrote these
  // values before opening this one.
  const { firstName: name, dateOfBirth } = registration.read(store.getState()).registrationData ?? {};
  // The tick is remembered for one caregiver. With the key 'Lea 05/05/1980' it comes back when Lea
  // returns, while 'Max 05/05/1980' starts unticked.
  const [isGuardian, setGuardian] = useFormValue('isGuardian', false, `${name} ${dateOfBirth}`);
  const [isUnknown, setUnknown] = useState(false);
  // Guardians may leave the member's email address empty. The list is made anew on each render, so
  // ticking the box takes effect at once.
  const checks = usePersonChecks<Fields>(KINDS, { optional: isGuardian ? ['memberEmail'] : [] });
  const form = useTypedForm(FIELDS, checks);
  const inviting = form.values;
  const { ask, notice } = useStep(
    registration.actions.sendPersonalInformationRequest,
    'personalInformationStatus',
    status => {
      if (status === STATUS.done) return onDone(inviting);
      // False leaves every status but these two to useStep's notice. A missing match is shown by
      // the page's own banner instead.
      if (status !== STATUS.noMatch) return false;
      setUnknown(true);
    },
  );
  const check = () => {
    sendEvent(
      'Delegate Registration scenario',
      'delegate registration',
      'user request for verification code',
    );
    // Comes before the check, so the old banner disappears even if a field turns out to be wrong.
    setUnknown(false);
    if (!form.check(checks, { every: true })) return;
    // Read when the button is pressed, so that the request gets the data as they are then.
    const {
      welcomeId,
      firstName,
      lastName,
      zipCode: zip,
    } = registration.read(store.getState()).registrationData ?? {};
    // Without a welcome ID, the plan would check nothing at this point and send a code instead.
    if (!welcomeId) return onDone(inviting);
    // Plain firstName and lastName are the caregiver's here; the member's are called memberFname
    // and memberLname. The two groups can therefore share one flat request without overwriting
    // each other.
    const caregiver = { firstName, lastName, zip, lastFourSSN: lastFour, welcomeId };
    return ask({ ...basics, ...inviting, ...caregiver, updateEmail: false, context: 'register' });
  };
  const { pressOnce, isBusy } = usePress(check);
  return (
    <StepPage
      {...frame}
      title={texts.whoInvited}
      note={texts.whoInvitedNote}
      bottom={
        <>
          {notice}
          {isUnknown ? (
            <MessageBanner level="error" title={texts.notInvitedTitle}>
              <PhoneText variant="small">{texts.notInvited}</PhoneText>
            </MessageBanner>
          ) : null}
          <AppButton title={texts.next} busy={isBusy} onPress={pressOnce} />
        </>
      }
    >
      <PersonField kind="memberId" {...form.field('memberId')} />
      <PersonField kind="firstName" autoComplete="off" {...form.field('memberFname')} />
      <PersonField kind="lastName" autoComplete="off" {...form.field('memberLname')} />
      <PersonField
        kind="email"
        autoComplete="off"
        label={texts.memberEmail}
        {...form.field('memberEmail')}
        onSubmitEditing={pressOnce}
      />
      <CheckBox isChecked={isGuardian} onChange={setGuardian}>
        {texts.isGuardian}
      </CheckBox>
    </StepPage>
  );
}
