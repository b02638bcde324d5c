/*
 * Draws a banner about the selected contract unless its plan is running. The phase and dates come
 * from the store; an ended plan gets a warning with a way on, and every other phase gets the plain
 * notice with the start date.
 */
import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract, getPlanPhase, hasPlanInstead } from '@/member/plan/contracts';
import { switchAccount } from '@/member/plan/switchAccount';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';
import { MessageBanner } from './MessageBanner';

interface PlanPhaseNoticeProps {
  /** The page itself shows how to find another plan. */
  showsPlans?: boolean;
}

/** Warns that a plan hasn't started yet, or has ended, before anybody relies on it. */
export function PlanPhaseNotice({ showsPlans = false }: PlanPhaseNoticeProps) {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const phase = useSelector(getPlanPhase);
  const isReplaced = useSelector(hasPlanInstead);
  // Without a selected contract both dates are undefined, and `day` then puts an empty text into
  // the sentence.
  const { effectiveDate, expirationDate } = useSelector(getCurrentSelectedContract) ?? {};
  // Has to stay below the hooks, which must run in the same order on each render.
  if (phase === 'running') return null;

  const day = (date?: string) => ({ date: formatDate(date, 'long', { language }) ?? '' });
  const findPlan = {
    title: texts.findPlan,
    onPress: () => NavigationService.navigate('SupportScreen'),
  };
  // A replacement plan takes precedence over searching for one. The link is left out only if the
  // page shows plans itself and there is no replacement to switch to.
  const wayOn = isReplaced ? { title: texts.openCurrentPlan, onPress: switchAccount } : findPlan;
  return phase === 'ended' ? (
    <MessageBanner
      level="warning"
      title={fill(texts.planEnded, day(expirationDate))}
      link={showsPlans && !isReplaced ? undefined : wayOn}
    >
      {texts.planEndedNote}
    </MessageBanner>
  ) : (
    <MessageBanner title={fill(texts.planStarts, day(effectiveDate))}>{texts.planStartsNote}</MessageBanner>
  );
}
