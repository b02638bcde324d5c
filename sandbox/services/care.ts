import { careManagementOperations } from '../../src/services/member/careManagement';
import { type CarePlanTask, carePlanOperations } from '../../src/services/member/carePlan';
import { olderSessionOperations } from '../../src/services/older/session';
import { phones } from '../../src/texts/phones';
import { phoneOf } from '../account/books';
import { type Asking, answer, refuse } from '../answering';
import { workingDay } from '../members/days';
import { openDelegation, openPlan, ownerOf, planMemory } from '../members/openPlan';
import { isRenewed } from '../members/renewal';

type Link = Pick<CarePlanTask, 'category' | 'subCategory'> & NonNullable<CarePlanTask['data']>;

/** A card whose texts are known by its name. Each generation of the home reads its link at another place. */
const card = (
  taskId: string,
  { category = 'action', subCategory = 'linkIn', ...data }: Link,
): CarePlanTask => ({
  taskId,
  instanceId: taskId,
  category,
  subCategory,
  status: 'Available',
  titleKey: `${taskId}Title`,
  descriptionKey: `${taskId}Text`,
  type: 'link',
  link: data.link,
  data: { buttonLabel: `${taskId}Button`, disclaimer: false, key: data.link, ...data },
});

const checkup = card('checkup', { link: 'findCare' });
const fluShot = card('fluShot', { link: 'findCare' });
const screening = card('screening', { link: 'findCare' });
const walks = card('walks', { link: 'rewardsCenter' });
const renewal = card('renewal', { link: 'RenewMyPlan' });
const safeHome = card('safeHome', { subCategory: 'call', link: phones.nurseLine.number });
const healthQuestions = card('healthQuestions', {
  category: 'Assessment',
  link: 'assessments',
  assessmentId: 'health-risk',
});

/** What fits the kind of plan. */
function tasksFor(asking: Asking): CarePlanTask[] {
  const { contract, flags } = openPlan(asking) ?? {};
  if (flags?.isDentalOnly) return [];
  if (flags?.medicare) return [healthQuestions, fluShot, safeHome];
  if (flags?.isGroup) return [screening, fluShot, walks];
  if (contract?.app === 'digital') return [checkup, fluShot, walks];
  return isRenewed(asking) ? [checkup] : [renewal, checkup];
}

const doneTasks = (asking: Asking) => planMemory(asking).get('doneTasks', () => new Set<string>());

/** Who may only look at somebody's plan sees nothing of their health. */
function carousel(asking: Asking) {
  if (openDelegation(asking)?.access === 'view') throw refuse(451);
  const done = doneTasks(asking);
  return { data: { tasks: tasksFor(asking).filter(({ taskId = '' }) => !done.has(taskId)) } };
}

answer(carePlanOperations, {
  getCarouselCards: carousel,
  getCarouselPage: carousel,
  deleteCarePlanTask: call => {
    doneTasks(call).add(call.request.taskId ?? '');
    return {};
  },
});
answer(olderSessionOperations, { getCarePlanCarousel: carousel });

const hasNurse = (asking: Asking) => openPlan(asking)?.flags.medicare === true;

/** Nurses look after Medicare members. Their next call is a week away. */
answer(careManagementOperations, {
  getCareEligibility: call => ({ data: { isEligible: hasNurse(call) } }),
  getScheduledCalls: call => {
    const appointmentDate = workingDay(7);
    const phoneNumber = phoneOf(ownerOf(call));
    return {
      data: openPlan(call)?.flags.isDsnp
        ? [{ appointmentId: '1', appointmentDate, appointmentTime: '1:30 PM', phoneNumber }]
        : [],
    };
  },
});
