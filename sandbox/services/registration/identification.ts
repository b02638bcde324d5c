import {
  type IdentificationAnswer,
  identificationOperations,
} from '../../../src/services/registration/identification';
import { STATUS } from '../../../src/services/registration/statuses';
import { emailOf, hasConfirmedEmail } from '../../account/books';
import { answer } from '../../answering';
import { openAttempt } from '../../entrance/attempts';
import { identify, invitedWith, isInvited } from '../../entrance/people';
import { askedOf, getsLetters } from '../../entrance/questions';
import { userIdOf } from '../../members/accounts';
import type { DemoMember } from '../../members/members';

const brandsOf = ({ plans }: DemoMember) => {
  if (plans.length > 1) return 'MULTI';
  const [plan] = plans;
  return plan && (plan.contract.app === 'pellar' ? 'pellar' : 'CV');
};

const judge = (responseCode: string, retryAfterMinutes?: number): IdentificationAnswer => ({
  response: { responseCode, retryAfterMinutes },
});

/** What this person's way in depends on. */
const recordOf = (member: DemoMember): IdentificationAnswer => ({
  ...judge(STATUS.done),
  emailAddress: emailOf(member),
  hasVerifiedEmail: hasConfirmedEmail(member),
  emailVerified: hasConfirmedEmail(member),
  homeEmail: emailOf(member),
  isPHI: getsLetters(member),
  isDelegate: member.role.includes('DEL'),
  contractIndicator: brandsOf(member),
});

const FOR = {
  register: member =>
    userIdOf(member)
      ? judge(STATUS.hasAccount)
      : { ...recordOf(member), token: openAttempt(member, 'register') },
  password: member => {
    const questions = askedOf(member);
    if (!questions && !emailOf(member) && !getsLetters(member)) return judge(STATUS.noWayToProve);
    return { ...recordOf(member), questions, token: openAttempt(member, 'password') };
  },
  userid: member => {
    const userId = userIdOf(member);
    return userId
      ? { ...judge(STATUS.done), userId, contractIndicator: brandsOf(member) }
      : judge(STATUS.noAccount);
  },
} satisfies Record<string, (member: DemoMember) => IdentificationAnswer>;

answer(identificationOperations, {
  // Invitations come by the same path.
  postIdentification: ({ request }) => {
    if (request.welcomeId) {
      const invited = invitedWith(request.welcomeId);
      if (!invited) return judge(STATUS.noMatch);
      return isInvited(invited)
        ? { ...judge(STATUS.done), token: openAttempt(invited, 'register') }
        : judge(STATUS.tokenExpired);
    }
    const { member, minutes } = identify(request);
    if (minutes) return judge(STATUS.locked, minutes);
    return member ? FOR[request.context ?? 'register'](member) : judge(STATUS.noMatch);
  },
});
