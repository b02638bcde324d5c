export interface ProviderAddress {
  /** Names this address among those of its provider. */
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

/** Names a provider at one place in one network: reviews are kept under it. */
export interface FivePartKeys {
  providerNetworkCode?: string;
  providerNumber?: string;
  providerNumberSuffix?: string;
  providerPlanCode?: string;
  providerProductCode?: string;
  providerSequenceNo?: string;
  /** The national directory's names for the same. */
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

/** A doctor or a place of care, as lists and searches carry it. */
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
  /** Days on which nobody is there all the same, such as holidays: "2026-12-25". */
  closedOn?: string[];
  handicappedAccessIn?: YesOrNo;
  anchorLogoCode?: string;
  anchorLogoURL?: string;
  virtualCareLogoURL?: string;
  providerPhotoUrl?: string;
  providerImageURL?: string;
  /** A picture as Base64 text. */
  providerImage?: string;
  /** In the plan's preferred network. */
  isPpnProvider?: boolean;
  isMyProvider?: boolean;
  isFavoriteProvider?: boolean;
  isCurrentPCP?: boolean;
  isUpcomingPCP?: boolean;
  providerL1Indicator?: YesOrNo;
  MCCIndicator?: YesOrNo;
  PCPIndicator?: YesOrNo;
  /** Takes appointments online, and with whom. */
  isBookNow?: boolean;
  appointmentBookType?: string;
  appointmentVendorCode?: string;
  /** What the member would pay; null while it is not known. */
  estimatedCostShare?: number | null;
  /** What the price is for, in the member's words, where that is no visit to a doctor's office. */
  pricedFor?: string;
  /** The care in the member's words, where their plan never pays for it: there is no price then. */
  notCovered?: string;
  /** In place of a price where there are many: "Price depends on the scan". */
  dependsOn?: string;
}

export interface HospitalDepartment {
  /** "ER", "RAD" and so on. */
  department?: string;
  isInNetwork?: boolean;
}

/** The texts of a program stand under its key. */
interface ProgramEntry {
  key?: string;
  programTitle?: unknown;
  programDescription?: unknown;
  programSubDescription?: unknown;
}

/** Everything that the plan knows of one provider. */
export interface ProviderDetailsRecord extends ProviderEntry {
  /** Where else they work, as some directories tell it. Others have all places in `address`. */
  otherAddressList?: ProviderAddress[];
  /** "06" and "07" for pharmacies. */
  providerTypeCategoryCode?: string;
  languageCodes?: string[];
  /** Spoken by others in the office. */
  staffLanguageCodes?: string[];
  hospitalAffiliations?: string[];
  graduationYear?: string;
  certifications?: string[];
  boardCertifications?: string[];
  accreditations?: { id?: string; state?: string; body?: string }[];
  servicesOffered?: { service?: string }[];
  modalities?: { modalityDesc?: string }[];
  /** Others in the network at the same place. */
  physicianNames?: { name?: string; providerKey?: string; providerSpecialtyDesc?: string }[];
  /** By hospital, the departments that send bills of their own. */
  hospitalBasedPhysicians?: Readonly<Record<string, readonly HospitalDepartment[] | null>>;
  contractedSpecialties?: {
    contractedSpecialtyCode?: string | number;
    contractedSpecialtyDesc?: string;
    contractedSubSpecializationDescription?: string;
  }[];
  credentialedSpecialties?: { credentialedSpecialtyDesc?: string }[];
  /** Such as "Infant - 18 years" or "19 - 64 years". */
  providerPatientAgeRange?: string;
  /** Programs in groups; what is set has a text. */
  programDetails?: { key?: string; program?: ProgramEntry[] }[];
  programList?: { programCode?: string; programTitle?: string; programDescription?: string }[];
  acceptedPlanList?: { planName?: string }[];
}
