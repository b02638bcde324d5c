/*
 * Puts three steps in front of the shared NewAccount: the invitation, the caregiver's own details
 * and the member whom they help. What the steps find out is held in the state of CaregiverSteps
 * and handed to NewAccount as person and inviting. UntilCreated wraps all of it and supplies
 * onCreated.
 */
import { useState } from 'react';
import { useForgetPage } from '@/components/form/formMemory';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { NewAccount, type Person } from '../member/NewAccount';
import type { Created, Inviting } from '../member/steps';
import { UntilCreated } from '../member/UntilCreated';
import { AboutCaregiver } from './AboutCaregiver';
import { Invitation } from './Invitation';
import { InvitingMember } from './InvitingMember';

/**
 * Reports leaving as two events, one for the exit and one for clearing the data. It only counts;
 * the page is forgotten by the caller.
 */
const countLeaving = () => {
  sendEvent(
    'Delegate Registration scenario',
    'Delegate Registration flow',
    'Exit Delegate Registration and going back to Login Screen',
  );
  sendEvent('Delegate Registration scenario', 'Delegate registration', 'Clearing the data');
};

/** The digits are only kept here until they are sent. */
type Caregiver = Person & { lastFour: string };

/** Creates a caregiver's account, starting with the invitation and the member whom they help. */
export default function DelegateRegistration() {
  return <UntilCreated registrationType="delegate" steps={CaregiverSteps} />;
}

/**
 * Owns the data that must outlive a single step. As the digits are in component state and not in
 * the store, they are gone once this component unmounts.
 */
function CaregiverSteps({ onCreated }: { onCreated: (account: Created) => void }) {
  const { invitation, aboutYou, whomYouHelp } = useTexts('registration');
  const { pop } = useModule();
  const forgetPage = useForgetPage();
  // The digits stay empty until the second step has been confirmed, and the third step comes after
  // that.
  const [caregiver, setCaregiver] = useState<Caregiver>({ lastFour: '' });
  const [inviting, setInviting] = useState<Inviting>();
  return (
    <NewAccount
      registrationType="delegate"
      person={caregiver}
      inviting={inviting}
      onStop={() => {
        // The event goes out first, then the page's memory is emptied, and only then does the
        // screen close.
        countLeaving();
        forgetPage();
        pop();
      }}
      onCreated={onCreated}
      firstSteps={[
        { name: invitation, page: (frame, goOn) => <Invitation frame={frame} onDone={goOn} /> },
        {
          name: aboutYou,
          page: (frame, goOn) => (
            <AboutCaregiver
              frame={frame}
              onKnown={lastFour => {
                // Set together with the move to the next step, so that InvitingMember gets the
                // digits as a prop.
                setCaregiver({ lastFour });
                goOn();
              }}
            />
          ),
        },
        {
          name: whomYouHelp,
          page: (frame, goOn) => (
            <InvitingMember
              frame={frame}
              lastFour={caregiver.lastFour}
              onDone={member => {
                // NewAccount receives no inviting member until this step is done.
                setInviting(member);
                goOn();
              }}
            />
          ),
        },
      ]}
    />
  );
}
