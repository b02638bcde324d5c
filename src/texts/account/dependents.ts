/*
 * Shapes the wording only and has no effect at run time. A text object must supply each key, since
 * none is optional.
 */
import type { With } from '../fill';

/** The people on the member's plan. */
export interface DependentTexts {
  dependent: string;
  dependentSubHeader: string;
  accountCreated: string;
  accountNotCreated: string;
  noDependentsTitle: string;
  noDependents: string;
  spouse: string;
  child: string;
  subscriber: string;
  dob: string;
  inviteAccepted: string;
  email1: With<'name'>;
  inviteNote: With<'name'>;
  sendInvite: string;
  sendInviteAgain: With<'address'>;
  otherAddress: string;
  invited: With<'name'>;
  notInvited: With<'name'>;
  /**
   * A third outcome beside invited and notInvited, so an unclear result need not be reported as
   * either.
   */
  maybeInvited: With<'name'>;
  notInvitedYet: With<'name'>;
  under18: string;
  under18Info: string;
}
