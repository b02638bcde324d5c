import type { SentFile } from '../body';
import { type Operation, operationsOf, sent } from '../operation';
import type { Confirmation, Envelope } from '../response';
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

/** The person to call in an emergency. */
export interface EmergencyFriend {
  relatedPartyid?: string;
  firstName?: string;
  lastName?: string;
  relationship?: string;
  phone?: { value?: string }[];
}

/** Somebody on the member's plan, with their number in it. */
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
  /** How complete the profile is, in percent. */
  profileOptimization?: number;
  addresses?: MemberAddress[];
  contacts?: MemberContact[];
  emergencyContacts?: EmergencyFriend[];
}

/** Addresses may also be changed on a website ("editLinkOut") or by the employer ("contactEmployerAddressMessage"). */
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

/** For members of employer groups, these replace some of the rights. */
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

/** An entry in the account's menu. */
export interface AccountCategory {
  key: string;
  label?: string;
  icon?: string;
  access?: boolean;
  /** The address that the entry opens outside the app. */
  linkout?: string;
  subDescription?: string;
  children?: AccountCategory[];
}

export type AccountConfiguration = Envelope<{
  rules?: AccountRules;
  ruleSet?: AccountRuleSet;
  categories?: AccountCategory[];
  /** The other people on the plan. */
  relationships?: FamilyMember[];
  /** The page where members report other insurance. */
  otherPlanUrl?: string;
}>;

/** The person whose account it is, if it isn't the signed-in member. */
export interface AccountRequest {
  partyId?: string | null;
  transaction?: string | null;
}

export interface ProfilePhoto {
  /** In browsers, this holds the file itself. */
  profile: SentFile;
  partyId?: string;
}

/** Another company's app that reads the member's data, or used to. */
export interface OutsideApp {
  id: string;
  appName?: string;
  /** A description of the data that it reads. */
  reads?: string;
  Status?: 'active' | 'stopped' | 'expired';
  /** The first and last day on which it may read the data. */
  startDate?: string;
  endDate?: string;
  /** Somebody acts for the member, and can see this too. */
  memberHasPerRep?: boolean;
}

interface OutsideApps {
  isMemberHasPersonalRep?: boolean;
  apps?: OutsideApp[];
}

export interface Dependent {
  /** Identifies the dependent in an invitation. */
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
  /** Dependents who already have an account of their own, and those who don't. */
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
  inviteDependentsInfo: post<DependentInvitation, Confirmation>(
    '/accountmanagement/dependents/invitations?{tx}',
    'request',
  ),
  resendInviteDependentsInfo: put<DependentInvitation, Confirmation>(
    '/accountmanagement/dependents/invitations?{tx}',
    'request',
  ),
  getThirdPartyAppsInfo: get<AccountRequest, Envelope<OutsideApps>>('/accountmanagement/outsideApps?{tx}'),
  deleteThirdPartyApps: remove<{ id: string }, unknown>('/accountmanagement/outsideApps/{id}?{tx}'),
} satisfies Record<string, Operation>;
