import type { Envelope } from '../response';
import type { AccessRight } from './configuration';
import type { ProviderEntry } from './providerRecords';

/** A person whom the member allows to see or change their data. */
export interface FriendsAndFamilyMember {
  id?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  relationship?: string;
  phoneNum?: string;
  email?: string;
  privacySettings?: 'view' | 'edit';
  status?: string;
  inviteStatus?: string;
  role?: string;
  /** "Y" for an emergency contact. */
  emergencyContact?: string;
  inviteExpired?: boolean;
  daysRemaining?: number;
  /** The last day of their access, such as "2027-03-31". Without a date, it lasts until the member ends it. */
  expirationDate?: string;
}

/**
 * `relatedPartyId` identifies the link between the member and a primary care physician. It is sent to remove that
 * physician.
 */
export type CareTeamProvider = ProviderEntry & { relatedPartyId?: string; age?: string };

export type CareTeamResponse = Envelope<{
  primaryCarePhysician?: CareTeamProvider[];
  providers?: CareTeamProvider[];
  friendsAndFamily?: FriendsAndFamilyMember[];
}>;

export type CareTeamRight =
  'managePcp' | 'pcp' | 'manageCarePlace' | 'manageCareTeam' | 'inviteDelegate' | 'editDelegate';

interface RelationshipEntry {
  /** "SELF" for the signed-in member. */
  relationship?: string;
  firstName?: string;
  lastName?: string;
  /** "YYYY-MM-DD" */
  dob?: string;
  personNo?: string;
}

export type CareTeamInitResponse = Envelope<{
  rules?: Partial<Record<CareTeamRight, AccessRight>>;
  relationships?: RelationshipEntry[];
}>;

export type PlanKind = 'HMO' | 'PPO';

export interface CareTeamRequest {
  partyId?: string | null;
  personNo?: string | null;
  plan?: PlanKind | null;
}

/** 0 means success. */
export interface CareTeamOutcome {
  responseCode?: string | number;
  /** A new physician is confirmed with a number. */
  data?: { responseCode?: string | number; confirmationNumber?: string };
}

export interface FriendsAndFamilyInvitation {
  friendsandfamily: {
    firstName: string;
    lastName: string;
    email: string;
    phoneNum: string;
    relationship: string;
    emergencyContact: boolean;
    privacySetting: 'view' | 'edit';
    emailLanguage?: string;
    /** "YYYY-MM-DD" */
    expirationDate?: string;
  };
  partyId?: string | null;
  plan?: PlanKind;
}

export interface FriendsAndFamilyUpdate {
  friendsandfamily: {
    relatedPartyId?: string;
    /** Left out if unchanged, because it may have been changed on another device. */
    privacySetting?: 'view' | 'edit';
    relationShip?: string;
    role?: string;
    memberFirstName?: string;
    delegateFirstName?: string;
    delegateLastName?: string;
    /** Left out if unchanged. */
    emergencyContact?: boolean;
    /** Left out if unchanged; null if access no longer expires. */
    expirationDate?: string | null;
  };
  partyId?: string | null;
  plan?: PlanKind;
}

export interface RemovedCareProfile {
  id?: string | null;
  relationship?: string | null;
  role?: string | null;
  delegateFirstName?: string | null;
  delegateLastName?: string | null;
  /** The member's first name. */
  memberName?: string | null;
  partyId?: string | null;
}

/** Requests the displayed provider details again after they were changed. */
interface FromDetails {
  plan?: PlanKind | null;
  applicationId?: string;
  networkList?: string | null;
  language?: string;
  comingFrom?: 'ProviderDetailsPage' | string;
  providerDetailsRequest?: { providerKey?: string; addressKey?: string | number };
}

export interface NewFavoriteProvider extends FromDetails {
  firstName?: string;
  middleName?: string;
  lastName?: string;
  providerId?: string;
  addressKey?: string | number;
  primarySpecialty?: string;
  cvNum?: string;
  personNo?: string;
}

export interface RemovedFavoriteProvider extends FromDetails {
  providerKey?: string;
  providerAddressKey?: string | number;
  personNo?: string;
  partyId?: string | null;
  isOrvStatus?: boolean;
}

export interface HmoPhysician {
  ostrelcvProviderId?: string;
  providerFirstName?: string;
  providerLastName?: string;
  /** "YYYY-MM-DD" */
  requestEffectiveDate?: string;
  tarnellAssignedSuffixNumber?: string;
  language?: string;
  personNumber?: string;
  plan?: PlanKind;
  partyId?: string | null;
}

export interface PpoPhysician {
  providerId?: string;
  firstName?: string;
  lastName?: string;
  middleName?: string;
  /** "YYYY-MM-DD" */
  effectiveDate?: string;
  addressKey?: string | number;
  tarnellAssignedNumber?: string;
  nationalProviderNumber?: string;
  tarnellAssignedSuffixNumber?: string;
  plan?: PlanKind;
  partyId?: string | null;
}

/** The member's doctor, in the form that the partner for virtual care needs. */
export interface VirtualHealthRequest {
  city?: string | null;
  providerAddressLine1?: string | null;
  providerOSTRELNumber?: string | null;
  providerName?: string | null;
  zipCode?: string | null;
  personNo?: string | null;
}

export interface VirtualHealth {
  isZerozuzPCP?: boolean;
  isMedAdvantage?: boolean;
  effectiveDate?: string;
}
