/*
 * Wraps the buttons for calls and directions so that a press is counted and logged before the
 * phone or the maps open. The page name picks a row of PAGES, and that row decides which log
 * entries are written and whether directions are counted too.
 */
import { officeOf } from '@/care/provider/TeamCard';
import { useReachActions } from '@/care/provider/useReachActions';
import { handleMaps, type Place } from '@/components/outside/handleMaps';
import { useCall } from '@/components/outside/useCall';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { countPress } from '../../countPress';
import { getExploreMyPlanItems, type StepOf } from '../../events';
import { useRecordStep } from '../../useRecordStep';

/**
 * Ties the names in PAGES to the steps that getExploreMyPlanItems knows, so a misspelled one
 * doesn't compile.
 */
type TourStep = StepOf<typeof getExploreMyPlanItems>;

/** The log entries for presses, and whether directions also send an event. */
const PAGES = {
  physician: { way: 'PROVIDERS_PCP_ADDRESS', call: 'PROVIDERS_PCP_PHONE', countsWay: true },
  others: {
    way: 'PROVIDERS_OTHER_DOCTORS_COVERED_ADDRESS',
    call: 'PROVIDERS_OTHER_DOCTORS_COVERED_PHONE',
    countsWay: false,
  },
  urgentCare: { way: 'PROVIDERS_URGENT_CARE_ADDRESS', call: undefined, countsWay: true },
} satisfies Record<string, { way: TourStep; call?: TourStep; countsWay: boolean }>;

/** Returns `reach(provider)`, which creates the buttons for calls and directions on a provider's card. */
export function useTourReach(page: keyof typeof PAGES) {
  const steps = PAGES[page];
  const record = useRecordStep(getExploreMyPlanItems);
  const reach = useReachActions();
  const call = useCall();
  const onCall = (telephoneNumber: string) => {
    countPress('provider phone');
    // Urgent care has no log entry for calls, so a call from there is counted and placed without
    // one.
    if (steps.call) record(steps.call);
    call(telephoneNumber);
  };
  const onWay = (place: Place) => {
    if (steps.countsWay) countPress('provider address');
    record(steps.way);
    handleMaps(place);
  };
  // One office supplies both the number and the address, so the two buttons of a card belong to
  // the same place.
  return (provider: CareTeamProvider) => {
    const place = officeOf(provider);
    return reach({ telephoneNumber: place.telephoneNumber, place, onCall, onWay });
  };
}
