import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

/** In milliseconds. A form that somebody has left open is gone by then. */
const FORMS_LAST = 24 * 60 * 60_000;

const takenFrom = (owner: DemoMember) => memoryOf(owner).get('taken back', () => new Map<string, number>());

const plainContact = (contact: string) => contact.trim().toLowerCase();

/** Notes an address or a number at which others got the member's news, until their help ended. */
export const takeBack = (owner: DemoMember, contact: string) =>
  takenFrom(owner).set(plainContact(contact), Date.now() + FORMS_LAST);

/** Whether a request may only have this address or number because its form was open before. */
export const isTakenBack = (owner: DemoMember, contact: string) =>
  (takenFrom(owner).get(plainContact(contact)) ?? 0) > Date.now();
