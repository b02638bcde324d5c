import { sendEvent } from '@/services/analytics';
import type { MatchedProvider } from '@/services/member/doctorMatch';

type Matches = readonly MatchedProvider[];

const count = (action: string, label = '') => sendEvent('Find Doctor Match scenario', action, label);

/** "5/5matches - 2 4/5matches - 1 …": how well the doctors fit, in the words that the statistics know. */
export const fitsOf = (matches: Matches) =>
  [5, 4, 3, 2]
    .map(met => `${met}/5matches - ${matches.filter(({ ratingNumber }) => ratingNumber === met).length}`)
    .join(' ');

export function countBestMatches(matches: Matches = []): [] {
  if (matches.length) {
    count('planType');
    count('segment');
  }
  const label = matches.length ? fitsOf(matches) : `${matches.length}results`;
  count('howManyMatchesAreBeingReturnedForTopThree', label);
  return [];
}

export function countAllMatches(matches: Matches = []): [] {
  if (matches.length) count('totalMatchesAreBeingReturnedForSeeAllMatches', fitsOf(matches));
  count('totalMatchResultsSetsInclude', `${matches.length}-results`);
  return [];
}
