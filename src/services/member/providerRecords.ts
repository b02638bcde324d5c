export interface ProviderAddress {
  /** Identifies this address among the provider's addresses. */
  providerAddressKey?: string | number;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  county?: string;
  zipCode?: string;
  telephoneNumber?: string;
  /** In miles. */
  distance?: number;
}

/** Identifies a provider at one location in one network. Reviews are stored under these keys. */
export interface FivePartKeys {
  providerNetworkCode?: string;
  providerNumber?: string;
  providerNumberSuffix?: string;
  providerPlanCode?: string;
  providerProductCode?: string;
  providerSequenceNo?: string;
  /** The same keys in the national directory. */
  planCode?: string;
  productIdentifier?: string;
  planProviderIdentifier?: string;
  ostrelaProviderIdentifier?: string;
  ostrelaProviderMasterIdentifier?: string;
  ostrelaProviderLocationMasterIdentifier?: string;
  providerInfo?: {
    ostrelAssociationKey?: Pick<FivePartKeys, 'planCode' | 'productIdentifier' | 'planProviderIdentifier'>;
  };
}

type YesOrNo = 'Y' | 'N';

/** A doctor or a facility, as returned by lists and searches. */
export interface ProviderEntry extends ProviderAddress {
  providerKey?: string;
  providerLocationKey?: string;
  providerPartyId?: string;
  serviceLocationId?: string;
  displayName?: string;
  courtseyTitle?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  lastNameOrBusinessName?: string;
  gender?: string;
  /** "03" for a facility. */
  providerType?: string;
  providerDetailTypeNm?: string;
  providerEntityType?: string;
  isPharmacy?: boolean;
  primarySpecialty?: string;
  primarySpecialtyId?: string;
  subSpecializationDescription?: string;
  acceptingNewPatients?: string;
  acceptingNewPatientsCode?: string;
  latitude?: number;
  longitude?: number;
  address?: ProviderAddress[];
  nationalProviderNumber?: string;
  tarnellAssignedNumber?: string;
  tarnellAssignedSuffixNumber?: string;
  ostrelcProviderID?: string;
  ostrelaProviderMasterIdentifier?: string;
  ostrelaProviderLocationMasterIdentifier?: string;
  providerFivePartKeys?: FivePartKeys;
  providerParStatus?: string;
  networkList?: { networkCode?: string; networkName?: string }[];
  associationProgramsList?: { affiliationAssociationCode?: string }[];
  physicianGroupAffiliations?: { displayName?: string; name?: string; providerKey?: string }[];
  effectiveDate?: string;
  expirationDate?: string;
  extendedOfficeHours?: string;
  extendedSupply?: boolean;
  open24Hours?: boolean;
  officeHours?: { dayOfWeek?: string; beginHour?: string; endHour?: string }[];
  /** Days on which the office is closed despite its usual hours, such as holidays: "2026-12-25". */
  closedOn?: string[];
  handicappedAccessIn?: YesOrNo;
  anchorLogoCode?: string;
  anchorLogoURL?: string;
  virtualCareLogoURL?: string;
  providerPhotoUrl?: string;
  providerImageURL?: string;
  /** An image as Base64 text. */
  providerImage?: string;
  /** The provider is in the plan's preferred network. */
  isPpnProvider?: boolean;
  isMyProvider?: boolean;
  isFavoriteProvider?: boolean;
  isCurrentPCP?: boolean;
  isUpcomingPCP?: boolean;
  providerL1Indicator?: YesOrNo;
  MCCIndicator?: YesOrNo;
  PCPIndicator?: YesOrNo;
  /** Whether appointments can be booked online, and in which way. */
  isBookNow?: boolean;
  appointmentBookType?: string;
  appointmentVendorCode?: string;
  /** The same in records of the care team. */
  vendorCode?: string;
  /** What the member would pay. Null until it is known. */
  estimatedCostShare?: number | null;
  /** What the price is for, in the member's words, if it isn't a visit to a doctor's office. */
  pricedFor?: string;
  /** The care in the member's words, if their plan never covers it. There is no price then. */
  notCovered?: string;
  /** Replaces the price if there are many: "Price depends on the scan". */
  dependsOn?: string;
}

export interface HospitalDepartment {
  /** "ER", "RAD" and so on. */
  department?: string;
  isInNetwork?: boolean;
}

/** The texts for a program are stored under its key. */
interface ProgramEntry {
  key?: string;
  programTitle?: unknown;
  programDescription?: unknown;
  programSubDescription?: unknown;
}

/** Everything that the plan knows about a provider. */
export interface ProviderDetailsRecord extends ProviderEntry {
  /** The provider's other locations, in some directories. Others list all locations in `address`. */
  otherAddressList?: ProviderAddress[];
  /** "06" and "07" are pharmacies. */
  providerTypeCategoryCode?: string;
  languageCodes?: string[];
  /** Spoken by other people in the office. */
  staffLanguageCodes?: string[];
  hospitalAffiliations?: string[];
  graduationYear?: string;
  certifications?: string[];
  boardCertifications?: string[];
  accreditations?: { id?: string; state?: string; body?: string }[];
  servicesOffered?: { service?: string }[];
  modalities?: { modalityDesc?: string }[];
  /** Other providers in the network at the same location. */
  physicianNames?: { name?: string; providerKey?: string; providerSpecialtyDesc?: string }[];
  /** For each hospital, the departments that send their own bills. */
  hospitalBasedPhysicians?: Readonly<Record<string, readonly HospitalDepartment[] | null>>;
  contractedSpecialties?: {
    contractedSpecialtyCode?: string | number;
    contractedSpecialtyDesc?: string;
    contractedSubSpecializationDescription?: string;
  }[];
  credentialedSpecialties?: { credentialedSpecialtyDesc?: string }[];
  /** Such as "Infant - 18 years" or "19 - 64 years". */
  providerPatientAgeRange?: string;
  /** Groups of programs. Each field that is set stands for one of the program's texts in the app. */
  programDetails?: { key?: string; program?: ProgramEntry[] }[];
  programList?: { programCode?: string; programTitle?: string; programDescription?: string }[];
  acceptedPlanList?: { planName?: string }[];
}
