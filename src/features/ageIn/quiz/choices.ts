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

/** The first question without an answer; none when all have one. */
export const firstOpen = ({ answers }: Choices) => {
  const place = answers.findIndex(places => !places.length);
  return place < 0 ? undefined : place;
};

export function quizState(quiz: Quiz | null | undefined): 'new' | 'begun' | 'finished' {
  const choices = choicesIn(quiz);
  if (firstOpen(choices) === undefined) return 'finished';
  return choices.answers.some(places => places.length) ? 'begun' : 'new';
}
