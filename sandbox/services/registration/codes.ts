import { codeOperations, type PersonalInformationAnswer } from '../../../src/services/registration/codes';
import { STATUS } from '../../../src/services/registration/statuses';
import { emailOf } from '../../account/books';
import { answer } from '../../answering';
import { type Attempt, attemptOf } from '../../entrance/attempts';
import { hasInvited } from '../../entrance/people';
import { getsLetters } from '../../entrance/questions';
import { checkCode, sendCode } from '../../post/codes';
import { sendNews } from '../../post/news';
import { minutesLocked } from '../../post/tries';

const judge = (responseCode: string, member?: Attempt['member']): PersonalInformationAnswer => ({
  response: { responseCode, retryAfterMinutes: member && minutesLocked(member) },
});

/** Only whoever registers may name an address: for a new password a code goes to the one on file. */
function send(token: unknown, email?: string) {
  const attempt = attemptOf(token);
  if (!attempt) return judge(STATUS.tokenExpired);
  const { member, purpose } = attempt;
  if (minutesLocked(member)) return judge(STATUS.locked, member);
  attempt.isProven = false;
  attempt.email = purpose === 'register' && email ? email : emailOf(member);
  sendCode(member, placeOf(attempt));
  const known = emailOf(member);
  if (known && attempt.email !== known) sendNews(member, 'codeElsewhere', '', known);
  return judge(STATUS.done);
}

const placeOf = ({ member, email }: Attempt) =>
  getsLetters(member) ? ({ way: 'letter' } as const) : ({ way: 'email', to: email } as const);

const AFTER_CODE = {
  right: STATUS.done,
  wrong: STATUS.codeWrong,
  expired: STATUS.codeExpired,
  locked: STATUS.locked,
};

answer(codeOperations, {
  postPersonalInformation: ({ request }) => send(request.token, request.email),
  postRegistrationCode: ({ request }) => {
    const attempt = attemptOf(request.token);
    if (!attempt) return judge(STATUS.tokenExpired);
    // The answer that said so was lost.
    if (attempt.isProven) return judge(STATUS.done);
    const result = checkCode(attempt.member, request.codeToVerify, placeOf(attempt));
    if (result === 'right') attempt.isProven = true;
    return judge(AFTER_CODE[result], result === 'locked' ? attempt.member : undefined);
  },
  checkRelation: ({ request }) => {
    const { member } = attemptOf(request.token) ?? {};
    if (!member) return judge(STATUS.tokenExpired);
    // On their way the names become those of whoever has invited.
    const sent = request as { invitingMemberFirstName?: string; invitingMemberLastName?: string };
    const said = {
      memberId: request.memberId,
      memberFname: sent.invitingMemberFirstName,
      memberLname: sent.invitingMemberLastName,
    };
    return judge(hasInvited(member, said) ? STATUS.done : STATUS.noMatch);
  },
});
