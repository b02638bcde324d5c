import type { ListedDecision } from '@/services/member/appeals';
import { outcomeOf } from '../details/rules';
import type { RecordSummary } from './RecordCard';

/** What a list shows about an appeal or authorization, with the outcome and the reason for a refusal. */
export function decidedSummary(
  { serviceDecision, statusReason = '', ...record }: RecordSummary & ListedDecision,
  date?: string,
): RecordSummary {
  const status = outcomeOf({ status: record.status, services: [{ serviceDecision }] });
  // Filters use the plan's own name for the status.
  const listedAs = status === record.status ? undefined : record.status;
  return { ...record, date, status, listedAs, refusal: /^denied$/i.test(status) ? statusReason : undefined };
}
