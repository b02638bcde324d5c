import type { GuidelineGroup, HealthReading } from '../../src/services/member/careLaunchpad';
import type { Asking } from '../answering';
import { careTerms } from '../members/careTerms';
import { type ServiceName, services, type Words } from '../members/claims/catalogue';
import { ledgerOf } from '../members/claims/ledger';
import { languageOf, openDelegation, openPlan } from '../members/openPlan';
import { listedTasks } from '../members/tasks';

interface Condition {
  name: Words;
  /** All of it is free for members. */
  care: readonly [service: ServiceName, why: Words][];
  reading: { caption: Words; value: string; unit: string; trend: readonly Words[] };
}

const diabetes: Condition = {
  name: { en: 'Living with diabetes', es: 'Vivir con diabetes' },
  care: [
    [
      'checkup',
      {
        en: 'Your doctor looks at your blood sugar, your kidneys and your feet.',
        es: 'Su médico revisa su azúcar, sus riñones y sus pies.',
      },
    ],
    [
      'eyeExam',
      {
        en: 'High blood sugar can harm the eyes before you notice.',
        es: 'El azúcar alta puede dañar los ojos antes de que lo note.',
      },
    ],
  ],
  reading: {
    caption: { en: 'Blood sugar', es: 'Azúcar en la sangre' },
    value: '112',
    unit: 'mg/dL',
    trend: [
      { en: 'In your range,', es: 'Dentro de su rango,' },
      { en: '8 lower than last week', es: '8 menos que la semana pasada' },
    ],
  },
};

const bloodPressure: Condition = {
  name: { en: 'Living with high blood pressure', es: 'Vivir con presión alta' },
  care: [
    [
      'cholesterol',
      {
        en: 'Together with high blood pressure it strains the heart.',
        es: 'Junto con la presión alta, exige más al corazón.',
      },
    ],
  ],
  reading: {
    caption: { en: 'Blood pressure', es: 'Presión arterial' },
    value: '128 / 82',
    unit: 'mmHg',
    trend: [
      { en: '4 lower', es: '4 menos' },
      { en: 'than last month', es: 'que el mes pasado' },
    ],
  },
};

/** By contract number, of whoever the plan belongs to. */
const CONDITIONS: Readonly<Record<string, Condition>> = { C1001: diabetes, C1002: bloodPressure };

/** Whoever may only look at somebody's plan sees nothing of their health. */
const conditionOf = (asking: Asking) =>
  openDelegation(asking)?.access === 'view'
    ? undefined
    : CONDITIONS[openPlan(asking)?.contract.contractNumber ?? ''];

const YEARLY: Words = { en: 'Once a year', es: 'Una vez al año' };

export function guidelinesFor(asking: Asking): GuidelineGroup[] {
  const condition = conditionOf(asking);
  if (!condition) return [];
  const language = languageOf(asking);
  const plan = openPlan(asking);
  const bills = ledgerOf(plan?.contract.contractNumber ?? '').filter(({ person }) => !person);
  const pointsOf = (taskId: string) => {
    const points = listedTasks(asking).find(task => task.taskId === taskId)?.rewards;
    return points
      ? `${points.toLocaleString('en-US')} ${language === 'es' ? 'puntos' : 'points'}`
      : undefined;
  };
  return [
    {
      title: condition.name[language],
      childData: condition.care.map(([service, why]) => ({
        labelTitle: services[service].name[language],
        labelSubTitle: YEARLY[language],
        description: why[language],
        // Where the plan has paid for all visits of this year, the next one isn't free.
        estimatedCost:
          plan && careTerms(plan, services[service].care).cover === 'running' ? '$0.00' : undefined,
        rewardsText: pointsOf(service),
        lastVisit: bills.findLast(({ lines }) => lines.some(line => line.service === service))?.date,
        showSchedulenow: true,
      })),
    },
  ];
}

export function readingsOf(asking: Asking): HealthReading[] {
  const { caption, value, unit, trend } = conditionOf(asking)?.reading ?? {};
  const language = languageOf(asking);
  return caption
    ? [
        {
          caption: caption[language],
          value,
          unit,
          trend: trend?.map(words => words[language]),
          color: 'green',
        },
      ]
    : [];
}
