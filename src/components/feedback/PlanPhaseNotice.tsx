import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract, getPlanPhase } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { MessageBanner } from './MessageBanner';

/** Says of a plan that it hasn't begun, or has ended, before anybody relies on it. */
export function PlanPhaseNotice() {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const phase = useSelector(getPlanPhase);
  const { effectiveDate, expirationDate } = useSelector(getCurrentSelectedContract) ?? {};
  if (phase === 'running') return null;

  const day = (date?: string) => ({ date: formatDate(date, 'long', { language }) ?? '' });
  return phase === 'ended' ? (
    <MessageBanner level="warning" title={fill(texts.planEnded, day(expirationDate))}>
      {texts.planEndedNote}
    </MessageBanner>
  ) : (
    <MessageBanner title={fill(texts.planStarts, day(effectiveDate))}>{texts.planStartsNote}</MessageBanner>
  );
}
