import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract, getPlanPhase } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';
import { MessageBanner } from './MessageBanner';

interface PlanPhaseNoticeProps {
  /** The page shows by itself how to find another plan. */
  showsPlans?: boolean;
}

/** Says of a plan that it hasn't begun, or has ended, before anybody relies on it. */
export function PlanPhaseNotice({ showsPlans = false }: PlanPhaseNoticeProps) {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const phase = useSelector(getPlanPhase);
  const { effectiveDate, expirationDate } = useSelector(getCurrentSelectedContract) ?? {};
  if (phase === 'running') return null;

  const day = (date?: string) => ({ date: formatDate(date, 'long', { language }) ?? '' });
  const findPlan = {
    title: texts.findPlan,
    onPress: () => NavigationService.navigate('SupportScreen'),
  };
  return phase === 'ended' ? (
    <MessageBanner
      level="warning"
      title={fill(texts.planEnded, day(expirationDate))}
      link={showsPlans ? undefined : findPlan}
    >
      {texts.planEndedNote}
    </MessageBanner>
  ) : (
    <MessageBanner title={fill(texts.planStarts, day(effectiveDate))}>{texts.planStartsNote}</MessageBanner>
  );
}
