import type { Quiz, QuizAnswer } from '@/services/member/ageIn';

const CODES = ['answerA', 'answerB', 'answerC', 'answerD', 'answerE', 'answerF', 'answerG', 'answerH'];

/** The member's answers as positions in the lists of options. */
export interface Choices {
  /** One list for each question. Questions with a single answer have at most one entry. */
  answers: readonly (readonly number[])[];
  /** The reason for signing up later. */
  reason?: number;
}

const QUESTIONS = 4;

const placeOf = (id: string | undefined) => CODES.indexOf(id ?? '');

/** Answers that this app doesn't know are ignored, so that the question is asked again. */
export function choicesIn(quiz: Quiz | null | undefined): Choices {
  const questions = quiz?.questionnaire ?? [];
  const reason = placeOf(questions[QUESTIONS - 1]?.question4B?.id);
  return {
    answers: Array.from({ length: QUESTIONS }, (_, question) =>
      (questions[question]?.answer ?? []).map(({ id }) => placeOf(id)).filter(place => place >= 0),
    ),
    reason: reason < 0 ? undefined : reason,
  };
}

/** The answers in the format that the back end stores and returns. `words` are the options as the member reads them. */
export function quizOf({ answers, reason }: Choices, words: readonly string[][], reasons: string[]): Quiz {
  const questionnaire = answers.map(
    (places, question): QuizAnswer => ({
      answer: places.map(place => ({ id: CODES[place] ?? '', text: words[question]?.[place] ?? '' })),
    }),
  );
  const last = questionnaire[QUESTIONS - 1];
  if (last && reason !== undefined)
    last.question4B = { id: CODES[reason] ?? '', answer: reasons[reason] ?? '' };
  return { questionnaire };
}

/** The options that mean "I have signed up already", by question. */
const SIGNED_UP = [1, undefined, undefined, 3];
export const hasSignedUp = ({ answers }: Choices) =>
  answers.some(([place], question) => place !== undefined && place === SIGNED_UP[question]);

/** Members who first say that they have signed up are asked nothing more. */
export const isAskedMore = ({ answers }: Choices) => answers[0]?.[0] !== SIGNED_UP[0];

/** The first question without an answer, or undefined if all are answered. */
export const firstOpen = (choices: Choices) => {
  const { answers } = choices;
  if (!isAskedMore(choices)) return undefined;
  const place = answers.findIndex(places => !places.length);
  return place < 0 ? undefined : place;
};

export function quizState(quiz: Quiz | null | undefined): 'new' | 'begun' | 'finished' {
  const choices = choicesIn(quiz);
  if (firstOpen(choices) === undefined) return 'finished';
  return choices.answers.some(places => places.length) ? 'begun' : 'new';
}
