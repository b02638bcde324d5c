import { accountOf } from '../../account/books';
import { bringBackContact, endContact, helperOf, helpersOf } from '../../account/endedContacts';
import { type DemoMember, members } from '../../members/members';
import { delegationsOf } from '../../members/openPlan';
import { memoryOf } from '../../memory';
import { circleOf } from './careTeams';
import { actsFor, inviterOf, personBehind } from './invitations';

const accessOf = (helper: DemoMember, owner: DemoMember) =>
  actsFor(helper, owner, 'edit') ? 'edit' : actsFor(helper, owner) ? 'view' : undefined;

/** How the plan and the member's list of helpers say that somebody is reached. */
const contactsOf = (helper: DemoMember, owner: DemoMember) =>
  [
    ...accountOf(helper).contacts.map(({ value }) => value),
    ...circleOf(owner)
      .friends.filter(friend => personBehind(owner, friend) === helper)
      .flatMap(({ email, phoneNum }) => [email, phoneNum]),
  ].flatMap(contact => contact || []);

function noteHelper(helper: DemoMember, owner: DemoMember) {
  const known = helperOf(owner, helper);
  const access = accessOf(helper, owner);
  for (const contact of contactsOf(helper, owner)) {
    known.contacts.add(contact);
    // They may help again, a moment after the member has removed them.
    if (access === 'edit' && known.access !== access) bringBackContact(owner, contact);
  }
  known.access = access;
}

function noteHelpers() {
  for (const helper of members)
    for (const { plan } of delegationsOf({ member: helper, memory: memoryOf(helper) })) {
      const owner = inviterOf(plan?.contract.partyId ?? '');
      if (owner) noteHelper(helper, owner);
    }
}

/**
 * Somebody was removed, may only look from now on, or their last day has passed. Forms that were open before may still
 * contain how they are reached.
 */
export function endFormerHelpers() {
  for (const owner of members)
    for (const [helper, known] of helpersOf(owner)) {
      const access = accessOf(helper, owner);
      if (access !== known.access && access !== 'edit')
        for (const contact of known.contacts) endContact(owner, contact);
      if (!access) helpersOf(owner).delete(helper);
    }
  noteHelpers();
}
