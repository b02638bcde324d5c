import { codeOperations, type PersonalInformationAnswer } from '../../../src/services/registration/codes';
import { STATUS } from '../../../src/services/registration/statuses';
import { emailOf, isSameEmail, keepContact } from '../../account/books';
import { answer } from '../../answering';
import { type Attempt, attemptOf, prove, provenAgain } from '../../entrance/attempts';
import { networkOf } from '../../entrance/network';
import { hasInvited } from '../../entrance/people';
import { type Place, placeOfProof } from '../../entrance/placeOfProof';
import { checkCode, hasCode, minutesToNextCode, sendCode } from '../../post/codes';
import { sendWarning } from '../../post/news';
import { onFile } from '../../post/post';
import { answersOf, countTry, minutesLocked } from '../../post/tries';

const judge = (responseCode: string, retryAfterMinutes?: number): PersonalInformationAnswer => ({
  response: { responseCode, retryAfterMinutes },
});

/** Where to send a code that lets somebody in. For new accounts without an email address, it is a letter. */
const placeFor = ({ member, purpose }: Attempt): Place | undefined =>
  purpose === 'register' && !emailOf(member)
    ? { way: 'letter', to: onFile.letter(member) }
    : placeOfProof(member);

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
    // Counted, so that nobody can guess the address on file.
    const guesses = answersOf(member);
    if (minutesLocked(guesses)) return judge(STATUS.locked, minutesLocked(guesses));
    if (!isSameEmail(emailOf(member), email)) {
      countTry(guesses, false);
      return judge(STATUS.noMatch);
    }
  }
  const place = placeFor(attempt);
  if (!place) return judge(STATUS.noWayToProve);
  attempt.isProven = false;
  const minutes = minutesToNextCode(member, purpose);
  // A stranger may have asked for the last codes. The newest one works until the next can be sent.
  if (minutes && hasCode(member, { ...place, purpose })) return judge(STATUS.done, minutes);
  // Plans are in English until somebody chooses Spanish, so only Spanish is certainly the language of a new member.
  const isAskedInSpanish = purpose === 'register' && languagePreference === 'es';
  sendCode(member, { ...place, purpose }, isAskedInSpanish ? 'es' : undefined);
  if (place.way === 'letter' && emailOf(member)) sendWarning(member, WARNINGS[purpose]);
  return judge(STATUS.done);
}

const AFTER_CODE = {
  wrong: STATUS.codeWrong,
  expired: STATUS.codeExpired,
  firstPart: STATUS.codeHasMore,
};

answer(codeOperations, {
  postPersonalInformation: ({ request }) => send(request.token, request),
  postRegistrationCode: ({ request, context }) => {
    const attempt = attemptOf(request.token);
    if (!attempt) return judge(STATUS.tokenExpired);
    const known = provenAgain(attempt, request.codeToVerify);
    if (known) return { ...judge(STATUS.done), token: known };
    const network = networkOf(context);
    const place = placeFor(attempt);
    // Codes for another purpose don't count, such as one that confirms a new address on an unlocked phone.
    const result = place
      ? checkCode(attempt.member, request.codeToVerify, { ...place, purpose: attempt.purpose })
      : 'expired';
    // Many people share a network, so right ones always count. Each code has a limit of its own.
    if (result === 'wrong' && minutesLocked(network)) return judge(STATUS.locked, minutesLocked(network));
    if (result === 'wrong') countTry(network, false);
    if (result !== 'right') return judge(AFTER_CODE[result]);
    if (place?.way === 'email')
      keepContact(attempt.member, { type: 'email', value: place.to, verified: true });
    return { ...judge(STATUS.done), token: prove(attempt, request.codeToVerify) };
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
    return judge(hasInvited(member, said) ? STATUS.done : STATUS.noMatch);
  },
});
