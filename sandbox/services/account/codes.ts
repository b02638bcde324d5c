import { contactOperations, type VerificationAnswer } from '../../../src/services/member/contactData';
import { accountFor, keepContact, memberAt, oneAddress, tenDigits } from '../../account/books';
import { checkIsOwn } from '../../account/rights';
import { answer, type Call } from '../../answering';
import { changePlace } from '../../entrance/placeOnFile';
import type { DemoMember } from '../../members/members';
import { ownerOf } from '../../members/openPlan';
import { moveReceipts } from '../../payments/helpers';
import { checkCode, sendCode } from '../../post/codes';
import { sendNews, sendWarning } from '../../post/news';

const DONE: VerificationAnswer = { statusCode: 200, status: '000', responseCode: '0' };
const REFUSED = {
  wrong: { statusCode: 400, status: '001', responseCode: '1', data: { message: 'Invalid code' } },
  expired: { statusCode: 400, status: '002', responseCode: '1', data: { message: 'Code expired' } },
} satisfies Record<string, VerificationAnswer>;

/** Whether another member has this address: emails to one of them would be read by the other. */
const isTaken = (owner: DemoMember, email: string) => (memberAt(email) ?? owner) !== owner;

function send(call: Call, way: 'email' | 'text', to: string): VerificationAnswer {
  checkIsOwn(call);
  const owner = ownerOf(call);
  if (way === 'email' && isTaken(owner, to)) return { data: 'User is already present' };
  sendCode(owner, { way, to, purpose: 'contact' });
  return DONE;
}

function check(call: Call, type: 'email' | 'mobile', to: string, code: string) {
  checkIsOwn(call);
  const way = type === 'email' ? 'email' : 'text';
  const owner = ownerOf(call);
  const result = checkCode(owner, code, { way, to, purpose: 'contact' });
  if (typeof result === 'object')
    return call.context.json({ data: { retryAfterMinutes: result.minutes } }, 429);
  if (result !== 'right') return REFUSED[result === 'wrong' ? 'wrong' : 'expired'];
  // Two people may have asked for a code for the same address before either of them confirmed it.
  if (type === 'email' && isTaken(owner, to)) return REFUSED.expired;
  const before = accountFor(call).contacts.find(contact => contact.type === type)?.value;
  const keep = () => {
    keepContact(owner, { type, value: to, verified: true });
    if (type === 'email' && before) moveReceipts(owner, before);
  };
  if (before?.toLowerCase() === to.toLowerCase()) keep();
  else {
    // Tells the member at the old address or number: somebody with their unlocked phone may have changed it.
    if (type === 'email') sendWarning(owner, 'emailChanged');
    else {
      if (before) sendNews(owner, 'phoneChanged', '', { to: before });
      sendWarning(owner, 'phoneChanged');
    }
    changePlace(owner, way, keep);
  }
  return { ...DONE, data: { verified: true } };
}

function sendToPhone(call: Call<{ phoneNumber: string; phoneType: string }>) {
  const number = tenDigits(call.request.phoneNumber);
  if (call.request.phoneType !== 'HOM') return send(call, 'text', number);
  checkIsOwn(call);
  keepContact(ownerOf(call), { type: 'home', value: number, verified: false });
  sendWarning(ownerOf(call), 'phoneChanged');
  return DONE;
}

answer(contactOperations, {
  getVerifyEmailAddress: call => send(call, 'email', oneAddress(call.request.emailAddress)),
  getResendVerifyEmailAddress: call => send(call, 'email', oneAddress(call.request.emailAddress)),
  getVerifyEmailAddressCode: call =>
    check(call, 'email', oneAddress(call.request.emailAddress), call.request.codeToVerify),
  getVerifyMobileNumber: sendToPhone,
  getResendVerifyMobileNumber: sendToPhone,
  getVerifyMobileNumberCode: call =>
    check(call, 'mobile', tenDigits(call.request.phoneNumber), call.request.codeToVerify),
});
