/*
 * Makes up patient reviews for a provider and condenses lists of reviews into a summary. Two text
 * tables, one for people and one for facilities, are parsed once when the module loads. For each
 * position below provider.reviews, reviewsOf then combines a table row, a screen name and numbers
 * calculated from the provider's key and that position. Nothing is stored or drawn at random here,
 * so a review keeps its ID and ratings from call to call. summaryOf works on whatever list it is
 * given, not on a provider.
 */
import type { Review, ReviewSummary } from '../../src/services/member/reviews';
import { day } from '../members/days';
import { pick, rowsOf } from '../table';
import { type CareProvider, isFacility } from './provider';

/**
 * One parsed table row. Apart from stars, its field names match those of Review, because written
 * spreads them straight into the result.
 */
interface Told {
  stars: number;
  headline: string;
  comments: string;
  pros?: string;
  cons?: string;
}

/**
 * Has to stand above the tables, which call it while the module loads. Cells are assigned by
 * position; an empty pros or cons cell becomes undefined, so the field counts as not filled in,
 * while a missing headline or comment becomes an empty string.
 */
const told = (table: string): Told[] =>
  rowsOf(table).map(([stars, headline = '', comments = '', pros, cons]) => ({
    stars: Number(stars),
    headline,
    comments,
    pros: pros || undefined,
    cons: cons || undefined,
  }));

/** Stars | headline | what it was like | what was good | what wasn't. */
const OF_PEOPLE = told(`
  5 | Listens | Took the time to hear the whole story before saying anything. I left with a plan I understood. | Explains things twice if you ask |
  5 | Worth the wait | I came with three questions and got three answers, drawn on paper. | Clear, calm, kind | The waiting room is small
  4 | Good care, busy office | The visit itself was great. Getting an appointment took two weeks. | Knows the subject | Hard to reach by phone
  5 | Vio lo que otros no vieron | Me hizo preguntas que nadie me había hecho y encontró la causa en la primera consulta. | Habla español | 
  3 | Fine, but rushed | Nothing wrong with the treatment. I would have liked five more minutes. | On time | Short visits
  5 | My whole family comes here | We have been coming for years. Remembers the names of the children. | Friendly staff |
  4 | Gentle | I am afraid of needles, and nobody laughed. | Patient |
  2 | Long wait, short visit | I waited fifty minutes and was out again after six. | Free parking | The wait
  5 | Follows up | Called me the next day to ask how I was. That never happened to me before. | Cares |
  4 | Muy amable | Explica todo con calma. La recepción tarda en contestar el teléfono. | Paciente | El teléfono
  5 | Helped me decide | Told me what would happen with surgery and without it, and let me choose. | Honest |
  3 | Mixed feelings | The first visit was excellent, the second one felt like a different office. | Modern practice | Not always the same nurse
  1 | Did not feel heard | I said twice that the medicine makes me dizzy and got the same one again. |  | Did not listen
  5 | Straight to the point | No long speeches, good advice, and the pain is gone. | Quick |
  4 | Would go again | Everything as it should be. Bring your list of medicines, it saves time. | Well prepared |
`);

/**
 * Has the same columns as the table for people. A row with only a drawback needs its empty fourth
 * cell, as in "Two hours", or the drawback would be read as praise.
 */
const OF_PLACES = told(`
  5 | In and out | Checked in at nine, home at ten. The results were in the app the same evening. | Fast |
  4 | Clean and well run | You are told at each step what comes next. | Good signs everywhere | Parking is tight
  3 | It does the job | Friendly people at the desk, slow computers behind it. | Friendly | Bring a book
  5 | Saved us a trip | They had everything there, so we did not have to go anywhere else. | All in one place |
  5 | Muy buena atención | Me atendieron en español y me explicaron cada paso. | Personal amable |
  2 | Two hours | I know they were busy. Somebody could have said so. |  | Nobody tells you how long it takes
  4 | Open when I need it | I work until six, and they are still there. | Long hours |
  5 | Kind at a bad moment | I came in frightened, and they made it easier. | Patient nurses |
  3 | Fine | No complaints and no surprises. | Easy to find |
  4 | Fair price | The bill was what they had told me before. | No surprises |
`);

/** The screen names of other patients. */
export const NAMES = rowsOf(`
  LindenReader
  Grandma of 4
  M. in Old Town
  HarborWalker
  Teo
  Quilter58
  NightShiftDad
  Paloma
  J.K.
  EarlyBird
  TwoCats
  Mrs. Baker
  Runner_Ray
  Abuela Nena
  SunnyD
  Fisherman Joe
  Kim
`).flat();

/**
 * Builds the review at a zero-based place, whose ID counts from one. For key "100" and place 2,
 * the seed is 114, the ID is R100-3, the date offset is -(5 + 46 + 12) = -63 days, and there are 6
 * likes and 2 dislikes.
 */
const written = (provider: CareProvider, place: number): Review => {
  // Keys must be numeric, or the seed and all numbers derived from it become NaN.
  const seed = Number(provider.key) + place * 7;
  const { stars, ...texts } = pick(isFacility(provider) ? OF_PLACES : OF_PEOPLE, seed);
  // Dates must fall as place grows, since reviewsOf promises the newest first without sorting.
  // Each step adds 23 days, and the seed's remainder changes by +7 or -10, so neighbors are 30 or
  // 13 days apart. The environment rating differs from the stars by at most one and is kept within
  // 1 to 5: five stars plus one stays 5.
  return {
    ...texts,
    reviewId: `R${provider.key}-${place + 1}`,
    memberScreenName: pick(NAMES, seed * 3 + place),
    reviewDate: day({ days: -(5 + place * 23 + (seed % 17)) }),
    experienceRating: stars,
    environmentRating: Math.min(5, Math.max(1, stars + (seed % 3) - 1)),
    recommendFlag: stars >= 3 ? 'Y' : 'N',
    likeCount: seed % 12,
    dislikeCount: seed % 4,
  };
};

/** What other patients have written, starting with the newest. */
export const reviewsOf = (provider: CareProvider): Review[] =>
  Array.from({ length: provider.reviews }, (_, place) => written(provider, place));

/**
 * Rounds to one decimal place: ratings of 5, 4 and 4 average 4.33 and give 4.3.
 */
const tenths = (value: number) => Math.round(value * 10) / 10;

export function summaryOf(reviews: readonly Review[]): ReviewSummary {
  // Mapping a missing rating to an empty list drops it, so it doesn't pull the average down as a
  // zero would. The recommendations below are treated alike.
  const stars = reviews.flatMap(({ experienceRating }) => experienceRating ?? []);
  const answers = reviews.flatMap(({ recommendFlag }) => recommendFlag ?? []);
  // reviewsCount includes reviews without a rating or an answer, so it can exceed
  // recommendRespCount. With no ratings at all, the average is undefined, which avoids the NaN of
  // dividing zero by zero.
  return {
    reviewsCount: reviews.length,
    reviewSummaryMetrics: {
      experienceAverageScore: stars.length
        ? tenths(stars.reduce((sum, value) => sum + value, 0) / stars.length)
        : undefined,
      recommendYesCount: answers.filter(answer => answer === 'Y').length,
      recommendRespCount: answers.length,
    },
  };
}
