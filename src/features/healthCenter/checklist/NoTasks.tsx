import Clock from 'lucide-react-native/icons/clock-3';
import { PageState } from '@/components/page/PageState';
import { fill } from '@/texts/fill';
import { isPellar } from '@/themes/brand';
import { useCareTexts } from '../useCareTexts';
import { useWallet } from '../useWallet';

interface NoTasksProps {
  /** Set if other people on the plan have tasks. */
  name?: string;
  /** Set if filters hide the tasks. */
  onShowAll?: () => void;
  tell: (event: string) => void;
}

/** Explains why a list has no tasks. */
export function NoTasks({ name, onShowAll, tell }: NoTasksProps) {
  const texts = useCareTexts();
  const wallet = useWallet();
  if (onShowAll)
    return (
      <PageState
        state="empty"
        title={texts.nothingFitsTitle}
        message={texts.nothingFitsText}
        action={{ title: texts.clear, onPress: onShowAll }}
      />
    );
  const goToWallet = () => {
    tell(isPellar ? 'Take_Me_to_My_Wallet' : 'Explore_My_Rewards ');
    wallet?.();
  };
  return (
    <PageState
      state="empty"
      picture={Clock}
      title={name ? fill(texts.nothingForPerson, { name }) : texts.noTasksChecklistTitle}
      message={texts.noTasksChecklistSubTitle}
      action={wallet && { title: texts.takeToWalletChecklist, onPress: goToWallet }}
    />
  );
}
