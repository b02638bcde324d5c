import { useSelector } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { useAnswer } from '@/module/useAnswer';
import { matchCalls, pdm } from './state';

/** The plan's networks. The first question asks for them already, so that nobody waits for them after the last. */
export function useNetworks() {
  const orvStatus = useSelector(getOrvStatus);
  return useAnswer(pdm, matchCalls.getNetworkCodes, { orvStatus }, { takesHeld: true });
}
