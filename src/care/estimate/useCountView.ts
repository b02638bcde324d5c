import { useEffect, useEffectEvent } from 'react';
import { sendScreenView } from '@/services/analytics';
import type { ServiceOfEstimate } from '../search/wanted';
import { useFindCareEvent } from '../useFindCareEvent';

/** Counts that the member views providers for one part of a treatment, as a list or on the map. */
export function useCountView(view: 'LIST_VIEW' | 'MAP_VIEW', service?: ServiceOfEstimate) {
  const tell = useFindCareEvent();
  const count = useEffectEvent(() => {
    if (!service) return;
    tell('SOS_PROVIDER_SELECTION', view);
    if (view === 'LIST_VIEW') sendScreenView('SOSStep4 | Select Provider');
  });
  useEffect(() => count(), []);
}
