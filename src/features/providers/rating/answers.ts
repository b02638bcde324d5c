import type { FormCheck } from '@/components/form/checkForm';
import type { NewReview, ReviewedProvider, ReviewQuestion, ReviewQuestions } from '@/services/member/reviews';
import type { ProviderRatingTexts } from '@/texts/providerRating';

/** What a member says of a provider, until it is sent. */
export interface Answers {
  memberScreenName: string;
  recommend: 'Y' | 'N' | null;
  /** 0 to 10. */
  scale: number | null;
  /** Stars; 0 before the answer. */
  experienceRating: number;
  environmentRating: number;
  headline: string;
  pros: string;
  cons: string;
  comments: string;
  /** Of the questionnaire, each where `placeOf` says. */
  more: Readonly<Record<string, string | number | boolean>>;
  /** It has left, and nobody has seen yet whether it arrived. */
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

/** Where a review has room for an answer: by section and question, and for two choices. Others have no place. */
export function placeOf(section: string, { id, answerType }: Pick<ReviewQuestion, 'id' | 'answerType'>) {
  if (answerType === 'choice') return CHOICES.includes(id) ? id : undefined;
  return `${section}/${id}`;
}

/** The questions that nobody can leave out. */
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

/** A questionnaire may lack its sections, and a section its questions. */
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
