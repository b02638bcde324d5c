import { useSelector } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { useAnswer } from '@/module/useAnswer';
import { matchCalls, pdm } from './state';

/**
 * The plan's networks. They are already requested with the first question, so that nobody has to wait for them after
 * the last.
 */
export function useNetworks() {
  const orvStatus = useSelector(getOrvStatus);
  return useAnswer(pdm, matchCalls.getNetworkCodes, { orvStatus }, { takesHeld: true });
}
