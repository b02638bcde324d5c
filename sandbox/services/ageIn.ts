import { type AgeInInit, ageInOperations } from '../../src/services/member/ageIn';
import { answer } from '../answering';
import { ownerOf } from '../members/openPlan';

/** Members whom an agency of their own advises, by user ID. */
const AGENCIES: Readonly<Record<string, string>> = { kay: '1-800-555-0165' };

function rulesFor(userId: string): AgeInInit {
  const agencyPhoneNumber = AGENCIES[userId];
  return {
    ruleset: {
      memberProfileSettings: { affiliatedAgent: String(agencyPhoneNumber !== undefined) },
      memberAgencyAssignment: { agencyPhoneNumber },
    },
  };
}

answer(ageInOperations, {
  getMedicareAgeInInit: call => rulesFor(ownerOf(call).userId),
  postAgeInRecordEvent: () => ({}),
});
