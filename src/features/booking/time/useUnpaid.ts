/*
 * Decides whether the plan pays on given days, and puts the reason into words if it doesn't. The
 * decision is a plain function of days, provider and plan, which useTimes also uses to choose a
 * first day. The hook feeds it from the store and fills the matching text.
 */
import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { readDate } from '@/format/readDate';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { phaseOf } from '@/member/plan/planRules';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { TimeSlot } from '@/services/member/appointments';
import type { Contract } from '@/services/member/session';
import { fill } from '@/texts/fill';
import { type BookedProvider, isInNetworkOn } from '../provider';
import { dayOfSlot } from './words';

/** The first of these days on which the plan doesn't pay, with the reason. */
export function unpaidOn(days: readonly string[], provider: BookedProvider, plan: Partial<Contract>) {
  // All days are checked against the plan's start before any is checked against the network. With
  // a plan from 2026-03-01 and a doctor who leaves after 2026-04-30, the days 2026-05-01 and
  // 2026-02-28 give "planNotBegun" for the second one.
  const early = days.find(day => phaseOf(plan, readDate(day)) === 'coming');
  if (early) return { why: 'planNotBegun' as const, day: early };
  const outside = days.find(day => !isInNetworkOn(provider, day));
  return outside ? { why: 'notInNetwork' as const, day: outside } : undefined;
}

/** Explains why the plan doesn't pay for a visit at one of these times. Undefined if it does. */
export function useUnpaid(provider: BookedProvider, times: readonly TimeSlot[]): string | undefined {
  const language = useLanguage();
  const texts = useTexts('appointmentScheduling');
  const plan: Partial<Contract> = useSelector(getCurrentSelectedContract) ?? {};
  const unpaid = unpaidOn(times.map(dayOfSlot), provider, plan);
  if (!unpaid) return undefined;
  const written = (day?: string) => formatDate(day, 'dayOfYear', { language }) ?? '';
  // The reason is also the key of the text, so a new reason needs a text of the same name.
  return fill(texts[unpaid.why], {
    name: provider.providerDisplayName ?? '',
    start: written(plan.effectiveDate),
    day: written(unpaid.day),
  });
}
