import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getFindCareInit } from '@/care/selectors';
import { activeDoctorOf } from '@/care/slice/activeDoctor';
import { myCareTeam } from '@/care/state';

const { actions } = myCareTeam;

/** Once the member is known: whom searches are for, what has a price, and whether the partner for virtual care has them. */
export function useMemberKnown() {
  const dispatch = useDispatch();
  const init = useSelector(getFindCareInit);
  useEffect(() => {
    if (!init) return;
    dispatch(actions.actionUpdateVirtualHealthRequest(activeDoctorOf({ data: init })));
    dispatch(actions.costCodesRequest({ eps: Boolean(init.useEps) }));
    dispatch(actions.actionChangeMemberNameValue(init.demographicInfo ?? null));
  }, [init, dispatch]);
}
