import { codeOperations, type PersonalInformationAnswer } from '../../../src/services/registration/codes';
import { STATUS } from '../../../src/services/registration/statuses';
import { emailOf, isSameEmail, keepContact } from '../../account/books';
import { answer } from '../../answering';
import { type Attempt, attemptOf } from '../../entrance/attempts';
import { hasInvited } from '../../entrance/people';
import { type Place, placeOnFile } from '../../entrance/placeOnFile';
import { checkCode, sendCode } from '../../post/codes';
import { sendWarning } from '../../post/news';
import { onFile } from '../../post/post';
import { countTry } from '../../post/tries';

const judge = (responseCode: string, retryAfterMinutes?: number): PersonalInformationAnswer => ({
  response: { responseCode, retryAfterMinutes },
});

/** Where to send a code that lets somebody in. For new accounts without an email address, it is a letter. */
const placeFor = ({ member, purpose }: Attempt): Place | undefined =>
  purpose === 'register' && !emailOf(member)
    ? { way: 'letter', to: onFile.letter(member) }
    : placeOnFile(member);

/** The warnings that the email address on file gets about a letter. */
const WARNINGS = { register: 'codeElsewhere', password: 'passwordByLetter' } as const;

function send(
  token: unknown,
  { email, languagePreference }: { email?: string; languagePreference?: string },
) {
  const attempt = attemptOf(token);
  if (!attempt) return judge(STATUS.tokenExpired);
  const { member, purpose } = attempt;
  // For a new password, the address doesn't matter, and guesses at it mustn't be confirmed.
  if (purpose === 'register' && email) {
    const isOnFile = isSameEmail(emailOf(member), email);
    const minutes = countTry({ memberNumber: `address of ${member.memberNumber}` }, isOnFile);
    if (minutes) return judge(STATUS.locked, minutes);
    if (!isOnFile) return judge(STATUS.noMatch);
  }
  const place = placeFor(attempt);
  if (!place) return judge(STATUS.noWayToProve);
  // Plans are in English until somebody chooses Spanish, so only Spanish is certainly the language of a new member.
  const isAskedInSpanish = purpose === 'register' && languagePreference === 'es';
  sendCode(member, { ...place, purpose }, isAskedInSpanish ? 'es' : undefined);
  if (place.way === 'letter' && emailOf(member)) sendWarning(member, WARNINGS[purpose]);
  return judge(STATUS.done);
}

answer(codeOperations, {
  postPersonalInformation: ({ request }) => send(request.token, request),
  postRegistrationCode: ({ request: { token, codeToVerify } }) => {
    const attempt = attemptOf(token);
    if (!attempt) return judge(STATUS.tokenExpired);
    if (attempt.code === codeToVerify) return judge(STATUS.done);
    const { member, purpose } = attempt;
    const place = placeFor(attempt);
    const result = place ? checkCode(member, codeToVerify, { ...place, purpose }) : 'expired';
    if (typeof result === 'object') return judge(STATUS.locked, result.minutes);
    if (result !== 'right') return judge(result === 'wrong' ? STATUS.codeWrong : STATUS.codeExpired);
    if (place?.way === 'email') keepContact(member, { type: 'email', value: place.to, verified: true });
    Object.assign(attempt, { isProven: true, code: codeToVerify });
    return judge(STATUS.done);
  },
  checkRelation: ({ request }) => {
    const { member, purpose } = attemptOf(request.token) ?? {};
    if (!member || purpose !== 'register') return judge(STATUS.tokenExpired);
    // In the request, the names are those of the person who sent the invitation.
    const sent = request as { invitingMemberFirstName?: string; invitingMemberLastName?: string };
    const said = {
      memberId: request.memberId,
      memberFname: sent.invitingMemberFirstName,
      memberLname: sent.invitingMemberLastName,
    };
    const isRight = hasInvited(member, said);
    const minutes = countTry({ memberNumber: `inviters told for ${member.memberNumber}` }, isRight);
    if (minutes) return judge(STATUS.locked, minutes);
    return judge(isRight ? STATUS.done : STATUS.noMatch);
  },
});
