/*
 * Answers searches for care providers, within the plan's area and away from it, and estimates what
 * a visit or procedure would cost the member. A search is first translated into wishes for `find`,
 * then narrowed to one kind of provider, priced, sorted and cut to a page. Looking up costs spans
 * several requests: a search registers a key in the member's memory with `askForCosts`, and the
 * cost loader later passes that key to `lookForCosts`. Both sides must therefore use the same key
 * and the same memory.
 */
import {
  findCareOperations,
  type ProviderList,
  type ProviderSearch,
} from '../../../src/services/member/findCare';
import { answer, type Call, refuse } from '../../answering';
import { languageIn, numberIn, payerFor, personIn, textIn } from '../../care/asking';
import { pricedFor } from '../../care/costs/costDetails';
import { askForCosts, lookForCosts } from '../../care/costs/progress';
import { shareOf, visitTo } from '../../care/costs/share';
import { carePathOf } from '../../care/estimates/carePaths';
import { estimateOf, keptFor } from '../../care/estimates/kept';
import { partPrice } from '../../care/estimates/partPrice';
import { procedureOf } from '../../care/procedures';
import { providerOf } from '../../care/providers';
import { entryOf } from '../../care/records';
import { find, inOrder, type Order } from '../../care/search/find';
import type { Near } from '../../care/search/places';
import { specialtyOf } from '../../care/specialties';
import { careTeamFor } from '../../care/team/careTeams';
import { agesFor, ofKind, placeIn, procedureIn, wantedIn } from './searchWishes';

/**
 * The keys are upper case because `orderOf` converts the column before it looks here. Two column
 * names lead to the cost order.
 */
const ORDERS: Readonly<Record<string, Order>> = {
  PROGRAM: 'best',
  NAME: 'name',
  DISTANCE: 'distance',
  COST: 'cost',
  PRICE: 'cost',
};

/**
 * A missing column means the best matches first, while an unknown one is refused instead of
 * silently falling back. "Distance" becomes "DISTANCE" and gives 'distance'.
 */
function orderOf(column: string | null = null): Order {
  const order = column === null ? 'best' : ORDERS[column.toUpperCase()];
  if (!order) throw refuse(400, 'This order is unknown');
  return order;
}
/**
 * Only the beginning counts, in any case, so "DESC" and "descending" both match. Anything else, or
 * nothing, sorts upwards.
 */
const isDescending = (type: unknown) => /^desc/i.test(textIn(type) ?? '');

const PAGE = 10;

/** While costs are still being looked up, every third one is ready. */
const isEarly = (_near: Near, place: number) => place % 3 === 0;

/** For a search from an estimate: the part of the estimate whose price the results show. */
function partIn(call: Call<ProviderSearch>) {
  // The result is undefined unless the care path, one of its services and the estimate are all
  // there; `providersFor` then shows ordinary cost shares. A service is recognized by its
  // specialty codes joined with commas, so codes "a" and "b" match only "a,b", in that order.
  const { request } = call;
  const path = carePathOf(textIn(request.carepathId));
  const wanted = textIn(request.diamondProviderSpecialty);
  const service = path?.services.find(({ by }) => by.map(({ code }) => code).join() === wanted);
  const estimate = textIn(request.estimate);
  return path && service && estimate
    ? { path, service, estimate: estimateOf(keptFor(call), path.id, estimate) }
    : undefined;
}

function providersFor(call: Call<ProviderSearch>): ProviderList {
  const { request, memory } = call;
  const procedure = procedureOf(procedureIn(request));
  const payer = payerFor(call, personIn(request.partyId));
  const found = ofKind(find(wantedIn(request, call)), request.claimType);
  const language = languageIn(request.language);
  const part = partIn(call);
  // A part of an estimate takes precedence over the procedure. Without either, the price is that
  // of a visit to this provider. It is undefined if there is no share to tell.
  const costOf = ({ provider }: Near) =>
    part
      ? partPrice({ ...part, payer, language }, provider)
      : shareOf(payer, provider, procedure ?? visitTo(provider))?.member;
  // Only a search for a procedure starts a lookup of costs. Its key contains the procedure's code,
  // and the count includes just the providers that have a price.
  const hash =
    procedure &&
    askForCosts(memory, `costs-${procedure.code}`, found.filter(near => costOf(near) !== undefined).length);
  // With a key, only the results at places 0, 3, 6 and so on in the unsorted list show their cost
  // at first. Without one, all do.
  const known = new Set(hash ? found.filter(isEarly) : found);
  const costNow = (near: Near) => (known.has(near) ? (costOf(near) ?? null) : null);
  // Sorting uses the same costs as the page shows, so the order can't give away a price that is
  // still being looked up.
  const sorted = inOrder(found, orderOf(request.sortColumn), {
    isDescending: isDescending(request.sortType),
    costOf: costNow,
  });
  // Positions count from 1 and include the end: 11 to 20 becomes `slice(10, 20)`. If only the
  // start 11 is given, the end is 11 + 10 - 1 = 20.
  const start = numberIn(request.start) ?? 1;
  const end = numberIn(request.end) ?? start + PAGE - 1;
  const { marksOf } = careTeamFor(call);
  return {
    provider: {
      providerList: sorted.slice(start - 1, end).map(near => ({
        ...entryOf(near, language),
        ...marksOf(near.provider.key),
        estimatedCostShare: costNow(near),
        ...pricedFor(payer, procedure ?? visitTo(near.provider), language, !procedure && !part),
      })),
      totalCount: found.length,
      hash,
    },
  };
}

/**
 * The member's share for one provider, also used for sorting in searches away from home. An
 * unknown procedure is priced as a visit, and an unknown provider has no price.
 */
const costAway = (call: Call, key?: string, procedureCode?: string | null) => {
  const provider = providerOf(key);
  if (!provider) return undefined;
  const payer = payerFor(call, personIn(Reflect.get(Object(call.request), 'partyId')));
  return shareOf(payer, provider, procedureOf(procedureCode) ?? visitTo(provider))?.member;
};

answer(findCareOperations, {
  getFindCareProvidersList: providersFor,
  getEpsFindCareProvidersList: providersFor,
  getOosFindCareRequest: call => {
    const { request } = call;
    const place = [request.city, request.state, request.zipCode].filter(Boolean).join(' ');
    const from = placeIn(place, call);
    const procedure = textIn(request.billingCode);
    const wanted = textIn(request.typeOfSearch);
    // The same field can hold a specialty or a category. Whatever isn't a known specialty is
    // searched as a category.
    const kind = specialtyOf(wanted) ? { specialty: wanted } : { category: wanted };
    const claimType = request.providerEntityType === 'Facility' ? 'I' : 'P';
    const found = ofKind(
      find({
        from,
        miles: numberIn(request.radius),
        state: from?.state,
        procedure,
        ages: agesFor(request, call),
        ...kind,
      }),
      claimType,
    );
    const costOf = ({ provider }: Near) => costAway(call, provider.key, procedure);
    const sorted = inOrder(found, orderOf(request.sortBy), {
      isDescending: isDescending(request.sortType),
      costOf,
    });
    // The key is for example "away-123" for billing code 123, and "away-visit" without a code. It
    // differs from the "costs-" keys, so the two searches don't share their progress.
    const hashValue = `away-${procedure ?? 'visit'}`;
    askForCosts(call.memory, hashValue, found.length);
    return {
      provider: {
        providerList: sorted.map(near => entryOf(near, languageIn(request.language))),
        totalCount: sorted.length,
        hash: hashValue,
      },
      hashValue,
      billingCode: procedure,
    };
  },
  getCostLoader: ({ request, memory }) => lookForCosts(memory, request.hash ?? ''),
  getOosFinalCostRequest: call => ({
    providerKey: call.request.providerKey,
    finalCostEstimate: costAway(call, call.request.providerKey, call.request.procedureCode) ?? null,
  }),
});
