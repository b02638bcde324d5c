import type { CareKindTexts } from './careKinds';
import type { CareLinkTexts } from './careLinks';
import type { CareReasonTexts } from './careReasons';
import type { VisitTexts } from './visits';

type Relation =
  'spouse' | 'partner' | 'son' | 'daughter' | 'child' | 'parent' | 'brother' | 'sister' | 'friend' | 'other';

/** The people and places that look after the member. */
export interface CareTeamTexts extends CareKindTexts, CareLinkTexts, CareReasonTexts, VisitTexts {
  urgentCareCenters: string;
  physicianTitle: string;
  noPhysician: string;
  providerTitle: string;
  addToCareTeam: string;
  noDoctorsData: string;
  familyOrFriend: string;
  noFriends: string;
  /** How the back end's names of relations read. */
  relations: Readonly<Record<Relation, string>>;
  mayView: string;
  mayEdit: string;
  /** An open invitation, with and without "[days]" left. */
  pending: string;
  invited: string;
  expired: string;
  reinvite: string;
  /** The following name "[name]". */
  invitationSent: string;
  notSent: string;
  areYouSureRemove: string;
  notRemoved: string;
  notAllowed: string;
  remove: string;
  /** What follows from removing. */
  removePhysician: string;
  removeProvider: string;
  removeFriend: string;
  removeInvitation: string;
  /** The invitation. */
  addAFriendsAndLovedOnes: string;
  inviteCareTeam: string;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  relationship: string;
  selectOne: string;
  access: string;
  invite: string;
  nameWrong: string;
  emailWrong: string;
  phoneWrong: string;
  relationshipMissing: string;
  inviteUnknown: string;
  /** What somebody may do, changed. */
  change: string;
  save: string;
  changed: string;
  notChanged: string;
  changeUnknown: string;
}
