/*
 * Draws the card of one place, with a button that saves or removes it if the member may do so,
 * followed by the buttons from the tour's reach hook. The outcome of a save comes back through
 * onEnd into local state, and SavedNotices gets it from there until it is closed or the button is
 * pressed again.
 */
import Heart from 'lucide-react-native/icons/heart';
import { useState } from 'react';
import { CareProfile } from '@/care/provider/CareProfile';
import { SavedNotices } from '@/care/provider/SavedNotices';
import { type SaveEnd, useSaveProvider } from '@/care/provider/useSaveProvider';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { ProviderEntry } from '@/services/member/providerRecords';
import { getExploreMyPlanItems } from '../../events';
import { useRecordStep } from '../../useRecordStep';
import { useTourReach } from './useTourReach';

/** An urgent care place near the member's home, which can be saved to the care team. */
export function UrgentCarePlace({ place }: { place: ProviderEntry }) {
  const texts = useTexts('providerSearch');
  const record = useRecordStep(getExploreMyPlanItems);
  const reach = useTourReach('urgentCare');
  const [end, setEnd] = useState<SaveEnd>();
  const { isSaved, maySave, toggle } = useSaveProvider(place, { onEnd: setEnd });
  const keep = {
    icon: Heart,
    title: texts.careTeamShort,
    label: isSaved ? texts.inCareTeam : texts.addToCareTeam,
    isChosen: isSaved,
    // The old notice goes first, so it can't be taken for the outcome of this press. The log entry
    // is chosen before toggle runs: it records what the member asked for, even if the save then
    // fails.
    onPress: () => {
      setEnd(undefined);
      record(
        isSaved ? 'PROVIDERS_URGENT_CARE_REMOVE_FROM_CARE_TEAM' : 'PROVIDERS_URGENT_CARE_ADD_TO_CARE_TEAM',
      );
      return toggle();
    },
  };
  return (
    <CareProfile provider={place} actions={[...(maySave ? [keep] : []), ...reach(place)]}>
      <SavedNotices
        last={end && { name: place.displayName ?? '', end }}
        close={() => setEnd(undefined)}
        onTeam={() => NavigationService.navigate('careTeam')}
      />
    </CareProfile>
  );
}
