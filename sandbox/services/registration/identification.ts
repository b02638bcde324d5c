/*
 * Finds out who somebody is before they can sign in, and tells the app how they can go on. The
 * details they give are matched to a member, and the purpose of the request then picks one of
 * three answers: opening an account, choosing a new password, or learning a forgotten user ID. The
 * first two open an attempt, whose token the later requests must bring along. Invitations take a
 * shorter way to the same kind of token.
 */
import {
  type IdentificationAnswer,
  type IdentificationRequest,
  identificationOperations,
  type SecurityQuestions,
} from '../../../src/services/registration/identification';
import { maskEmail } from '../../../src/services/registration/maskEmail';
import { STATUS } from '../../../src/services/registration/statuses';
import { answer } from '../../answering';
import { openAttempt } from '../../entrance/attempts';
import { identify, invitedWith, isInvited } from '../../entrance/people';
import { placeOnFile } from '../../entrance/placeOnFile';
import { askedOf } from '../../entrance/questions';
import { userIdOf } from '../../members/accounts';
import type { DemoMember } from '../../members/members';

const brandsOf = ({ plans }: DemoMember) => {
  // Two or more plans give 'MULTI' whatever their apps are. A single plan gives the value for its
  // app, and a member without plans gets undefined.
  if (plans.length > 1) return 'MULTI';
  const [plan] = plans;
  return plan && (plan.contract.app === 'pellar' ? 'pellar' : 'CV');
};

const judge = (responseCode: string, retryAfterMinutes?: number): IdentificationAnswer => ({
  response: { responseCode, retryAfterMinutes },
});

/**
 * How this person can prove who they are. Because they haven't done so yet, the address is masked, and nothing here
 * changes when the member gets a new home or new questions: somebody who asks each day would notice.
 */
function recordOf(member: DemoMember): IdentificationAnswer {
  // The place decides two things: an email address is shown masked, and a letter sets isPHI.
  // Without any place, isPHI is false.
  const place = placeOnFile(member);
  const email = maskEmail(place?.way === 'email' ? place.to : '');
  return {
    ...judge(STATUS.done),
    emailAddress: email,
    homeEmail: email,
    isPHI: place?.way === 'letter',
    isDelegate: member.role.includes('DEL'),
    contractIndicator: brandsOf(member),
  };
}

/** Shows how many questions there are, but not their words. */
const wordless = (questions: SecurityQuestions) =>
  Object.fromEntries(Object.keys(questions).map(key => [key, '']));

/**
 * Keyed by the context of the request. A new purpose needs a key here, and satisfies makes the
 * compiler check its answer.
 */
const FOR = {
  register: member => {
    if (userIdOf(member)) return judge(STATUS.hasAccount);
    return { ...recordOf(member), token: openAttempt(member, 'register') };
  },
  password: (member, said) => {
    // True if the request had the last four digits. It decides whether the questions are shown in
    // full, and it goes into the attempt.
    const knowsMore = Boolean(said.lastFourSSN);
    const asked = askedOf(member);
    // Either questions or a place for a code is enough to go on. With neither, no attempt is
    // opened, because it could never be proven.
    if (!asked && !placeOnFile(member)) return judge(STATUS.noWayToProve);
    return {
      ...recordOf(member),
      questions: knowsMore ? asked : asked && wordless(asked),
      token: openAttempt(member, 'password', knowsMore),
    };
  },
  userid: member => {
    const userId = userIdOf(member);
    return userId
      ? { ...judge(STATUS.done), userId, contractIndicator: brandsOf(member) }
      : judge(STATUS.noAccount);
  },
} satisfies Record<string, (member: DemoMember, said: IdentificationRequest) => IdentificationAnswer>;

answer(identificationOperations, {
  // Invitations use the same request.
  postIdentification: ({ request }) => {
    // Must come first: an invitation names its member by itself and has none of the details that
    // identify looks for. An unknown one is no match, while one that no longer counts is reported
    // as expired.
    if (request.welcomeId) {
      const invited = invitedWith(request.welcomeId);
      if (!invited) return judge(STATUS.noMatch);
      return isInvited(invited)
        ? { ...judge(STATUS.done), token: openAttempt(invited, 'register') }
        : judge(STATUS.tokenExpired);
    }
    const { member, minutes } = identify(request);
    // The lock comes before the match, so nobody learns during a lock whether their details were
    // right. Requests without a context are about opening an account.
    if (minutes) return judge(STATUS.locked, minutes);
    return member ? FOR[request.context ?? 'register'](member, request) : judge(STATUS.noMatch);
  },
});
