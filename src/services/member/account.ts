import type { SentFile } from '../body';
import { type Operation, operationsOf, sent } from '../operation';
import type { Envelope, Reply } from '../response';
import type { AccessRight } from './configuration';

const { get, post, put, remove } = operationsOf('member');

export interface MemberAddress {
  type?: string;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  countyCode?: string;
  countyName?: string;
}

/** A phone number or an e-mail address. */
export interface MemberContact {
  type: string;
  value?: string;
  verified?: boolean;
}

/** Whom to call when something happens to the member. */
export interface EmergencyFriend {
  relatedPartyid?: string;
  firstName?: string;
  lastName?: string;
  relationship?: string;
  phone?: { value?: string }[];
}

/** Somebody on the member's plan, by their number in it. */
export interface FamilyMember {
  personNo: string;
  firstName?: string;
  lastName?: string;
}

export interface DependentRequest {
  personNo: string;
  dependentPersonFlag: boolean;
}

export interface MemberAccount {
  /** How much of it is filled in, in percent. */
  profileOptimization?: number;
  addresses?: MemberAddress[];
  contacts?: MemberContact[];
  emergencyContacts?: EmergencyFriend[];
}

/** Addresses may also be changed elsewhere, or by somebody else: "editLinkOut", "contactEmployerAddressMessage". */
export type AddressRight = AccessRight | (string & {});

/** What the signed-in person may see and change of the account. */
export interface AccountRules {
  addresses?: {
    mailingAddress?: AddressRight;
    billingAddress?: AddressRight;
    permanentAddress?: AddressRight;
  };
  contacts?: { email?: AccessRight; mobile?: AccessRight; home?: AccessRight };
  optIn?: { emailOptIn?: AccessRight };
  communicationPreferences?: {
    EOB?: AccessRight;
    TCPA?: AccessRight;
    MyPlanSMS?: AccessRight;
    MyPlanEmail?: AccessRight;
  };
  reld?: { race?: AccessRight; ethnicity?: AccessRight; disability?: AccessRight };
  languages?: { spoken?: AccessRight; written?: AccessRight };
  languagePreference?: AccessRight;
  education?: AccessRight;
  secondaryInsurance?: AccessRight;
  pcp?: AccessRight;
  dependent?: { sendInvitation?: AccessRight };
  caregivers?: AccessRight;
  delegate?: { removeCaregiver?: AccessRight };
  thirdPartyApps?: AccessRight;
  manageCarePlace?: AccessRight;
  editDelegate?: AccessRight;
  updateSecurityProfile?: AccessRight;
  ruleSet?: AccountRuleSet | null;
}

/** Members of employers' groups have these in place of some rights. */
interface AccountRuleSet {
  personalInfo?: {
    contactInfo?: { editPrimaryAddress?: boolean };
    dependents?: { viewDependentRED?: boolean };
    demographicInfo?: {
      editEthnicity?: boolean;
      editRace?: boolean;
      editEducationLevel?: boolean;
      editDisabilityStatus?: boolean;
    };
  };
  communicationSettings?: { planHealthServices?: boolean; salesMarketing?: boolean };
}

/** A line of the account's menu. */
export interface AccountCategory {
  key: string;
  label?: string;
  icon?: string;
  access?: boolean;
  /** Where the line leads when it leaves the app. */
  linkout?: string;
  subDescription?: string;
  children?: AccountCategory[];
}

export type AccountConfiguration = Envelope<{
  rules?: AccountRules;
  ruleSet?: AccountRuleSet;
  categories?: AccountCategory[];
  /** The others on the plan. */
  relationships?: FamilyMember[];
  /** Where members tell of other insurance. */
  otherPlanUrl?: string;
}>;

/** Whose account it is, where it isn't the signed-in member's. */
export interface AccountRequest {
  partyId?: string | null;
  transaction?: string | null;
}

export interface ProfilePhoto {
  /** Browsers hold the file itself. */
  profile: SentFile;
  partyId?: string;
}

/** An app of somebody else that reads the member's data, or did. */
export interface OutsideApp {
  id: string;
  appName?: string;
  /** What it reads, in words. */
  reads?: string;
  Status?: 'active' | 'stopped' | 'expired';
  /** The first and the last day on which it may read. */
  startDate?: string;
  endDate?: string;
  /** Somebody acts for the member, and sees this too. */
  memberHasPerRep?: boolean;
}

interface OutsideApps {
  isMemberHasPersonalRep?: boolean;
  apps?: OutsideApp[];
}

export interface Dependent {
  /** Names the dependent in an invitation. */
  relPartyId: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  /** In any letter case, such as "SPOUSE". */
  relationship?: string;
  dob?: string;
  emailAddress?: string;
  isRegistered?: boolean;
  isUnder18?: boolean;
}

export interface Dependents {
  /** Who has an account of their own, and who has none yet. */
  created?: Dependent[];
  notCreated?: Dependent[];
}

export interface DependentInvitation {
  userPartyId: string;
  userEmail: string;
}

export const accountOperations = {
  getMyAccount: get<AccountRequest, Envelope<MemberAccount> & { profileNullAttr?: string[] }>(
    '/accountmanagement/member?{tx}[&partyId={partyId}]',
  ),
  getDependentAccount: get<DependentRequest, Envelope<MemberAccount>>(
    '/accountmanagement/dependent?{tx}&personNo={personNo}&dependentPersonFlag={dependentPersonFlag}',
  ),
  getMyAccountMemberDetail: get<AccountRequest, Envelope<Record<string, unknown>>>(
    '/accountmanagement/memberDetail?{tx}[&partyId={partyId}]',
  ),
  getPhoto: post<ProfilePhoto, unknown>(
    '/accountmanagement/photo?{tx}',
    {
      profile: sent('profile'),
      partyId: sent('partyId'),
    },
    { multipart: true },
  ),
  deletePhoto: remove<object | undefined, unknown>('/accountmanagement/photo?{tx}'),
  getDependentsInfo: get<AccountRequest, Envelope<Dependents>>('/accountmanagement/dependents?{tx}'),
  inviteDependentsInfo: post<DependentInvitation, Reply>(
    '/accountmanagement/dependents/invitations?{tx}',
    'request',
  ),
  resendInviteDependentsInfo: put<DependentInvitation, Reply>(
    '/accountmanagement/dependents/invitations?{tx}',
    'request',
  ),
  getThirdPartyAppsInfo: get<AccountRequest, Envelope<OutsideApps>>('/accountmanagement/outsideApps?{tx}'),
  deleteThirdPartyApps: remove<{ id: string }, unknown>('/accountmanagement/outsideApps/{id}?{tx}'),
} satisfies Record<string, Operation>;
