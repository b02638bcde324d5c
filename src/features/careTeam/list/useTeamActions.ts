import { useDispatch } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { handleMaps, type Place } from '@/components/outside/handleMaps';
import { useCall } from '@/components/outside/useCall';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { NavigationService } from '@/navigation/NavigationService';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { useGeneration } from './generations';

/** The actions for a doctor or place on the care team. Events contain no names. */
export function useTeamActions() {
  const dispatch = useDispatch();
  const trackPress = useTrackPress();
  const language = useLanguage();
  const { navigate } = useModule<CareScreens>();
  const { leadsOn } = useGeneration();
  const call = useCall();
  return {
    open(provider: CareTeamProvider, personNum?: string) {
      if (provider.providerKey) navigate('providerDetails', { data: provider, personNum });
    },
    call(telephoneNumber: string) {
      sendEvent('care team scenario', 'phone call scenario', 'user is making call');
      const event = { capability: 'FIND_CARE', subCapability: 'My_Care_Team', language };
      if (leadsOn) trackPress({ ...event, subSubCapability: 'Call_Button' });
      call(telephoneNumber);
    },
    showWay(place: Place) {
      sendEvent('care team scenario', 'opening maps scenario', 'user is opened maps: ');
      handleMaps(place);
    },
    book(address: CareTeamProvider) {
      sendEvent('care team scenario', 'appointment scheduling', 'book appointment: ');
      const event = { capability: 'FIND_CARE', subCapability: 'My_Care_Team', language };
      dispatch(
        myCareTeam.actions.postEventRequest({ ...event, subSubCapability: 'FIND_CARE_APPT_SCHEDULING' }),
      );
      NavigationService.navigate('appointmentScheduling', { address });
    },
  };
}
