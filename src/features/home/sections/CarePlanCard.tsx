import Gift from 'lucide-react-native/icons/gift';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Phone from 'lucide-react-native/icons/phone';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Wallet from 'lucide-react-native/icons/wallet';
import { lazy, Suspense } from 'react';
import { ActionCard } from '@/components/ActionCard';
import { AppText } from '@/components/AppText';
import type { CarePlanTask } from '@/services/member/carePlan';
import { useTexts } from '@/session/texts';
import { textByKey } from '@/texts/textByKey';
import type { Drawing } from '@/themes/drawings';
import { useFollowLink } from '../useFollowLink';

const LINK_ICONS: Readonly<Record<string, Drawing | undefined>> = {
  findCare: Stethoscope,
  Payments: Wallet,
  RenewMyPlan: Wallet,
  rewardsCenter: Gift,
};

/** Few cards hold more markup than bold words. */
const MARKUP = /<(?!\/?b>)\/?\w/i;
const MarkedUpText = lazy(() => import('./MarkedUpText'));

/** A task that is done without a press. */
const WITHOUT_BUTTON = '00214';

/** Every point of a list starts a line. */
const inLines = (text: string) => text.replaceAll('• ', '\n• ').trim();

interface CarePlanCardProps {
  task: CarePlanTask;
  /** The older home's cards have only keys of texts; newer ones may bring the words themselves. */
  home: 'current' | 'older';
  onPress: () => void;
}

/** Something that the member can do for their health or plan. */
export function CarePlanCard({ task, home, onPress }: CarePlanCardProps) {
  const texts = useTexts('dashboard');
  const followLink = useFollowLink();
  const { titleKey, descriptionKey, subDescriptionKey, videoWatched, taskId, subCategory, data = {} } = task;
  const isCurrent = home === 'current';
  const wordsOf = (key = '') => textByKey(texts, key) || (isCurrent ? key : '');

  const button = isCurrent && taskId === WITHOUT_BUTTON ? '' : wordsOf(data.buttonLabel);
  const [description = '', smallPrint] = isCurrent
    ? splitAt(wordsOf(descriptionKey), texts.disclaimerKey)
    : [wordsOf(descriptionKey)];
  const hasMarkup = MARKUP.test(description);
  const icon = subCategory?.toLowerCase() === 'call' ? Phone : LINK_ICONS[data.link ?? ''];
  return (
    <ActionCard
      fillsRow
      icon={icon ?? HeartPulse}
      title={[wordsOf(titleKey), videoWatched].filter(Boolean).join(' ')}
      text={hasMarkup ? '' : inLines(description)}
      links={button ? [{ title: button, onPress }] : []}
    >
      {hasMarkup ? (
        <Suspense>
          <MarkedUpText value={description} onLink={followLink} />
        </Suspense>
      ) : null}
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
