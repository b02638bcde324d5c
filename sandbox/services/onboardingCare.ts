/*
 * Answers the onboarding requests about care: the people on the plan, the member's care team, and
 * urgent care and pharmacies near an address. Both searches go through nearest, which limits them
 * to the networks of the caller's plan and to offices with a known distance. The handlers then
 * reshape the results for their own page and change no records themselves.
 */
import { onboardingOperations } from '../../src/services/member/onboarding';
import { type Asking, answer } from '../answering';
import { homeAddress, languageIn, planFor } from '../care/asking';
import { networksFor } from '../care/networks';
import { addressOf, entryOf } from '../care/records';
import { find, inOrder, type Wanted } from '../care/search/find';
import { type Near, placeNamed } from '../care/search/places';
import { careTeamFor } from '../care/team/careTeams';
import { peopleFor } from '../care/team/people';
import { languageOf } from '../members/openPlan';
import { teamOf } from './care/careTeam';

/** The largest distance that counts as near. */
const MILES = 25;
const URGENT_CARE = '111';
const EVERYDAY_PHARMACY = '700';

/**
 * Compares with undefined because an office at 0 miles is on the map too.
 */
const isOnMap = ({ miles }: Near) => miles !== undefined;

/** The nearest providers in the network that are on the map. There are none if the place is unknown. */
function nearest(call: Asking, place: string, wanted: Wanted, count: number) {
  const from = placeNamed(place);
  if (!from) return [];
  const found = find({
    ...wanted,
    from,
    miles: MILES,
    networks: networksFor(planFor(call)),
    only: [isOnMap],
  });
  // Sorting has to come before the cut, or the reply would hold the first matches found instead of
  // the closest ones.
  return inOrder(found, 'distance').slice(0, count);
}

answer(onboardingOperations, {
  // Members see their own doctors first.
  getProviderInit: call => ({
    data: {
      relationships: peopleFor(call)
        .sort((one, other) => Number(other.isSelf) - Number(one.isSelf))
        .map(({ personNo, firstName, lastName, dob }) => ({ personNo, firstName, lastName, dob })),
    },
  }),
  getUbypProviderDetail: call => {
    const { primaryCarePhysician, providers } = teamOf(call);
    return { data: { providers: [...primaryCarePhysician, ...providers] } };
  },
  getUbypUrgentCare: call => {
    // The marks are spread after the entry, so they win where both have the same field.
    const { marksOf } = careTeamFor(call);
    return {
      data: {
        providers: nearest(call, homeAddress(call), { specialty: URGENT_CARE }, 3).map(near => ({
          ...entryOf(near, languageOf(call)),
          ...marksOf(near.provider.key),
        })),
      },
    };
  },
  getUrgentCarePharmacy: call => {
    const { address, language } = call.request;
    // The home address stands in only if the request has no address at all.
    const found = nearest(call, address ?? homeAddress(call), { specialty: EVERYDAY_PHARMACY }, 2);
    // The unit follows the language of the request, not the member's own setting as the urgent
    // care list does. With 3 miles the text becomes "3 millas" or "3 miles".
    const unit = languageIn(language) === 'es' ? 'millas' : 'miles';
    return {
      data: {
        provider: {
          providerList: found.map(({ provider, office, miles }) => ({
            ...addressOf(office),
            displayName: provider.name,
            distance: `${miles} ${unit}`,
          })),
        },
      },
    };
  },
});
