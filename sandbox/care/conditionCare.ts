import type { GuidelineGroup, HealthReading } from '../../src/services/member/careLaunchpad';
import type { Asking } from '../answering';
import { services } from '../members/claims/catalogue';
import { ledgerOf } from '../members/claims/ledger';
import { contractOf, languageOf, seesIntimate } from '../members/openPlan';
import { listedTasks } from '../members/tasks';
import { type Words, words } from '../words';

interface Condition {
  caption: Words;
  value: string;
  unit: string;
  trend: readonly Words[];
}

const diabetes: Condition = {
  caption: words('Blood sugar', 'Azúcar en la sangre'),
  value: '112',
  unit: 'mg/dL',
  trend: [
    words('In range,', 'Dentro del rango,'),
    words('8 lower than last week', '8 menos que la semana pasada'),
  ],
};

const bloodPressure: Condition = {
  caption: words('Blood pressure', 'Presión arterial'),
  value: '128 / 82',
  unit: 'mmHg',
  trend: [words('4 lower', '4 menos'), words('than last month', 'que el mes pasado')],
};

/** Of the plan's owner, by contract number. */
const CONDITIONS: Readonly<Record<string, Condition>> = { C1001: diabetes, C1002: bloodPressure };

const conditionOf = (asking: Asking) => (seesIntimate(asking) ? CONDITIONS[contractOf(asking)] : undefined);

/** For members who sleep badly or worry. It is free for them. */
const GUIDELINE = {
  title: words('When worries keep you awake', 'Cuando las preocupaciones no le dejan dormir'),
  service: 'checkup',
  often: words('Once a year', 'Una vez al año'),
  why: words(
    'Your doctor asks how you sleep and what weighs on you, and knows who can help.',
    'Su médico le pregunta cómo duerme y qué le preocupa, y sabe quién puede ayudarle.',
  ),
} as const;

export function guidelinesFor(asking: Asking): GuidelineGroup[] {
  if (!conditionOf(asking)) return [];
  const language = languageOf(asking);
  const { title, service, often, why } = GUIDELINE;
  const bills = ledgerOf(contractOf(asking)).filter(({ person }) => !person);
  const points = listedTasks(asking).find(task => task.taskId === service)?.rewards;
  return [
    {
      title: title[language],
      childData: [
        {
          labelTitle: services[service].name[language],
          labelSubTitle: often[language],
          description: why[language],
          estimatedCost: '$0.00',
          rewardsText: points
            ? `${points.toLocaleString('en-US')} ${language === 'es' ? 'puntos' : 'points'}`
            : undefined,
          lastVisit: bills.findLast(({ lines }) => lines.some(line => line.service === service))?.date,
          showSchedulenow: true,
        },
      ],
    },
  ];
}

export function readingsOf(asking: Asking): HealthReading[] {
  const { caption, value, unit, trend } = conditionOf(asking) ?? {};
  const language = languageOf(asking);
  return caption
    ? [
        {
          caption: caption[language],
          value,
          unit,
          trend: trend?.map(line => line[language]),
          color: 'green',
        },
      ]
    : [];
}
