/*
 * Turns the raw service records of a claim into titles and facts ready to show. Missing names fall
 * through to the next best one, and repeated days or names are merged by putting them in a set
 * before they are joined.
 */
import { formatDate } from '@/format/formatDate';
import { formatMoney, parseMoney } from '@/format/money';
import type { Amount, ClaimServiceRecord } from '@/services/member/claims';
import type { Language } from '@/services/member/session';
import type { ClaimsTexts } from '@/texts/claims';
import type { ServiceLine } from './ServiceLines';

/** Null for zero, which needs no line. */
export const share = (amount?: Amount) => (parseMoney(amount) ? formatMoney(amount) : null);

/** One date, or the first and last of several days. */
export const daysOf = (language: Language, from?: string, to?: string) =>
  [...new Set([from, to].map(day => formatDate(day, 'long', { language })))].filter(Boolean).join(' – ');

/**
 * Empty strings are passed over like missing values. The last resort is an empty string, which the
 * callers replace with a name of their own or leave out.
 */
export const careOf = (line: Pick<ClaimServiceRecord, 'procedureCdDesc' | 'serviceType' | 'procedureCd'>) =>
  line.procedureCdDesc || line.serviceType || line.procedureCd || '';

/** The care of several lines, which is what members know a claim or an authorization by. */
export const careIn = (lines: readonly Parameters<typeof careOf>[0][]) =>
  [...new Set(lines.map(careOf))].filter(Boolean).join(', ');

/**
 * Takes the texts and language first, so that the result can be mapped over the records. Amounts
 * that pass through share disappear when zero, while the price, the plan's part and the member's
 * part are formatted even then.
 */
export const claimLine =
  (texts: ClaimsTexts, language: Language) =>
  (line: ClaimServiceRecord): ServiceLine => ({
    title: careOf(line),
    facts: [
      [texts.date, daysOf(language, line.claimServiceDateStart, line.claimServiceDateEnd)],
      [texts.procedure, line.procedureCd],
      [texts.billed, formatMoney(line.providerBilled)],
      [texts.discount, share(line.serviceMemberDiscount)],
      [texts.planPaid, formatMoney(line.serviceCalveraVaskaPaid)],
      [texts.deductible, share(line.totalDeductAmt)],
      [texts.copay, share(line.totalCopayAmt)],
      [texts.coinsurance, share(line.totalCoinsAmt)],
      [texts.brandDifference, share(line.brandDrugDiffAmt)],
      [texts.notCovered, share(line.totalNotCoveredAmt ?? line.totalNonCoveredAmt)],
      [texts.youMayOwe, formatMoney(line.totalMemberResponsibility)],
      [texts.remarks, line.remarks],
    ],
  });
