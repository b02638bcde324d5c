import { formatDate } from '@/format/formatDate';
import type { Contract, Language } from '@/services/member/session';
import { fill } from '@/texts/fill';
import type { InterstitialTexts } from '@/texts/interstitial';
import { phaseOf } from './planRules';

/** Since when a plan can be used, or from when, or until when it could be; "" where nobody has said. */
export function planStatus(plan: Partial<Contract>, texts: InterstitialTexts, language: Language): string {
  const { text, day } = {
    running: { text: texts.since, day: plan.effectiveDate },
    coming: { text: texts.starts, day: plan.effectiveDate },
    ended: { text: texts.ended, day: plan.expirationDate },
  }[phaseOf(plan)];
  return day ? fill(text, { date: formatDate(day, 'long', { language }) ?? '' }) : '';
}
