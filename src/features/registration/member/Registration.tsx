import { useState } from 'react';
import { useTexts } from '@/member/texts';
import { AboutYou } from './AboutYou';
import { NewAccount, type Person } from './NewAccount';

/** Creates a member's account. */
export default function Registration() {
  const { aboutYou } = useTexts('registration');
  const [person, setPerson] = useState<Person>({});
  return (
    <NewAccount
      person={person}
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
