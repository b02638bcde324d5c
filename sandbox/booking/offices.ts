import type { QuestionPage, VendorQuestion } from '../../src/services/member/appointments';
import type { Language } from '../../src/services/member/session';
import type { CareProvider } from '../care/provider';
import { type Words, words } from '../words';

const FIRST = words('First visit', 'Primera consulta');
const AGAIN = words('Follow-up', 'Consulta de seguimiento');

/** More precise reasons for another visit. */
const MORE = [words('Test results', 'Resultados de análisis'), words('My medicines', 'Mis medicinas')];

interface Question {
  node: string;
  kind: string;
  label: Words;
  answers?: readonly Words[];
}

const YES = words('Yes', 'Sí');
const NO = words('No', 'No');
const NONE = 'None';

const ofBrandt: readonly (readonly Question[])[] = [
  [
    {
      node: '11',
      kind: 'radio',
      label: words('Do you smoke?', '¿Fuma?'),
      answers: [YES, NO],
    },
    {
      node: '12',
      kind: 'checkbox',
      label: words('Do you have any of these?', '¿Tiene alguna de estas enfermedades?'),
      answers: [
        words('High blood pressure', 'Presión alta'),
        words('Diabetes', 'Diabetes'),
        words('Asthma', 'Asma'),
        words('None of these', 'Ninguna'),
      ],
    },
  ],
  [
    {
      node: '21',
      kind: 'date',
      label: words(
        'When was your last check-up, more or less?',
        '¿Cuándo fue su último chequeo, más o menos?',
      ),
    },
    {
      node: '22',
      kind: 'list',
      label: words('How did you hear about us?', '¿Cómo supo de nosotros?'),
      answers: [words('From my plan', 'Por mi plan'), words('From a friend', 'Por alguien que conozco')],
    },
  ],
];

const interpreter: Question = {
  node: '91',
  kind: 'radio',
  label: words('Do you need an interpreter?', '¿Necesita un intérprete?'),
  answers: [YES, NO],
};

const closingOfBrandt: readonly Question[] = [
  interpreter,
  {
    node: '92',
    kind: 'input',
    label: words('Which medicines do you take?', '¿Qué medicinas toma?'),
  },
];

/** The app can't show inputs for these: one has an unknown kind, the other no answers. */
const ofFerrer: readonly (readonly Question[])[] = [
  [
    { node: '11', kind: 'slider', label: words('How strong is the pain?', '¿Qué tan fuerte es el dolor?') },
    { node: '12', kind: 'radio', label: words('Who comes with the child?', '¿Quién acompaña al niño?') },
  ],
  [],
];

interface Office {
  pages?: readonly (readonly Question[])[];
  closing?: readonly Question[];
  asksMore?: boolean;
  hasNoTimes?: boolean;
  /** Why it takes no bookings online, although its calendar is there. */
  refusal?: Words;
}

const OFFICES: Readonly<Record<string, Office>> = {
  'Dr. Nadia Brandt': { pages: ofBrandt, closing: closingOfBrandt, asksMore: true },
  'Dr. Lucía Ferrer': { pages: ofFerrer, hasNoTimes: true },
  'Dr. Odile Marchetti': { pages: [[interpreter]] },
  'Dr. Javier Ortega': {
    pages: [],
    refusal: words('We book this by phone only', 'Esta cita solo la damos por teléfono'),
  },
};

export const officeFor = ({ name }: CareProvider): Office => OFFICES[name] ?? {};

/** Doctors who don't accept new patients don't offer first visits. */
export const typesOf = (provider: CareProvider, language: Language) =>
  [...(provider.patients === 'OP' ? [FIRST] : []), AGAIN].map(kind => ({
    id: kind === FIRST ? '1' : '2',
    label: kind[language],
    value: kind === FIRST ? 'new' : 'known',
    ...(kind === AGAIN &&
      officeFor(provider).asksMore && {
        secondaryTypes: MORE.map(more => ({ label: more[language], value: more.en })),
      }),
  }));

const asked = ({ node, kind, label, answers }: Question, language: Language): VendorQuestion => ({
  questionId: `q${node}`,
  questionLabel: label[language],
  questionUI: kind,
  nodeId: node,
  answers: answers?.map((answer, place) => ({
    answerId: `${node}-${place + 1}`,
    answerLabel: answer[language],
    answerValue: answer.en === 'None of these' ? NONE : answer.en,
    selected: false,
  })),
});

/** The page after the last answered question. The last page also has the closing questions. */
export function pageAfter(provider: CareProvider, node: string, language: Language): QuestionPage {
  const { pages = [], closing = [], refusal } = officeFor(provider);
  if (refusal) return { message: refusal[language], questions: [], lastQuestion: true };
  const write = (questions: readonly Question[] = []) => questions.map(question => asked(question, language));
  const place = node ? pages.findIndex(page => page.some(question => question.node === node)) + 1 : 0;
  const isLast = place >= pages.length - 1;
  return {
    questions: write(pages[place]),
    ...(isLast && { operationalQuestion: write(closing) }),
    lastQuestion: isLast,
  };
}
