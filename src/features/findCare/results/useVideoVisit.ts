import { useStore } from 'react-redux';
import { CARE_LINK, useFindCareEvent } from '@/care/useFindCareEvent';
import { countLink } from '@/member/useTrackPress';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';

const STEP = 'FIND_VIRTUAL_CARE_CLICK_HERE_VIRTUAL_VISIT';
const PRESS = { capability: 'FIND_CARE', subCapability: 'VIRTUAL_HEALTH', subSubCapability: STEP };

/** Opens the list of doctors who are available by video today. */
export function useVideoVisit() {
  const store = useStore<object>();
  const report = useFindCareEvent();
  const { navigate } = useModule<CareScreens>();
  return () => {
    report('VIRTUAL_HEALTH', STEP);
    countLink(store.getState(), PRESS, 'virtualVisit', CARE_LINK);
    navigate('virtualVisit');
  };
}
