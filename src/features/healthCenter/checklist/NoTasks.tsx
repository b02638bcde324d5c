import Clock from 'lucide-react-native/icons/clock-3';
import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { getNavigationData, getNavigationKey } from '@/member/navigationKeys';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';
import { isPellar } from '@/themes/brand';
import { useCareTexts } from '../useCareTexts';

interface NoTasksProps {
  /** Others on the plan have something to do. */
  name?: string;
  /** Filters hide what there is. */
  onShowAll?: () => void;
  tell: (event: string) => void;
}

/** A list without tasks, and why. */
export function NoTasks({ name, onShowAll, tell }: NoTasksProps) {
  const texts = useCareTexts();
  const hasRewards = useSelector((root: object) =>
    Boolean(getNavigationKey(getNavigationData(root), 'rewardsCenter')),
  );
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
    NavigationService.navigate('rewardsCenter');
  };
  return (
    <PageState
      state="empty"
      picture={Clock}
      title={name ? fill(texts.nothingForPerson, { name }) : texts.noTasksChecklistTitle}
      message={texts.noTasksChecklistSubTitle}
      action={hasRewards ? { title: texts.takeToWalletChecklist, onPress: goToWallet } : undefined}
    />
  );
}
