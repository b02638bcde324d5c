/** @jest-environment node */
import { cardProcessorOperations } from '../src/services/cardProcessor';
import { appealOperations } from '../src/services/member/appeals';
import { appointmentOperations } from '../src/services/member/appointments';
import { careManagementOperations } from '../src/services/member/careManagement';
import { composeOperations } from '../src/services/member/compose';
import { feedbackOperations } from '../src/services/member/feedback';
import { notificationOperations } from '../src/services/member/notifications';
import { captureOperations } from '../src/services/member/paymentCapture';
import { paymentHistoryOperations } from '../src/services/member/paymentHistory';
import { reviewOperations } from '../src/services/member/reviews';
import { olderNotificationOperations } from '../src/services/older/notifications';
import type { Operation, RequestOf } from '../src/services/operation';
import { nameOf } from './answering';
import { answered, memberAsks } from './askForTest';
import { providerNamed } from './care/providers';
import { CHANGES, type Change } from './changesForTest';
import { claimsOf } from './members/claims/claimsOf';
import { forgetAll } from './memory';

beforeEach(forgetAll);

const known = (...operations: readonly Operation[]) =>
  CHANGES.filter(({ operation }) => operations.includes(operation));

const letter = (about: object): Change => ({
  operation: composeOperations.sendMessage,
  requestOf: () => ({ message: 'Please write to my new address', ...about }),
});

const receipt = (operation: Operation, to: object): Change => ({
  operation,
  requestOf: async ask => {
    const { data } = await answered(ask, paymentHistoryOperations.paymentHistory);
    const [{ contractId = '', confirmationNumber = '' } = {}] = data?.paymentTransactionHistory ?? [];
    return [{ contractId, confirmationNumber, ...to }];
  },
});

/** Requests that say whom they are about, as Ada sends them. */
const NAMING: readonly Change[] = [
  ...known(
    careManagementOperations.scheduleCall,
    appointmentOperations.appointmentSchedule,
    appealOperations.getSubmitAppeal,
    captureOperations.getQuickPayConfirmation,
  ),
  letter({ memberfirstname: 'Ada', memberlastname: 'Sample' }),
  letter({ plantype: 'Sample HMO' }),
  letter({ claimNumber: claimsOf('C1001', 'en')[0]?.record.id }),
  letter({ feedbackloopRequestDetails: { hccid: 'KX1001' } }),
  receipt(captureOperations.sendEmail, { toEmailAddress: 'hope@example.com' }),
  receipt(captureOperations.sendSms, { receiverPhoneNumber: '2025550101' }),
  {
    operation: feedbackOperations.postFeedbackSmartIT,
    requestOf: () => ({ feedbackloopRequestDetails: { hccid: 'KX1001' } }),
  },
  { operation: notificationOperations.getRegisterDevice, requestOf: () => ({ hccId: 'KX1001' }) },
  { operation: olderNotificationOperations.postFCMToken, requestOf: () => ({ hccId: 'KX1001' }) },
];

test.each(NAMING.map(change => [nameOf(change.operation), change] as const))(
  'nobody else sends a request that names a member: %s',
  async (_name, { operation, requestOf }) => {
    const ada = memberAsks('ada');
    const request = await requestOf(ada);
    const other = await memberAsks('hope')(operation, request);
    expect([400, 403, 404]).toContain(other.status);
    expect((await ada(operation, request)).status).toBe(200);
  },
);

test('a helper whose own plan is open reports nothing under the member’s number', async () => {
  const report = { feedbackloopRequestDetails: { hccid: 'KX1001' } } as never;
  expect((await memberAsks('gus')(feedbackOperations.postFeedbackSmartIT, report)).status).toBe(403);
});

test.each([
  ['File0', 'pdf', 'Sample', 200],
  ['File0', 'exe', 'Sample', 400],
  ['Letter.exe', 'pdf', 'Sample', 400],
  ['File0', 'pdf', 'Other', 400],
])('an appeal with %s (%s) for a patient called %s gets %d', async (docName, docType, lastName, status) => {
  const ada = memberAsks('ada');
  const [appeal] = known(appealOperations.getSubmitAppeal);
  const request = (await appeal?.requestOf(ada)) as RequestOf<typeof appealOperations.getSubmitAppeal>;
  const [{ case: sent }] = request.caseDetails;
  sent.attachmentDetails = [{ docName, docType, docCategory: '', encodedContent: '' }];
  sent.memberDetails.lastName = lastName;
  expect((await ada(appealOperations.getSubmitAppeal, request)).status).toBe(status);
});

test('no stranger gets a receipt by text message', async () => {
  const { operation, requestOf } = receipt(captureOperations.sendSms, { receiverPhoneNumber: '5552010199' });
  const ada = memberAsks('ada');
  expect((await ada(operation, await requestOf(ada))).status).toBe(400);
});

test('a review that others could not read is refused', async () => {
  const { key: providerNumber } = providerNamed('Dr. Nadia Brandt');
  const send = async (review: object) =>
    (await memberAsks('ada')(reviewOperations.getSubmitStarRating, { providerNumber, ...review })).status;
  const names = [
    'evil.example',
    'Call 1-900-555-0199',
    '\u0421alvera',
    'Member Serv1ces',
    'Member Ser\u1d20ices',
    'Calvera Vaska Team',
    'evil.ex\u034fample',
    '\u{1d5a2}alvera',
    '...',
  ];
  const odd = [
    ...[{ experienceRating: 'x' }, { experienceRating: 6 }, { headline: { a: 1 } }, { comments: [1] }],
    ...names.map(memberScreenName => ({ memberScreenName })),
  ];
  expect(await Promise.all(odd.map(send))).toEqual(odd.map(() => 400));
  expect(await send({ experienceRating: 4, headline: 'Kind', memberScreenName: 'Zoë of 4' })).toBe(200);
});

const { createBankToken, createCardToken } = cardProcessorOperations;
const account = { key: 'k', routingNumber: '123456789', accountNumber: '000123456' };
const card = { key: 'k', number: '4111111111111111', expMonth: 12, expYear: 2049, cvc: '987' };

test.each([
  [createBankToken, account, { accountNumber: ['Call 1-900-555-0100'] }],
  [createBankToken, account, { accountNumber: ['000123456'] }],
  [createCardToken, card, { number: [...card.number] }],
  [createCardToken, card, { expMonth: 'Call 1-900-555-0100' }],
])('$path takes only numbers, which other members read among their payments: %#', async (...one) => {
  const [operation, right, wrong] = one;
  const save = async (request: object) => (await memberAsks('')(operation as never, request as never)).status;
  expect([await save({ ...right, ...wrong }), await save(right)]).toEqual([402, 200]);
});

test('a screen name belongs to one member, whose opinion of a doctor or a review counts once', async () => {
  const { key: providerNumber } = providerNamed('Dr. Nadia Brandt');
  const [ada, hope] = [memberAsks('ada'), memberAsks('hope')];
  const write = async (ask: typeof ada, memberScreenName: string) =>
    (await ask(reviewOperations.getSubmitStarRating, { providerNumber, memberScreenName })).status;
  const reviews = async () =>
    (await answered(ada, reviewOperations.getProviderStarRatingReviews, { providerNumber })).patientReviews
      ?.reviews ?? [];
  const before = await reviews();
  const { reviewId = '', likeCount = 0, memberScreenName = '' } = before[0] ?? {};
  const statuses = [await write(ada, memberScreenName), await write(ada, 'Gull'), await write(ada, 'Gull')];
  expect([...statuses, await write(hope, ' gull')]).toEqual([400, 200, 200, 400]);
  for (const _ of [1, 2])
    await answered(ada, reviewOperations.putStarRatingReviewsUpdate, { reviewId, reviewFlag: 'like' });
  const after = await reviews();
  expect(after).toHaveLength(before.length + 1);
  expect(after.find(review => review.reviewId === reviewId)?.likeCount).toBe(likeCount + 1);
});
