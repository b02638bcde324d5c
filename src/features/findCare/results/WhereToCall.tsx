import { shallowEqual, useSelector } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { listState } from '@/module/listState';
import { getNoticeFacts } from './noticeFacts';
import type { Results } from './useResults';

interface WhereToCallProps {
  results: Results;
  /** Stays above the map, which fills the rest of the page. */
  isPinned?: boolean;
}

/**
 * Emergency numbers above lists for care that may be urgent, visible from the start, and above lists without results.
 */
export function WhereToCall({ results: { state, providers }, isPinned }: WhereToCallProps) {
  const isTold = useSelector((root: object) => myCareTeam.read(root).searchedFor?.isTold ?? false);
  const { isUrgent, mayBeInCrisis } = useSelector(getNoticeFacts, shallowEqual);
  const hasNobody = !['loading', 'shown'].includes(listState(state, providers));
  return isUrgent || mayBeInCrisis || hasNobody || isTold ? (
    <EmergencyCard isAlert={isUrgent} hasNurse={!isPinned && (hasNobody || isTold)} />
  ) : null;
}
