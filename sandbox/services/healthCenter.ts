import { careLaunchpadOperations } from '../../src/services/member/careLaunchpad';
import { answer } from '../answering';
import { openPlan } from '../members/openPlan';
import { peopleOn } from '../members/relationshipList';
import { findTasks, listedTasks, updateTask } from '../members/tasks';

const without = (values: readonly (string | undefined)[]) => [
  ...new Set(values.flatMap(value => value ?? [])),
];

answer(careLaunchpadOperations, {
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
