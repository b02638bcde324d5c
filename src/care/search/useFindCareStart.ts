import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { networks } from '@/member/plan/networks';
import { useAnswer } from '@/module/useAnswer';
import { careTeamCalls } from '../calls/careTeamCalls';
import { searchCalls } from '../calls/searchCalls';
import { getNetworkCodes } from '../selectors';
import { myCareTeam } from '../state';

/** The plan's rules depend on the kind of its group. */
export function startQuestion(root: object) {
  const { isASOGroup, isMPP } = getMemberContractPlanName(root);
  return { isASOMPPGroupFlag: Boolean(isASOGroup || isMPP) };
}

/** What every search needs to know first: the member's networks, and the rules of their plan. */
export function useFindCareStart() {
  const dispatch = useDispatch();
  const isMedicare = useSelector(getOrvStatus);
  const networkList = useSelector(getNetworkCodes);
  const hasFailed = useSelector((root: object) => networks.read(root).networkCodesError !== null);
  // What was found without them stays while they are asked for again.
  const [goesWithout, setGoesWithout] = useState(hasFailed);
  if (hasFailed && !goesWithout) setGoesWithout(true);
  const question = useSelector(startQuestion, shallowEqual);
  const init = useAnswer(myCareTeam, searchCalls.getFindCareInit, question, { takesHeld: true });
  // Who may change the care team can save a doctor.
  useAnswer(myCareTeam, careTeamCalls.getCareTeamInit, {}, { takesHeld: true });
  const askNetworks = () => {
    if (networkList === undefined) dispatch(networks.actions.networkCodesRequest({ orvStatus: isMedicare }));
  };
  const askFirst = useEffectEvent(askNetworks);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for another plan
  useEffect(() => askFirst(), [networkList, isMedicare]);
  // Without the networks a search still finds who is near.
  return {
    isReady: init.state !== 'loading' && (networkList !== undefined || goesWithout),
    networkList,
    askNetworks,
  };
}
