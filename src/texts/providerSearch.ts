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

/** Finding a doctor or another place of care. */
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
  /** In the empty field, by what of it is searched in. */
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
  /** A question, then which button of the care team answers it, and the link that leads there. */
  updatePCPInPCText1: string;
  updatePCPInPCText2: string;
  updatePCPInPCText3: string;
  updatePCPInPCURLText: string;
  bookVisit: string;
  /** The quiz that finds a doctor. */
  docQuiz: string;
  docQuizDesc: string;
  docQuizButton: string;
  /** The whole network, as a book. */
  directory: string;
  /** On the older platform. */
  serviceMissing: string;
  savedDoctors: string;
  noneSaved: string;
  keep: string;
  kept: string;
  /** The place. */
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
  /** Where the device can't tell the place. */
  searchError: string;
  /** The plan has no doctors in that part of the world. */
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
  /** In the generation before. */
  providersAndFacilities: string;
  /** A provider that the network lacks. */
  providerOutOfNetworkError: string;
  nothingSuggested: string;
  /** Where only one kind of thing was searched, and the way to the others. */
  nothingInSection: With<'section'>;
  searchEverything: string;
  /** "[miles] mi" */
  miles: With<'miles'>;
  /** The results. "[count] near [place]" */
  found: With<'count' | 'order'>;
  /** What a procedure costs at those on show, of all who were found or of some. */
  prices: With<'low' | 'high'>;
  pricesHere: With<'low' | 'high'>;
  /** A list for somebody of the family. */
  careFor: With<'care' | 'name'>;
  filterSort: string;
  /** Over a list of urgent care where nobody is there now. */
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
  notYetInNetwork: With<'date'>;
  planOver: string;
  /** While the plan itself is yet to start. */
  inNetworkFrom: With<'date'>;
  notInNetwork: string;
  preferred: string;
  /** Where nothing says that the plan pays. */
  askNetwork: string;
  /** Over a list, while nobody knows the member's networks. */
  networksMissing: string;
  /** "[amount]" */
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
