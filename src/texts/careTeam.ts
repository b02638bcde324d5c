import type { CareKindTexts } from './careKinds';
import type { CareLinkTexts } from './careLinks';
import type { PartnerNoticeTexts } from './careNotices';
import type { CareReasonTexts } from './careReasons';
import type { With } from './fill';
import type { PhysicianTexts } from './physicians';
import type { VisitTexts } from './visits';

type Relation =
  | 'spouse'
  | 'partner'
  | 'son'
  | 'daughter'
  | 'child'
  | 'parent'
  | 'brother'
  | 'sister'
  | 'friend'
  | 'other'
  | 'care taker'
  | 'healthcare professional';

/** The people and places that look after the member. */
export interface CareTeamTexts
  extends CareKindTexts,
    CareLinkTexts,
    CareReasonTexts,
    VisitTexts,
    PartnerNoticeTexts,
    PhysicianTexts {
  urgentCareCenters: string;
  physicianTitle: string;
  noPhysician: string;
  /** For a relative, where a plan's members choose none for others. */
  noPhysicianNeeded: With<'person'>;
  providerTitle: string;
  addToCareTeam: string;
  /** Where prices are compared outside of the plan. */
  compareMedicalCostsLink: string;
  noDoctorsData: string;
  facilityTitle: string;
  noFacilitiesData: string;
  /** Why some doctors cost less. */
  ppnBanner: string;
  familyOrFriend: string;
  noFriends: string;
  /** How the back end's names of relations read. */
  relations: Readonly<Record<Relation, string>>;
  /** An open invitation, with and without "[days]" left. */
  pending: With<'days'>;
  invited: string;
  expired: string;
  reinvite: string;
  /** The following name "[name]". */
  invitationSent: With<'name'>;
  notSent: With<'name'>;
  areYouSureRemove: With<'name'>;
  removed: With<'name'>;
  removeFromTeam: string;
  notRemoved: With<'name'>;
  rightsMissing: string;
  notAllowed: string;
  remove: string;
  /** What follows from removing. */
  removePhysician: string;
  removeProvider: string;
  removeFriend: string;
  removeInvitation: string;
  /** When nobody else can be invited. The second one stands out. */
  mxCaregiverMsg1: string;
  mxAddCaregiver: string;
  mxCaregiverMsg2: string;
  /** The invitation. */
  addAFriendsAndLovedOnes: string;
  inviteCareTeam: string;
  email: string;
  phone: string;
  relationship: string;
  selectOne: string;
  access: string;
  invite: string;
  relationshipMissing: string;
  /** Over `inviteMemberMsg`. */
  inviteMem: string;
  inviteUnknown: string;
  /** What somebody may do, changed. */
  change: string;
  personSection: string;
  save: string;
  emergencyContact: string;
  /** Puts everything back as it was. */
  reset: string;
  changed: With<'name'>;
  notChanged: With<'name'>;
  changeUnknown: string;
  /** What notifications say that have no words of their own. */
  taskDone: string;
  formWrong: string;
  systemWrong: string;
  askSupport: string;
  /** Around the link to the assistant. */
  needHelp: string;
  needHelpDes: string;
  virtualAssitantLink: string;
  needHelpDesCont: string;
}
