import UserRound from 'lucide-react-native/icons/user-round';
import { useEffect, useEffectEvent } from 'react';
import { Dialog } from '@/components/feedback/Dialog';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';

interface AddPhysicianPromptProps {
  /** The number on the contract of the person whose care team this is. */
  personNum?: string;
  lacksPhysician: boolean;
  /** A message about the latest change comes first. */
  isWaiting: boolean;
  onFind: () => void;
}

/**
 * Suggests that members without a primary care physician look for one. Asks only once, whatever else they change in
 * their care team, and again only if they have had a physician since.
 */
export function AddPhysicianPrompt({
  personNum,
  lacksPhysician,
  isWaiting,
  onFind,
}: AddPhysicianPromptProps) {
  const texts = useTexts('careTeam');
  const [isAnswered, setAnswered] = useKeptState(`physicianPrompt ${personNum}`, false);
  const forget = useEffectEvent(() => setAnswered(false));
  useEffect(() => {
    if (!lacksPhysician) forget();
  }, [lacksPhysician]);
  if (!lacksPhysician || isAnswered || isWaiting) return null;
  const close = () => setAnswered(true);
  return (
    <Dialog
      picture={UserRound}
      title={texts.addPcpLabel}
      message={texts.addPcpText}
      onDismiss={close}
      buttons={[
        { title: texts.notNow, kind: 'outlined', onPress: close },
        {
          title: texts.addPcpButton,
          onPress: () => {
            close();
            onFind();
          },
        },
      ]}
    />
  );
}
