import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

/** In milliseconds. A form that somebody has left open is gone by then. */
const FORMS_LAST = 24 * 60 * 60_000;

const endedOf = (owner: DemoMember) => memoryOf(owner).get('ended contacts', () => new Map<string, number>());

/** People write numbers in many ways. */
const plainContact = (contact: string) =>
  contact.includes('@') ? contact.trim().toLowerCase() : contact.replace(/\D/g, '');

/** Notes an address or a number at which others got the member's news, until their help ended. */
export const endContact = (owner: DemoMember, contact: string) =>
  endedOf(owner).set(plainContact(contact), Date.now() + FORMS_LAST);

/** Somebody helps again. */
export const bringBackContact = (owner: DemoMember, contact: string) =>
  endedOf(owner).delete(plainContact(contact));

interface Helper {
  access?: 'view' | 'edit';
  /** The addresses and numbers at which they were reached, or which they have entered, even if others replaced them. */
  contacts: Set<string>;
}

/** Who helped a member at the last request. */
export const helpersOf = (owner: DemoMember) =>
  memoryOf(owner).get('helpers', () => new Map<DemoMember, Helper>());

export function helperOf(owner: DemoMember, helper: DemoMember) {
  const known: Helper = helpersOf(owner).get(helper) ?? { contacts: new Set() };
  helpersOf(owner).set(helper, known);
  return known;
}

/** Whoever sends the contact back with a form counts as well, as nobody knows whose it is. */
export const noteHelpersContact = (owner: DemoMember, contact: string, helper: DemoMember) =>
  helperOf(owner, helper).contacts.add(contact);

/** Whether a request may only have this address or number because its form was open before. */
export const isEndedContact = (owner: DemoMember, contact: string) =>
  (endedOf(owner).get(plainContact(contact)) ?? 0) > Date.now();
