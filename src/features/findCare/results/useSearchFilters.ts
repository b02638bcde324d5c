import { choiceCalls } from '@/care/slice/choiceCalls';
import { myCareTeam } from '@/care/state';
import type { FilterSource } from '@/components/lists/filter/choices';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { Choice } from '@/services/member/findCareChoices';
import { MILES, SORTS, type SortName } from './searchRequest';

/** What a list of providers can be narrowed by. A section whose choices did not come is left out. */
export function useSearchFilters() {
  const texts = useTexts('providerSearch');
  const question = { language: useLanguage().toUpperCase() };
  const once = { takesHeld: true };
  const answers = {
    patients: useAnswer(myCareTeam, choiceCalls.getProviderAcceptingPatientTypes, question, once),
    gender: useAnswer(myCareTeam, choiceCalls.getProviderGenderTypes, question, once),
    languages: useAnswer(myCareTeam, choiceCalls.getLanguages, question, once),
    officeHours: useAnswer(myCareTeam, choiceCalls.getProviderOfficeHoursTypes, question, once),
  };
  const distance: FilterSource = {
    key: 'distance',
    title: texts.distance,
    options: MILES.map(value => ({ value, label: texts.withinMiles.replace('[miles]', value) })),
    face: 'radios',
  };
  const sections = (Object.keys(answers) as (keyof typeof answers)[]).flatMap((key): FilterSource[] => {
    const options: Choice[] = answers[key].answer?.data ?? [];
    return options.length ? [{ key, title: texts[key], options, face: 'radios', first: 6 }] : [];
  });
  const sorts = (Object.keys(SORTS) as SortName[]).map(value => ({ value, label: texts[value] }));
  return { sections: [distance, ...sections], sorts };
}
