import { useDispatch, useSelector } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { getIsPpnEligible } from '../../selectors';
import { myCareTeam } from '../../state';

const { actions } = myCareTeam;

const VISIT_EVENTS = { N: 'IN_PERSON_VISITS_ONLY', Y: 'VIRTUAL_VISITS_ONLY' };

/** Filters that are on or off, for members whose plans support them. */
export function useSwitches() {
  const dispatch = useDispatch();
  const trackPress = useTrackPress();
  const language = useLanguage();
  const { apptSchedulingFilter } = useTexts('providerSearch');
  const { bhVisitPreferences, bhVisitOption2VC, bhVisitOption3VC } = useTexts('careTeam');
  const sought = useSelector(myCareTeam.read);
  const hasPreferred = useSelector(getIsPpnEligible);
  const hasLevels = useSelector(getOrvStatus);
  const booksOnline = useSelector((root: object) =>
    Boolean(getMemberContractPlanName(root).isApptScheduling),
  );
  const log = (subCapability: string, subSubCapability: string) =>
    trackPress({
      capability: 'FIND_CARE',
      subCapability,
      language,
      subSubCapability,
    });

  return {
    preferred: hasPreferred && {
      isOn: sought.ppnStatus,
      change(employerPreferredProvider: boolean) {
        sendEvent(
          'preffered provider network scenario',
          'invite friends & family',
          'user applied PPN filter',
        );
        dispatch(actions.selectedTriageCategories({ employerPreferredProvider }));
      },
    },
    level1: hasLevels && {
      isOn: sought.filterL1Providers,
      change: (isOn: boolean) => dispatch(actions.changeLevel1Filter(isOn)),
    },
    appointments: booksOnline && {
      isOn: Boolean(sought.appointmentFilter),
      change(isOn: boolean) {
        sendEvent('opd_search', { online_appointments: 'checked' });
        log('FIND_CARE_RESULTS', 'FIND_CARE_APPT_SCHEDULING_FILTER');
        sendEvent('link_click', {
          link_type: 'checkbox',
          link_text: `${apptSchedulingFilter} > ${isOn}`,
        });
        dispatch(actions.changeAppointmentFilter(isOn));
      },
    },
    visits: {
      selected: sought.isVCO,
      change(preference: 'N' | 'Y') {
        sendEvent('link_click', {
          link_type: 'radio',
          link_text: `${bhVisitPreferences} > ${preference === 'N' ? bhVisitOption2VC : bhVisitOption3VC}`,
        });
        log('FILTERS', VISIT_EVENTS[preference]);
        dispatch(actions.changeVisitPreference(preference));
      },
    },
  };
}
