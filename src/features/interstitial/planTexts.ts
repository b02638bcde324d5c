import { parseISO } from 'date-fns/parseISO';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Pill from 'lucide-react-native/icons/pill';
import Smile from 'lucide-react-native/icons/smile';
import type { Contract, Language } from '@/services/member/session';
import { phaseOf } from '@/session/planRules';
import type { InterstitialTexts } from '@/texts/interstitial';

type Plan = Partial<Contract>;

/** What kind of plan it is, in a picture and in words. */
export function kindOf({ planInclude = '' }: Plan, texts: InterstitialTexts) {
  const has = (kind: string) => planInclude.toLowerCase().includes(kind);
  if (has('health'))
    return { picture: HeartPulse, name: has('dental') ? texts.healthAndDentalPlan : texts.healthPlan };
  if (has('pharmacy')) return { picture: Pill, name: texts.pharmacyPlan };
  return { picture: Smile, name: has('dental') ? texts.dentalPlan : texts.otherPlan };
}

/** Since when the plan runs, when it will, or when it ended. */
export function periodOf(plan: Plan, texts: InterstitialTexts, language: Language): string {
  const { text, day } = {
    running: { text: texts.since, day: plan.effectiveDate },
    coming: { text: texts.starts, day: plan.effectiveDate },
    ended: { text: texts.ended, day: plan.expirationDate },
  }[phaseOf(plan)];
  return day ? text.replace('[date]', parseISO(day).toLocaleDateString(language, { dateStyle: 'long' })) : '';
}
