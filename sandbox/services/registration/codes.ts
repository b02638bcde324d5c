import { codeOperations, type PersonalInformationAnswer } from '../../../src/services/registration/codes';
import { STATUS } from '../../../src/services/registration/statuses';
import { emailOf, oneAddress } from '../../account/books';
import { answer } from '../../answering';
import { type Attempt, attemptOf } from '../../entrance/attempts';
import { networkOf } from '../../entrance/network';
import { hasInvited } from '../../entrance/people';
import { type Place, placeOfProof } from '../../entrance/placeOfProof';
import { checkCode, minutesToNextCode, sendCode } from '../../post/codes';
import { sendWarning } from '../../post/news';
import { onFile } from '../../post/post';
import { countTry, minutesLocked, proofOf } from '../../post/tries';

const judge = (responseCode: string, retryAfterMinutes?: number): PersonalInformationAnswer => ({
  response: { responseCode, retryAfterMinutes },
});

/**
 * Some get letters only, and everybody may ask for one to open an account: its code counts for days, whenever they come back.
 * Before that nobody has had an open phone on which to change their home.
 */
function letterFor({ member, purpose }: Attempt, context?: string | null): Place | undefined {
  if (purpose === 'register' && context?.startsWith('phi'))
    return { way: 'letter', to: onFile.letter(member) };
  const place = placeOfProof(member);
  return place?.way === 'letter' ? place : undefined;
}

/**
 * Where a code proves something. To another address than the one on file it shows only that somebody can read mail there,
 * which is enough for those who know more than an ID card tells.
 */
function placeFor({ member, purpose, knowsMore }: Attempt, email?: string): Place | undefined {
  const known = placeOfProof(member)?.to;
  const to = email ? oneAddress(email) : known;
  const isGood = to === known || (purpose === 'register' && knowsMore);
  return to && isGood ? { way: 'email', to } : undefined;
}

/** What whoever reads mail at the address on file hears of a code that went elsewhere. */
const WARNINGS = { register: 'codeElsewhere', password: 'passwordByLetter' } as const;

function send(token: unknown, { email, context }: { email?: string; context?: string | null }) {
  const attempt = attemptOf(token);
  if (!attempt) return judge(STATUS.tokenExpired);
  const { member, purpose } = attempt;
  const minutes = minutesToNextCode(member, purpose);
  if (minutes) return judge(STATUS.locked, minutes);
  const place = letterFor(attempt, context) ?? placeFor(attempt, email);
  if (!place && !email) return judge(STATUS.noWayToProve);
  if (!place) {
    // Nobody finds out the address on file by guessing.
    countTry(proofOf(member), false);
    return judge(STATUS.noMatch);
  }
  attempt.isProven = false;
  attempt.email = place.way === 'email' ? place.to : undefined;
  sendCode(member, { ...place, purpose });
  if ((attempt.email ?? '') !== emailOf(member)) sendWarning(member, WARNINGS[purpose]);
  return judge(STATUS.done);
}

const AFTER_CODE = {
  right: STATUS.done,
  wrong: STATUS.codeWrong,
  expired: STATUS.codeExpired,
  locked: STATUS.locked,
};

answer(codeOperations, {
  postPersonalInformation: ({ request }) => send(request.token, request),
  postRegistrationCode: ({ request, context }) => {
    const attempt = attemptOf(request.token);
    if (!attempt) return judge(STATUS.tokenExpired);
    // The answer that said so was lost.
    if (attempt.isProven) return judge(STATUS.done);
    const network = networkOf(context);
    if (minutesLocked(network)) return judge(STATUS.locked, minutesLocked(network));
    const letter = letterFor(attempt, request.context);
    const place: Place | undefined =
      letter ?? (attempt.email ? { way: 'email', to: attempt.email } : undefined);
    // Whoever was sent a code for something else, such as a new address on an open phone, has none for this.
    const result = place
      ? checkCode(attempt.member, request.codeToVerify, { ...place, purpose: attempt.purpose })
      : 'expired';
    if (result === 'wrong') countTry(network, false);
    if (result === 'right')
      Object.assign(attempt, { isProven: true, email: letter ? undefined : attempt.email });
    return judge(
      AFTER_CODE[result],
      result === 'locked' ? minutesToNextCode(attempt.member, attempt.purpose) : undefined,
    );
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
