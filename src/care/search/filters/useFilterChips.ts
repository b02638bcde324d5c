import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import { isOutOfState } from '../../selectors';
import { myCareTeam } from '../../state';
import { USUAL_MILES } from '../searchRequest';
import { getTypedNames, TYPED, typedIn } from './typedFilters';
import { useListFilters } from './useListFilters';

const { actions } = myCareTeam;

interface FilterChip {
  label: string;
  takeOff: () => void;
}

/**
 * The active filters, each with a function to remove it. Excludes the subject of the search, and filters that aren't
 * supported outside the plan's state.
 */
export function useFilterChips(): FilterChip[] {
  const dispatch = useDispatch();
  const texts = useTexts('providerSearch');
  const visits = useTexts('careTeam');
  const sought = useSelector(myCareTeam.read);
  const isNarrowed = [
    sought.ChangeSelectedPatientType?.value,
    sought.ChangeSelectedGenderType,
    sought.ChangeSelectedProviderLanguage,
    sought.ChangeSelectedStaffLanguage,
    sought.ChangeSelectedOfficeHours,
    sought.ChangeSelectedPrograms,
  ].some(Boolean);
  const lists = useListFilters({ areNeeded: isNarrowed });
  const typed = typedIn(sought);

  const chosen = lists.flatMap(({ key, title, options, selected, isFixed, choose }) => {
    const isUsual = key === 'distance' && selected === String(USUAL_MILES);
    const choice = isUsual || isFixed ? undefined : options.find(({ value }) => value === selected);
    if (!choice) return [];
    const isLanguage = key === 'languages' || key === 'staffLanguages';
    const takeOff = () => choose(key === 'distance' ? String(USUAL_MILES) : null);
    return [{ label: isLanguage ? `${title}: ${choice.label}` : choice.label, takeOff }];
  });
  const isAway = useSelector(isOutOfState);
  const written = useSelector(getTypedNames, shallowEqual)
    .filter(name => typed[name] && typed[name] !== sought.searchedFor?.providerName)
    .map(name => ({ label: typed[name], takeOff: () => void dispatch(TYPED[name].store(null)) }));
  const switches: (FilterChip & { isOn: boolean })[] = [
    {
      isOn: sought.ppnStatus,
      label: visits.quickLinkPPN,
      takeOff: () => dispatch(actions.selectedTriageCategories({ employerPreferredProvider: false })),
    },
    {
      isOn: sought.filterL1Providers,
      label: texts.level1Filter,
      takeOff: () => dispatch(actions.changeLevel1Filter(false)),
    },
    {
      isOn: Boolean(sought.appointmentFilter),
      label: texts.apptSchedulingFilter,
      takeOff: () => dispatch(actions.changeAppointmentFilter(null)),
    },
    {
      isOn: sought.isVCO !== null,
      label: sought.isVCO === 'Y' ? texts.alsoByVideo : visits.bhVisitOption2VC,
      takeOff: () => dispatch(actions.changeVisitPreference(null)),
    },
  ];
  return [...chosen, ...written, ...switches.filter(({ isOn }) => isOn && !isAway)];
}
