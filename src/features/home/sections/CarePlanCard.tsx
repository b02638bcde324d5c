import Gift from 'lucide-react-native/icons/gift';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Phone from 'lucide-react-native/icons/phone';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Wallet from 'lucide-react-native/icons/wallet';
import { ActionCard } from '@/components/cards/ActionCard';
import { AppText } from '@/components/text/AppText';
import type { CardHome } from '@/links/cardRules';
import type { TaskAnswer } from '@/links/taskAction';
import { useTexts } from '@/member/texts';
import type { CarePlanTask } from '@/services/member/carePlan';
import { textByKey } from '@/texts/textByKey';
import type { Drawing } from '@/themes/drawings';
import { MarkedUpText } from './MarkedUpText';

const LINK_ICONS: Readonly<Record<string, Drawing | undefined>> = {
  findCare: Stethoscope,
  Payments: Wallet,
  RenewMyPlan: Wallet,
  rewardsCenter: Gift,
};

/** Few cards hold more markup than bold words. */
const MARKUP = /<(?!\/?b>)\/?\w/i;

/** A task that is done without a press. */
const WITHOUT_BUTTON = '00214';

/** Every point of a list starts a line. */
const inLines = (text: string) => text.replaceAll('• ', '\n• ').trim();

interface CarePlanCardProps {
  task: CarePlanTask;
  /** The older home's cards have only keys of texts; others may bring the words themselves. */
  home: CardHome;
  /** Left out for who may only look. */
  onPress?: () => void;
  /** The member is done with the card, or doesn't want it. */
  onAnswer?: (answer: TaskAnswer) => void;
  onLink: (address: string) => void;
}

/** Something that the member can do for their health or plan. */
export function CarePlanCard({ task, home, onPress, onAnswer, onLink }: CarePlanCardProps) {
  const texts = useTexts('dashboard');
  const { titleKey, descriptionKey, subDescriptionKey, videoWatched, taskId, subCategory, data = {} } = task;
  const isOlder = home === 'older';
  const wordsOf = (key = '') => textByKey(texts, key) || (isOlder ? '' : key);

  const button = taskId === WITHOUT_BUTTON && !isOlder ? '' : wordsOf(data.buttonLabel);
  const [description = '', smallPrint] = isOlder
    ? [wordsOf(descriptionKey)]
    : splitAt(wordsOf(descriptionKey), texts.disclaimerKey);
  const hasMarkup = MARKUP.test(description);
  const icon = subCategory?.toLowerCase() === 'call' ? Phone : LINK_ICONS[data.link ?? ''];
  return (
    <ActionCard
      fillsRow
      icon={icon ?? HeartPulse}
      title={[wordsOf(titleKey), videoWatched].filter(Boolean).join(' ')}
      text={hasMarkup ? '' : inLines(description)}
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
      {subDescriptionKey ? <AppText variant="note">{inLines(wordsOf(subDescriptionKey))}</AppText> : null}
    </ActionCard>
  );
}

/** The small print ends with a sign that is not part of it. */
function splitAt(text: string, start: string) {
  const place = start ? text.indexOf(start) : -1;
  return place < 0 ? [text] : [text.slice(0, place), text.slice(place, -1)];
}
