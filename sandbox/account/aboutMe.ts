import type {
  EducationLevel,
  Question,
  QuestionSet,
  SpokenLanguage,
} from '../../src/services/member/aboutMember';
import type { Language } from '../../src/services/member/session';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

interface AboutMe {
  sets: QuestionSet[];
  education: EducationLevel[];
  languages: SpokenLanguage[];
}

/** The codes of a person's answers by kind of question. */
export type Answers = Map<string, readonly string[]>;

/** Carl's two records were merged into one, so that he has two answers to this question. */
const RECORDED: Readonly<Record<string, readonly [kind: string, codes: readonly string[]][]>> = {
  carl: [['Q14', ['2', 'D']]],
};

/** The member's own answers. */
export const answersOf = (member: DemoMember): Answers =>
  memoryOf(member).get('aboutMe', () => new Map(RECORDED[member.userId]));

type Words = readonly [en: string, es: string];

const DECLINED: Words = ['Prefer Not To Provide', 'Prefiero no decirlo'];
const YES: Words = ['Yes', 'Sí'];
const NO: Words = ['No', 'No'];

/** The plan's questions in one language, before the member has answered any. */
export function firstAnswers(language: Language): AboutMe {
  const inWords = ([en, es]: Words) => (language === 'es' ? es : en);
  const country = (code: string, ...words: [string, string]) => ({
    code,
    value: inWords(words),
    type: 'Country of Origin/Ancestry',
  });
  const answer = (selectedCode: string, words: Words, subItems?: ReturnType<typeof country>[]) => ({
    id: selectedCode,
    selectedCode,
    value: inWords(words),
    ...(subItems && { subItems }),
  });
  const yesOrNo = () => [answer('1', YES), answer('2', NO), answer('D', DECLINED)];
  const ability = (code: string, name: Words, value: Words): Question => ({
    id: `question-${code}`,
    code,
    disabilityType: name[0],
    disabilityTypeText: inWords(name),
    value: inWords(value),
    answers: yesOrNo(),
  });
  return {
    sets: [
      {
        id: 'Ethnicity',
        questions: [
          {
            id: 'ethnicity',
            answers: [
              answer(
                'E1',
                ['Hispanic or Latino', 'Hispano o latino'],
                [
                  country('CU', 'Cuba', 'Cuba'),
                  country('MX', 'Mexico', 'México'),
                  country('PR', 'Puerto Rico', 'Puerto Rico'),
                  country('OT', 'Another country', 'Otro país'),
                ],
              ),
              answer('E2', ['Not Hispanic or Latino', 'Ni hispano ni latino']),
              answer('D', DECLINED),
            ],
          },
        ],
      },
      {
        id: 'Race',
        questions: [
          {
            id: 'race',
            answers: [
              answer('R1', ['American Indian or Alaska Native', 'Indígena de América o de Alaska']),
              answer(
                'R2',
                ['Asian', 'Asiática'],
                [
                  country('CN', 'China', 'China'),
                  country('IN', 'India', 'India'),
                  country('PH', 'Philippines', 'Filipinas'),
                ],
              ),
              answer('R3', ['Black or African American', 'Negra o afroamericana']),
              answer('R5', ['White', 'Blanca']),
              answer('D', DECLINED),
            ],
          },
        ],
      },
      {
        id: 'Disability',
        questions: [
          ability(
            'Q13',
            ['Hearing', 'Audición'],
            ['Are you deaf, or do you have trouble hearing?', '¿Tiene sordera o le cuesta oír?'],
          ),
          ability(
            'Q14',
            ['Vision', 'Vista'],
            ['Are you blind, or do you have trouble seeing?', '¿Tiene ceguera o le cuesta ver?'],
          ),
          {
            ...ability(
              'Q15',
              ['Help', 'Ayuda'],
              [
                'Do you need something from us because of a disability?',
                '¿Necesita algo de nosotros por una discapacidad?',
              ],
            ),
            predicate: { facts: [{ answers: ['1'], results: ['branch-6', 'branch-7'] }] },
          },
          {
            id: 'question-Q16',
            code: 'Q16',
            disabilityType: 'Other',
            disabilityTypeText: inWords(['Other', 'Otra']),
            value: inWords(['Anything else we should know?', '¿Algo más que debamos saber?']),
          },
        ],
        branchingQuestions: [
          {
            id: 'branch-6',
            code: 'Q15a',
            disabilityType: 'Level',
            disabilityTypeText: inWords(['Help', 'Ayuda']),
            value: inWords(['How much help?', '¿Cuánta ayuda?']),
            answers: [answer('SOME', ['Some', 'Alguna']), answer('MUCH', ['A lot', 'Mucha'])],
          },
          {
            id: 'branch-7',
            code: 'Q15b',
            title: null,
            disabilityType: 'Preference',
            value: inWords(['What helps you?', '¿Qué le ayuda?']),
            answers: [
              answer('LARGE_PRINT', ['Letters in large print', 'Cartas con letra grande']),
              answer('SIGN_LANGUAGE', ['Sign language', 'Lengua de señas']),
            ],
          },
        ],
      },
    ],
    education: [
      { value: 'ED1', label: inWords(['Some school', 'Algunos estudios']) },
      { value: 'ED2', label: inWords(['High school', 'Secundaria']) },
      { value: 'ED3', label: inWords(['College', 'Universidad']) },
      { value: 'D', label: inWords(DECLINED) },
    ],
    languages: [
      { type: 'preferenceWritten', value: inWords(['ENGLISH', 'SPANISH']) },
      { type: 'preferenceSpoken', value: inWords(['ENGLISH', 'SPANISH']) },
    ],
  };
}
