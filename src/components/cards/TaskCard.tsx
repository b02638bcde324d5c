import Gift from 'lucide-react-native/icons/gift';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Phone from 'lucide-react-native/icons/phone';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Wallet from 'lucide-react-native/icons/wallet';
import { useTexts } from '@/member/texts';
import type { CarePlanTask } from '@/services/member/carePlan';
import type { Drawing } from '@/themes/drawings';
import { AppText } from '../text/AppText';
import { MarkedUpText } from '../text/MarkedUpText';
import { ActionCard } from './ActionCard';
import { useTaskWords } from './taskWords';

const LINK_ICONS: Readonly<Record<string, Drawing | undefined>> = {
  findCare: Stethoscope,
  Payments: Wallet,
  RenewMyPlan: Wallet,
  rewardsCenter: Gift,
};

interface TaskCardProps {
  task: CarePlanTask;
  /** The older home's cards only have keys of texts; other cards may contain the text itself. */
  hasOnlyKeys?: boolean;
  /** Omitted for people who may not change anything. */
  onPress?: () => void;
  /** The member has finished with the card, or doesn't want it. */
  onAnswer?: (answer: 'I did this' | 'Dismiss') => void;
  /** A link in the text was pressed. */
  onLink: (address: string) => void;
}

/** A suggestion for the member's health or plan, on the home. */
export function TaskCard({ task, hasOnlyKeys, onPress, onAnswer, onLink }: TaskCardProps) {
  const texts = useTexts('dashboard');
  const { title, description, hasMarkup, smallPrint, more, button } = useTaskWords(task, hasOnlyKeys);
  const icon = task.subCategory?.toLowerCase() === 'call' ? Phone : LINK_ICONS[task.data?.link ?? ''];
  return (
    <ActionCard
      fillsRow
      icon={icon ?? HeartPulse}
      title={title}
      text={hasMarkup ? '' : description}
      links={[
        ...(button && onPress ? [{ title: button, onPress }] : []),
        ...(onAnswer
          ? [
              { title: texts.taskDone, onPress: () => onAnswer('I did this') },
              { title: texts.taskDismiss, onPress: () => onAnswer('Dismiss') },
            ]
          : []),
      ]}
    >
      {hasMarkup ? <MarkedUpText value={description} onLink={onLink} /> : null}
      {smallPrint ? <AppText variant="tab">{smallPrint}</AppText> : null}
      {more ? <AppText variant="note">{more}</AppText> : null}
    </ActionCard>
  );
}
