/** @jest-environment node */
import { aboutMemberOperations } from '../../src/services/member/aboutMember';
import { careManagementOperations } from '../../src/services/member/careManagement';
import { careTeamOperations } from '../../src/services/member/careTeam';
import { contactOperations } from '../../src/services/member/contactData';
import { captureOperations } from '../../src/services/member/paymentCapture';
import { paymentHistoryOperations } from '../../src/services/member/paymentHistory';
import { paymentOperations } from '../../src/services/member/payments';
import { sessionOperations } from '../../src/services/member/session';
import { paymentScheduleOperations } from '../../src/services/older/payments';
import type { Operation } from '../../src/services/operation';
import { nameOf } from '../answering';
import { answered, memberAsks } from '../askForTest';
import { answerTo } from '../assistant/understand';
import { CHANGES } from '../changesForTest';
import { day } from '../members/days';
import { type DemoMember, members } from '../members/members';
import { giveRight } from '../members/openPlan';
import { forgetAll, memoryOf } from '../memory';
import { postOf } from './post';
import { tellOfHelp } from './tellOfHelp';

// The post and the times of earlier emails are kept in memory. Left over from another test, such a
// time would make tellOfHelp delay an email that is expected at once.
beforeEach(forgetAll);

const ada = members.find(({ userId }) => userId === 'ada') as DemoMember;
/**
 * Reads the post anew at each call, latest first, so it also sees what has changed since
 * forgetAll.
 */
const news = () => postOf(ada).map(({ title }) => title);

/** Gus may change Ada's plan. */
async function helper() {
  const ask = memberAsks('gus');
  // Opens Ada's plan for Gus. Without an open delegation, tellOfHelp returns before it sends
  // anything.
  await answered(ask, sessionOperations.setInterstitialContext, { contractNumber: 'C1001' });
  return ask;
}

/** These either concern the helper, or cost the member nothing that they wouldn't notice. */
const SMALL = [
  ...['updateEthnicityRace', 'getPhoto', 'deletePhoto', 'deleteThirdPartyApps'],
  ...['deleteCarePlanTask', 'getFavoriteProviderUpdate'],
  ...['deleteFavoriteProvider', 'postHRAQuestionarySubmitRequest', 'getSubmitStarRating'],
  ...['putRewardsActivation', 'getSavedProvider', 'getUnSavedProvider'],
];
/**
 * Left out of the loop below, so a payment operation that sends no news doesn't fail that test.
 */
const PAYMENTS: readonly Operation[] = [
  ...Object.values(captureOperations),
  ...Object.values(paymentOperations),
  ...Object.values(paymentHistoryOperations),
  ...Object.values(paymentScheduleOperations),
];

test('whatever a helper changes, the member gets news of it, unless it is small', async () => {
  const unheard: unknown[] = [];
  for (const { operation, requestOf } of CHANGES.filter(change => !PAYMENTS.includes(change.operation))) {
    // News left from the change before would hide a change that sends none.
    forgetAll();
    const request = await requestOf(memberAsks('ada'));
    const { ok } = await (await helper())(operation, request);
    // A refused operation counts as neither heard nor unheard. The comparison below is exact, so
    // an entry in SMALL also fails the test if its change does send news.
    if (ok && !news().length) unheard.push(nameOf(operation));
  }
  // Call `tellOfHelp` where the sandbox makes the change or, if it is small, add it to SMALL.
  expect(unheard.sort()).toEqual([...SMALL].sort());
});

test('a doctor whom a helper chooses in the chat is news too, and what members do themselves isn’t', async () => {
  const choice = CHANGES.find(({ operation }) => operation === careTeamOperations.addHMO);
  const custom = await choice?.requestOf(memberAsks('ada'));
  // Gus opens Ada's plan even when Ada herself is asking, which shows that his open delegation
  // doesn't turn her own choice into news.
  const choose = async (userId: string) => {
    forgetAll();
    await helper();
    const member = members.find(one => one.userId === userId) as DemoMember;
    const asking = { member, memory: memoryOf(member), language: 'en', text: 'makeMyPCP', custom } as const;
    return JSON.stringify(answerTo(asking as never));
  };
  expect(await choose('ada')).toContain('is your primary care doctor');
  // Has to be read before the next choice, which empties the post.
  expect(news()).toEqual([]);
  expect(await choose('gus')).toContain('is Ada’s primary care doctor');
  expect(news()).toEqual(['Gus Sample made a change to your plan']);
});

test('many changes at once are one email, and one later, which is about the last of them', async () => {
  // The fake clock also drives Date.now, which tellOfHelp compares with its stored times. It still
  // moves along with real time, so that awaited answers which depend on timers can arrive.
  jest.useFakeTimers({ advanceTimers: true });
  const ask = await helper();
  const change = (type: string) =>
    answered(ask, aboutMemberOperations.updatePreferencesInfo, [{ type, optIn: false }] as never);
  const title = 'Gus Sample changed how we reach you';
  // All three are the same kind of news. The first is sent at once, the second sets a timer for
  // ten minutes after the first, and the third finds that later time stored and returns.
  for (const type of ['EOB', 'EOB', 'myPlanSms']) await change(type);
  expect(news()).toEqual([title]);
  jest.advanceTimersByTime(10 * 60_000);
  expect(news()).toEqual([title, title]);
  // No third email comes even after another hour, because the third change set no timer of its
  // own.
  jest.advanceTimersByTime(60 * 60_000);
  expect(news()).toHaveLength(2);
  jest.useRealTimers();
});

test('members with several plans learn in which one a helper has changed something, and see papers in each', async () => {
  const dina = members.find(({ userId }) => userId === 'dina') as DemoMember;
  const { uploadLegalDocumentInfo, getAllLegalDocumentsInfo } = aboutMemberOperations;
  const gus = members.find(({ userId }) => userId === 'gus') as DemoMember;
  // Gus needs this right before he can open Dina's contract in the next step.
  giveRight(gus, dina, 'edit');
  const ask = memberAsks('gus');
  await answered(ask, sessionOperations.setInterstitialContext, { contractNumber: 'C1014' });
  const will = { profile: new Blob(['a picture']), documentName: 'Will.png', documentFamily: 'POA' };
  await answered(ask, uploadLegalDocumentInfo, will as never);
  // Called directly with a kind that isn't in ABOUT_PERSON, so the email has to name the plan.
  tellOfHelp({ member: gus, memory: memoryOf(gus) }, 'paymentPlanned');
  expect(postOf(dina)[0]?.text).toMatch(/“Sample Retiree Plan”/);
  // Dina hasn't chosen a contract here, yet she sees the paper that Gus added while C1014 was
  // open.
  const { data } = await answered(memberAsks('dina'), getAllLegalDocumentsInfo);
  expect(data).toMatchObject([{ documentName: 'Will.png' }]);
});

test('a helper can move the call that a member has arranged, but not to another number', async () => {
  const { scheduleCall, getScheduledCalls } = careManagementOperations;
  const [own, ask] = [memberAsks('ada'), await helper()];
  const call = (await CHANGES.find(({ operation }) => operation === scheduleCall)?.requestOf(own)) as object;
  const arrange = (by: typeof own, phoneNumber: string) =>
    answered(by, scheduleCall, { ...call, phoneNumber } as never);
  const called = async () => (await answered(own, getScheduledCalls)).data?.map(one => one.phoneNumber);
  const [hers, his, another] = ['5552010101', '9175550123', '9175550124'] as const;
  // Nobody had arranged this one before the helper.
  await arrange(ask, his);
  // The call is still the helper's own, so he may change its number, and the new call replaces the
  // old one instead of joining it.
  await arrange(ask, another);
  expect(await called()).toEqual([another]);
  await arrange(own, hers);
  // If it could be moved to the past, the next one would be the helper's.
  expect((await ask(scheduleCall, { ...call, appointmentDate: day({ days: -1 }) } as never)).status).toBe(
    400,
  );
  // A second try mustn't take the call for the helper's own.
  for (const _ of [1, 2]) expect((await arrange(ask, his)).data?.phoneNumber).not.toBe(his);
  // Ada's number has outlasted the refused date and both of Gus's tries, and there is still just
  // one call.
  expect(await called()).toEqual([hers]);
});

test('what is refused has changed nothing, and keeps no later news from the member', async () => {
  const [ask, { updatePreferencesInfo, getPreferencesInfo }] = [memberAsks('ada'), aboutMemberOperations];
  const preferences = () => answered(ask, getPreferencesInfo);
  const before = await preferences();
  // Whichever value the preference has at first, one of the two differs from it, so a change that
  // slipped through would show.
  for (const optIn of [false, true]) {
    // The valid change comes first. If changes were stored one by one, it would already be kept
    // when the second is refused.
    const changes = [
      { type: 'EOB', optIn },
      { type: 'MOBILE', value: '1' },
    ];
    expect((await ask(updatePreferencesInfo, changes as never)).status).toBe(400);
  }
  expect(await preferences()).toEqual(before);
  const home = { type: 'permanentAddress', addressLine1: '1 Harbor Street', state: 'KX', zipCode: '90012' };
  // Turning this object into text throws a TypeError, because its toString isn't a function. The
  // answer must still be an ordinary 400.
  const odd = { ...home, city: { toString: 1 } } as never;
  expect((await ask(contactOperations.getAddressUpdate, odd)).status).toBe(400);
});
