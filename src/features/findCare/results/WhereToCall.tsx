import { shallowEqual, useSelector } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { listState } from '@/module/listState';
import { getNoticeFacts } from './noticeFacts';
import type { Results } from './useResults';

interface WhereToCallProps {
  results: Results;
  /** Stays above a map, which takes the rest of the page. */
  isPinned?: boolean;
}

/** Above a list where minutes may count, from the first moment on, and above one that has nobody to offer. */
export function WhereToCall({ results: { state, providers }, isPinned }: WhereToCallProps) {
  const isTold = useSelector((root: object) => myCareTeam.read(root).searchedFor?.isTold ?? false);
  const { isUrgent, mayBeInCrisis } = useSelector(getNoticeFacts, shallowEqual);
  const hasNobody = !['loading', 'shown'].includes(listState(state, providers));
  return isUrgent || mayBeInCrisis || hasNobody || isTold ? (
    <EmergencyCard isAlert={isUrgent} hasNurse={!isPinned && (hasNobody || isTold)} />
  ) : null;
}
