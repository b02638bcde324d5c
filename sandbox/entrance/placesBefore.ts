import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';
import { onFile, type Way } from '../post/post';

const WEEK = 7 * 24 * 60 * 60_000;

interface Before {
  place: string;
  until: number;
}

const placesBefore = (member: DemoMember) =>
  memoryOf(member).get('places before', () => new Map<Way, Before>());

/**
 * Where a code goes that lets somebody in. Whoever picks up an open phone can name an address of their own, so a new one
 * counts only once the member has had time to notice.
 */
export function provenPlace(member: DemoMember, way: Way): string {
  const before = placesBefore(member).get(way);
  return before && before.until > Date.now() ? before.place : onFile[way](member);
}

/** To be called before each change. However many follow, the first place goes on to count. */
export function keepPlace(member: DemoMember, way: Way) {
  placesBefore(member).set(way, { place: provenPlace(member, way), until: Date.now() + WEEK });
}
