import { useState } from 'react';
import { useTexts } from '@/member/texts';
import { AboutYou } from './AboutYou';
import { NewAccount, type Person } from './NewAccount';
import type { Created } from './steps';
import { UntilCreated } from './UntilCreated';

/** Creates a member's account. */
export default function Registration() {
  return <UntilCreated registrationType="member" steps={MemberSteps} />;
}

function MemberSteps({ onCreated }: { onCreated: (account: Created) => void }) {
  const { aboutYou } = useTexts('registration');
  const [person, setPerson] = useState<Person>({});
  return (
    <NewAccount
      person={person}
      onCreated={onCreated}
      firstSteps={[
        {
          name: aboutYou,
          page: (frame, goOn) => (
            <AboutYou
              frame={frame}
              onKnown={known => {
                setPerson(known);
                goOn();
              }}
            />
          ),
        },
      ]}
    />
  );
}
