import type { Asking } from '../answering';
import { ownerOf, seesIntimate } from '../members/openPlan';
import { answersOf } from './aboutMe';
import { accountFor } from './books';

/** The names of the details that the plan doesn't know yet, and how complete the member's profile is in percent. */
export function completenessFor(asking: Asking) {
  const { addresses, contacts } = accountFor(asking);
  const answers = answersOf(ownerOf(asking));
  const isProven = (kind: string) => contacts.some(({ type, verified }) => type === kind && verified);
  const known = {
    mailingAddress: addresses.length > 0,
    emailVerification: isProven('email'),
    phoneVerification: isProven('mobile'),
    ...(seesIntimate(asking) && {
      ethnicity: answers.has('Ethnicity'),
      race: answers.has('Race'),
      education: answers.has('Education Level'),
      disability: answers.has('Q13') || answers.has('Q14'),
    }),
  };
  const entries = Object.entries(known);
  const profileNullAttr = entries.filter(([, isKnown]) => !isKnown).map(([name]) => name);
  return {
    profileNullAttr,
    profileOptimization: Math.round(100 * (1 - profileNullAttr.length / entries.length)),
  };
}
