import type { Envelope } from '../response';

/** A person of the contract whom a search or an estimate may be for. */
export interface SearchedMember {
  /** The name, and what tells this person from the others. */
  label?: string;
  value?: string;
  firstName?: string;
  lastName?: string;
  /** "YYYY-MM-DD" */
  dob?: string;
  personNo?: string;
  /** "01" for who holds the contract. */
  indDataSrcCd2?: string;
  /** Costs are worked out for this party. */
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

/** What finding care must know of the member before it opens: the answer of its feature set-up. */
export type FindCareInit = Envelope<{
  flags?: Partial<Record<FindCareFlag, boolean>>;
  /** Searches go to the service that also knows costs. */
  useEps?: boolean;
  primaryCarePhysician?: PrimaryCare[];
  personNo?: string;
  demographicInfo?: SearchedMember;
  relationships?: SearchedMember[];
  medicare?: boolean;
  isMember?: boolean;
  isDelegate?: boolean;
}>;
