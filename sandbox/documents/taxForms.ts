import type { Asking } from '../answering';
import { planFor } from '../care/asking';
import { writtenDay } from '../members/days';
import { peopleSeen, seesEverybody } from '../members/peopleSeen';
import { kindOf, timeIn } from '../members/planYear';
import { fullName } from '../members/relationshipList';
import { makePdf } from '../pdf';
import { lastTaxYear } from './taxYear';

/**
 * The forms that the plan sends, newest last, for the years in which it covered somebody's health. Medicare,
 * marketplaces, and employers who pay for the care themselves, send their own.
 */
export function taxFormsFor(asking: Asking) {
  const { contract, flags } = planFor(asking);
  const number = contract.contractNumber ?? '';
  const isSender = ['individual', 'employer'].includes(kindOf(number)) && !flags.isASOGroup;
  const years = isSender ? [lastTaxYear() - 1, lastTaxYear()] : [];
  return years.flatMap(year => {
    const time = timeIn(number, year);
    return time ? { formId: `1095B-${year}`, taxYear: String(year), ...time } : [];
  });
}

export function taxFormPdf(asking: Asking, id: string) {
  const form = taxFormsFor(asking).find(({ formId }) => formId === id);
  if (!form) return undefined;
  const { contract } = planFor(asking);
  const covered = peopleSeen(asking).map(fullName);
  return makePdf(`Form 1095-B, ${form.taxYear}`, 'en', [
    `${contract.planName} (${contract.contractNumber})`,
    `${writtenDay(form.from)} – ${writtenDay(form.to)}`,
    `Covered: ${covered.join(', ')}`,
    ...(seesEverybody(asking)
      ? []
      : ['This copy may leave out others on the plan. Its owner has the whole form.']),
  ]);
}
