import type { FormCheck } from '@/components/form/checkForm';
import type { NewReview, ReviewedProvider, ReviewQuestion, ReviewQuestions } from '@/services/member/reviews';
import type { ProviderRatingTexts } from '@/texts/providerRating';

/** The answers of a review that hasn't been sent yet. */
export interface Answers {
  memberScreenName: string;
  recommend: 'Y' | 'N' | null;
  /** From 0 to 10. */
  scale: number | null;
  /** The number of stars, or 0 if there is no answer yet. */
  experienceRating: number;
  environmentRating: number;
  headline: string;
  pros: string;
  cons: string;
  comments: string;
  /** Answers to the additional questions, by the key from `placeOf`. */
  more: Readonly<Record<string, string | number | boolean>>;
  /** The review was sent, but its outcome is unknown. */
  mayHaveArrived: boolean;
}

export const NO_ANSWERS: Answers = {
  memberScreenName: '',
  recommend: null,
  scale: null,
  experienceRating: 0,
  environmentRating: 0,
  headline: '',
  pros: '',
  cons: '',
  comments: '',
  more: {},
  mayHaveArrived: false,
};

const CHOICES = ['howLongBeenToProvider', 'purposeOfVisit'];

/**
 * The key of an answer in a review: its section and question, or just the question for two of the choices. Undefined
 * for other choices, which reviews can't contain.
 */
export function placeOf(section: string, { id, answerType }: Pick<ReviewQuestion, 'id' | 'answerType'>) {
  if (answerType === 'choice') return CHOICES.includes(id) ? id : undefined;
  return `${section}/${id}`;
}

/** The required questions. */
export const requiredAnswers = (texts: ProviderRatingTexts): FormCheck<Answers>[] => [
  {
    fails: ({ memberScreenName }) => !memberScreenName.trim(),
    message: texts.screenNameMissing,
    fields: ['memberScreenName'],
  },
  { fails: ({ recommend }) => recommend === null, message: texts.answerMissing, fields: ['recommend'] },
  { fails: ({ scale }) => scale === null, message: texts.answerMissing, fields: ['scale'] },
  {
    fails: ({ experienceRating }) => experienceRating <= 0,
    message: texts.answerMissing,
    fields: ['experienceRating'],
  },
  {
    fails: ({ environmentRating }) => environmentRating <= 0,
    message: texts.answerMissing,
    fields: ['environmentRating'],
  },
];

/** The additional questions by section. The back end may leave out sections or questions. */
export const sectionsOf = (questions: ReviewQuestions | null) =>
  (questions?.supplemental?.questions ?? []).map(({ id = '', questions: asked }) => ({
    id,
    questions: Array.isArray(asked) ? asked : [],
  }));

export type QuestionSection = ReturnType<typeof sectionsOf>[number];

export function reviewOf(
  answers: Answers,
  keys: ReviewedProvider,
  providerInfo: NewReview['providerInfo'],
): NewReview {
  const { more, scale, recommend, memberScreenName, mayHaveArrived, ...texts } = answers;
  return {
    ...texts,
    ...keys,
    memberScreenName: memberScreenName.trim(),
    recommendFlag: recommend ?? undefined,
    reviewQuestionsResponse: { recommendationScale: scale, ...more },
    providerInfo,
  };
}
