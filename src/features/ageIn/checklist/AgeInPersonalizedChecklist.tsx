/*
 * Loads the member's checklist and shows it, or a page that offers a retry or the questions when
 * there is no list to show. `Tasks` joins the loaded lists with the ticks from `useTicks` and the
 * dates from `useMedicareWindow`. A ticked task is marked within its group and lowers the count,
 * while tasks that arrive as completed get a list of their own at the end. Members who may only
 * look can neither tick tasks nor change their answers.
 */
import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { usePanels } from '@/components/cards/usePanels';
import { ItemList } from '@/components/lists/ItemList';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import type { SectionKey } from '@/texts/ageInEducation';
import { fill } from '@/texts/fill';
import { textByKey } from '@/texts/textByKey';
import type { layouts } from '../screens';
import { OwnDates } from '../start/OwnDates';
import { SignUpButton } from '../start/SignUpButton';
import { useDeadlineWords } from '../start/useDeadlineWords';
import { ageInModule } from '../state';
import { useMedicareWindow } from '../useMedicareWindow';
import { type Checklist, isChecklist } from './shapeChecklist';
import { TaskRow } from './TaskRow';
import { useTicks } from './useTicks';

interface ChecklistProps {
  agencyNumber: string;
  onSection: (section: SectionKey) => void;
}

/** The member's tasks before Medicare starts, with their own dates. */
export function AgeInPersonalizedChecklist(props: ChecklistProps) {
  const texts = useTexts('ageInData');
  const { navigate } = useModule<typeof layouts.digital>();
  const { state, answer, retry } = useAnswer(ageInModule, ageInModule.calls.getStandardChecklist, {});
  const onlyLooks = useSelector(mayOnlyLook);
  const toQuiz = () => navigate('ageInQuiz');
  // An answer alone isn't enough: for members without answers to the questions, `shapeChecklist`
  // returns the plan's own record, which needn't have the three parts that `Tasks` takes apart.
  if (state === 'shown' && isChecklist(answer))
    return (
      <>
        <Tasks checklist={answer} {...props} />
        {onlyLooks ? null : <AppButton kind="link" title={texts.changeAnswers} onPress={toQuiz} />}
      </>
    );
  // If the state is "shown" here, an answer came but wasn't a checklist, so the page counts as
  // empty and offers the questions. Other states pass through unchanged.
  return (
    <PageState
      state={state === 'shown' ? 'empty' : state}
      title={texts.noChecklistTitle}
      message={texts.noChecklistText}
      action={onlyLooks ? undefined : { title: texts.startQuiz, onPress: toQuiz }}
      onRetry={retry}
    />
  );
}

function Tasks({ checklist, agencyNumber, onSection }: ChecklistProps & { checklist: Checklist }) {
  const texts = useTexts('ageInData');
  const { dates, due } = useMedicareWindow();
  // While sign-up is open, its button is the page's main one, and the first task gets a plain
  // button. Otherwise the first task has the main button.
  const { title, isOpen } = useDeadlineWords();
  const { done, sending, tick } = useTicks();
  const onlyLooks = useSelector(mayOnlyLook);
  // Takes the lists by position, so the order must stay that of `shapeChecklist`: three months,
  // six months, completed.
  const [{ '3MonthsBefore65': three }, { '6MonthsBefore65': six }, { completed }] = checklist;
  /** Leaves out tasks without a text, which only newer versions of the app know. */
  const isKnown = ({ id }: { id: string }) => textByKey(texts, id) !== '';
  // The order is turned round here, because tasks for six months before come earlier in time. It
  // also decides which task counts as the first one left.
  const groups = [
    { months: 6, timing: '6MonthsBefore65', tasks: six.filter(isKnown) },
    { months: 3, timing: '3MonthsBefore65', tasks: three.filter(isKnown) },
  ] as const;
  const open = groups.flatMap(({ tasks }) => tasks);
  // Counts against the ids ticked so far: with 9 open tasks and one of them in `done`, 8 are left,
  // although all 9 stay on the page.
  const left = open.filter(({ id }) => !done.includes(id));
  const earlier = completed.filter(isKnown);
  // Undefined when every task is done, and then no panel is asked to be open at the start.
  const first = left[0]?.id;
  // Open and completed tasks share one set of panels, so opening a completed task closes an open
  // one, and the other way round.
  const panel = usePanels(
    [...open, ...earlier].map(({ id }) => id),
    { open: first ? [first] : [], oneAtATime: true },
  );

  const leftTitle = fill(texts.tasksLeft, { count: left.length });
  return (
    <>
      <AppText variant="title">{left.length ? leftTitle : texts.noTasksLeft}</AppText>
      {left.length || !dates ? null : <AppText>{texts.datesLeft}</AppText>}
      <AppText variant="bodyBold">{title}</AppText>
      {isOpen ? <SignUpButton kind="main" /> : null}
      {groups.map(({ months, timing, tasks }) =>
        tasks.length ? (
          <Fragment key={timing}>
            {months === 3 && six.length && due(3) === due(6) ? null : (
              <AppText variant="heading">{due(months)}</AppText>
            )}
            <ItemList>
              {tasks.map(task => (
                <TaskRow
                  key={task.id}
                  id={task.id}
                  isDone={done.includes(task.id)}
                  sending={sending[task.id]}
                  onTick={onlyLooks ? undefined : () => tick(task, timing)}
                  isFirst={task.id === first && !isOpen}
                  agencyNumber={agencyNumber}
                  onSection={onSection}
                  {...panel(task.id)}
                />
              ))}
            </ItemList>
          </Fragment>
        ) : null,
      )}
      <OwnDates />
      {earlier.length ? (
        <>
          <AppText variant="heading">{texts.doneTasks}</AppText>
          <ItemList>
            {earlier.map(({ id }) => (
              <TaskRow
                key={id}
                id={id}
                isDone
                agencyNumber={agencyNumber}
                onSection={onSection}
                {...panel(id)}
              />
            ))}
          </ItemList>
        </>
      ) : null}
    </>
  );
}
