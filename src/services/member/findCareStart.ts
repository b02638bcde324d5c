import type { Envelope } from '../response';

/** A person on the contract for whom the search or estimate can be. */
export interface SearchedMember {
  /** The name, with something that distinguishes this person from the others if needed. */
  label?: string;
  value?: string;
  firstName?: string;
  lastName?: string;
  /** "YYYY-MM-DD" */
  dob?: string;
  personNo?: string;
  /** "01" for the holder of the contract. */
  indDataSrcCd2?: string;
  /** The party for whom costs are calculated. */
  individualptyid?: string;
}

interface PrimaryCare {
  providerStatus?: string;
  providerID?: string;
  providerFirstName?: string;
  providerLastName?: string;
  location?: { cityNm?: string; line1Ad?: string; zipCd?: string }[];
}

export type FindCareFlag =
  | 'isActive'
  | 'isFuture'
  | 'isHmo'
  | 'isDentalOnly'
  | 'isTorvaGroup'
  | 'isMedicare'
  | 'isDsnp'
  | 'isMedRx'
  | 'isMPPorASOGroup'
  | 'isLegacyASO'
  | 'isLegacyMPP'
  | 'isMyVaska'
  | 'isMyVaskaConnectedCare'
  | 'isZerozuzPCP'
  | 'isPpnEligible';

/** What finding care needs to know about the member before it opens: the response of its feature set-up. */
export type FindCareInit = Envelope<{
  flags?: Partial<Record<FindCareFlag, boolean>>;
  /** Searches use the service that also returns costs. */
  useEps?: boolean;
  primaryCarePhysician?: PrimaryCare[];
  personNo?: string;
  demographicInfo?: SearchedMember;
  relationships?: SearchedMember[];
  medicare?: boolean;
  isMember?: boolean;
  isDelegate?: boolean;
}>;
