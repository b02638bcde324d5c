import type { Quiz, QuizAnswer } from '@/services/member/ageIn';

const CODES = ['answerA', 'answerB', 'answerC', 'answerD', 'answerE', 'answerF', 'answerG', 'answerH'];

/** What a member has chosen, by the places of the answers. */
export interface Choices {
  /** One list for each question; those that take one answer have one at most. */
  answers: readonly (readonly number[])[];
  /** Why they sign up later. */
  reason?: number;
}

const QUESTIONS = 4;

const placeOf = (id: string | undefined) => CODES.indexOf(id ?? '');

/** An answer that this app doesn't know is asked again. */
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

/** The same shape in which it comes back. `words` are the answers as the member reads them. */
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

/** "I have signed up already", and the same to the last question. */
const SIGNED_UP = [1, undefined, undefined, 3];
export const hasSignedUp = ({ answers }: Choices) =>
  answers.some(([place], question) => place !== undefined && place === SIGNED_UP[question]);

/** Whoever has begun by saying so is asked nothing more. */
export const isAskedMore = ({ answers }: Choices) => answers[0]?.[0] !== SIGNED_UP[0];

/** The first question without an answer; none when all have one. */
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
