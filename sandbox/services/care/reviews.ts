/*
 * Shows reviews and star ratings of providers, and takes new reviews and opinions from members.
 * What a member writes or thinks of other reviews stays in that member's memory and is merged with
 * the provider's existing reviews on each request, so lists and summaries agree. Screen names are
 * different: they are kept in one memory shared by all members, because nobody may use another's
 * name. A new review passes the checks of rights, provider, contents and name before anything is
 * stored.
 */
import { randomUUID } from 'node:crypto';
import {
  type NewReview,
  type RatingRequest,
  type Review,
  type ReviewedProvider,
  type ReviewVote,
  reviewOperations,
} from '../../../src/services/member/reviews';
import type { Language } from '../../../src/services/member/session';
import { checkMayChange } from '../../account/rights';
import { type Asking, answer, refuse } from '../../answering';
import { languageIn, textIn } from '../../care/asking';
import type { CareProvider } from '../../care/provider';
import { providerOf } from '../../care/providers';
import { numbersOf } from '../../care/records';
import { NAMES, reviewsOf, summaryOf } from '../../care/reviews';
import { company } from '../../members/brandOf';
import { day } from '../../members/days';
import { memoryOf } from '../../memory';
import { type Words, words } from '../../words';
import { imitates, plain } from '../../writing';

/** This member's own reviews, one for each provider, and their opinions on other reviews. */
const writtenIn = ({ memory }: Asking) => memory.get('reviews', () => new Map<string, Review>());
/**
 * The key is the review's ID, so each review has one opinion per member, and a later one replaces
 * the earlier.
 */
const judgedIn = ({ memory }: Asking) =>
  memory.get('judgedReviews', () => new Map<string, ReviewVote['reviewFlag']>());

/** Reported reviews stay, and count, until somebody has checked them. Otherwise, one member could change a score. */
function reviewsFor(call: Asking, provider: CareProvider): Review[] {
  const judged = judgedIn(call);
  return [writtenIn(call).get(provider.key) ?? [], reviewsOf(provider)].flat().map(review => {
    // Opinions are added to a copy of each review, and the stored counts stay as they are. With 4
    // likes stored, a like shows 5 however often the list is read, and changing it to a dislike
    // shows 4 again.
    const opinion = judged.get(review.reviewId ?? '');
    return {
      ...review,
      likeCount: (review.likeCount ?? 0) + Number(opinion === 'like'),
      dislikeCount: (review.dislikeCount ?? 0) + Number(opinion === 'dislike'),
    };
  });
}

/** Finds a provider by one of the two keys that requests use. */
const reviewed = ({ providerNumber, ostrelaProviderMasterIdentifier }: ReviewedProvider) =>
  providerOf(textIn(providerNumber)) ??
  providerOf(textIn(ostrelaProviderMasterIdentifier)?.replace(/^M/, ''));

/**
 * Goes through `reviewsFor`, so the summary includes this member's own review as well.
 */
const summaryFor = (call: Asking, provider: CareProvider) => ({
  fivePartKey: numbersOf(provider, provider.offices[0]).providerFivePartKeys,
  ...summaryOf(reviewsFor(call, provider)),
});

function summaries(call: Asking & { request: RatingRequest }) {
  const { providerKey, fivePartKeys } = call.request;
  // The single key comes first, then the keys from the list. Keys without a provider are dropped,
  // so there can be fewer summaries than keys.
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

/**
 * Picks one language from the texts above. Only questions with the type 'choice' have options
 * there; for the others, `answerOptions` is undefined.
 */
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

/** Names that look the same count as the same: "Gull" and "gu11". */
const tidy = (name: string) =>
  plain(name)
    .replace(/[^\p{L}\d]/gu, '')
    .replace(/[1iı]/g, 'l')
    .replace(/0/g, 'o');

/**
 * These are tidied like the names they are compared with. Otherwise "Member Services" would never
 * match, since `tidy` turns each "i" into "l" and removes the space.
 */
const OF_PLAN = [company, 'Member Services'].map(tidy);

/** The numbers of the members who use each screen name. Nobody here has those of other patients. */
const screenNames = () =>
  memoryOf({ userId: 'reviews' }).get('screen names', () => new Map(NAMES.map(name => [tidy(name), ''])));

/** "Calvera Vaska Team" would speak for the plan. */
const isTaken = ({ member }: Asking, name = '') =>
  OF_PLAN.some(own => tidy(name).includes(own)) ||
  (screenNames().get(tidy(name)) ?? member.memberNumber) !== member.memberNumber;

/** "Grandma of 4", but no web address or phone number. */
const isScreenName = (name: string) =>
  /^[\p{L}\p{M}\d '’._-]{1,40}$/u.test(name) &&
  /\p{L}/u.test(name) &&
  !/\.\p{L}{2}|(\d\D?){5}/u.test(name) &&
  !imitates(name);

/**
 * Only whole numbers from 1 to 5. The text "4" fails too, because `Number.isInteger` doesn't
 * convert it.
 */
const isStars = (value: unknown) => Number.isInteger(value) && Number(value) >= 1 && Number(value) <= 5;

/** Everybody reads reviews, so one with anything but texts and stars could spoil a page for all. */
function checkReview({ experienceRating, environmentRating, ...review }: NewReview) {
  const { headline, comments, pros, cons, memberScreenName } = review;
  // Ratings and texts may be missing or null, but a rating of 0 is refused. The other fields of a
  // request aren't checked here.
  const isRight =
    [experienceRating, environmentRating].every(stars => (stars ?? null) === null || isStars(stars)) &&
    [headline, comments, pros, cons, memberScreenName].every(text => typeof (text ?? '') === 'string');
  if (!isRight) throw refuse(400, 'A review has one to five stars, and texts');
}

answer(reviewOperations, {
  getProviderStarRating: call => ({ reviewSummary: summaries(call) }),
  getProviderStarRatingSummaries: call => ({ patientReviews: summaries(call) }),
  getProviderRatingByKey: call => {
    // This request puts a "P" before the provider's key, so "P123" looks up "123".
    const provider = providerOf(textIn(call.request.providerId)?.replace(/^P/, ''));
    if (!provider) throw refuse(404, 'No such provider');
    return summaryFor(call, provider);
  },
  getRatingAndReviewQuestions: ({ request }) => ({
    supplemental: { questions: questionsIn(languageIn(request.language)) },
  }),
  getStarRatingScreenName: call => {
    const { memberScreenName } = call.request;
    // A badly formed name is reported as unavailable too, without looking at who uses it. Members
    // may reuse names they already have.
    return { isAvailable: isScreenName(memberScreenName) && !isTaken(call, memberScreenName) };
  },
  getProviderStarRatingReviews: call => {
    const provider = reviewed(call.request);
    if (!provider) throw refuse(404, 'No such provider');
    const reviews = reviewsFor(call, provider);
    return { patientReviews: { reviews, reviewSummary: summaryFor(call, provider) } };
  },
  getSubmitStarRating: call => {
    // Comes first, so that somebody without the right to change things learns nothing from the
    // later checks and stores nothing.
    checkMayChange(call);
    const { request } = call;
    const provider = reviewed(request);
    if (!provider) throw refuse(404, 'No such provider');
    checkReview(request);
    const screenName = textIn(request.memberScreenName) ?? '';
    // A review may come without a screen name. Then there is no form to check, and no name is
    // claimed below.
    if (screenName && !isScreenName(screenName)) throw refuse(400, 'This is no screen name');
    if (isTaken(call, screenName)) throw refuse(400, 'Somebody else has this name');
    // Claims the name in its tidy form, so a lookalike counts as taken for other members. This
    // comes after the last check, so a refused review can't reserve a name. Names from earlier
    // reviews remain claimed.
    if (screenName) screenNames().set(tidy(screenName), call.member.memberNumber);
    // Everybody can see this ID, so it mustn't reveal who wrote the review.
    const reviewId = `R${randomUUID()}`;
    const { headline, comments, pros, cons, memberScreenName, experienceRating, environmentRating } = request;
    // The provider's key allows one review per member and provider: writing again replaces the old
    // one, with a new ID and counts back at 0. The fields are listed one by one, so nothing else
    // from the request gets into a review. `recommendFlag` goes through `textIn` because
    // `checkReview` doesn't cover it.
    writtenIn(call).set(provider.key, {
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
    });
    return { reviewId };
  },
  putStarRatingReviewsUpdate: call => {
    const { reviewId, reviewFlag } = call.request;
    // Reporting a review isn't an opinion, so it changes no count and leaves an earlier like or
    // dislike in place.
    if (reviewFlag !== 'flagged') judgedIn(call).set(reviewId, reviewFlag);
    return {};
  },
});
