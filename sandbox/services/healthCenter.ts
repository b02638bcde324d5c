import { careLaunchpadOperations } from '../../src/services/member/careLaunchpad';
import { answer, refuse } from '../answering';
import { day } from '../members/days';
import { openDelegation, openPlan } from '../members/openPlan';
import { peopleOn } from '../members/relationshipList';
import { findTasks, listedTasks, updateTask } from '../members/tasks';
import { planningCards } from './homeContents';

const without = (values: readonly (string | undefined)[]) => [
  ...new Set(values.flatMap(value => value ?? [])),
];

/** By contract number. All others take nothing. */
const MEDICINES: Readonly<Record<string, readonly [name: string, dosage: string, days: number][]>> = {
  C1001: [
    ['Metformin', '500 mg', 12],
    ['Lisinopril', '10 mg', 20],
    ['Atorvastatin', '20 mg', 27],
    ['Vitamin D', '1000 IU', 40],
  ],
  C1002: [
    ['Amlodipine', '5 mg', 9],
    ['Levothyroxine', '50 mcg', 33],
  ],
};

answer(careLaunchpadOperations, {
  getActivePrescriptions: call => {
    if (openDelegation(call)?.access === 'view') throw refuse(451);
    return {
      data: (MEDICINES[openPlan(call)?.contract.contractNumber ?? ''] ?? []).map(([name, dosage, days]) => ({
        active: true,
        lineItem: [{ name, dosage, refillDate: day({ days }) }],
      })),
    };
  },
  getHealthCenterAgeInContent: call => ({ data: planningCards(call) }),

  clpInit: call => ({
    data: {
      rulesData: {
        modules: ['Health & Wellness Section', 'Mental Health Section', 'Care Checklist Section'].map(
          name => ({
            name,
            subModules: [],
          }),
        ),
      },
      relationshipData: {
        relationships: peopleOn(openPlan(call)?.contract.contractNumber ?? '').map(
          ({ firstName, lastName, dob = '', sex }) => ({
            firstName,
            memberName: `${firstName} ${lastName}`,
            dob,
            gender: sex,
          }),
        ),
      },
    },
  }),
  getCareLaunchTasks: call => ({ data: { tasks: findTasks(call, call.request) } }),
  getCareLaunchFilter: call => {
    const tasks = listedTasks(call);
    return {
      data: {
        categories: without(tasks.map(({ category }) => category)),
        conditions: without(tasks.map(({ condition }) => condition)),
      },
    };
  },
  postMTMOptOut: call => {
    // The app sends the two numbers the other way round.
    updateTask(call, call.request.instanceId, { status: 'Dismissed', comment: 'Opted out' });
    return { data: {} };
  },
});
