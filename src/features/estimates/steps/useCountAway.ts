import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { isOutOfState } from '@/care/selectors';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { sendEvent } from '@/services/analytics';

/** Counts members who want care outside the area of the plan's own network. */
export function useCountAway() {
  const isAway = useSelector(isOutOfState);
  const tell = useFindCareEvent();
  const count = useEffectEvent(() => {
    sendEvent('modal_view', { modal_name: '[out of state search]', modal_location: '[cost triage]' });
    tell('Main_Search_Landing', 'OOS_MODAL_COST');
  });
  useEffect(() => {
    if (isAway) count();
  }, [isAway]);
}
