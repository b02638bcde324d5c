import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getFindCareInit } from '@/care/selectors';
import { activeDoctorOf } from '@/care/slice/activeDoctor';
import { myCareTeam } from '@/care/state';

const { actions } = myCareTeam;

import { useKeptState } from '@/navigation/useModule';

/** Once the member is known: whom searches are for, what has a price, and whether the partner for virtual care has them. */
export function useMemberKnown() {
  const dispatch = useDispatch();
  const init = useSelector(getFindCareInit);
  const [told, setTold] = useKeptState<typeof init>('told', undefined);
  const tell = useEffectEvent(() => {
    if (!init || told === init) return;
    setTold(init);
    dispatch(actions.actionUpdateVirtualHealthRequest(activeDoctorOf({ data: init })));
    dispatch(actions.costCodesRequest({ eps: Boolean(init.useEps) }));
    dispatch(actions.actionChangeMemberNameValue(init.demographicInfo ?? null));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once of each answer
  useEffect(() => tell(), [init]);
}
