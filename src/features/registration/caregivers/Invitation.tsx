/*
 * Renders the first step for caregivers, which checks the welcome ID from their invitation. A
 * valid-looking ID is sent through the resetPassword slice, and the answer opens the next step,
 * marks the field, shows a notice or leads back to the sign-in. Caregivers without an invitation
 * get past this step with two presses of the same link and no request.
 */
import { useEffect, useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { AppInput } from '@/components/form/AppInput';
import { StepPage } from '@/components/form/StepPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { STATUS } from '@/services/registration/statuses';
import { useOutcome } from '@/slices/useOutcome';
import type { Frame } from '../member/steps';
import { useHurdles } from '../shared/useStep';
import { useTypedForm } from '../shared/useTypedForm';
import { resetPassword } from '../state';

/**
 * Counts characters after trimming, so ' ABC12 ' has five and is refused, while 'ABC123' is just
 * long enough.
 */
const SHORTEST = 6;
/** Invitations for both brands are checked with this id. */
const OF_INVITATIONS = 'NUV';

interface InvitationProps {
  frame: Frame;
  /** Called for caregivers who can't find their invitation and continue without it. */
  onDone: () => void;
}

/** Asks for the welcome ID in the invitation, which connects a caregiver to the member who invited them. */
export function Invitation({ frame, onDone }: InvitationProps) {
  const texts = useTexts('registration');
  // Handles the answers that aren't about the ID itself. If meets returns true it has dealt with
  // the status, and nothing more may happen here.
  const { clear, fail, meets, notice } = useHurdles({ goesOnByItself: false });
  // The empty list of dependencies counts the screen once per mount and not again with each letter
  // typed.
  useEffect(() => sendScreenView('Delegate Registration Welcome'), []);
  const checks = [
    {
      fails: ({ welcomeId }: { welcomeId: string }) => welcomeId.trim().length < SHORTEST,
      message: texts.welcomeIdShort,
      fields: ['welcomeId'] as const,
    },
  ];
  const form = useTypedForm(['welcomeId'], checks);
  // Trimmed again for the request, since the check above leaves the typed value as it is.
  const welcomeId = form.values.welcomeId.trim();
  const send = useOutcome(resetPassword.actions.sendIdentificationRequest, {
    succeeded: answer => {
      const status = answer?.identificationStatus;
      // Looked at before the other hurdles, because an expired invitation leaves this page instead
      // of showing something on it.
      if (status === STATUS.tokenExpired) {
        // Replaces the screen instead of adding one, so that going back doesn't lead to the
        // expired invitation.
        NavigationService.replace('login', { origin: 'tokenExpired' });
        showAlert({ title: texts.invitationExpiredTitle, message: texts.invitationExpired });
      } else if (!meets(status, answer)) {
        // Any status left over means that the ID wasn't accepted. A check that always fails serves
        // to put the message on the field, like the one for a short ID.
        if (status === STATUS.done) onDone();
        else form.check([{ fails: () => true, message: texts.welcomeIdUnknown, fields: ['welcomeId'] }]);
      }
    },
    failed: fail,
  });
  const check = () => {
    // Stops before the event, so only input that is really sent gets counted.
    if (!form.check(checks)) return;
    clear();
    sendEvent('Delegate Registration scenario', 'WelcomeID Verification', 'Submitting Data');
    // As welcomeId has at least six characters here, the slice picks sendVerifyWelcomeId for this
    // request.
    return send({ appId: OF_INVITATIONS, transactionId: '12345', context: 'register', welcomeId });
  };
  const { pressOnce, isBusy } = usePress(check);
  // The first press on the link sets this, which shows the advice and turns the same link into the
  // way on.
  const [isLost, setLost] = useState(false);
  const goOnWithout = () => {
    // A half-typed ID must not stay behind: the later step for the inviting member takes any
    // welcome ID it finds as a reason to ask the plan.
    form.change({ welcomeId: '' });
    onDone();
  };
  return (
    <StepPage
      {...frame}
      title={texts.welcomeTitle}
      note={texts.welcomeNote}
      bottom={
        <>
          {notice}
          {isLost ? (
            <MessageBanner title={texts.invitationLostTitle}>
              <PhoneText variant="small">{texts.invitationLost}</PhoneText>
            </MessageBanner>
          ) : null}
          <AppButton title={texts.next} busy={isBusy} onPress={pressOnce} />
          <AppButton
            kind="link"
            title={isLost ? texts.withoutInvitation : texts.noInvitation}
            onPress={isLost ? goOnWithout : () => setLost(true)}
          />
        </>
      }
    >
      <AppInput
        label={texts.welcomeId}
        autoCapitalize="characters"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        {...form.field('welcomeId')}
        onSubmitEditing={pressOnce}
      />
    </StepPage>
  );
}
