import { useDispatch, useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { sendEvent } from '@/services/analytics';
import type { Choice } from '@/services/member/findCareChoices';
import { fill } from '@/texts/fill';
import { choiceCalls } from '../../calls/choiceCalls';
import { getNetworkCodes, isOutOfState, isPreferredOnly } from '../../selectors';
import { myCareTeam } from '../../state';
import { MOST_MILES } from '../searchRequest';
import { DENTAL_NETWORK } from '../subject';

const { actions } = myCareTeam;

/** The distances that members can choose. */
const MILES = ['5', '10', '20', '50', '100'];

const ONCE = { takesHeld: true };

interface ListFilter {
  key: string;
  title: string;
  options: readonly Choice[];
  /** Null for the default, which isn't shown as a filter. */
  selected: string | null;
  choose: (value: string | null) => void;
  /** One of the options must always be selected. */
  isNeeded: boolean;
  /** Another filter determines this one. */
  isFixed: boolean;
}

const NO_PREFERENCE = 'A';

/**
 * Filters with one choice from a list. Filters whose options failed to load or aren't needed yet are left out. Outside
 * the plan's state, only the distance is supported.
 */
export function useListFilters({ areNeeded }: { areNeeded: boolean }): ListFilter[] {
  const dispatch = useDispatch();
  const texts = useTexts('providerSearch');
  const language = useLanguage().toUpperCase();
  const isAway = useSelector(isOutOfState);
  const hasFixedDistance = useSelector(isPreferredOnly);
  const question = areNeeded && !isAway ? { language } : undefined;
  const sought = useSelector(myCareTeam.read);
  const isDental = useSelector(getNetworkCodes) === DENTAL_NETWORK;
  const patients = useAnswer(myCareTeam, choiceCalls.getProviderAcceptingPatientTypes, question, ONCE);
  const gender = useAnswer(myCareTeam, choiceCalls.getProviderGenderTypes, question, ONCE);
  const languages = useAnswer(myCareTeam, choiceCalls.getLanguages, question, ONCE);
  const officeHours = useAnswer(myCareTeam, choiceCalls.getProviderOfficeHoursTypes, question, ONCE);
  const programs = useAnswer(myCareTeam, choiceCalls.getProviderPrograms, question, ONCE);

  const filters = [
    {
      key: 'patients',
      event: 'patient type',
      title: texts.patients,
      options: patients.answer?.data,
      held: sought.ChangeSelectedPatientType?.value,
      store: (choice: Choice | null) => actions.actionChangeSelectedPatientType(choice ?? { value: false }),
    },
    {
      key: 'languages',
      event: 'perferred language',
      title: texts.languages,
      options: languages.answer?.data,
      held: sought.ChangeSelectedProviderLanguage?.value,
      store: actions.actionChangeSelectedProviderLanguage,
    },
    {
      key: 'gender',
      title: texts.gender,
      // The app's own "Any" already covers this option.
      options: isDental ? undefined : gender.answer?.data?.filter(({ value }) => value !== NO_PREFERENCE),
      held: sought.ChangeSelectedGenderType,
      store: (choice: Choice | null) => actions.actionChangeSelectedGenderType(choice?.value ?? null),
    },
    {
      key: 'distance',
      title: texts.distance,
      options: MILES.map(value => ({ value, label: fill(texts.withinMiles, { miles: value }) })),
      held: hasFixedDistance ? MOST_MILES : sought.ChangeSelectedDistance,
      store: (choice: Choice | null) =>
        actions.actionChangeSelectedDistance(choice ? Number(choice.value) : null),
    },
    {
      key: 'staffLanguages',
      event: 'perferred language',
      title: texts.staffLanguages,
      options: languages.answer?.data,
      held: sought.ChangeSelectedStaffLanguage?.value,
      store: actions.actionChangeSelectedStaffLanguage,
    },
    {
      key: 'officeHours',
      event: 'office hours',
      title: texts.officeHours,
      options: officeHours.answer?.data,
      held: sought.ChangeSelectedOfficeHours?.value,
      store: actions.actionChangeSelectedOfficeHours,
    },
    {
      key: 'programs',
      event: 'programs',
      title: texts.programs,
      options: programs.answer?.data,
      held: sought.ChangeSelectedPrograms?.value,
      store: actions.actionChangeSelectedPrograms,
    },
  ];
  return filters.flatMap(({ key, event, title, options, held, store }) =>
    options?.length && (!isAway || key === 'distance')
      ? [
          {
            key,
            title,
            options,
            isNeeded: key === 'distance',
            isFixed: key === 'distance' && hasFixedDistance,
            selected: held ? String(held) : null,
            choose: (value: string | null) => {
              if (event)
                sendEvent(
                  'find care scenario',
                  'advance search',
                  `user successfully updated ${event}${value ?? ''}`,
                );
              const choice = options.find(option => option.value === value) ?? null;
              if (choice || value === null) dispatch(store(choice));
            },
          },
        ]
      : [],
  );
}
