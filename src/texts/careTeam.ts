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
  /** For a relative, on plans whose members don't choose a physician for others. */
  noPhysicianNeeded: With<'person'>;
  providerTitle: string;
  addToCareTeam: string;
  /** A website that compares prices outside the plan. */
  compareMedicalCostsLink: string;
  noDoctorsData: string;
  facilityTitle: string;
  noFacilitiesData: string;
  /** Why some doctors cost less. */
  ppnBanner: string;
  familyOrFriend: string;
  noFriends: string;
  /** The back end's names of relationships, as members read them. */
  relations: Readonly<Record<Relation, string>>;
  /** An open invitation, with and without the number of days left. */
  pending: With<'days'>;
  invited: string;
  expired: string;
  reinvite: string;
  invitationSent: With<'name'>;
  notSent: With<'name'>;
  areYouSureRemove: With<'name'>;
  removed: With<'name'>;
  removeFromTeam: string;
  notRemoved: With<'name'>;
  rightsMissing: string;
  notAllowed: string;
  remove: string;
  /** What happens after somebody is removed. */
  removePhysician: string;
  removeProvider: string;
  removeFriend: string;
  removeInvitation: string;
  /** Shown if nobody else can be invited. The second text is emphasised. */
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
  /** The title above `inviteMemberMsg`. */
  inviteMem: string;
  inviteUnknown: string;
  /** Changing what somebody may do. */
  change: string;
  personSection: string;
  save: string;
  emergencyContact: string;
  /** Undoes all changes. */
  reset: string;
  changed: With<'name'>;
  notChanged: With<'name'>;
  changeUnknown: string;
  /** For notifications that have no text of their own. */
  taskDone: string;
  formWrong: string;
  systemWrong: string;
  askSupport: string;
  /** The text around the link to the assistant. */
  needHelp: string;
  needHelpDes: string;
  virtualAssitantLink: string;
  needHelpDesCont: string;
}
