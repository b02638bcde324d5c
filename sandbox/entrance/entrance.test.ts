/** @jest-environment node */
import { contactOperations } from '../../src/services/member/contactData';
import { sessionOperations } from '../../src/services/member/session';
import { registrationOperations } from '../../src/services/registration/accounts';
import { codeOperations } from '../../src/services/registration/codes';
import {
  type IdentificationRequest,
  identificationOperations,
} from '../../src/services/registration/identification';
import { STATUS } from '../../src/services/registration/statuses';
import { emailOf } from '../account/books';
import { answered, memberAsks } from '../askForTest';
import { invite, welcomeIdOf } from '../care/team/invitations';
import { checkToken, tokenFor } from '../identity/tokens';
import { isPassword, memberOf } from '../members/accounts';
import { members } from '../members/members';
import { changeFlags, changeRight, rememberOpenPlan } from '../members/openPlan';
import { forgetAll, memoryOf } from '../memory';
import { sendNews } from '../post/news';
import { postOf } from '../post/post';
import { countTry, minutesLocked, passwordOf } from '../post/tries';
import { lastFourOf } from './people';
import { askedOf, chooseQuestions } from './questions';

// Attempts, given-up addresses and known networks are kept through memoryOf, which outlives a
// single test. Without this, what one test leaves behind would be there in the next.
afterEach(forgetAll);

const stranger = memberAsks('');
const { postIdentification } = identificationOperations;
const basics = { appId: 'CalveraVaska', transactionId: '12345' };

/**
 * What a test says is spread last, so it can replace the role and even the transactionId: Walter
 * comes as a delegate, and two requests in a later test share one number.
 */
const identify = (said: Partial<IdentificationRequest>) =>
  answered(stranger, postIdentification, { ...basics, role: 'member', ...said });
/**
 * The number and the first name are in small letters, because isSame ignores capitals: 'kx1009'
 * finds KX1009.
 */
const nia = {
  context: 'register',
  memberNumber: 'kx1009',
  firstName: 'nia',
  lastName: 'Sample',
  dob: '02/03/1990',
  zip: '90012',
} as const;

const account = {
  role: 'member',
  userId: 'nia.sample',
  password: 'Sunflower7',
  questionsAndAnswers: { Q1: 'First pet?', A1: 'Momo' },
  updateEOB: null,
} as const;

test('members are asked the plan’s questions in the language that they read, and their own as they wrote them', () => {
  const ada = memberOf('ada');
  if (!ada) throw new Error('Nobody is called so');
  chooseQuestions(ada, { Q1: 'In which town were you born?', A1: 'Linden', Q2: 'Best friend?', A2: 'Bea' });
  // The language changes after the questions are saved. Q1 was stored in English and still comes
  // back in Spanish, so it is translated when it is read, while Q2 stays as it was typed.
  changeFlags(memoryOf(ada), { isEnglish: false });
  expect(askedOf(ada)).toEqual({ Q1: '¿En qué ciudad nació?', Q2: 'Best friend?' });
});

test('who helps somebody no longer can still get a new password', async () => {
  const [gus, ada] = [memberOf('gus'), memberOf('ada')];
  if (!gus || !ada) throw new Error('Nobody is called so');
  // The plan is remembered as open before the right is taken away, so his memory still names it
  // when he asks for the password.
  rememberOpenPlan(memoryOf(gus), { contractNumber: 'C1001' });
  changeRight(gus, ada, 'none');
  const { token } = await identify({ context: 'password', userId: 'gus', dob: gus.birthDate });
  const code = { ...basics, token, updateEmail: 'false' } as const;
  await answered(stranger, codeOperations.getResetPasswordVerification, code);
  // An array in toMatchObject must have the same length, so this also shows that he got one
  // message and no more.
  expect(postOf(gus)).toMatchObject([{ title: 'A code for a new password' }]);
});

test('whoever asks for a new password learns nothing about the address on file by guessing it', async () => {
  const lou = memberOf('lou');
  const found = await identify({ context: 'password', userId: 'lou', dob: lou?.birthDate });
  // The token was opened for a password, but this request says 'register' and names an address, as
  // somebody would who wants to try addresses out.
  const guess = { ...basics, token: found.token, updateEmail: false, context: 'register' } as const;
  for (const email of ['lou@example.com', 'stranger@example.com'])
    expect(
      await answered(stranger, codeOperations.postPersonalInformation, { ...guess, email }),
    ).toMatchObject({ response: { responseCode: STATUS.done } });
  // Both requests were answered alike, and both codes went to the address on file. The address in
  // the request neither changed the answer nor received anything.
  expect(lou && postOf(lou).map(({ to }) => to)).toEqual(['lou@example.com', 'lou@example.com']);
  // An error would show which of several is right.
  const odd = { context: 'password', userId: ['lou'] as never, dob: lou?.birthDate } as const;
  // The cast gets a list past the type check, since a real request may hold anything. It has to
  // end as an ordinary wrong answer.
  expect(await identify(odd)).toMatchObject({ response: { responseCode: STATUS.noMatch } });
});

test('only whoever has proven who they are gets an account, once, with the password that they chose', async () => {
  const spoken = { language: 'es' } as const;
  // Nobody can find out where she lives by trying ZIP codes.
  const { token } = await identify({ ...nia, ...spoken, zip: '10001' });
  // The token stays the same from call to call and the transactionId is chosen by the caller, so a
  // test can send either a new request or a repeated one.
  const create = (transactionId: string) =>
    answered(stranger, registrationOperations.postSecurityHints, {
      ...account,
      ...spoken,
      transactionId,
      securityToken: token,
    });
  // The token is known, but its attempt isn't proven yet. That gets the same answer as an attempt
  // that has ended.
  expect(await create('first-try')).toEqual({ responseCode: STATUS.tokenExpired });

  const code = { ...basics, ...spoken, token, context: 'register' } as const;
  await answered(stranger, codeOperations.postPersonalInformation, { ...code, updateEmail: false });
  const check = (codeToVerify: string) =>
    answered(stranger, codeOperations.postRegistrationCode, { ...code, codeToVerify });
  // A wrong code doesn't end the attempt: the right one is accepted with the same token just
  // below.
  expect(await check('000000')).toMatchObject({ response: { responseCode: STATUS.codeWrong } });
  // The attempt keeps the code that has proven it, so entering it again gets the same answer
  // instead of an error about a used code.
  for (const _try of ['the first', 'after a lost answer'])
    expect(await check('123456')).toMatchObject({ response: { responseCode: STATUS.done } });

  // Both rounds send the same transactionId. The second comes when the account already exists, and
  // still has to hear that it is done rather than that there is an account.
  for (const _try of ['the first', 'after a lost answer'])
    expect(await create('second-try')).toEqual({ responseCode: STATUS.done });
  // This compares the whole answer, so a token in it would fail the test: nobody can begin a
  // second registration for her.
  expect(await identify(nia)).toEqual({ response: { responseCode: STATUS.hasAccount } });
  // The latest message comes first. There are two, although the account was asked for twice, so
  // the repeated request sent nothing. Both are in Spanish, the language of the requests.
  expect(postOf({ memberNumber: 'KX1009' }).map(({ title }) => title)).toEqual([
    'Su cuenta está lista',
    'Un código para su cuenta nueva',
  ]);
  // The account was opened as 'nia.sample', so this also shows that capitals don't matter in a
  // user ID.
  const member = memberOf('Nia.Sample');
  expect(member && [isPassword(member, 'Sunflower7'), isPassword(member, 'any')]).toEqual([true, false]);
});

test('who only begins to open an account doesn’t change the language of its owner’s emails', async () => {
  const pilar = members.find(({ userId }) => userId === 'pilar');
  if (!pilar) throw new Error('Nobody is called so');
  const { firstName, memberNumber, birthDate: dob } = pilar;
  const spoken = { language: 'en' } as const;
  // The ZIP code is still Nia's. That doesn't matter here, because registering as a member checks
  // the name and the birthday and accepts any ZIP code.
  const { token } = await identify({ ...nia, ...spoken, firstName, memberNumber, dob });
  const code = { ...basics, ...spoken, token, context: 'register', updateEmail: false } as const;
  await answered(stranger, codeOperations.postPersonalInformation, code);
  // The news is sent directly, without finishing the registration. It shows which language is used
  // for her after a stranger has asked in English.
  sendNews(pilar, 'accountOpened');
  expect(postOf(pilar).map(({ title }) => title)).toEqual([
    'Su cuenta está lista',
    'Un código para su cuenta nueva',
  ]);
});

const invited = async () => {
  // Nia has no account yet, so she is looked up by first name in the list of members. The welcome
  // ID also depends on that, because invitedWith skips whoever has a user ID.
  const [ada, member] = ['Ada', 'Nia'].map(name => members.find(({ firstName }) => firstName === name));
  if (!ada || !member) throw new Error('Nobody is called so');
  invite(ada, { email: emailOf(member) });
  return answered(stranger, identificationOperations.sendVerifyWelcomeId, {
    ...basics,
    welcomeId: welcomeIdOf(member),
  });
};

test.each([
  ['an ID card, and knows a birthday and a ZIP code,', () => identify(nia)],
  ['an invitation', invited],
])('whoever has found %s learns nothing and gets no code', async (_what, begin) => {
  const found = await begin();
  expect(found.token).toBeDefined();
  // The whole answer is searched as text, so her address would be found at any depth and under any
  // name.
  expect(JSON.stringify(found)).not.toContain('nia@');
  const code = { ...basics, token: found.token, context: 'register', email: 'stranger@example.com' } as const;
  const sent = await answered(stranger, codeOperations.postPersonalInformation, {
    ...code,
    updateEmail: true,
  });
  // The stranger's address is refused, although the token is good. Having a token shows that
  // somebody knows some details, not that they are the member.
  expect(sent).toMatchObject({ response: { responseCode: STATUS.noMatch } });
  const checked = await answered(stranger, codeOperations.postRegistrationCode, {
    ...code,
    codeToVerify: '123456',
  });
  // '123456' is accepted in other tests once a code was sent. Here it counts as expired, which
  // shows that the refused request left no code behind.
  expect(checked).toMatchObject({ response: { responseCode: STATUS.codeExpired } });
});

test('the last digits on an ID card are no others', async () => {
  // Her digits are worked out from her number: 1009 * 7919 = 7990271, which leaves 0271. Sending
  // any digits adds them to the facts that must be right, so 1009 fails although the name and the
  // birthday fit.
  expect(await identify({ ...nia, lastFourSSN: '1009' })).toMatchObject({
    response: { responseCode: STATUS.noMatch },
  });
});

test('guesses read alike whether somebody exists or not, and lock nobody else', async () => {
  const guess = (userId: string) => identify({ context: 'password', userId, dob: '01/01/1970' });
  // Each round compares the two answers with each other instead of a fixed status, so they must
  // stay alike up to the last try. The wrong answers for 'nobody' are counted under the claimed
  // name, those for Ada under her member number.
  for (let tries = 1; tries <= 5; tries++) expect(await guess('ada')).toEqual(await guess('nobody'));
  expect(await guess('ada')).toEqual({ response: { responseCode: STATUS.locked, retryAfterMinutes: 15 } });
  // Nia has a count of her own, so Ada's lock doesn't reach her.
  expect(await identify(nia)).toMatchObject({ response: { responseCode: STATUS.done } });
});

test('the last four digits bring no code to an address of one’s own, and are locked after five wrong ones', async () => {
  const walter = members.find(({ userId }) => userId === 'walter');
  if (!walter) throw new Error('Nobody is called so');
  const { firstName, birthDate: dob } = walter;
  const identity = { role: 'delegate', context: 'register', lastName: 'Sample', zip: '90012' } as const;
  const tell = (lastFourSSN: string) => identify({ ...identity, firstName, dob, lastFourSSN });
  const { token } = await tell(lastFourOf(walter));
  const getCode = async (emailId: string) => {
    const request = { ...basics, token, context: 'register', emailId, updateEmail: true } as const;
    return (await answered(stranger, codeOperations.sendCaregiverCode, request)).response?.responseCode;
  };
  // Otherwise, somebody who knows his digits would get access to the plan of the member who invited him.
  expect([await getCode('thief@example.com'), await getCode('Walter@example.com')]).toEqual([
    STATUS.noMatch,
    STATUS.done,
  ]);
  // The right birthday alone doesn't bring more tries.
  for (let tries = 1; tries <= 5; tries++) {
    // Three digits can't equal a text that is padded to four, so this is wrong for whatever his
    // number is. The status is left open, because a late round may already be locked.
    expect(await tell('000')).toMatchObject({
      response: { responseCode: expect.not.stringMatching(STATUS.done) },
    });
    // This request carries no digits, so it is counted under 'details of' and not under 'last
    // digits of'. With one count for both, a right birthday between two guesses would clear the
    // wrong digits.
    await identify({ context: 'userid', memberNumber: walter.memberNumber, dob });
  }
  // Even the right digits are refused now, so somebody who guesses can't tell when they have hit
  // them.
  expect(await tell(lastFourOf(walter))).toEqual({
    response: { responseCode: STATUS.locked, retryAfterMinutes: 15 },
  });
});

test('the answers to security questions bring a new password to those who know more than family does', async () => {
  const answers = { A1: 'rex', A2: 'Linden ', A3: 'baker' };
  const ada = { context: 'password', userId: 'ada', dob: '04/12/1988' } as const;
  const member = memberOf('ada');
  // Ada's number is KX1001, so her digits are 6919: 1001 * 7919 = 7926919, of which the last four
  // remain.
  const lastFourSSN = member && lastFourOf(member);
  // Both rounds give the same answers. They differ in the digits, which decide whether the
  // questions are shown and whether the new password is accepted.
  for (const [said, words, end] of [
    [ada, '', STATUS.tokenExpired],
    [{ ...ada, lastFourSSN }, 'In which town were you born?', STATUS.done],
  ] as const) {
    const { token, questions } = await identify(said);
    expect(questions?.Q2).toBe(words);
    // An answer that isn't a text counts as wrong. An error would reveal that the other answer is right.
    const half = { ...basics, token, answers: { A1: 'rex', A2: 5 as never } };
    expect(await answered(stranger, registrationOperations.putSecurityAnswers, half)).toMatchObject({
      response: { responseCode: STATUS.noMatch },
    });
    // The same token is used after the wrong answer, so one failed try doesn't end the attempt.
    // 'Linden ' is accepted with the space at its end.
    const told = { ...basics, token, answers };
    await answered(stranger, registrationOperations.putSecurityAnswers, told);
    const change = { ...basics, token, password: 'Sunflower7' };
    // The result of the answers isn't checked above. What counts is whether they open the way to a
    // new password.
    expect(await answered(stranger, registrationOperations.putResetPassword, change)).toEqual({
      responseCode: end,
    });
  }
  // They help again the next time.
  expect(member && askedOf(member)).toHaveProperty('Q2');
});

test('a new password signs out whoever knew the old one, and opens nothing for others who have come as far', async () => {
  const carl = memberAsks('carl', 'own');
  const elsewhere = tokenFor('carl', 60, 'elsewhere');
  const deviceKey = async () =>
    (await answered(carl, sessionOperations.requestUserInterstitial)).user?.deviceKey;
  // The key has to be read before the password changes, or there would be nothing to compare it
  // with.
  const keyBefore = await deviceKey();
  const come = async () => (await identify({ context: 'password', userId: 'carl', dob: '01/17/1949' })).token;
  // Two attempts are open for one member at once. The first will be used, and the second shows
  // what happens to the rest.
  const [first, second] = [await come(), await come()];
  // He had asked for a letter, but found another way before it arrived.
  const letter = { ...basics, context: 'phiForgotPassword', updateEmail: 'false' } as const;
  await answered(stranger, codeOperations.getResetPasswordVerification, { ...letter, token: await come() });
  const guessed = passwordOf({ memberNumber: 'KX1003' });
  for (let tries = 0; tries < 5; tries++) countTry(guessed, false);
  const change = (token?: string) =>
    answered(carl, registrationOperations.putResetPassword, { ...basics, token, password: 'Sunflower7' });
  const weak = { ...basics, token: first, password: '' };
  // An empty password is refused before anything ends: the same token works in the next line.
  expect((await carl(registrationOperations.putResetPassword, weak)).status).toBe(400);
  expect(await change(first)).toEqual({ responseCode: STATUS.done });
  // Choosing a password deletes all attempts of the member, so the second token is no longer
  // found.
  expect(await change(second)).toEqual({ responseCode: STATUS.tokenExpired });
  expect(checkToken(elsewhere)).toBeUndefined();
  expect(await deviceKey()).not.toBe(keyBefore);
  // The token is a new one, because the earlier ones have ended. The refusal below is therefore
  // about the code in the letter, which ended with the old password.
  const found = { ...letter, token: await come(), codeToVerify: '123456' };
  expect(await answered(stranger, codeOperations.getResetPasswordVerificationCode, found)).toMatchObject({
    response: { responseCode: STATUS.codeExpired },
  });
  // The new password also works if somebody had tried the old one too often.
  expect(minutesLocked(guessed)).toBe(0);
  // Requests as Carl still get through after the change, while the token from elsewhere doesn't.
  expect((await carl(registrationOperations.getSecurityQuestions)).ok).toBe(true);
});

test('strangers whose requests carry one number get each their own answer', async () => {
  const transactionId = 'the same one';
  const { token } = await identify({ ...nia, transactionId });
  // Somebody who found her ID card sends the same details. With her token, the code that she enters would let them in.
  expect(await identify({ ...nia, transactionId })).toMatchObject({
    token: expect.not.stringMatching(`${token}`),
  });
  // If answers were repeated by number alone, this wrong name would receive Nia's token.
  expect(await identify({ ...nia, firstName: 'Mia', transactionId })).not.toHaveProperty('token');
});

test('a new email address is told at the old one, and its code brings no new password', async () => {
  const ada = memberAsks('ada', 'open');
  const thief = { emailAddress: 'thief@example.net' };
  await answered(ada, contactOperations.getVerifyEmailAddress, thief);
  await answered(ada, contactOperations.getVerifyEmailAddressCode, { ...thief, codeToVerify: '123456' });

  // The warning goes to the address where she has read her emails until now.
  const heard = postOf({ memberNumber: 'KX1001' }).filter(({ to }) => to === 'ada@example.com');
  expect(heard.map(({ title }) => title)).toEqual(['Your account has a new email address']);

  const come = async () => (await identify({ context: 'password', userId: 'ada', dob: '04/12/1988' })).token;
  // The code that confirms her new address doesn't work for a new password.
  await answered(ada, contactOperations.getResendVerifyEmailAddress, thief);
  const unasked = { ...basics, token: await come(), codeToVerify: '123456' };
  expect(await answered(stranger, codeOperations.getResetPasswordVerificationCode, unasked)).toMatchObject({
    response: { responseCode: STATUS.codeExpired },
  });
  // The argument is computed while the spy still passes calls through, so time stands still six
  // minutes ahead of the real clock.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  // The attempt is opened after the jump, so the refusal can't come from an old token.
  const change = { ...basics, token: await come(), password: 'Sunflower7' };
  expect(await answered(ada, registrationOperations.putResetPassword, change)).toEqual({
    responseCode: STATUS.tokenExpired,
  });
  clock.mockRestore();
});

test('who reads no email hears at their home of what somebody changed on their open phone', async () => {
  const vera = memberAsks('vera', 'open');
  const thief = { emailAddress: 'thief@example.net' };
  const home = { type: 'mailingAddress', addressLine1: '1 Thief Street', city: 'Linden', state: 'KX' };
  // The home address changes first. The two later messages must still reach the old home, which
  // givenUp remembers for a week.
  await answered(vera, contactOperations.getAddressUpdate, { ...home, zipCode: '90012' });
  await answered(vera, contactOperations.getVerifyEmailAddress, thief);
  await answered(vera, contactOperations.getVerifyEmailAddressCode, { ...thief, codeToVerify: '123456' });
  const phone = { phoneNumber: '9005550199', phoneType: 'HOM' } as const;
  // No code is entered after this, yet the news about the phone number is among the letters below.
  await answered(vera, contactOperations.getVerifyMobileNumber, phone);
  const heard = postOf({ memberNumber: 'KX1012' }).filter(({ to }) => to.startsWith('12 Harbor Street'));
  expect(heard.map(({ title }) => title)).toEqual([
    'Your phone number was changed',
    'Your account has a new email address',
    'Your address was changed',
  ]);
});

test('after a move, codes come to the new home, and the letter to the old one no longer counts', async () => {
  const carl = memberOf('carl');
  if (!carl) throw new Error('Nobody is called so');
  const move = (addressLine1: string, type: 'permanentAddress' | 'billing') =>
    answered(memberAsks('carl'), contactOperations.getAddressUpdate, {
      ...{ type, addressLine1, city: 'Linden', state: 'KX', zipCode: '90012' },
    });
  const come = async () => (await identify({ context: 'password', userId: 'carl', dob: '01/17/1949' })).token;
  const letter = { ...basics, context: 'phiForgotPassword' } as const;
  const order = { ...letter, updateEmail: 'false' } as const;
  await answered(stranger, codeOperations.getResetPasswordVerification, { ...order, token: await come() });
  await move('3 Harbor Street', 'permanentAddress');
  // The billing address is changed last. If it decided where codes go, the letter at the end would
  // be sent to the PO box.
  await move('PO Box 5', 'billing');
  const told = { ...letter, token: await come(), codeToVerify: '123456' };
  expect(await answered(stranger, codeOperations.getResetPasswordVerificationCode, told)).toMatchObject({
    response: { responseCode: STATUS.codeExpired },
  });
  await answered(stranger, codeOperations.getResetPasswordVerification, { ...order, token: await come() });
  // The latest message comes first, so this finds the letter that was just ordered and not the one
  // sent before the move.
  expect(postOf(carl).find(({ way }) => way === 'letter')?.to).toContain('3 Harbor Street');
});
