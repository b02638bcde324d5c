/** @jest-environment node */
import { careManagementOperations } from '../src/services/member/careManagement';
import { careTeamOperations } from '../src/services/member/careTeam';
import { claimOperations } from '../src/services/member/claims';
import { delegateOperations } from '../src/services/member/delegates';
import { documentOperations } from '../src/services/member/documents';
import { paymentHistoryOperations } from '../src/services/member/paymentHistory';
import { paymentOperations } from '../src/services/member/payments';
import { sessionOperations } from '../src/services/member/session';
import { paymentScheduleOperations } from '../src/services/older/payments';
import { emailOf, keepContact, phoneOf } from './account/books';
import { answered, memberAsks } from './askForTest';
import { circleOf } from './care/team/careTeams';
import { CHANGES } from './changesForTest';
import { day } from './members/days';
import { type DemoMember, members } from './members/members';
import { changeRight, delegationsOf, giveRight } from './members/openPlan';
import { forgetAll, memoryOf } from './memory';
import { moveReceipts } from './payments/helpers';
import { keepToken } from './payments/processor';
import { postOf } from './post/post';

type Ask = ReturnType<typeof memberAsks>;

// The tests change rights, contacts and mail of the same demo members. Without this, a right taken
// away in one test would still be gone in the next.
afterEach(forgetAll);

/**
 * The cast hides a misspelled id: it would give undefined here and fail only where the member is
 * used.
 */
const named = (userId: string) => members.find(member => member.userId === userId) as DemoMember;
const [ada, gus] = [named('ada'), named('gus')];

/**
 * Opens the plan before handing back the function, since most of the later requests don't say
 * which plan they mean. A helper's session could otherwise be on another one.
 */
async function asksFor(userId: string, contractNumber: string) {
  const ask = memberAsks(userId);
  await answered(ask, sessionOperations.setInterstitialContext, { contractNumber });
  return ask;
}

test('who helps no longer doesn’t read an earlier answer again by its number', async () => {
  const ask = await asksFor('gus', 'C1001');
  // The fixed transactionId makes each read a repeat of the first. What is tested is whether the
  // earlier answer comes back, not whether the claims may be read anew.
  const read = () =>
    ask(claimOperations.getClaimsList, { range: [0, 0] }, { transactionId: 'an-earlier-one' });
  expect((await read()).status).toBe(200);
  // Fewer rights are already enough for the refusal: the helper may still look here, yet the
  // repeat gets 409 instead of the answer from before.
  changeRight(gus, ada, 'view');
  expect((await read()).status).toBe(409);
  changeRight(gus, ada, 'none');
  expect((await read()).status).toBe(409);
  // Opening another plan mustn't bring the old answer back under the same number either.
  await answered(ask, sessionOperations.setInterstitialContext, { contractNumber: 'C1007' });
  expect((await read()).status).toBe(409);
});

// Each row gives the address, who enters it, and whether the helper has left that address by the
// time the help ends.
test.each([
  ['their own address', emailOf(gus), 'gus', false],
  ['their own address, entered by another helper', emailOf(gus), 'lou', false],
  ['another address of theirs', 'gus@office.example', 'gus', false],
  ['an address that they have left', emailOf(gus), 'gus', true],
])(
  'autopay’s receipts go to a helper only for as long as they help: %s',
  async (_what, address, by, isLeft) => {
    // Needed for the second row, where another helper enters the address. That helper keeps the
    // right to the end, so the receipts must follow the owner of the address and not whoever typed
    // it.
    giveRight(named('lou'), ada, 'edit');
    const [own, helper] = [await asksFor('ada', 'C1001'), await asksFor(by, 'C1001')];
    const receiptsGoTo = async () =>
      (await answered(own, paymentOperations.getApo, {})).data?.planDetails?.[0]?.scheduledAPO
        ?.receiptEmailAddress;
    const change = { paymentScheduleId: 'S-C1001', contractId: 'C1001', receiptEmailAddress: address };
    // The app also sends the address back with the member's own changes.
    for (const ask of isLeft ? [own] : [helper, own])
      await answered(ask, paymentScheduleOperations.updateScheduledPayment, change as never);
    // The new address is saved first, then the receipts are moved away from the old one. They
    // still go to the old one afterwards, as the next expectation shows, but it must go on
    // counting as the helper's.
    if (isLeft) {
      keepContact(gus, { type: 'email', value: 'gus@new.example', verified: true });
      moveReceipts(gus, address);
    }
    expect(await receiptsGoTo()).toBe(address);
    // Ends the help without touching autopay, so the change of address has to follow from the
    // right alone.
    changeRight(gus, ada, 'none');
    expect(await receiptsGoTo()).toBe(emailOf(ada));
  },
);

/**
 * Both names carry the same id because the operations differ: removing somebody goes by id,
 * changing their rights by relatedPartyId.
 */
const gusIn = { id: 'F102', relatedPartyId: 'F102' };
/**
 * Three ways in which a helper loses the right to change things, each run with the member's own
 * session. The tests for cards and for calls share them, so a new way is tried in both, but needs
 * a row in the table for cards.
 */
const ways = {
  'the member removes them': (ask: Ask) => answered(ask, careTeamOperations.deleteMyCareProfile, gusIn),
  'the member lets them only look': (ask: Ask) =>
    answered(ask, careTeamOperations.updateCareTeam, {
      friendsandfamily: { ...gusIn, privacySetting: 'view' } as never,
    }),
  'their last day has passed': (ask: Ask) => {
    // A day passes without any request, so the right is changed directly, with yesterday as its
    // last day. The request after it is about estimates, to show that the consequences don't wait
    // for somebody to open payments or calls.
    changeRight(gus, ada, 'edit', day({ days: -1 }));
    return answered(ask, documentOperations.getEstimatesList, { start: 0, end: 1 } as never);
  },
};

// The second column also steers the test: "saved" at the start stores the card with the plan,
// "autopay" at the end uses it for the premium. "saved, for autopay" does both.
test.each([
  ['the member removes them', 'saved', 'A card or account was removed from your plan'],
  ['the member lets them only look', 'saved, for autopay', 'Choose another way to pay your premium'],
  ['their last day has passed', 'only for autopay', 'Choose another way to pay your premium'],
] as const)('once %s, a helper’s card (%s) pays nothing, and both are told', async (way, use, news) => {
  const [own, helper] = [await asksFor('ada', 'C1001'), await asksFor('gus', 'C1001')];
  // Turns the saved cards and the payment schedule into one text, so that the last four digits are
  // found wherever they turn up in either answer.
  const cards = async () =>
    JSON.stringify([
      await answered(own, paymentOperations.getPaymentMethods, {} as never),
      await answered(own, paymentHistoryOperations.paymentScheduleList, {} as never),
    ]);
  const paymentToken = keepToken({ brand: 'Visa', lastFour: '4242' });
  const card = { contractId: 'C1001', paymentToken, addBank: false };
  const saved =
    use.startsWith('saved') && (await answered(helper, paymentOperations.savePaymentMethod, card));
  // A card that wasn't saved has no id of its own, so autopay gets the token itself.
  const paymentMethodId = saved ? saved.data?.paymentMethodId : paymentToken;
  const autopay = { paymentScheduleId: 'S-C1001', contractId: 'C1001', paymentMethodId };
  if (use.endsWith('autopay'))
    await answered(helper, paymentScheduleOperations.updateScheduledPayment, autopay as never);
  // Proves that the digits can be seen at all. Without it, the check at the end would also pass if
  // the card had never been kept.
  expect(await cards()).toContain('4242');
  await ways[way](own);
  // Before anybody opens the payments.
  expect([ada, gus].map(person => postOf(person)[0]?.title)).toEqual([
    news,
    'Your card or account no longer pays for Ada Sample',
  ]);
  expect(await cards()).not.toContain('4242');
});

/**
 * Borrows a complete request from the list of changes, so that these tests need to care only about
 * the number.
 */
const call = CHANGES.find(({ operation }) => operation === careManagementOperations.scheduleCall);
/**
 * The number comes after the borrowed fields and so replaces theirs. Each call of this function
 * asks for the request again, with the session it is given.
 */
const scheduleCall = async (ask: Ask, phoneNumber: string) =>
  answered(ask, careManagementOperations.scheduleCall, {
    ...((await call?.requestOf(ask)) as object),
    phoneNumber,
  } as never);

test('nurses call a number that isn’t the member’s only until somebody’s help ends', async () => {
  const [own, helper] = [await asksFor('ada', 'C1001'), await asksFor('gus', 'C1001')];
  const called = async () =>
    (await answered(own, careManagementOperations.getScheduledCalls)).data?.[0]?.phoneNumber;
  const elsewhere = '9175550123';
  const fay = named('fay');
  // Gives her a right that ended yesterday, so she is a former helper while the call is being
  // planned. That alone mustn't take the number away, as the first expectation shows.
  giveRight(fay, ada, 'view', day({ days: -1 }));
  await scheduleCall(helper, elsewhere);
  // Whoever moves the call sends its number along.
  await scheduleCall(own, elsewhere);
  expect(await called()).toBe(elsewhere);
  // Somebody who used to help takes over.
  giveRight(fay, ada, 'view');
  // Another helper has just started, so the number of helpers is the same as before. The call must
  // still go back to the member's own number, because one particular person stopped.
  changeRight(gus, ada, 'none');
  expect(await called()).toBe(phoneOf(ada));
  // She may choose it again.
  await scheduleCall(own, elsewhere);
  expect(await called()).toBe(elsewhere);
});

test('a helper without an account of their own is called no more either, once they may only look', async () => {
  const own = await asksFor('ada', 'C1001');
  // This friend is found in the member's circle and not among the demo members, so the right is
  // changed through the care team, by the id there.
  const ben = circleOf(ada).friends.find(({ firstName }) => firstName === 'Ben');
  const allow = (privacySetting: 'view' | 'edit') =>
    answered(own, careTeamOperations.updateCareTeam, {
      friendsandfamily: { relatedPartyId: ben?.id, privacySetting },
    } as never);
  // The right to edit comes first, so that "view" afterwards takes something away.
  await allow('edit');
  await scheduleCall(own, ben?.phoneNum ?? '');
  await allow('view');
  const { data } = await answered(own, careManagementOperations.getScheduledCalls);
  expect(data?.[0]?.phoneNumber).toBe(phoneOf(ada));
});

test('a nurse calls nobody whose last day has passed, even if they may look again', async () => {
  const [own, helper] = [await asksFor('ada', 'C1001'), await asksFor('gus', 'C1001')];
  await scheduleCall(helper, '9175550123');
  changeRight(gus, ada, 'edit', day({ days: -1 }));
  // The null lifts yesterday's last day, so he may look again. No request is made between the two
  // changes, so the end of the first right has to be noticed although a new one has already
  // replaced it.
  changeRight(gus, ada, 'view', null);
  const { data } = await answered(own, careManagementOperations.getScheduledCalls);
  expect(data?.[0]?.phoneNumber).toBe(phoneOf(ada));
});

// Runs the same three ways as for the cards, this time with the helper's own number, chosen by the
// member herself.
test.each(Object.entries(ways))('once %s, nurses call a helper no more', async (_way, end) => {
  const own = await asksFor('ada', 'C1001');
  await scheduleCall(own, phoneOf(gus));
  await end(own);
  const { data } = await answered(own, careManagementOperations.getScheduledCalls);
  expect(data?.[0]?.phoneNumber).toBe(phoneOf(ada));
});

test('a call leaves a former helper before the member opens that plan again', async () => {
  await scheduleCall(await asksFor('gus', 'C1001'), '9175550123');
  changeRight(gus, ada, 'none');
  // The request comes from somebody else and is about their own care team. The member makes none
  // in this test, yet the letter must already be in her mail.
  await answered(memberAsks('bea'), careTeamOperations.getMyCareTeam, {} as never);
  expect(postOf(ada)[0]?.title).toBe('We’ll call you at your own number');
});

test('a helper moves a call without learning the number that only the member knows', async () => {
  const [own, helper] = [await asksFor('ada', 'C1001'), await asksFor('gus', 'C1001')];
  const secret = '9175550123';
  const calls = async (ask: Ask) =>
    JSON.stringify(await answered(ask, careManagementOperations.getScheduledCalls));
  await scheduleCall(own, secret);
  // The pattern wants two things of the whole text: the number appears nowhere, and an
  // appointmentId does. The second part matters, since an empty list would hide the number too.
  expect(await calls(helper)).toMatch(/^(?!.*9175550123).*appointmentId/);
  // The helper sends a different number along with the move. The answer mustn't reveal the
  // member's, and the next line shows that hers was kept.
  expect(JSON.stringify(await scheduleCall(helper, '2025550199'))).not.toContain(secret);
  expect(await calls(own)).toContain(secret);
  // It might be the helper's own, so the member is asked to choose it again.
  changeRight(gus, ada, 'none');
  expect(await calls(own)).toContain(phoneOf(ada));
  expect(postOf(ada)[0]?.title).toBe('We’ll call you at your own number');
  await scheduleCall(own, secret);
  expect(await calls(own)).toContain(secret);
});

test('nurses call no number that the member has given up', async () => {
  // Saves a verified home number for the member. The second use replaces the first, which makes
  // the earlier number one that she has given up.
  const live = (value: string) => keepContact(ada, { type: 'home', value, verified: true });
  live('5552010177');
  const ask = await asksFor('ada', 'C1001');
  await scheduleCall(ask, '5552010177');
  live('5552010188');
  const called = async () =>
    (await answered(ask, careManagementOperations.getScheduledCalls)).data?.[0]?.phoneNumber;
  expect(await called()).toBe(phoneOf(ada));
  // From a page that was open before.
  await scheduleCall(ask, '5552010177');
  expect(await called()).toBe(phoneOf(ada));
});

/**
 * The member who invites is the same in each test, and so is the last name. Only the first name,
 * the right and the address tell invitations apart.
 */
const invite = (firstName: string, privacySetting: string, email: string) =>
  answered(memberAsks('ada'), careTeamOperations.putMyCareTeamUpdate, {
    friendsandfamily: {
      ...{ firstName, lastName: 'Sample', email, phoneNum: '' },
      ...{ relationship: '', emergencyContact: false, privacySetting },
    } as never,
  });

/**
 * Names the inviting member by number and party, and leaves the rest blank. Nothing here says
 * which invitation is meant, so it has to be found through whoever accepts. The answer is returned
 * for its responseCode: '000' when it worked, '507' when the invitation is for somebody else.
 */
const accept = (userId: string) =>
  answered(memberAsks(userId), delegateOperations.linkMemberToDelegate, {
    ...{ appId: '', source: '', invitingMemberEmailAddress: '', invitingMemberFirstName: '' },
    ...{ invitingMemberLastName: '', invitingMemberNumber: 'KX1001', invitingMemberPartyId: 'P1001' },
  });

/**
 * Lists the rights to all plans that this person helps with, so an empty list means that they help
 * nobody.
 */
const rightsOf = (userId: string) =>
  delegationsOf({ member: named(userId), memory: memoryOf(named(userId)) }).map(({ access }) => access);

// Each invitation is a first name and a right, and all go to the same mailbox. Accents and
// capitals make no difference, but the whole name must fit: neither "Hop" nor "Hopeland" counts as
// "Hope".
test.each([
  ['the rights that were chosen last', ['Hope view', 'Hope edit'], ['edit']],
  ['also with another form of the name', ['HÓ view'], ['view']],
  ['not those of somebody else at the same mailbox', ['Hope view', 'Rita edit'], ['view']],
  ['none if only somebody else was invited there', ['Rita view', 'H view', 'Hop view'], []],
  ['those of their own name, not of a similar one', ['Hope view', 'Hopeland edit'], ['view']],
])('who accepts an invitation gets %s', async (_what, invitations, rights) => {
  // They are sent one after another, because the order decides which right counts.
  for (const [name = '', access = ''] of invitations.map(one => one.split(' ')))
    await invite(name, access, emailOf(named('hope')));
  await accept('hope');
  expect(rightsOf('hope')).toEqual(rights);
});

test('the latest invitation counts, even if it is an earlier one again, and the member hears of changes in it', async () => {
  for (const access of ['view', 'edit']) await invite('Hope', access, emailOf(named('hope')));
  const { data } = await answered(memberAsks('ada'), careTeamOperations.getFriendsAndFamily, {});
  // New invitations are added at the end, so the last two are those from the loop: first "view",
  // then "edit".
  const [first, second] = data?.friendsAndFamily?.slice(-2) ?? [];
  // Sending the first one again makes it the latest, which is why "view" wins in the end. The
  // changes after that concern the second one and mustn't bring it back to the front.
  await answered(memberAsks('ada'), careTeamOperations.careTeamReSendInvite, { id: first?.id ?? null });
  for (const change of [{ expirationDate: day({ days: 9 }) }, { delegateLastName: 'Brandt' }])
    await answered(memberAsks('ada'), careTeamOperations.updateCareTeam, {
      friendsandfamily: { relatedPartyId: second?.id, ...change },
    });
  await accept('hope');
  expect(rightsOf('hope')).toEqual(['view']);
  // The newest letter comes first. Read from the bottom: two invitations, the one sent again, two
  // changes, and the acceptance.
  expect(postOf(ada).map(({ title }) => title)).toEqual([
    'Hope Sample can now see your plan',
    ...Array(2).fill('You changed what Hope Sample may do with your plan'),
    'You invited Hope Sample to see your plan',
    'You invited Hope Sample to see and change your plan',
    'You invited Hope Sample to see your plan',
  ]);
});

test('an invitation to a helper’s own address can be taken back twice, and they go on helping', async () => {
  await invite('Zoe', 'view', emailOf(gus));
  const { data } = await answered(memberAsks('ada'), careTeamOperations.getFriendsAndFamily, {});
  const id = data?.friendsAndFamily?.at(-1)?.id ?? '';
  // The second round asks to remove an invitation that is already gone. It must neither fail nor
  // hit the helper who has the same address.
  for (const _page of ['this one', 'another one'])
    await answered(memberAsks('ada'), careTeamOperations.deleteMyCareProfile, { id });
  expect(rightsOf('gus')).toEqual(['edit']);
});

test('an invitation ends after 30 days, and a later one to the same mailbox doesn’t bring it back', async () => {
  const address = emailOf(named('hope'));
  await invite('Hope', 'edit', address);
  // Moves the clock to a day after the end. The two functions left real are there so that requests
  // can still finish while time is replaced.
  jest.useFakeTimers({ now: Date.now() + 31 * 24 * 60 * 60_000, doNotFake: ['nextTick', 'setImmediate'] });
  const { data } = await answered(memberAsks('ada'), careTeamOperations.getFriendsAndFamily, {});
  // The days stop at 0 and don't become negative, though 31 have passed. This is read before the
  // next invitation, which would otherwise be the last in the list.
  expect(data?.friendsAndFamily?.at(-1)).toMatchObject({ inviteExpired: true, daysRemaining: 0 });
  await invite('Rita', 'view', address);
  await accept('hope');
  jest.useRealTimers();
  expect(rightsOf('hope')).toEqual([]);
});

test('an invitation that is sent again goes to who has the address now, and tells others whom it is for', async () => {
  const [lou, fay] = [named('lou'), named('fay')];
  const address = emailOf(lou);
  await invite('Fay', 'edit', address);
  expect(postOf(lou)[0]?.title).toBe('Ada Sample invites Fay to see their plan');
  const { responseCode, responseDescription } = await accept('lou');
  expect([responseCode, responseDescription]).toEqual(['507', expect.stringMatching(/invites Fay.*“Lou”/)]);

  // The address changes hands in this order: its owner takes another one first, and only then does
  // the other member get it.
  keepContact(lou, { type: 'email', value: 'lou@new.example', verified: true });
  keepContact(fay, { type: 'email', value: address, verified: true });
  const { data } = await answered(memberAsks('ada'), careTeamOperations.getFriendsAndFamily, {});
  const id = data?.friendsAndFamily?.at(-1)?.id ?? null;
  await answered(memberAsks('ada'), careTeamOperations.careTeamReSendInvite, { id });
  // The former owner of the address is still refused, now that the letter has gone out again. Only
  // the person whose name and address both fit gets the right.
  expect(await accept('lou')).toMatchObject({ responseCode: '507' });
  expect(await accept('fay')).toEqual({ responseCode: '000' });
  // She may already help with other plans, so her list needs only to contain the new right.
  expect([rightsOf('lou'), rightsOf('fay')]).toEqual([[], expect.arrayContaining(['edit'])]);
});

test('letters about care that a helper may not see stay hidden from them', async () => {
  giveRight(named('hope'), named('dina'), 'edit');
  // Wide enough for the few documents here, so a difference comes from the rights and not from
  // paging.
  const range = { start: 0, end: 100 };
  const estimates = async (userId: string) =>
    (await answered(await asksFor(userId, 'C1004'), documentOperations.getEstimatesList, range as never))
      .totalCount;
  // The planned scan is her husband's.
  expect([await estimates('dina'), await estimates('hope')]).toEqual([2, 1]);
  const hasCarePlan = async (userId: string) => {
    const { data } = await answered(
      await asksFor(userId, 'C1002'),
      documentOperations.getDocumentFormsList,
      range as never,
    );
    // The ids of care plans begin like this in library.ts, in either language.
    return data?.some(({ docId }) => docId.startsWith('care-plan'));
  };
  expect([await hasCarePlan('bea'), await hasCarePlan('fay')]).toEqual([true, false]);
});
