import { useState } from 'react';
import { useStore } from 'react-redux';
import { BY_MAIL, isByMail } from '@/care/kinds/byMail';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';

/**
 * Opens the filters over the results. If the member chooses something that has its own page, that page opens
 * afterwards.
 */
export function useFilters() {
  const store = useStore<object>();
  const { navigate } = useModule<CareScreens>();
  const tell = useFindCareEvent();
  const specialty = () => String(myCareTeam.read(store.getState()).ChangeSelectedSpecialistType?.value ?? '');
  /** The specialty that was selected before the filters were opened. */
  const [before, setBefore] = useState<string>();
  return {
    isFiltering: before !== undefined,
    open() {
      if (myCareTeam.read(store.getState()).searchedFor?.service) {
        tell('SOS_PROVIDER_SELECTION', 'FILTERS');
        tell('SOS_PROVIDER_SELECTION', 'SORT');
      }
      setBefore(specialty());
    },
    close() {
      const now = specialty();
      sendEvent('find care scenario', 'provider search', 'looking for data');
      setBefore(undefined);
      if (now !== before && isByMail(now)) navigate(BY_MAIL[now]);
    },
  };
}
