import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { activeDoctorOf } from '@/care/calls/activeDoctor';
import { careTeamCalls } from '@/care/calls/careTeamCalls';
import { costCalls } from '@/care/calls/costCalls';
import { getFindCareInit, getRelationships } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { placeAmong } from '@/format/people';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';

const ONCE = { takesHeld: true };

/**
 * After the member's data has loaded, sets the person whom searches are for, and loads which services have prices and
 * whether the partner for virtual care knows the member.
 */
export function useMemberKnown() {
  const dispatch = useDispatch();
  const init = useSelector(getFindCareInit);
  const [told, setTold] = useKeptState<typeof init>('told', undefined);
  const doctor = init && activeDoctorOf({ data: init });
  useAnswer(myCareTeam, careTeamCalls.careTeamUpdateVirtualHealthRequest, doctor, ONCE);
  useAnswer(myCareTeam, costCalls.getCostCodes, init && { eps: Boolean(init.useEps) }, ONCE);
  const people = useSelector(getRelationships);
  const careFor = useSelector((root: object) => myCareTeam.read(root).careFor);
  const tell = useEffectEvent(() => {
    if (!init || (told === init && !careFor)) return;
    setTold(init);
    const wanted = careFor && people[placeAmong(people, careFor)];
    dispatch(myCareTeam.actions.actionChangeMemberNameValue(wanted ?? init.demographicInfo ?? null));
    if (careFor) dispatch(myCareTeam.actions.changeCareFor(null));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each answer
  useEffect(() => tell(), [init, careFor]);
}
