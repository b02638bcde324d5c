/*
 * Answers the requests for cost estimates: the member picks a care path, chooses a provider for
 * each of its services, and then sees or compares prices. Estimates live in the store that keptFor
 * returns for the call, found by care path and name, and they hold choices and a person but no
 * prices. An operation usually resolves the path, then the named estimate, then the person, and
 * has the price worked out anew. Because of that, a saved choice shows up in the next cost request
 * without further steps.
 */
import type {
  ComparedService,
  SetDefaults,
  SosCostDetail,
  SosCostRequest,
} from '../../../src/services/member/estimateRecords';
import { estimateOperations } from '../../../src/services/member/estimates';
import type { ProviderEntry } from '../../../src/services/member/providerRecords';
import type { Language } from '../../../src/services/member/session';
import { type Asking, answer, type Call, refuse } from '../../answering';
import { homeAddress, languageIn, payerFor, personIn, textIn } from '../../care/asking';
import { type CarePath, carePathOf, carePaths, pathCategories } from '../../care/estimates/carePaths';
import {
  type Choice,
  copy,
  drop,
  type Estimate,
  estimateOf,
  estimatesOf,
  keep,
  keptFor,
} from '../../care/estimates/kept';
import { partPrice } from '../../care/estimates/partPrice';
import { priceOf } from '../../care/estimates/price';
import { facilityNamed } from '../../care/facilities';
import { isFacility } from '../../care/provider';
import { officeOf, providerOf } from '../../care/providers';
import { entryOf } from '../../care/records';
import { nearestOffice, placeNamed } from '../../care/search/places';
import { mustNotHaveEnded } from '../../members/cover';
import { languageOf } from '../../members/openPlan';
import { testsIn } from './searchWishes';

const HOSPITALS = '03';
const PEOPLE = '01';

/**
 * Turns an unknown id into a 404 here, so callers can use the path without a check.
 */
function pathFor(id: unknown): CarePath {
  const path = carePathOf(textIn(id));
  if (!path) throw refuse(404, 'No such care path');
  return path;
}

/**
 * Gives null when the key no longer leads to a provider, which callers must tell apart from a
 * service without a choice.
 */
const recordOf = ({ key, office }: Choice, language: Language): ProviderEntry | null => {
  const provider = providerOf(key);
  return provider ? entryOf({ provider, office: officeOf(provider, office) }, language) : null;
};

/**
 * A service counts as settled once its claim number has a choice. A path without services would be
 * complete at once.
 */
const isComplete = ({ services }: CarePath, { chosen }: Estimate) =>
  services.every(({ claimNumber }) => chosen[claimNumber]);

/**
 * Lists the services in the path's own order, with navigationOrder counted from 1 as text: the
 * service at index 0 gets '1'.
 */
const defaultsOf = (path: CarePath, estimate: Estimate, language: Language): SetDefaults => ({
  carePathHeader: { carePathId: path.id, carePathName: path.name[language] },
  carePathServices: path.services.map(({ claimNumber, name }, place) => {
    // Without a choice, providerDetails stays undefined, so the service is still listed and can be
    // filled in later.
    const choice = estimate.chosen[claimNumber];
    return {
      carePathServiceHeader: { displayTag: name[language], navigationOrder: String(place + 1), claimNumber },
      providerDetails: choice && recordOf(choice, language),
    };
  }),
  setNo: estimate.setNo,
  estimate: estimate.name,
  allSelected: isComplete(path, estimate),
});

/**
 * The name used when the request gives none and nothing is kept for the path yet.
 */
const FIRST = 'A';
const entryFor = ({ name, setNo }: Estimate) => ({ estimate: name, setNo });

/** The estimate with this name. Some pages don't send one, and get the first. */
const namedIn = (call: Asking, path: CarePath, name: unknown) =>
  estimateOf(keptFor(call), path.id, textIn(name) ?? estimatesOf(keptFor(call), path.id)[0]?.name ?? FIRST);

/**
 * One matching code is enough, even if other kinds of provider can do the service too.
 */
const isInHospital = ({ by }: CarePath['services'][number]) => by.some(({ code }) => code === '301');

/** Removes the chosen hospital if the new doctor doesn't work there. */
function withoutStrangeHospitals(estimate: Estimate, { services }: CarePath) {
  // The caller passes the estimate with the new choice already in it, so these are the new
  // doctor's hospitals. If no doctor with hospitals is left, there is nothing to compare with and
  // all choices stay.
  const hospitals = doctorIn(estimate)?.hospitals;
  const atHospital = services.filter(isInHospital).map(({ claimNumber }) => claimNumber);
  // A choice for a service outside hospitals is kept whatever its provider. Hospitals are matched
  // by name, since a doctor's record lists names and not keys.
  const fits = ([claimNumber, { key }]: [string, { key: string }]) =>
    !hospitals || !atHospital.includes(claimNumber) || hospitals.includes(providerOf(key)?.name ?? '');
  // Builds a new object, so the choices in the estimate passed in are not changed.
  return Object.fromEntries(Object.entries(estimate.chosen).filter(fits));
}

/** Remembers for whom the estimate is, because not all requests say so. */
function forPerson(call: Call<{ partyId?: string | null }>, path: CarePath, estimate: Estimate): Estimate {
  // Writes to the store just when the person differs. The name and the choices carry over, so
  // switching the person changes who pays but not which providers are chosen.
  const person = personIn(call.request.partyId);
  return person === estimate.person ? estimate : keep(keptFor(call), path.id, { ...estimate, person });
}

/**
 * The check on the cover comes before any pricing. The payer is the person remembered in the
 * estimate, so forPerson must have run first if the request names someone.
 */
function priceFor(call: Asking, path: CarePath, estimate: Estimate, isOutside = false) {
  mustNotHaveEnded(call);
  const payer = payerFor(call, estimate.person);
  return priceOf({ payer, path, estimate, language: languageOf(call), isOutside });
}

/**
 * Shared by the three cost operations, which differ just in isOutside. Reading a cost can also
 * write, because forPerson may store a new person.
 */
function costs(call: Call<SosCostRequest>, isOutside = false): SosCostDetail {
  const path = pathFor(call.request.carePathId);
  const estimate = forPerson(call, path, namedIn(call, path, call.request.estimate));
  // Takes the prices of the single services out, so that the answer holds the totals alone.
  const { services, ...detail } = priceFor(call, path, estimate, isOutside);
  return detail;
}

/**
 * Keeps the first appearance of each value, in order: '03', '01', '03' becomes '03', '01'.
 */
const different = <Value>(values: readonly Value[]) => [...new Set(values)];

/**
 * Compares providers and not offices, so the same doctor at two addresses counts as the same. A
 * service that neither estimate has filled counts as equal too.
 */
const isSame = (one: Estimate, other: Estimate, { services }: CarePath) =>
  services.every(({ claimNumber }) => one.chosen[claimNumber]?.key === other.chosen[claimNumber]?.key);

/** The doctor whom the member has chosen for this care, if any. */
const doctorIn = ({ chosen }: Estimate) =>
  Object.values(chosen)
    .flatMap(({ key }) => providerOf(key) ?? [])
    .find(provider => !isFacility(provider) && provider.hospitals.length > 0);

answer(estimateOperations, {
  // A category has further options as soon as one of its care paths names an area.
  getSosCategoriesRequest: ({ request }) => ({
    categories: Object.entries(pathCategories).map(([key, name]) => ({
      category: name[languageIn(request.language)],
      availableOptions: carePaths.some(({ category, area }) => category === key && area),
    })),
  }),
  // The app sends the category back as the name it was shown, so that name is compared in all
  // languages and not just the current one.
  getSosSubCategoriesRequest: ({ request }) => {
    const language = languageIn(request.language);
    const areas = carePaths.flatMap(({ category, area }) =>
      area && Object.values(pathCategories[category]).includes(request.category) ? area[language] : [],
    );
    return { subCategories: different(areas) };
  },
  // Without a subcategory the whole category is listed. With one, paths that have no area drop
  // out.
  getSosCodesRequest: ({ request }) => ({
    carePaths: carePaths
      .filter(({ category }) => Object.values(pathCategories[category]).includes(request.category))
      .filter(
        ({ area }) => !request.subCategory || (area && Object.values(area).includes(request.subCategory)),
      )
      .map(({ id, name }) => ({ value: name[languageIn(request.language)], setId: id })),
  }),

  getSosPreCheckSetDefaultsRequest: call => {
    const kept = estimatesOf(keptFor(call), call.request.carepathId);
    return { listOfEstimates: kept.map(({ name }) => name), estimateDetails: kept.map(entryFor) };
  },
  getSosSetDefaultsRequest: call => {
    const path = pathFor(call.request.setId);
    const estimate = forPerson(call, path, namedIn(call, path, call.request.estimate));
    return defaultsOf(path, estimate, languageIn(call.request.language));
  },
  // Prepares the provider search for one service of the path: which categories and specialties to
  // look for, joined by commas. Categories '03', '01' and '01' give '03,01'.
  getSosPreAuthRequest: call => {
    const path = pathFor(call.request.carePathId);
    const service = path.services.find(({ claimNumber }) => claimNumber === call.request.claimNumber);
    if (!service) throw refuse(404, 'No such service');
    const isHospital = isInHospital(service);
    // The doctor's hospitals can narrow the search just when the service is done in a hospital and
    // a doctor with hospitals is already chosen.
    return {
      isHospitalPrivileges: isHospital && doctorIn(namedIn(call, path, call.request.estimate)) !== undefined,
      categoryCode: service.by[0]?.category,
      subCategoryCode: 'All',
      diamondProviderType: different(
        service.by.map(({ category }) => (category === '03' ? HOSPITALS : PEOPLE)),
      ).join(),
      diamondProviderSpecialty: service.by.map(({ code }) => code).join(),
      source: 'SOS',
    };
  },
  // Offers the hospitals where the chosen doctor works, each with the cost of this service there.
  // Without such a doctor the list is empty.
  getSosHospitalPrivilegesRequest: call => {
    const path = pathFor(call.request.carepathId);
    const estimate = namedIn(call, path, call.request.estimate);
    const doctor = doctorIn(estimate);
    const service = path.services.find(({ claimNumber }) => claimNumber === call.request.claimNumber);
    const from = placeNamed(homeAddress(call));
    const { providerNumber, phoneNumber } = call.request;
    const only = testsIn({ providerNumber, phoneNumber });
    // Each name becomes the facility's office nearest to the member's home, and both search wishes
    // must fit if they are given.
    const hospitals = (doctor?.hospitals ?? [])
      .map(name => nearestOffice(facilityNamed(name), from))
      .filter(near => only.every(test => test(near)));
    // Both sort and reverse change the hospitals array in place. After this, that array is read
    // just for its length, which they leave alone.
    const sorted = hospitals.sort((one, other) => one.provider.name.localeCompare(other.provider.name));
    const inOrder = call.request.sortType === 'DESCENDING' ? sorted.reverse() : sorted;
    const language = languageOf(call);
    // Uses the person remembered in the estimate, as the request isn't asked for one here.
    const payer = payerFor(call, estimate.person);
    return {
      hospitals: inOrder.map(near => ({
        ...entryOf(near, language),
        estimatedCostShare: service && partPrice({ payer, path, estimate, service, language }, near.provider),
      })),
      totalCount: hospitals.length,
    };
  },
  // Stores one choice in three steps: add it to a copy, drop hospitals that no longer fit, then
  // keep the result. Choosing again for the same claim number replaces the earlier choice.
  saveSOSProvider: call => {
    const { carepathid, providerkey, claimNumber = '', addressKey, estimate } = call.request;
    const path = pathFor(carepathid);
    const provider = providerOf(providerkey);
    if (!provider) throw refuse(404, 'No such provider');
    const before = namedIn(call, path, estimate);
    // Stores the keys of the provider and office that were found, not the texts from the request.
    const choice = { key: provider.key, office: officeOf(provider, addressKey).key };
    const after = { ...before, chosen: { ...before.chosen, [claimNumber]: choice } };
    // Hospitals are checked when an earlier doctor is replaced, not when the first one is chosen.
    // The doctors are compared as objects, so this relies on providerOf returning the same object
    // for the same key.
    const isOtherDoctor = doctorIn(before) && doctorIn(before) !== doctorIn(after);
    const chosen = isOtherDoctor ? withoutStrangeHospitals(after, path) : after.chosen;
    keep(keptFor(call), path.id, { ...after, chosen });
    return { responseCode: '0' };
  },
  // Services without a choice, or whose provider isn't found, are left out, so the list can be
  // shorter than the path.
  getSosSelectedProvidersRequest: call => {
    const { setId, estimate, language } = call.request;
    const path = pathFor(setId);
    const { chosen } = namedIn(call, path, estimate);
    return {
      providers: path.services.flatMap(({ claimNumber }) => {
        const choice = chosen[claimNumber];
        const record = choice && recordOf(choice, languageIn(language));
        // A record without a first name is taken for a facility, and its specialty is repeated in
        // the field for facilities.
        return record
          ? { ...record, facilitysSpecialty: record.firstName ? undefined : record.primarySpecialty }
          : [];
      }),
    };
  },

  getSosCostDetailRequest: call => costs(call),
  postSosCalculateCostRequest: call => costs(call),
  getSosOONCostDetailRequest: call => costs(call, true),

  // A further estimate is allowed once all the compared ones have a provider for every service.
  getPreCheckAddEstimateRequest: call => {
    const path = pathFor(call.request.carePathId);
    const compared = call.request.estimateDetails.map(({ estimate }) => namedIn(call, path, estimate));
    return { canAddEstimate: compared.every(estimate => isComplete(path, estimate)) };
  },
  // Prices each estimate once, then lays the result out twice: as totals for each estimate, and as
  // a table with a row for each service. The arrays compared and prices share their indexes, so
  // neither may be filtered or sorted alone.
  getSosCompareEstimatesRequest: call => {
    const path = pathFor(call.request.carePathId);
    const compared = call.request.estimateDetails.map(({ estimate }) =>
      forPerson(call, path, namedIn(call, path, estimate)),
    );
    const prices = compared.map(estimate => priceFor(call, path, estimate));
    // Each of the others is compared with the first, and a single estimate is not called
    // identical.
    const [first, ...others] = compared;
    return {
      isIdentical:
        first !== undefined && others.length > 0 && others.every(other => isSame(first, other, path)),
      estimates: compared.map((estimate, place) => {
        const { services, ...price } = prices[place] ?? {};
        // A row starts with the service's name, followed by one cell for each estimate. The lookup
        // by row needs the priced services in the same order as path.services.
        return { ...entryFor(estimate), ...price };
      }),
      services: path.services.map((service, row): ComparedService[] => [
        { claimDisplayname: service.name[languageOf(call)] },
        ...prices.flatMap(({ services }, column) => {
          const cell = services[row];
          if (!cell) return [];
          const provider = providerOf(compared[column]?.chosen[service.claimNumber]?.key);
          // The cost goes out as a number and again as text with two decimals: 120 and '120.00'.
          return {
            providerDisplayName: cell.providerDisplayName,
            isPpnProvider: provider?.isPreferred,
            claimServiceTotal: cell.estimatedCost,
            costAvailabilityStatus: cell.availability,
            costSummary: { estimatedCost: cell.estimatedCost?.toFixed(2) },
            costAvailability: { status: cell.availability },
          };
        }),
      ]),
    };
  },
  getDeleteEstimateRequest: call => {
    drop(keptFor(call), call.request.carepathId ?? '', call.request.estimate ?? '');
    return { responseCode: '0' };
  },
  // With no names in the request, 'A' is copied to 'B'. The answer describes the copy, so the app
  // can go on with it directly.
  postSosCopyEstimate: call => {
    const { carepathId, previousEstimate = FIRST, currentEstimate = 'B', locale } = call.request;
    const path = pathFor(carepathId);
    return defaultsOf(
      path,
      copy(keptFor(call), path.id, previousEstimate, currentEstimate),
      languageIn(locale),
    );
  },
});
