import UserRound from 'lucide-react-native/icons/user-round';
import { Dialog } from '@/components/feedback/Dialog';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';

interface AddPhysicianPromptProps {
  /** The care team without a physician: the member is asked once for each that comes. */
  team: object | null;
  onFind: () => void;
}

/** Offers to look for a primary care physician to who has none. */
export function AddPhysicianPrompt({ team, onFind }: AddPhysicianPromptProps) {
  const texts = useTexts('careTeam');
  const [answered, setAnswered] = useKeptState<object | null | undefined>('physicianPrompt', undefined);
  if (answered === team) return null;
  const close = () => setAnswered(team);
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
