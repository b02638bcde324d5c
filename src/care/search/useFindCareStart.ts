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

/** The plan's rules depend on the type of its group. */
export function startQuestion(root: object) {
  const { isASOGroup, isMPP } = getMemberContractPlanName(root);
  return { isASOMPPGroupFlag: Boolean(isASOGroup || isMPP) };
}

/** Loads what every search needs first: the member's networks, and the plan's rules. */
export function useFindCareStart() {
  const dispatch = useDispatch();
  const isMedicare = useSelector(getOrvStatus);
  const networkList = useSelector(getNetworkCodes);
  const hasFailed = useSelector((root: object) => networks.read(root).networkCodesError !== null);
  // Results that were found without the networks stay visible while these are requested again.
  const [goesWithout, setGoesWithout] = useState(hasFailed);
  if (hasFailed && !goesWithout) setGoesWithout(true);
  const question = useSelector(startQuestion, shallowEqual);
  const init = useAnswer(myCareTeam, searchCalls.getFindCareInit, question, { takesHeld: true });
  // Loads the member's rights to change the care team, which saving a doctor requires.
  useAnswer(myCareTeam, careTeamCalls.getCareTeamInit, {}, { takesHeld: true });
  const askNetworks = () => {
    if (networkList === undefined) dispatch(networks.actions.networkCodesRequest({ orvStatus: isMedicare }));
  };
  const askFirst = useEffectEvent(askNetworks);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks again when the plan changes
  useEffect(() => askFirst(), [networkList, isMedicare]);
  // Searches also work without the networks, but then include providers whom the plan doesn't pay.
  return {
    isReady: init.state !== 'loading' && (networkList !== undefined || goesWithout),
    networkList,
    askNetworks,
  };
}
