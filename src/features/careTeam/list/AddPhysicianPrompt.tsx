import UserRound from 'lucide-react-native/icons/user-round';
import { useEffect, useEffectEvent, useState } from 'react';
import { Dialog } from '@/components/feedback/Dialog';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';

interface AddPhysicianPromptProps {
  /** The care team that lacks a physician. */
  team: object | null;
  onFind: () => void;
}

/**
 * Suggests that members without a primary care physician look for one. Asks only once, even if the care team changes.
 */
export function AddPhysicianPrompt({ team, onFind }: AddPhysicianPromptProps) {
  const texts = useTexts('careTeam');
  const [answered, setAnswered] = useKeptState<object | null | undefined>('physicianPrompt', undefined);
  const [isOver, setOver] = useState(answered === team);
  const follow = useEffectEvent(setAnswered);
  useEffect(() => {
    if (isOver) follow(team);
  }, [isOver, team]);
  if (isOver) return null;
  const close = () => setOver(true);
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
