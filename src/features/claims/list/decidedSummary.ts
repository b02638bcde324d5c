import type { ListedDecision } from '@/services/member/appeals';
import { outcomeOf } from '../details/rules';
import type { RecordSummary } from './RecordCard';

/** What a list shows of an appeal or an authorization: also how it ended and, after a refusal, why. */
export function decidedSummary(
  { serviceDecision, statusReason = '', ...record }: RecordSummary & ListedDecision,
  date?: string,
): RecordSummary {
  const status = outcomeOf({ status: record.status, services: [{ serviceDecision }] });
  // Lists are filtered by what the plan calls it.
  const listedAs = status === record.status ? undefined : record.status;
  return { ...record, date, status, listedAs, refusal: /^denied$/i.test(status) ? statusReason : undefined };
}
