import type { ListedDecision } from '@/services/member/appeals';
import { outcomeOf } from '../details/rules';
import type { RecordSummary } from './RecordCard';

/** What a list shows of an appeal or an authorization: also how it ended and, after a refusal, why. */
export function decidedSummary(
  { serviceDecision, statusReason = '', ...record }: RecordSummary & ListedDecision,
  date?: string,
): RecordSummary {
  const status = outcomeOf(record.status, [serviceDecision]);
  return { ...record, date, status, refusal: /^denied$/i.test(status) ? statusReason : undefined };
}
