/*
 * Turns status, deadline and plan kind into none, one or two lines of advice, ready to show in
 * order.
 */
import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { AppealDetails } from '@/services/member/appeals';
import { fill } from '@/texts/fill';
import { isOpenToAppeal, isRefused } from './rules';

/** What to do about a refused appeal or authorization, and until when. The deadline itself is in time. */
export function useWayOn(
  type: 'appeals' | 'authorizations',
  { status, appealDeadline }: Pick<AppealDetails, 'status' | 'appealDeadline'>,
): string[] {
  // The hooks run before the first return, so React meets them in the same order on each render.
  const { afterDenial, until, tooLate } = useTexts(type);
  const kind = useSelector(getPlanKind);
  const language = useLanguage();
  const date = formatDate(appealDeadline, 'long', { language });
  if (!isRefused(status ?? '')) return [];
  // Without a date to name, the advice stands alone and the deadline isn't weighed.
  if (!date) return [afterDenial[kind]];
  return isOpenToAppeal({ status, appealDeadline })
    ? [afterDenial[kind], fill(until, { date })]
    : [fill(tooLate, { date })];
}
