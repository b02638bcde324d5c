import type { TaskQuery } from '../../src/services/member/careLaunchpad';
import type { CarePlanTask, CarePlanTaskUpdate } from '../../src/services/member/carePlan';
import { phones } from '../../src/texts/phones';
import { type Asking, refuse } from '../answering';
import type { Memory } from '../memory';
import { tellOfHelp } from '../post/tellOfHelp';
import type { ServiceName } from './claims/catalogue';
import { latestRewarded } from './claims/ledger';
import { hasCover } from './cover';
import { day, isInSeason } from './days';
import { isTreatedFor } from './medicines';
import { contractOf, openDelegation, openPlan, planMemory, seesIntimate } from './openPlan';
import { sees } from './peopleSeen';
import { kindOf } from './planYear';
import { fullName, peopleOn } from './relationshipList';
import { isNextYearOffered, isRenewed } from './renewal';

type Data = NonNullable<CarePlanTask['data']>;

interface DemoTask extends CarePlanTask {
  rewards?: number;
  taskId: string;
  /** Done as soon as it is read. The plan learns about all other tasks from doctors and pharmacies. */
  isDoneByOpening?: boolean;
  /** Only for the plan's owner. All other tasks are for the whole family. */
  isOwners?: boolean;
  /** The service that shows that it was done, on a bill for anybody in the family. */
  billedAs?: ServiceName;
}

/** A task whose texts are found by its name. The generations of the home read its link from different fields. */
const task = (taskId: string, link: string, more: Partial<DemoTask> = {}, data: Data = {}): DemoTask => ({
  taskId,
  instanceId: taskId,
  triggerId: `T-${taskId}`,
  category: 'Prevention',
  subCategory: 'linkIn',
  status: 'Available',
  titleKey: `${taskId}Title`,
  descriptionKey: `${taskId}Text`,
  medcHeader: taskId,
  medcButtonLabel: `${taskId}Button`,
  type: 'link',
  link,
  taskCreatedDateTime: day({ days: -30 }),
  taskDueDate: `${day().slice(0, 4)}-12-31`,
  // A hundred points are worth a dollar.
  incentiveValue: more.rewards ? `$${(more.rewards / 100).toFixed(2)}` : undefined,
  ...more,
  data: { buttonLabel: `${taskId}Button`, disclaimer: false, link, key: link, ...data },
});

const checkup = task('checkup', 'findCare', { taskHeader: 'checkupName', rewards: 2500 });
/** Lists also show how much it earns. */
const checkupListed = { ...checkup, descriptionKey: 'checkupListed' };
const fluShot = task('fluShot', 'findCare', { taskHeader: 'fluShotName', rewards: 500 });
const screening = task('screening', 'findCare', { rewards: 1000 });
const walks = task('walks', 'rewardsCenter');
const renewal = task('renewal', 'RenewMyPlan');
const safeHome = task('safeHome', phones.nurseLine.number, { subCategory: 'call' });
const healthQuestions = task(
  'healthQuestions',
  'assessments',
  { category: 'Assessment' },
  { assessmentId: 'hra-health-risk' },
);
const pharmacist = task('pharmacist', phones.pharmacy.number, {
  category: 'Medicines',
  condition: 'diabetes',
  subCategory: 'call',
  rewards: 300,
  isOwners: true,
  taskCreatedDateTime: day({ days: -12 }),
});
const bloodPressure = task('bloodPressure', 'https://example.com/blood-pressure', {
  category: 'Education',
  condition: 'heart_health',
  subCategory: 'linkOut',
  rewards: 200,
  taskCreatedDateTime: day({ days: -5 }),
  isDoneByOpening: true,
  isOwners: true,
});
/** Medicare calls this "Medication Therapy Management". Members can opt out. */
const medicineReview = task('medicineReview', '', {
  category: 'Medicines',
  subCategory: 'linkOut',
  mtmOptOut: true,
});
/** Only shown to members whom the plan's editors have selected. */
const planTour = task('planTour', 'benefits', { taskId: '00259', category: 'Education', rewards: 100 });
const cleaning = task('cleaning', 'findCare', { status: 'Completed', title1: '1000', billedAs: 'cleaning' });

/** The home doesn't remind anybody in June of something that is done in fall. */
const seasonal = () => (isInSeason({ from: '09-01', to: '03-31' }) ? [fluShot] : []);

/** The tasks for this kind of plan: on the home, and in the complete lists. */
function tasksFor(asking: Asking): { home: DemoTask[]; lists: DemoTask[] } {
  const { contract, flags } = openPlan(asking) ?? {};
  if (!hasCover(asking)) return { home: [], lists: [] };
  if (flags?.medicare) {
    const home = [healthQuestions, ...seasonal(), safeHome];
    const lists = [healthQuestions, fluShot, safeHome];
    return { home, lists: flags.isMedSupp ? lists : [...lists, medicineReview] };
  }
  if (flags?.isGroup)
    return { home: [screening, ...seasonal(), walks], lists: [screening, fluShot, planTour, cleaning] };
  const lists = [checkupListed, fluShot, pharmacist, bloodPressure, cleaning].filter(
    ({ condition }) => !condition || isTreatedFor(contract?.contractNumber, condition),
  );
  if (contract?.app === 'digital') return { home: [checkup, ...seasonal(), walks], lists };
  // All other plans renew by themselves, or the employer or marketplace sets the day.
  const isAsked =
    kindOf(contract?.contractNumber ?? '') === 'individual' && isNextYearOffered() && !isRenewed(asking);
  return { home: isAsked ? [renewal, checkup] : [checkup], lists };
}

type Update = Pick<CarePlanTaskUpdate, 'status' | 'comment'>;

const updatesIn = (memory: Memory, asking: Asking) =>
  memory.get(`taskUpdates ${contractOf(asking)}`, () => new Map<string, Update>());

const updateOf = (asking: Asking, taskId: string) =>
  updatesIn(planMemory(asking), asking).get(taskId) ?? updatesIn(asking.memory, asking).get(taskId);

const isDismissed = ({ status }: { status: string }) => /^dismiss/i.test(status);

function mustSeeTasks(asking: Asking) {
  if (!seesIntimate(asking)) throw refuse(451);
}

export function updateTask(
  asking: Asking,
  taskId: string | null,
  update: { status: string; comment: string },
) {
  mustSeeTasks(asking);
  // Anything else would keep all lists of tasks from loading.
  if (![update.status, update.comment].every(text => typeof (text ?? '') === 'string'))
    throw refuse(400, 'An update has texts');
  const isDeclined = taskId === medicineReview.taskId && isDismissed(update);
  // What else a helper presses only counts for them. Otherwise, the member's own home would no longer remind them.
  const memory = openDelegation(asking) && !isDeclined ? asking.memory : planMemory(asking);
  updatesIn(memory, asking).set(taskId ?? '', update);
  if (isDeclined) tellOfHelp(asking, 'callDeclinedByHelper');
}

/** Tasks that were answered on the home or in a list aren't shown on the home again. */
export function homeTasks(asking: Asking): CarePlanTask[] {
  mustSeeTasks(asking);
  return tasksFor(asking).home.filter(({ taskId }) => !updateOf(asking, taskId));
}

/**
 * Pressing a card on the home doesn't mean that it is done, so lists keep the task until the plan has heard of a visit.
 */
export function listedTasks(asking: Asking): CarePlanTask[] {
  mustSeeTasks(asking);
  const contract = contractOf(asking);
  const people = peopleOn(contract);
  const isSeen = sees(asking);
  // Members of Medicare see dollars instead of points.
  const inDollars = openPlan(asking)?.flags?.medicare === true;
  return tasksFor(asking).lists.flatMap(({ isDoneByOpening, isOwners, billedAs, ...known }) => {
    const dollars = known.rewards && known.rewards / 100;
    const task = inDollars ? { ...known, rewards: dollars, incentiveValue: undefined } : known;
    // A later visit of somebody else must not hide one that may be seen.
    const visit =
      billedAs &&
      (latestRewarded(contract, billedAs, person => isSeen(people[person]?.firstName ?? '')) ??
        latestRewarded(contract, billedAs));
    const whose = people[visit ? visit.person : 0];
    if (billedAs && whose && !isSeen(whose.firstName)) return [];
    const listed = (isOwners || billedAs) && whose ? { ...task, memberName: fullName(whose) } : task;
    const update = updateOf(asking, listed.taskId);
    if (update && isDismissed(update)) return [];
    const { status = '', comment = '' } = update ?? {};
    const isDone = comment === 'Already Done' || (status && isDoneByOpening);
    return isDone ? [{ ...listed, status: 'Completed' }] : [listed];
  });
}

/**
 * The points that can be earned in total, including tasks that a member has removed from the list. Tasks for an illness
 * only count for those who may know about it.
 */
export const pointsOffered = (asking: Asking) =>
  tasksFor(asking)
    .lists.filter(({ condition }) => !condition || seesIntimate(asking))
    .reduce((sum, { rewards = 0 }) => sum + rewards, 0);

/** What the app sends of a query. */
interface SentQuery extends Pick<TaskQuery, 'range' | 'sortBy' | 'sortOrder'> {
  status?: readonly string[] | null;
  categories?: readonly string[] | null;
  conditions?: readonly string[] | null;
}

const fits = (wanted: readonly string[] | null | undefined, value = '') =>
  !wanted?.length || wanted.some(one => one === 'All' || one.toLowerCase() === value.toLowerCase());

const SORT_KEYS = ['rewards', 'taskCreatedDateTime'] as const;

export function findTasks(asking: Asking, query: SentQuery): CarePlanTask[] {
  const { status, categories, conditions, sortBy, sortOrder } = query;
  const found = listedTasks(asking).filter(
    one => fits(status, one.status) && fits(categories, one.category) && fits(conditions, one.condition),
  );
  const key = SORT_KEYS.find(name => name === sortBy);
  const way = sortOrder === 'desc' ? -1 : 1;
  if (key)
    found.sort(
      (one, other) =>
        way * String(one[key] ?? '').localeCompare(String(other[key] ?? ''), 'en', { numeric: true }),
    );
  const [from = 0, to = Number.POSITIVE_INFINITY] = query.range ?? [];
  return found.slice(from, to + 1);
}
