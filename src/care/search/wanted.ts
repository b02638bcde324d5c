import type { SetDefaultsRequest } from '@/services/member/estimateRecords';
import type { ProviderSearch } from '@/services/member/findCare';
import type { Choice } from '@/services/member/findCareChoices';

/** One part of a treatment with an estimate. The member chooses its provider. */
export interface ServiceOfEstimate {
  claimNumber: string;
  carePathId: string;
  /** The request for the current estimate. */
  question: SetDefaultsRequest;
  /** Additional fields for the search for its providers. */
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

/** The subject of a list of results, as given by the page that opens it. */
export interface Wanted {
  title: string;
  categoryCode?: string;
  subCategoryCode?: string;
  /** The kind of provider under which the plan's website lists them. */
  webCategoryCode?: string;
  conditionSpecialtyList?: readonly string[];
  /** The member's condition, if only providers who treat it should be found. */
  conditionCode?: string;
  /** A specialty, a condition or a procedure, for the service that includes costs. */
  searchTerm?: { code: string; type: string };
  providerName?: string;
  /** The language with which the member's search begins. */
  spoken?: Choice;
  /** The member described what happened, and the title is what the search made of it. */
  isTold?: boolean;
  /** Only providers who also see patients by video. */
  isVCO?: boolean;
  /** The page on which the member asked for a price, unless it was the search itself. */
  comingFrom?: 'costTriage' | 'costDetails';
  /** The choices that led to the procedure there. */
  costTriageValue?: { category?: string; subCategory?: string };
  /** The code for places that perform operations without an overnight stay. */
  ambulatorySurCenterCode?: string;
  /** The search is for a provider in an estimate. */
  service?: ServiceOfEstimate;
  /** Only providers who take patients of the member's age. */
  suitsAge?: boolean;
  /** For lists of the older generations, which grow and have no costs. */
  isOlder?: boolean;
}
