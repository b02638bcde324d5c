import type { ageInOperations, ChecklistTask, Timing } from '@/services/member/ageIn';
import type { AnswerOf } from '@/services/operation';

type Answer = AnswerOf<typeof ageInOperations.getStandardChecklistResponse>;

interface OpenTask extends ChecklistTask {
  boxChecked: boolean;
}

export type Checklist = readonly [
  { '3MonthsBefore65': OpenTask[] },
  { '6MonthsBefore65': OpenTask[] },
  { completed: ChecklistTask[] },
];

const TIMINGS = ['3MonthsBefore65', '6MonthsBefore65'] as const satisfies readonly Timing[];

/** Distinguishes an empty checklist from an answer without lists, or with tasks that have no status. */
export const hasChecklist = (answer: Partial<Answer> | null | undefined) => {
  const [first] = Array.isArray(answer) ? (answer as Answer) : [];
  const lists = TIMINGS.flatMap(timing => (Array.isArray(first?.[timing]) ? [first[timing]] : []));
  const tasks = lists.flat();
  return (
    Boolean(first?.default) ||
    (lists.length > 0 && (!tasks.length || tasks.some(task => task?.id && task.status)))
  );
};

/**
 * The open tasks by their time, and the completed ones. Members who haven't answered the questions get the plan's own
 * record.
 */
export function shapeChecklist([first]: Answer): unknown {
  if (first?.default) return first.default;
  const inState = (timing: Timing, wanted: ChecklistTask['status']) =>
    (first?.[timing] ?? []).filter(({ status }) => status === wanted);
  const open = (timing: Timing) => inState(timing, 'Pending').map(task => ({ ...task, boxChecked: false }));
  return [
    { '3MonthsBefore65': open('3MonthsBefore65') },
    { '6MonthsBefore65': open('6MonthsBefore65') },
    { completed: TIMINGS.flatMap(timing => inState(timing, 'Complete')) },
  ] satisfies Checklist;
}

export const isChecklist = (answer: unknown): answer is Checklist =>
  Array.isArray(answer) && answer.length === 3 && Array.isArray(Object(answer[2]).completed);
