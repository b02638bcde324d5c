import { useEffect } from 'react';
import { View } from 'react-native';
import { UserList } from '@/components/form/UserList';
import { type FilterChoices, noChoices } from '@/components/lists/filter/choices';
import { useFilterChips } from '@/components/lists/filter/useFilterChips';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import type { CareLaunchTexts } from '@/texts/careLaunch';
import { fill } from '@/texts/fill';
import { isPellar } from '@/themes/brand';
import { useCareTasks } from '../tasks/useCareTasks';
import { useFamily } from '../tasks/useFamily';
import { useTaskActions } from '../tasks/useTaskActions';
import { type NamedRelative, useCareStart } from '../useCareStart';
import { useCareTexts } from '../useCareTexts';
import { ChecklistTools } from './ChecklistTools';
import { queryOf, useChecklistFilter } from './checklistFilter';
import { NoTasks } from './NoTasks';
import { TaskList } from './TaskList';
import { useChecklistEvents } from './useChecklistEvents';

/** The health tasks of the whole family for this year. */
export default function CareChecklist() {
  const texts = useCareTexts();
  const { pop } = useModule();
  const tell = useChecklistEvents();
  const { state, retry, people } = useCareStart();
  const { place, setPlace, person, theirsOf } = useFamily(people);
  useEffect(() => sendScreenView('Care Checklist'), []);
  const goBack = () => {
    tell('Back_To_Health_Center');
    pop();
  };
  const choosePerson = (_person: object, next: number) => {
    if (isPellar) tell('People_Picker');
    sendEvent('Care Checklist Page', 'People Picker Scenario', 'user has Picked the member');
    setPlace(next);
  };
  return (
    <>
      <AppHeader hideMenu text={texts.careChecklistTitle} onBack={goBack} />
      <Screen>
        <PageState state={state} onRetry={retry}>
          <UserList
            people={people.map(({ name }) => ({ value: name }))}
            selected={place}
            onSelect={choosePerson}
          />
          <Checklist person={person} theirsOf={theirsOf} tell={tell} />
        </PageState>
      </Screen>
    </>
  );
}

interface ChecklistProps {
  /** Omitted if the plan has only one person. */
  person?: NamedRelative;
  theirsOf: ReturnType<typeof useFamily>['theirsOf'];
  tell: ReturnType<typeof useChecklistEvents>;
}

function Checklist({ person, theirsOf, tell }: ChecklistProps) {
  const texts = useCareTexts();
  const [choices, setChoices] = useKeptState<FilterChoices>('choices', noChoices);
  const sections = useChecklistFilter();
  const chips = useFilterChips(choices, sections);
  const query = queryOf(choices);
  const tasks = useCareTasks(query);
  const actions = useTaskActions(query, 'Care Checklist Page', person);
  const open = theirsOf(tasks.open);
  const done = theirsOf(tasks.done);
  const isKnown = tasks.state === 'shown';
  const hasSome = open.length + done.length > 0;
  if (tasks.state === 'refused') return <PageState state="refused" />;
  return (
    <>
      <View>
        <AppText variant="title">
          {isKnown && hasSome ? titleOf(open.length, texts, chips.length > 0) : texts.checklistHeader}
        </AppText>
        <AppText>
          {[
            isKnown && hasSome ? doneText(done.length, texts) : texts.checklistSubHeader,
            chips.length && fill(texts.narrowedTo, { choices: chips.map(({ label }) => label).join(', ') }),
          ]
            .filter(Boolean)
            .join(' ')}
        </AppText>
      </View>
      <ChecklistTools sections={sections} choices={choices} chips={chips} onChoose={setChoices} tell={tell} />
      <PageState state={tasks.state} onRetry={tasks.retry}>
        {hasSome ? (
          <TaskList
            key={`${person?.memberName} ${JSON.stringify(query)}`}
            open={open}
            done={done}
            actions={actions}
          />
        ) : (
          <NoTasks
            name={tasks.open.length + tasks.done.length ? person?.name : undefined}
            onShowAll={chips.length ? () => setChoices(noChoices) : undefined}
            tell={tell}
          />
        )}
      </PageState>
      {actions.questions}
    </>
  );
}

const titleOf = (count: number, texts: CareLaunchTexts, isNarrowed: boolean) => {
  if (count) return fill(texts.severalToDo, { count });
  // There may be further tasks that the filters hide.
  return isNarrowed ? texts.checklistHeader : texts.nothingLeft;
};

const doneText = (count: number, texts: CareLaunchTexts) =>
  count ? fill(texts.severalDone, { count }) : texts.checklistSubHeader;
