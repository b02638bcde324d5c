/*
 * Holds the tasks that list requests are answered with when no service is asked. The entries have
 * the same type as tasks from the service, so readers need not tell them apart. The assessment
 * spells out all its fields, while the self-service entries get their common ones from a helper.
 */
import type { CarePlanTask } from '@/services/member/carePlan';

/**
 * The task is spread last, so whatever it states replaces the default. An entry with just an id,
 * priority, texts and data comes out as an 'Available' task of category 'action', and one that
 * gave its own `status` would keep that.
 */
const selfService = (task: CarePlanTask): CarePlanTask => ({
  category: 'action',
  subCategory: 'linkIn',
  type: 'selfService',
  status: 'Available',
  ...task,
});

/** What every member can do, whether or not a care plan exists for them. */
export const LIMITED_LIST: readonly CarePlanTask[] = [
  {
    category: 'Assessment',
    subCategory: 'linkIn',
    condition: 'Health and Wellness',
    contractId: 'H0000-001',
    data: {
      link: 'assessments',
      disclaimer: false,
      buttonLabel: 'Start now',
      assessmentId: '2020_hra_medicare_v1',
    },
    descriptionKey: 'Complete your Annual Health Risk Appraisal (HRA) and redeem a reward!',
    incentiveInd: 'N',
    incentiveType: '',
    incentiveValue: '$0',
    instanceId: '10000171',
    priority: '142',
    status: 'Available',
    taskCreatedDateTime: '2019-12-16 14:29:50.0',
    taskDueDate: '',
    taskId: '00171',
    titleKey: 'Assessment',
  },
  selfService({
    taskId: 'SELFSERVICE-40003',
    priority: '10',
    titleKey: 'Opt in to Email',
    descriptionKey:
      'Health coverage is offered by Calvera Vaska. HMO coverage is offered by Calvera Vaska HMO. Dental, life and disability coverage is offered by Calvera Vaska Life.',
    data: { link: 'myAccount', disclaimer: false, buttonLabel: 'Sign up' },
  }),
  selfService({
    taskId: 'SELFSERVICE-40006',
    priority: '7',
    titleKey: 'Select your Primary Care Doctor',
    descriptionKey: 'Make sure we have the right doctor listed for you.',
    data: { link: 'mycareteam', disclaimer: false, buttonLabel: 'Change PCP' },
  }),
  selfService({
    taskId: 'SELFSERVICE-40008',
    priority: '5',
    titleKey: 'Add a Phone Number',
    descriptionKey: 'If you use more than one phone number, add it here.',
    data: { link: 'myAccount', disclaimer: false, buttonLabel: 'Update my number' },
  }),
];
