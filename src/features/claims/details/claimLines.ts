import { formatDate } from '@/format/formatDate';
import { formatMoney, parseMoney } from '@/format/money';
import type { Amount, ClaimServiceRecord } from '@/services/member/claims';
import type { ClaimsTexts } from '@/texts/claims';
import type { ServiceLine } from './ServiceLines';

const written = (day?: string) => formatDate(day, 'MM-dd-yyyy');

/** A share of nothing needs no line. */
export const share = (amount?: Amount) => (parseMoney(amount) ? formatMoney(amount) : null);

/** One day, or the first and the last of several. */
export const daysOf = (from?: string, to?: string) =>
  [...new Set([written(from), written(to)])].filter(Boolean).join(' – ');

export const claimLine =
  (texts: ClaimsTexts) =>
  (line: ClaimServiceRecord): ServiceLine => ({
    title: line.procedureCdDesc || line.serviceType || line.procedureCd || '',
    facts: [
      [texts.date, daysOf(line.claimServiceDateStart, line.claimServiceDateEnd)],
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
