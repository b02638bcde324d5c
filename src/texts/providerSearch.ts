import type { PriceNoticeTexts, ResultNoticeTexts } from './careNotices';
import type { CostEstimateTexts } from './costEstimate';
import type { EstimateResultTexts } from './estimateResults';
import type { With } from './fill';
import type { ProviderCardTexts } from './providerCard';
import type { ProviderCompareTexts } from './providerCompare';
import type { ProviderCostTexts } from './providerCost';
import type { ProviderDetailsTexts } from './providerDetails';
import type { ProviderFilterTexts } from './providerFilters';
import type { ProviderResultTexts } from './providerResults';

/** Finding a doctor or a facility. */
export interface ProviderSearchTexts
  extends CostEstimateTexts,
    EstimateResultTexts,
    PriceNoticeTexts,
    ProviderCardTexts,
    ProviderCompareTexts,
    ProviderCostTexts,
    ProviderDetailsTexts,
    ProviderFilterTexts,
    ProviderResultTexts,
    ResultNoticeTexts {
  /** The start page. */
  question: string;
  /** Shown in the empty search field, depending on what it searches. */
  ssBarPretxtAll: string;
  ssBarPretextProviderName: string;
  ssBarPretxtFacilityName: string;
  ssBarPretextSpecialities: string;
  ssBarPretextCondAndServ: string;
  ssBarPretextCostofCare: string;
  searchIn: string;
  everything: string;
  commonSearches: string;
  kindsOfCare: string;
  allTypes: string;
  changeDoctor: string;
  /** A question, the button of the care team for it, and the link to the care team. */
  updatePCPInPCText1: string;
  updatePCPInPCText2: string;
  updatePCPInPCText3: string;
  updatePCPInPCURLText: string;
  bookVisit: string;
  /** The quiz that finds a suitable doctor. */
  docQuiz: string;
  docQuizDesc: string;
  docQuizButton: string;
  /** The whole network as a printed directory. */
  directory: string;
  /** On the older platform. */
  serviceMissing: string;
  savedDoctors: string;
  noneSaved: string;
  keep: string;
  kept: string;
  /** Where to search. */
  near: With<'place'>;
  myLocation: string;
  home: string;
  searchWhereIAm: string;
  searchAtHome: string;
  changePlace: string;
  placeLabel: string;
  placeHint: string;
  searchHere: string;
  placeUnknown: string;
  placeLost: string;
  findingPlace: string;
  placeMissing: string;
  /** If the device can't determine its location. */
  searchError: string;
  /** The plan has no doctors near the device's location. */
  nobodyNearYou: string;
  permissionDenied: string;
  permissionDeniedDesc: string;
  goToSettings: string;
  cancel: string;
  outOfStateTitle: string;
  outOfStateText: string;
  searchAnyway: string;
  outOfStateDoctors: string;
  searchAwayToo: string;
  outOfStatePharmacies: string;
  /** The suggestions. */
  ssCareCategoryProvider: string;
  ssCareCategoryFacility: string;
  ssCareCategorySpecialities: string;
  ssCareCategoryConditions: string;
  ssCareCategoryCost: string;
  /** In the previous generation. */
  providersAndFacilities: string;
  /** A provider who isn't in the network. */
  providerOutOfNetworkError: string;
  nothingSuggested: string;
  /** If only one section was searched, with a button for searching everything. */
  nothingInSection: With<'section'>;
  searchEverything: string;
  miles: With<'miles'>;
  /** The results. */
  found: With<'count' | 'order'>;
  /** What a procedure costs with the providers on this page, if these are all results or only some of them. */
  prices: With<'low' | 'high'>;
  pricesHere: With<'low' | 'high'>;
  /** A list for a family member. */
  careFor: With<'care' | 'name'>;
  filterSort: string;
  /** Above a list of urgent care if all of it is closed at the moment. */
  allOpenToday: With<'time'>;
  allClosedUntil: With<'day' | 'time'>;
  noneFound: string;
  noneFoundText: string;
  /** For lists without filters. */
  noneFoundElsewhere: string;
  noneNearText: string;
  noneNamedText: string;
  searchWithin: With<'miles'>;
  showAll: string;
  map: string;
  list: string;
  inNetwork: string;
  /** For supplements, which have no network. */
  takesMedicare: string;
  notYetInNetwork: With<'date'>;
  planOver: string;
  /** While the plan itself hasn't started. */
  inNetworkFrom: With<'date'>;
  notInNetwork: string;
  preferred: string;
  /** If nothing says that the plan pays. */
  askNetwork: string;
  /** Above a list, while the member's networks aren't known. */
  networksMissing: string;
  youPay: With<'amount'>;
  youPayNothing: string;
  costComing: string;
  costNotCovered: string;
  costUnknown: string;
  call: string;
  callNumber: With<'number'>;
  getDirections: string;
  notSaved: string;
  pCareDoctor: string;
  /** The page of one provider. */
  hours: string;
  closed: string;
  speaks: string;
  offices: string;
  education: string;
  hospitals: string;
}
