/*
 * Answers the older kind of requests with the same search, care team and reviews that the newer
 * ones use. Names and codes that differ are translated on the way in and, for suggestions, on the
 * way out, and most answers are wrapped in data. A search passes from wishesIn through wantedIn
 * and find to foundIn, which also groups the results by address. Saved providers change the
 * member's care team, and those operations check the right to do so first.
 */
import type { ProviderSearch } from '../../../src/services/member/findCare';
import {
  type FoundProviders,
  type OlderProvider,
  type ProviderSearchRequest,
  providerSearchOperations,
} from '../../../src/services/older/providerSearch';
import { providerOperations } from '../../../src/services/older/providers';
import { operationsOf } from '../../../src/services/operation';
import { checkMayChange } from '../../account/rights';
import { type Asking, answer, type Call, refuse } from '../../answering';
import { homeAddress, languageIn, numberIn, planFor, textIn } from '../../care/asking';
import { detailsOf } from '../../care/details';
import { languages } from '../../care/languages';
import { networksFor } from '../../care/networks';
import { officeOf, providerOf } from '../../care/providers';
import { entryOf } from '../../care/records';
import { reviewsOf, summaryOf } from '../../care/reviews';
import { find, inOrder } from '../../care/search/find';
import { milesTo, type Near, nearestOffice } from '../../care/search/places';
import { categoriesInOrder, codesIn, specialties } from '../../care/specialties';
import { addFavorite, careTeamFor } from '../../care/team/careTeams';
import { languageOf } from '../../members/openPlan';
import { addressNear } from '../../town/plan';
import { positionOf } from './places';
import { wantedIn } from './searchWishes';
import { suggestionsFor } from './suggestions';

const { get } = operationsOf('older');

/**
 * The older requests use '999' where the search uses 'HD'. The search translates one way and the
 * suggestions the other, so both must change together.
 */
const MEDICINE_BY_MAIL = '999';
const MAIL_ORDER = 'HD';
const SPECIAL_MEDICINES = '701';

/** The older request has other names for the place, and for pharmacies that deliver by mail. */
function wishesIn(request: ProviderSearchRequest): ProviderSearch {
  // Object() turns a missing request into an empty object, so this can be taken apart without a
  // check.
  const { originLatitude, originLongitude, networkList, subCategoryCode, ...wishes } = Object(request);
  // A coordinate that can't be read, or is 0, is dropped. The position counts just when both
  // remain, as in '40.1,-75.2'; otherwise the address from the request is used.
  const place = [originLatitude, originLongitude].flatMap(degrees => numberIn(degrees) || []);
  return {
    ...wishes,
    networkList,
    subCategoryCode: subCategoryCode === MEDICINE_BY_MAIL ? MAIL_ORDER : subCategoryCode,
    address: place.length === 2 ? place.join() : wishes.address,
  };
}

/**
 * Fetches the care team once for the whole list and then marks each provider from it.
 */
const records = (found: readonly Near[], asking: Asking): OlderProvider[] => {
  const { marksOf } = careTeamFor(asking);
  return found.map(near => ({
    ...entryOf(near, languageOf(asking)),
    ...marksOf(near.provider.key),
  }));
};

/** Groups doctors who work at the same address. */
const byPlace = (list: readonly OlderProvider[]) =>
  [...new Set(list.map(({ addressLine1 }) => addressLine1))].flatMap(addressLine1 => {
    // Addresses are compared as exact text, and groups come in the order in which their address
    // first appears. The group borrows the fields of its first provider, so a sorted list keeps
    // its nearest one in front.
    const providerList = list.filter(provider => provider.addressLine1 === addressLine1);
    return providerList[0] ? { ...providerList[0], providerList } : [];
  });

/**
 * A page passes the full number found as total, because its own length would hide that there are
 * more. Without total, the list counts as complete.
 */
const foundIn = (found: readonly Near[], asking: Asking, total = found.length): { data: FoundProviders } => {
  const providerList = records(found, asking);
  return { data: { totalCount: total, providerList, providerLocationList: byPlace(providerList) } };
};

const PAGE = 30;

/**
 * The fixed wishes come last, so a pharmacy search stays one even if the request names another
 * category.
 */
function search(call: Call<ProviderSearchRequest>, fixed: Partial<ProviderSearch> = {}) {
  const wishes = { ...wishesIn(call.request), ...fixed };
  const found = inOrder(find(wantedIn(wishes, call)), 'distance');
  // Positions count from 1. With start 31 and no end, the slice is (30, 60), which holds results
  // 31 to 60.
  const start = numberIn(wishes.start) ?? 1;
  return foundIn(found.slice(start - 1, numberIn(wishes.end) ?? start + PAGE - 1), call, found.length);
}

answer(providerSearchOperations, {
  postProviderSearch: call => search(call),
  postPharmacySearch: call => search(call, { categoryCode: '07' }),
  postUrgentSearch: call => search(call, { categoryCode: '11' }),
});

/**
 * These paths are used twice, for answering below and in getConfig, which tells the app where to
 * ask.
 */
const SUGGESTIONS = '/opd/suggestions';
const CLOSEST = '/opd/closestLocation';

/** The app gets these addresses from the configuration below. */
answer(
  { getSuggestions: get(SUGGESTIONS), getClosest: get(CLOSEST) },
  {
    // A suggestion for mail order must carry the older code, since the app sends it back in its
    // next search.
    getSuggestions: call => {
      const { terms, ...found } = suggestionsFor(call);
      const named = terms?.map(term => (term.id === MAIL_ORDER ? { ...term, id: MEDICINE_BY_MAIL } : term));
      return { ...found, terms: named };
    },
    // Answers with the bare key of the office, not with a record. The values come from the address
    // line and not from a body.
    getClosest: ({ context }) => {
      const provider = providerOf(context.req.query('id'));
      if (!provider) throw refuse(404, 'No such provider');
      const { latitude, longitude } = context.req.query();
      return nearestOffice(provider, addressNear(Number(latitude), Number(longitude))).office.key;
    },
  },
);

/** Of the older plans, only those of the second brand cover specialty pharmacies. */
const lacks = (call: Call, code: string) =>
  code === MAIL_ORDER || (code === SPECIAL_MEDICINES && planFor(call).contract.app !== 'pellar');

/**
 * Needs nothing but the request, and reads the language from it even if the request is empty. The
 * same list serves for doctors and for staff.
 */
const spoken = (call: Pick<Call, 'request'>) => {
  const language = languageIn(Reflect.get(Object(call.request), 'language'));
  const languageList = Object.entries(languages).map(([value, name]) => ({ value, label: name[language] }));
  return { data: { languageList } };
};

/**
 * If both keys are sent, providerKey wins. An unknown provider is refused here, so callers can
 * rely on the result.
 */
const providerIn = ({ request }: Pick<Call, 'request'>) => {
  const { providerKey, locationProviderKey } = Object(request);
  const provider = providerOf(textIn(providerKey) ?? textIn(locationProviderKey));
  if (!provider) throw refuse(404, 'No such provider');
  return provider;
};

answer(providerOperations, {
  // The question mark belongs to the suggestions address, so that the app can add its search text
  // right after it.
  getConfig: () => ({
    data: {
      dentalCategoryCode: '08',
      smartSearch: {
        displayPharmacyTypeErrorBanner: true,
        smartSearchSuggestions: `${SUGGESTIONS}?`,
        closestLocation: CLOSEST,
      },
    },
  }),
  getCareTypes: call => ({
    data: {
      planCategoryList: categoriesInOrder.map(([categoryCode, name]) => ({
        categoryCode,
        categoryName: name[languageOf(call)],
      })),
    },
  }),
  // If codesIn gives no codes for the category, all specialties are listed, apart from those that
  // the plan lacks. 'HD' is left out for every plan.
  getSpecialityTypes: call => {
    const codes = codesIn(textIn(call.request.categoryCode));
    return {
      data: {
        planSubCategoryList: specialties
          .filter(({ code }) => !lacks(call, code) && (!codes || codes.has(code)))
          .map(({ code, category, name }) => ({
            categoryCode: category,
            subCategoryCode: code,
            subCategoryName: name[languageOf(call)],
          })),
      },
    };
  },
  getDoctorLanguage: spoken,
  getStaffLanguage: spoken,
  postNetworkList: call => ({
    data: { memberNetworkList: networksFor(planFor(call)).map(networkCode => ({ networkCode })) },
  }),
  getHomeCoordinatesSearch: call => ({ data: positionOf(homeAddress(call)) }),
  getDoctorDetail: call => {
    const provider = providerIn(call);
    const office = officeOf(provider, textIn(call.request.addressKey));
    return { data: detailsOf({ provider, office }, languageOf(call), false) };
  },
  getReviewSummary: call => ({ data: summaryOf(reviewsOf(providerIn(call))) }),
  getReviewSummaryList: call => ({ data: { reviews: reviewsOf(providerIn(call)) } }),
  // Builds the same kind of answer as a search, but from the saved keys and in the order they were
  // saved. Keys without a provider are skipped.
  getSavedProviderList: call => {
    const from = positionOf(homeAddress(call));
    const { favorites, favoriteOffices } = careTeamFor(call).team;
    const kept = favorites.flatMap(key => {
      const provider = providerOf(key);
      // The office saved with the favorite is used if the provider still has it; otherwise the one
      // nearest to the member's home takes its place.
      const office = provider?.offices.find(({ key: at }) => at === favoriteOffices?.[key]);
      if (!provider) return [];
      return office
        ? { provider, office, from, miles: milesTo(office, from) }
        : nearestOffice(provider, from);
    });
    return foundIn(kept, call);
  },
  // The check comes first, so a refused call leaves the care team as it was.
  getSavedProvider: call => {
    checkMayChange(call);
    addFavorite(careTeamFor(call).team, providerIn(call).key, textIn(Object(call.request).locationKey));
    return {};
  },
  getUnSavedProvider: call => {
    checkMayChange(call);
    const { key } = providerIn(call);
    const { team } = careTeamFor(call);
    // Puts a new list in place of the old one. Removing a provider who isn't saved changes
    // nothing.
    team.favorites = team.favorites.filter(other => other !== key);
    return {};
  },
  postProviderZerozuz: () => ({ data: { jwt: 'zerozuz' } }),
});
