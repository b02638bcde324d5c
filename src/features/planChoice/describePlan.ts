import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import History from 'lucide-react-native/icons/history';
import IdCard from 'lucide-react-native/icons/id-card';
import MailOpen from 'lucide-react-native/icons/mail-open';
import Pill from 'lucide-react-native/icons/pill';
import Smile from 'lucide-react-native/icons/smile';
import { formatDate } from '@/format/formatDate';
import { covers, phaseOf } from '@/member/plan/planRules';
import type { Contract, Language } from '@/services/member/session';
import { fill, type With } from '@/texts/fill';
import type { InterstitialTexts } from '@/texts/interstitial';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

type Plan = Partial<Contract>;

/** The date from which the plan can be used, or the reason why it can't be. */
interface PlanStatus {
  text: string;
  mark?: { icon: Drawing; color: string };
}

export interface PlanDescription {
  picture: Drawing;
  kind: string;
  title?: string;
  lines: string[];
  status: PlanStatus;
}

const soon = { icon: CalendarClock, color: colors.cautionText };
const over = { icon: History, color: colors.labelSecondary };

function statusOf(plan: Plan, texts: InterstitialTexts, language: Language): PlanStatus {
  if (plan.relationshipSyncFlag === '0') return { text: texts.relationshipSyncing, mark: soon };
  const on = (text: With<'date'>, day = '') =>
    day && fill(text, { date: formatDate(day, 'long', { language }) ?? '' });
  return {
    running: { text: on(texts.since, plan.effectiveDate) },
    coming: { text: on(texts.starts, plan.effectiveDate), mark: soon },
    ended: { text: on(texts.ended, plan.expirationDate), mark: over },
  }[phaseOf(plan)];
}

function kindOf(plan: Plan, texts: InterstitialTexts) {
  const isDental = covers(plan, 'Dental');
  if (covers(plan, 'Health'))
    return { picture: HeartPulse, kind: isDental ? texts.healthAndDentalPlan : texts.healthPlan };
  if (covers(plan, 'Pharmacy')) return { picture: Pill, kind: texts.pharmacyPlan };
  if (isDental) return { picture: Smile, kind: texts.dentalPlan };
  return { picture: IdCard, kind: texts.otherPlan };
}

/**
 * The texts for a plan's card. If the plan belongs to a person whom the member helps, the title is that person's name.
 */
export function describePlan(
  plan: Plan,
  texts: InterstitialTexts,
  language: Language,
  person?: string,
): PlanDescription {
  const { planName = '', hccId } = plan;
  return {
    ...kindOf(plan, texts),
    title: person ?? planName,
    lines: [person ? planName : '', hccId ? fill(texts.memberId, { id: hccId }) : ''].filter(Boolean),
    status: statusOf(plan, texts, language),
  };
}

export const describeInvitation = (person: string, texts: InterstitialTexts): PlanDescription => ({
  picture: MailOpen,
  kind: texts.invitation,
  title: person,
  lines: [texts.invitationMessage],
  status: { text: texts.acceptInvitation },
});
