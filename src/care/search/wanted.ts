import type { SetDefaultsRequest } from '@/services/member/estimateRecords';
import type { ProviderSearch } from '@/services/member/findCare';

/** One part of a treatment whose price is estimated. The member chooses who does it. */
export interface ServiceOfEstimate {
  claimNumber: string;
  carePathId: string;
  /** Asks for the estimate as it stands. */
  question: SetDefaultsRequest;
  /** What the search for its providers has to say. */
  search: Pick<
    ProviderSearch,
    | 'carepathId'
    | 'estimate'
    | 'setNo'
    | 'estimateDetails'
    | 'source'
    | 'webOrigin'
    | 'diamondProviderType'
    | 'diamondProviderSpecialty'
  >;
}

/** What a list of results is about, told by whoever opens it. */
export interface Wanted {
  title: string;
  categoryCode?: string;
  subCategoryCode?: string;
  /** Where the plan's website lists such providers. */
  webCategoryCode?: string;
  conditionSpecialtyList?: readonly string[];
  /** What the member has, where only those are wanted who treat it. */
  conditionCode?: string;
  /** A specialty, a condition or a procedure, for the service that tells costs. */
  searchTerm?: { code: string; type: string };
  providerName?: string;
  /** The member told what has happened, and the title is what the search made of it. */
  isTold?: boolean;
  /** Only who also sees patients by video. */
  isVCO?: boolean;
  /** Where the member asked for a price, if it was not the search itself. */
  comingFrom?: 'costTriage' | 'costDetails';
  /** How they came to the procedure there. */
  costTriageValue?: { category?: string; subCategory?: string };
  /** A place for operations that don't need a night in hospital. */
  ambulatorySurCenterCode?: string;
  /** The member chooses a provider for an estimate. */
  service?: ServiceOfEstimate;
  /** Only who takes patients of the member's age. */
  suitsAge?: boolean;
  /** For a list of the older generations: it grows, and nobody works out costs for it. */
  isOlder?: boolean;
}
