import { shallowEqual, useSelector } from 'react-redux';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { listState } from '@/module/listState';
import { getNoticeFacts } from './noticeFacts';
import type { Results } from './useResults';

interface WhereToCallProps {
  results: Results;
  /** The search was a sentence. */
  isTold?: boolean;
}

/** Above a list where minutes may count, from the first moment on, and above one that has nobody to offer. */
export function WhereToCall({ results: { state, providers }, isTold = false }: WhereToCallProps) {
  const { isUrgent, mayBeInCrisis } = useSelector(getNoticeFacts, shallowEqual);
  const hasNobody = !['loading', 'shown'].includes(listState(state, providers));
  return isUrgent || mayBeInCrisis || hasNobody || isTold ? (
    <EmergencyCard isAlert={isUrgent} hasNurse={hasNobody || isTold} />
  ) : null;
}
