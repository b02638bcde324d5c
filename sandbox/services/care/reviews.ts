import { randomUUID } from 'node:crypto';
import {
  type RatingRequest,
  type Review,
  type ReviewedProvider,
  reviewOperations,
} from '../../../src/services/member/reviews';
import type { Language } from '../../../src/services/member/session';
import { checkMayChange } from '../../account/rights';
import { type Asking, answer, refuse } from '../../answering';
import { languageIn, textIn } from '../../care/asking';
import type { CareProvider } from '../../care/provider';
import { providerOf } from '../../care/providers';
import { numbersOf } from '../../care/records';
import { reviewsOf, summaryOf } from '../../care/reviews';
import { day } from '../../members/days';
import { type Words, words } from '../../words';

interface Judgement {
  likes: number;
  dislikes: number;
}

/** This member's own reviews by provider, and their opinions on other reviews. */
const writtenIn = ({ memory }: Asking) => memory.get('reviews', () => new Map<string, Review[]>());
const judgedIn = ({ memory }: Asking) => memory.get('judgedReviews', () => new Map<string, Judgement>());

/** Reported reviews stay, and count, until somebody has checked them. Otherwise, one member could change a score. */
function reviewsFor(call: Asking, provider: CareProvider): Review[] {
  const judged = judgedIn(call);
  return [...(writtenIn(call).get(provider.key) ?? []), ...reviewsOf(provider)].map(review => {
    const { likes = 0, dislikes = 0 } = judged.get(review.reviewId ?? '') ?? {};
    return {
      ...review,
      likeCount: (review.likeCount ?? 0) + likes,
      dislikeCount: (review.dislikeCount ?? 0) + dislikes,
    };
  });
}

/** Finds a provider by one of the two keys that requests use. */
const reviewed = ({ providerNumber, ostrelaProviderMasterIdentifier }: ReviewedProvider) =>
  providerOf(textIn(providerNumber)) ??
  providerOf(textIn(ostrelaProviderMasterIdentifier)?.replace(/^M/, ''));

const summaryFor = (call: Asking, provider: CareProvider) => ({
  fivePartKey: numbersOf(provider, provider.offices[0]).providerFivePartKeys,
  ...summaryOf(reviewsFor(call, provider)),
});

function summaries(call: Asking & { request: RatingRequest }) {
  const { providerKey, fivePartKeys } = call.request;
  const keys = [providerKey, ...(fivePartKeys ?? []).map(({ providerNumber }) => providerNumber)];
  return keys.flatMap(key => providerOf(key) ?? []).map(provider => summaryFor(call, provider));
}

const options = (...texts: Words[]) => texts;

/** Additional questions for reviews. The ID of a section is also its heading. */
const QUESTIONS = [
  {
    id: words('yourVisit', 'suVisita'),
    questions: [
      {
        id: 'howLongBeenToProvider',
        answerType: 'choice',
        text: words('How long have you been coming here?', '¿Desde cuándo viene aquí?'),
        options: options(
          words('This was my first visit', 'Fue mi primera consulta'),
          words('Less than a year', 'Menos de un año'),
          words('More than a year', 'Más de un año'),
        ),
      },
      {
        id: 'purposeOfVisit',
        answerType: 'choice',
        text: words('Why did you come?', '¿Por qué vino?'),
        options: options(
          words('Check-up', 'Chequeo'),
          words('A new problem', 'Un problema nuevo'),
          words('Ongoing treatment', 'Un tratamiento en curso'),
        ),
      },
    ],
  },
  {
    id: words('theProvider', 'elProveedor'),
    questions: [
      { id: 'listens', answerType: 'rate', text: words('Listened to you', 'Le escuchó') },
      { id: 'explains', answerType: 'rate', text: words('Explained things clearly', 'Explicó con claridad') },
      {
        id: 'onTime',
        answerType: 'boolean',
        text: words('Were you seen on time?', '¿Le atendieron a tiempo?'),
      },
    ],
  },
  {
    id: words('theOffice', 'elConsultorio'),
    questions: [
      { id: 'staff', answerType: 'rate', text: words('Helpful staff', 'Personal atento') },
      { id: 'clean', answerType: 'rate', text: words('Clean rooms', 'Salas limpias') },
    ],
  },
];

const questionsIn = (language: Language) =>
  QUESTIONS.map(({ id, questions }) => ({
    id: id[language],
    questions: questions.map(({ text, ...question }) => ({
      id: question.id,
      answerType: question.answerType,
      question: text[language],
      answerOptions: 'options' in question ? question.options?.map(option => option[language]) : undefined,
    })),
  }));

const TAKEN = ['teo', 'paloma', 'kim'];
const isTaken = (name = '') => TAKEN.includes(name.trim().toLowerCase());

answer(reviewOperations, {
  getProviderStarRating: call => ({ reviewSummary: summaries(call) }),
  getProviderStarRatingSummaries: call => ({ patientReviews: summaries(call) }),
  getProviderRatingByKey: call => {
    const provider = providerOf(textIn(call.request.providerId)?.replace(/^P/, ''));
    if (!provider) throw refuse(404, 'No such provider');
    return summaryFor(call, provider);
  },
  getRatingAndReviewQuestions: ({ request }) => ({
    supplemental: { questions: questionsIn(languageIn(request.language)) },
  }),
  getStarRatingScreenName: ({ request }) => ({
    isAvailable: !isTaken(request.memberScreenName),
  }),
  getProviderStarRatingReviews: call => {
    const provider = reviewed(call.request);
    if (!provider) throw refuse(404, 'No such provider');
    const reviews = reviewsFor(call, provider);
    return { patientReviews: { reviews, reviewSummary: summaryFor(call, provider) } };
  },
  getSubmitStarRating: call => {
    checkMayChange(call);
    const { request } = call;
    const provider = reviewed(request);
    if (!provider) throw refuse(404, 'No such provider');
    if (isTaken(textIn(request.memberScreenName))) throw refuse(400, 'Somebody else has this name');
    const written = writtenIn(call);
    const own = written.get(provider.key) ?? [];
    // Everybody can see this ID, so it mustn't reveal who wrote the review.
    const reviewId = `R${randomUUID()}`;
    const { headline, comments, pros, cons, memberScreenName, experienceRating, environmentRating } = request;
    written.set(provider.key, [
      {
        reviewId,
        reviewDate: day(),
        headline,
        comments,
        pros,
        cons,
        memberScreenName,
        experienceRating,
        environmentRating,
        recommendFlag: textIn(request.recommendFlag),
        likeCount: 0,
        dislikeCount: 0,
      },
      ...own,
    ]);
    return { reviewId };
  },
  putStarRatingReviewsUpdate: call => {
    const { reviewId, reviewFlag } = call.request;
    const judged = judgedIn(call);
    const { likes, dislikes } = judged.get(reviewId) ?? { likes: 0, dislikes: 0 };
    judged.set(reviewId, {
      likes: likes + Number(reviewFlag === 'like'),
      dislikes: dislikes + Number(reviewFlag === 'dislike'),
    });
    return {};
  },
});
