import { sendEvent } from '@/services/analytics';
import type { MatchedProvider } from '@/services/member/doctorMatch';

type Matches = readonly Pick<MatchedProvider, 'ratingNumber'>[];
type Member = { planType?: string; segment?: string };

/** Such as "5/5matches - 2 4/5matches - 1 …": how many doctors meet how many wishes, in the format for events. */
const fitsOf = (matches: Matches) =>
  [5, 4, 3, 2]
    .map(met => `${met}/5matches - ${matches.filter(({ ratingNumber }) => ratingNumber === met).length}`)
    .join(' ');

/** Sends events about the results. The older generation has other names for the same events. */
export function countWith(send: (name: string, action: string, label?: string) => void) {
  const count = (action: string, label = '') => send('Find Doctor Match scenario', action, label);
  return {
    best(matches: Matches = [], { planType, segment }: Member = {}): [] {
      if (matches.length) {
        count('planType', planType);
        count('segment', segment);
      }
      count(
        'howManyMatchesAreBeingReturnedForTopThree',
        matches.length ? fitsOf(matches) : `${matches.length}results`,
      );
      return [];
    },
    all(matches: Matches = []): [] {
      if (matches.length) count('totalMatchesAreBeingReturnedForSeeAllMatches', fitsOf(matches));
      count('totalMatchResultsSetsInclude', `${matches.length}-results`);
      return [];
    },
  };
}

export const counted = countWith(sendEvent);
