/*
 * Gives a provider's page two actions, showing the way to an office and calling a number. Each
 * reports the press to analytics and to the find-care events before it hands over to the maps or
 * the phone.
 */
import { useSelector } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent, useWantedEvent } from '@/care/useFindCareEvent';
import { handleMaps } from '@/components/outside/handleMaps';
import { useCall } from '@/components/outside/useCall';
import { sendEvent } from '@/services/analytics';
import type { ProviderAddress } from '@/services/member/providerRecords';

/** Opens directions to a provider, or calls them. */
export function useReach() {
  const call = useCall();
  const tell = useWantedEvent();
  const tellPlace = useFindCareEvent();
  // The place the member chose to search from. It's undefined when none is stored, and is only
  // reported, not passed to the maps.
  const sourceAddress = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedLocation?.address);
  return {
    showWay(place: ProviderAddress) {
      const { addressLine1, addressLine2, city, state, zipCode, distance } = place;
      // A missing distance leaves nothing after `MILES_AWAY_`, while a distance of 0 is kept.
      // Missing address parts are dropped, so they leave no double spaces.
      tellPlace('FIND_CARE_DETAILS_LOCATION(S)_TAB', `MILES_AWAY_${distance ?? ''}`, {
        desinationAddress: [addressLine1, addressLine2, city, state, zipCode].filter(Boolean).join(' '),
        sourceAddress,
        miles_away: distance,
      });
      sendEvent('link_click', { link_type: 'button', link_text: 'provider map' });
      sendEvent('provider detail scenario', 'provider detail', 'open maps');
      handleMaps(place);
    },
    call(telephoneNumber: string) {
      sendEvent('link_click', { link_type: 'button', link_text: 'provider phone' });
      sendEvent('provider detail scenario', 'provider detail', 'making call');
      tell('FIND_CARE_DETAILS', 'CALL_BUTTON');
      call(telephoneNumber);
    },
  };
}
