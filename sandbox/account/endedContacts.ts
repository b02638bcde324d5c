import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

/** In milliseconds. A form that somebody has left open is gone by then. */
const FORMS_LAST = 24 * 60 * 60_000;

const endedOf = (owner: DemoMember) => memoryOf(owner).get('ended contacts', () => new Map<string, number>());

const plainContact = (contact: string) => contact.trim().toLowerCase();

/** Notes an address or a number at which others got the member's news, until their help ended. */
export const endContact = (owner: DemoMember, contact: string) =>
  endedOf(owner).set(plainContact(contact), Date.now() + FORMS_LAST);

/**
 * The addresses and numbers that helpers have entered, even if the member has replaced them since. Whoever sends one back
 * with a form counts as well, as nobody knows whose it is.
 */
const enteredOf = (owner: DemoMember) =>
  memoryOf(owner).get('contacts by helpers', () => new Map<string, Set<DemoMember>>());

export function noteHelpersContact(owner: DemoMember, contact: string, helper: DemoMember) {
  const [entered, key] = [enteredOf(owner), plainContact(contact)];
  entered.set(key, (entered.get(key) ?? new Set()).add(helper));
}

/** Forms that were open before may still contain what a helper had entered. */
export function endContactsOf(owner: DemoMember, hasEnded: (helper: DemoMember) => boolean) {
  const entered = enteredOf(owner);
  for (const [contact, helpers] of entered) {
    if (![...helpers].some(hasEnded)) continue;
    endContact(owner, contact);
    entered.delete(contact);
  }
}

/** Whether a request may only have this address or number because its form was open before. */
export const isEndedContact = (owner: DemoMember, contact: string) =>
  (endedOf(owner).get(plainContact(contact)) ?? 0) > Date.now();
