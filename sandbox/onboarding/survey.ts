/*
 * Holds the fixed texts of onboarding in English and Spanish. They come in two shapes: each survey
 * question carries both languages side by side, while the invitation and the closing videos are
 * stored per language, so their user picks one list by its key. The lists are built once, when the
 * module loads, and are then shared. Code that changes an item for one member would therefore
 * change it for everybody; copy an item before adapting it. A text that changes in one language
 * has to be changed in the other by hand.
 */
import type { ContentItem } from '../../src/services/member/content';
import type { SummaryItem, SurveyQuestion } from '../../src/services/member/onboarding';
import type { Language } from '../../src/services/member/session';
import { bold, part, point, text } from './tour/write';

/**
 * Makes each answer's ID from the question's prefix and the key: `good` becomes
 * `ubyp_general_health_question_a1_opt_good`. Renaming a key therefore changes the ID, while
 * rewording an answer doesn't. The answers keep the order in which they are written, as long as
 * the keys are words; JavaScript would move keys that are whole numbers to the front.
 */
const options = (start: string, list: Readonly<Record<string, readonly [en: string, es: string]>>) =>
  Object.entries(list).map(([name, [answerDescriptionEN, answerDescriptionES]]) => ({
    answerId: `${start}_${name}`,
    answerDescriptionEN,
    answerDescriptionES,
  }));

/** The questions for new members. All of them can be skipped. */
export const surveyQuestions: readonly SurveyQuestion[] = [
  {
    questionId: 'ubyp_general_health_question',
    questionDescriptionEN: 'How would you rate your health in general?',
    questionDescriptionES: 'En general, ¿cómo diría que es su salud?',
    type: 'radio',
    answers: options('ubyp_general_health_question_a1_opt', {
      excellent: ['Excellent', 'Excelente'],
      verygood: ['Very good', 'Muy buena'],
      good: ['Good', 'Buena'],
      fair: ['Fair', 'Regular'],
      poor: ['Poor', 'Mala'],
    }),
  },
  {
    questionId: 'ubyp_health_interests_question',
    questionDescriptionEN: 'What would you like to do for your health?',
    questionDescriptionES: '¿Qué le gustaría hacer por su salud?',
    type: 'checkbox',
    answers: options('ubyp_health_interests_question_a1_opt', {
      eating: ['Eat better', 'Comer mejor'],
      moving: ['Move more', 'Moverme más'],
      sleeping: ['Sleep better', 'Dormir mejor'],
      stress: ['Have less stress', 'Tener menos estrés'],
      smoking: ['Stop smoking', 'Dejar de fumar'],
      condition: ['Live well with an illness', 'Vivir bien con una enfermedad'],
    }),
  },
];

/** The invitation to the longer assessment on the plan's website. */
export const assessmentWords: Readonly<Record<Language, ContentItem[]>> = {
  en: [
    part('personal_health_assessment', {
      header: 'Find out what would help you most',
      content1: [
        point('Ten minutes on our website'),
        point('A plan for your health, made from your answers'),
        point('Tips that fit your day'),
      ],
      content2: [text('Your answers '), bold('never change'), text(' what your plan covers or costs.')],
    }),
  ],
  es: [
    part('personal_health_assessment', {
      header: 'Descubra qué le ayudaría más',
      content1: [
        point('Diez minutos en nuestro sitio web'),
        point('Un plan para su salud, hecho con sus respuestas'),
        point('Consejos para su vida diaria'),
      ],
      content2: [
        text('Sus respuestas '),
        bold('nunca cambian'),
        text(' lo que su plan cubre ni lo que cuesta.'),
      ],
    }),
  ],
};

/**
 * The ordinal is given by hand and has to continue after the header's 0, in the same way in both
 * languages. `film(1, 'cost_savings', …)` gets the ID `all_set_ssky_cost_savings`, which doesn't
 * depend on the language.
 */
const film = (ordinal: number, id: string, header: string): SummaryItem => ({
  id: `all_set_ssky_${id}`,
  ordinal,
  visible: true,
  body: { header },
});

/** The videos at the end of a task. */
export const summaryWords: Readonly<Record<Language, SummaryItem[]>> = {
  en: [
    {
      id: 'all_set_header',
      ordinal: 0,
      visible: true,
      body: { header: 'Videos made for you', content1: 'Two minutes each. You can read them too.' },
    },
    film(1, 'cost_savings', 'How to spend less on care'),
    film(2, 'benefits_costs', 'What you pay, and what your plan pays'),
  ],
  es: [
    {
      id: 'all_set_header',
      ordinal: 0,
      visible: true,
      body: { header: 'Videos hechos para usted', content1: 'Dos minutos cada uno. También los puede leer.' },
    },
    film(1, 'cost_savings', 'Cómo gastar menos en su atención'),
    film(2, 'benefits_costs', 'Qué paga usted y qué paga su plan'),
  ],
};
