/** @jest-environment node */
import { formatPhoneNumber } from '../src/format/formatPhoneNumber';
import { assistantOperations } from '../src/services/chat/assistant';
import { aboutMemberOperations } from '../src/services/member/aboutMember';
import { appealOperations } from '../src/services/member/appeals';
import { appointmentOperations } from '../src/services/member/appointments';
import { authorizationOperations } from '../src/services/member/authorizations';
import { benefitOperations } from '../src/services/member/benefits';
import { careManagementOperations } from '../src/services/member/careManagement';
import { careTeamOperations } from '../src/services/member/careTeam';
import { chatOperations } from '../src/services/member/chat';
import { claimOperations } from '../src/services/member/claims';
import { composeOperations } from '../src/services/member/compose';
import { dashboardOperations } from '../src/services/member/dashboard';
import { delegateOperations } from '../src/services/member/delegates';
import { documentOperations } from '../src/services/member/documents';
import { feedbackOperations } from '../src/services/member/feedback';
import { idCardOperations } from '../src/services/member/idCard';
import { mailOperations } from '../src/services/member/mail';
import { messageOperations } from '../src/services/member/messages';
import { captureOperations } from '../src/services/member/paymentCapture';
import { paymentHistoryOperations } from '../src/services/member/paymentHistory';
import { paymentOperations } from '../src/services/member/payments';
import { rewardsOperations } from '../src/services/member/rewards';
import { savingsOperations } from '../src/services/member/savings';
import { sessionOperations } from '../src/services/member/session';
import { statementOperations } from '../src/services/member/statements';
import type { Operation } from '../src/services/operation';
import { accountOf, emailOf, keepContact, phoneOf } from './account/books';
import { nameOf } from './answering';
import { answered, memberAsks } from './askForTest';
import { visits } from './booking/calendar';
import { providers } from './care/providers';
import { actsFor } from './care/team/invitations';
import { CHANGES, visit } from './changesForTest';
import { checkToken, tokenFor } from './identity/tokens';
import { chooseCredentials } from './members/accounts';
import { type DemoMember, members } from './members/members';
import { changeRight, giveRight } from './members/openPlan';
import { forgetAll } from './memory';
import { changedBetween, thisMoment } from './moments';
import { postOf } from './post/post';

type Ask = ReturnType<typeof memberAsks>;

const named = (userId: string) => members.find(member => member.userId === userId) as DemoMember;

/** Somebody who helps Ada and has her plan open. */
async function helperOf(access: 'view' | 'edit') {
  giveRight(named('fay'), named('ada'), access);
  const ask = memberAsks('fay');
  await answered(ask, sessionOperations.setInterstitialContext, { contractNumber: 'C1001' });
  return ask;
}

test.each(CHANGES.map(change => [nameOf(change.operation), change] as const))(
  'only the member and who may act for them change a plan, whatever a request names: %s',
  async (_name, { operation, requestOf }) => {
    forgetAll();
    const ada = memberAsks('ada');
    const request = await requestOf(ada);
    const helper = await (await helperOf('view'))(operation, request);
    const stranger = await memberAsks('')(operation, request);
    const own = await ada(operation, request);
    const before = thisMoment();
    await memberAsks('hope')(operation, request);
    const changed = changedBetween(before, thisMoment());
    // 404: Ada has nothing to change yet, so add something to the demo data.
    expect([451, 403]).toContain(helper.status);
    expect([stranger.status, own.status]).toEqual([401, 200]);
    expect(changed.filter(place => /"(ada|C1001)\b/.test(place))).toEqual([]);
  },
);

test('a file that is long on its way stays with the plan that it was sent for', async () => {
  forgetAll();
  giveRight(named('hope'), named('ada'), 'edit');
  const { uploadLegalDocumentInfo, getAllLegalDocumentsInfo } = aboutMemberOperations;
  const countPapers = async (userId: string) =>
    (await answered(memberAsks(userId), getAllLegalDocumentsInfo)).data?.length ?? 0;
  const before = { own: await countPapers('hope'), adas: await countPapers('ada') };
  let arrive = () => {};
  const arrival = new Promise<void>(resolve => {
    arrive = resolve;
  });
  const upload = CHANGES.find(({ operation }) => operation === uploadLegalDocumentInfo);
  const paper = (await upload?.requestOf(memberAsks('hope'))) as never;
  const sent = memberAsks('hope', undefined, arrival)(uploadLegalDocumentInfo, paper);
  await new Promise(resolve => setTimeout(resolve, 50));
  const open = (contractNumber: string) =>
    answered(memberAsks('hope'), sessionOperations.setInterstitialContext, { contractNumber });
  await open('C1001');
  arrive();
  expect((await sent).status).toBe(200);
  await open('C1008');
  expect({ own: await countPapers('hope'), adas: await countPapers('ada') }).toEqual({
    ...before,
    own: before.own + 1,
  });
});

test('nobody books a visit in the name of somebody whom they don’t look after', async () => {
  forgetAll();
  const books = async (ask: Ask, patient: object) =>
    (await ask(appointmentOperations.appointmentSchedule, visit(patient) as never)).status;
  const [hope, helper] = [memberAsks('hope'), await helperOf('edit')];
  const statuses = [
    await books(hope, { firstName: 'Ada' }),
    await books(hope, { firstName: 'Ada', contractId: 'C1008' }),
    await books(helper, { firstName: 'Ben' }),
    await books(helper, { firstName: 'Ada', dob: '1970-01-01' }),
    await books(helper, { firstName: 'Ada' }),
  ];
  expect(statuses).toEqual([403, 403, 403, 403, 200]);
});

test('an office answers the member for whom a helper has booked, whatever contact data the request contains', async () => {
  forgetAll();
  const own = { phoneNumber: '(555) 201-0199', emailId: 'fay@example.com' };
  const helper = await helperOf('edit');
  await answered(helper, sessionOperations.updateLanguage, { language: 'es' } as const);
  for (const ask of [helper, memberAsks('ada')])
    await answered(ask, appointmentOperations.appointmentSchedule, { ...visit(), ...own } as never);
  const ada = named('ada');
  expect(visits().map(({ reach }) => reach)).toEqual([
    `${phoneOf(ada)}, ${emailOf(ada)}`,
    `${own.phoneNumber}, ${own.emailId}`,
  ]);
  // In her own language, not in the helper's.
  expect(postOf(ada).map(({ title }) => title)).toEqual(['Your visit is booked', 'Your visit is booked']);
  expect(postOf(named('fay'))).toEqual([]);
});

test('an office doesn’t get a number that the member has given up since she opened the form', async () => {
  forgetAll();
  const ada = named('ada');
  const before = { phoneNumber: phoneOf(ada), emailId: emailOf(ada) };
  keepContact(ada, { type: 'mobile', value: '7185550142', verified: true });
  await answered(memberAsks('ada'), appointmentOperations.appointmentSchedule, {
    ...visit(),
    ...before,
    phoneNumber: formatPhoneNumber(before.phoneNumber),
  } as never);
  keepContact(ada, { type: 'home', value: before.phoneNumber, verified: true });
  const again = { ...visit(), ...before };
  await answered(memberAsks('ada'), appointmentOperations.appointmentSchedule, again as never);
  expect(visits().map(({ reach }) => reach)).toEqual([
    `7185550142, ${before.emailId}`,
    `${before.phoneNumber}, ${before.emailId}`,
  ]);
});

test('an outside app that a member lets read something has no token for the plan’s own services', () => {
  expect([tokenFor('ada'), tokenFor('ada', 60, '', 'outside-app')].map(checkToken)).toEqual([
    'ada',
    undefined,
  ]);
});

test('no nurse calls somebody about a member whom they help no longer, or whose plan they may only look at', async () => {
  forgetAll();
  const helper = await helperOf('edit');
  const { scheduleCall, getScheduledCalls } = careManagementOperations;
  const call = CHANGES.find(({ operation }) => operation === scheduleCall);
  const numberCalled = async () =>
    (await answered(memberAsks('ada'), getScheduledCalls)).data?.[0]?.phoneNumber;
  const request = (await call?.requestOf(helper)) as never;
  // Nor about her husband, who has agreed to nothing.
  const aboutBen = { ...(request as object), firstName: 'Ben' } as never;
  expect((await helper(scheduleCall, aboutBen)).status).toBe(403);
  await answered(helper, scheduleCall, request);
  // She changes the call, but the form still has the old number.
  await answered(memberAsks('ada'), scheduleCall, request);
  expect(await numberCalled()).toBe('5552010199');
  for (const access of ['view', 'none'] as const) {
    changeRight(named('fay'), named('ada'), access);
    expect(await numberCalled()).toBe(phoneOf(named('ada')));
  }
  changeRight(named('fay'), named('ada'), 'view');
  expect((await answered(helper, getScheduledCalls)).data).toEqual([]);
});

test('a nurse calls the member if the number is that of somebody who helps no longer, whoever entered it', async () => {
  forgetAll();
  const [ada, { scheduleCall, getScheduledCalls }] = [memberAsks('ada'), careManagementOperations];
  const gus = memberAsks('gus');
  const change = CHANGES.find(({ operation }) => operation === scheduleCall);
  const request = { ...((await change?.requestOf(ada)) as object), phoneNumber: phoneOf(named('gus')) };
  const numbers = async (ask: Ask) =>
    (await answered(ask, getScheduledCalls)).data?.map(({ phoneNumber }) => phoneNumber);
  await answered(ada, scheduleCall, request as never);
  expect(await numbers(ada)).toEqual([phoneOf(named('gus'))]);

  // Her husband's call is none of his business, nor does his replace it.
  const slot = { appointmentTime: '9:00 AM', phoneNumber: '5552010177' };
  const { data } = await answered(ada, careManagementOperations.getNurseSchedule);
  for (const appointmentDate of data?.availableDates.slice(0, 4) ?? [])
    await ada(scheduleCall, { ...request, ...slot, appointmentDate, firstName: 'Ben' } as never);
  await answered(gus, sessionOperations.setInterstitialContext, { contractNumber: 'C1001' });
  expect(await numbers(gus)).toEqual(['the number that Ada chose']);
  await answered(gus, scheduleCall, request as never);
  expect(await numbers(ada)).toEqual([phoneOf(named('gus')), slot.phoneNumber]);

  await answered(ada, careTeamOperations.deleteMyCareProfile, { id: 'F102' });
  expect(await numbers(ada)).toEqual([phoneOf(named('ada')), slot.phoneNumber]);
});

test('a nurse calls a helper whom the member has chosen, even one who may only look at the plan', async () => {
  forgetAll();
  const [ada, { scheduleCall, getScheduledCalls }] = [memberAsks('ada'), careManagementOperations];
  giveRight(named('lou'), named('ada'), 'view');
  const change = CHANGES.find(({ operation }) => operation === scheduleCall);
  const phoneNumber = phoneOf(named('lou'));
  await answered(ada, scheduleCall, { ...((await change?.requestOf(ada)) as object), phoneNumber } as never);
  const numberCalled = async () => (await answered(ada, getScheduledCalls)).data?.[0]?.phoneNumber;
  expect(await numberCalled()).toBe(phoneNumber);
  changeRight(named('lou'), named('ada'), 'none');
  expect(await numberCalled()).toBe(phoneOf(named('ada')));
});

test('an invitation is for all of a member’s plans, and the number on any of their cards accepts it', async () => {
  forgetAll();
  const [dina, hope] = [memberAsks('dina'), memberAsks('hope')];
  await answered(dina, sessionOperations.setInterstitialContext, { contractNumber: 'C1024' });
  const person = { firstName: 'Hope', lastName: 'Sample', email: emailOf(named('hope')), phoneNum: '' };
  await answered(dina, careTeamOperations.putMyCareTeamUpdate, {
    friendsandfamily: { ...person, relationship: '', emergencyContact: false, privacySetting: 'view' },
  });
  const accept = (invitingMemberNumber: string) =>
    answered(hope, delegateOperations.linkMemberToDelegate, {
      ...{ appId: '', source: '', invitingMemberEmailAddress: '', invitingMemberFirstName: '' },
      ...{ invitingMemberLastName: '', invitingMemberNumber, invitingMemberPartyId: 'P1004' },
    });
  const plansSeen = async () =>
    (await answered(hope, sessionOperations.requestUserInterstitial)).delegations.map(
      ({ contractNumber }) => contractNumber,
    );
  for (const other of ['KX1001', 'P1004']) expect(await accept(other)).toMatchObject({ responseCode: '507' });
  expect(await accept('KX1024')).toEqual({ responseCode: '000' });
  expect(await plansSeen()).toEqual(['C1004', 'C1014', 'C1024', 'C1034']);
  const { data } = await answered(dina, careTeamOperations.getFriendsAndFamily, {});
  await answered(dina, careTeamOperations.deleteMyCareProfile, {
    id: data?.friendsAndFamily?.find(({ firstName }) => firstName === 'Hope')?.id ?? null,
  });
  expect(await plansSeen()).toEqual([]);
});

test('everybody who may see a member’s plan is on the list there, and out once they are taken off it', async () => {
  forgetAll();
  const dina = named('dina');
  const pairs = members.flatMap(helper =>
    (helper.actsFor ?? []).flatMap(({ person, plan }) =>
      plan ? { helper, owner: named(`${person.firstName}`.toLowerCase()) } : [],
    ),
  );
  expect(pairs).not.toEqual([]);
  for (const { helper, owner } of pairs) {
    const ask = memberAsks(owner.userId);
    const { data } = await answered(ask, careTeamOperations.getFriendsAndFamily, {});
    const { id = '' } = data?.friendsAndFamily?.find(({ email }) => email === emailOf(helper)) ?? {};
    // The helper's old address may now belong to another helper.
    const address = emailOf(helper);
    keepContact(helper, { type: 'email', value: `${helper.userId}@elsewhere.example`, verified: true });
    keepContact(dina, { type: 'email', value: address, verified: true });
    giveRight(dina, owner, 'view');
    await answered(ask, careTeamOperations.deleteMyCareProfile, { id });
    expect([id !== '', actsFor(helper, owner), actsFor(dina, owner)]).toEqual([true, false, true]);
    // Somebody else may have used an unlocked phone.
    expect(postOf(owner)[0]?.title).toBe(`${helper.firstName} Sample can no longer see your plan`);
  }
});

test('the plan’s emails contain no link or number that somebody entered as a name', async () => {
  forgetAll();
  const invite = async (firstName: string, lastName: string) =>
    (
      await memberAsks('hope')(careTeamOperations.putMyCareTeamUpdate, {
        friendsandfamily: {
          ...{ firstName, lastName, email: 'ann@example.com', phoneNum: '', relationship: '' },
          ...{ emergencyContact: false, privacySetting: 'view' },
        },
      })
    ).status;
  expect(await invite('Call 1-900-555-0199', 'now')).toBe(400);
  expect(await invite('Ann', 'B\r\nBcc: all@example.com')).toBe(400);
  expect([await invite('Fco. J.K.', 'O’Brien'), await invite('Pay at', 'evil.example')]).toEqual([200, 200]);
  const titles = postOf(named('hope')).map(({ title }) => title);
  expect(titles).toEqual([
    expect.stringContaining('Pay at evil. example'),
    expect.stringContaining('J.K. O’Brien'),
  ]);
});

test('nobody finds out by inviting people who is a member', async () => {
  forgetAll();
  const hope = memberAsks('hope');
  const person = {
    firstName: 'A',
    lastName: 'B',
    phoneNum: '',
    relationship: 'friend',
    emergencyContact: false,
  };
  const friends = async () =>
    (await answered(hope, careTeamOperations.getFriendsAndFamily, {})).data?.friendsAndFamily ?? [];
  for (const email of ['ada@example.com', 'nobody@example.com']) {
    const friendsandfamily = { ...person, email, privacySetting: 'view' } as const;
    for (const _ of [1, 2])
      await answered(hope, careTeamOperations.putMyCareTeamUpdate, { friendsandfamily });
    await answered(hope, careTeamOperations.deleteMyCareProfile, { id: (await friends())[0]?.id ?? null });
    expect(await friends()).toEqual([]);
  }
});

test('who has been taken off the list gets in no more, however often they were asked', async () => {
  forgetAll();
  const [ada, hope] = [memberAsks('ada'), memberAsks('hope')];
  const friends = async () =>
    (await answered(ada, careTeamOperations.getFriendsAndFamily, {})).data?.friendsAndFamily ?? [];
  const invite = async () => {
    const person = { firstName: 'Hope', lastName: 'Sample', email: 'new@example.com', phoneNum: '' };
    await answered(ada, careTeamOperations.putMyCareTeamUpdate, {
      friendsandfamily: { ...person, relationship: '', emergencyContact: false, privacySetting: 'view' },
    });
    return (await friends()).at(-1)?.id ?? null;
  };
  const accept = () =>
    hope(delegateOperations.linkMemberToDelegate, {
      ...{ appId: '', source: '', invitingMemberEmailAddress: '', invitingMemberFirstName: '' },
      ...{ invitingMemberLastName: '', invitingMemberNumber: 'KX1001', invitingMemberPartyId: 'P1001' },
    });
  const remove = async (id: string | null) => {
    await answered(ada, careTeamOperations.deleteMyCareProfile, { id });
    return [
      actsFor(named('hope'), named('ada')),
      (await friends()).some(({ firstName }) => firstName === 'Hope'),
    ];
  };
  // That address can't receive mail yet.
  const early = await invite();
  keepContact(named('hope'), { type: 'email', value: 'new@example.com', verified: true });
  await invite();
  await remove(early);
  await accept();
  expect(actsFor(named('hope'), named('ada'))).toBe(false);

  // Sent from a page that still shows the earlier invitation.
  await remove(await invite());
  await invite();
  await remove(early);
  await accept();
  expect(actsFor(named('hope'), named('ada'))).toBe(false);

  const first = await invite();
  await invite();
  await accept();
  expect(actsFor(named('hope'), named('ada'))).toBe(true);
  // Sent from a page that still shows the first invitation.
  expect(await remove(first)).toEqual([false, false]);
});

test('a new card goes to the member’s address that was chosen, and to nobody else’s', async () => {
  forgetAll();
  const helper = await helperOf('edit');
  const order = (AddressLine1: string) => helper(idCardOperations.getIdCardByMail, { AddressLine1 });
  expect((await order('1 Harbor Street')).status).toBe(400);
  const mail = { type: 'mailingAddress', addressLine1: '9 Beacon Avenue', city: 'Linden', state: 'KX' };
  const home = { ...mail, type: 'permanentAddress', addressLine1: '12 Harbor Street' };
  Object.assign(accountOf(named('ada')), { addresses: [home, mail] });
  expect((await order('9 Beacon Avenue')).status).toBe(200);
  expect(postOf(named('ada'))[0]?.to).toMatch(/^9 Beacon Avenue/);
});

test('the plan puts nobody’s card into the wallet of somebody else', async () => {
  forgetAll();
  const card = { id: '1', memberNumber: 'KX1001', memberFirstName: 'Ada', memberLastName: 'Sample' };
  const pass = async (userId: string, change = {}) =>
    (await memberAsks(userId)(idCardOperations.createPass, { ...card, ...change })).status;
  expect(await pass('ada')).toBe(200);
  expect([await pass('hope'), await pass('ada', { memberFirstName: 'Zoe' })]).toEqual([404, 404]);
  // Nor with a stranger's number under a doctor's name.
  const wcag = { primaryCareProvider: 'Dr. Nadia Brandt', phone: '1-900-555-0100' };
  const doctor = { fileType: 'base64', cardType: 'pcp', wcag } as const;
  const { data } = await answered(memberAsks('ada'), chatOperations.getPhysicianPass, doctor);
  expect(Buffer.from(data.image ?? '', 'base64').toString()).toMatch(/Nadia Brandt(?!.*1-900)/s);
});

const firstOf = <Item>(items: readonly Item[] = []) => items[0] as Item;

async function conversationsOf(ask: Ask) {
  const isAsked = {
    isConversationsAccumulated: true,
    isPreviewPaneDataRequired: false,
    isCallFromDashboard: false,
  };
  const folder = { convMode: 'inbox', deleteIndicator: 'No', messagesRange: [0, 50], ...isAsked } as const;
  return (await answered(ask, messageOperations.getConversations, folder)).data?.conversations ?? [];
}

/** Ada's records, by their ids in her own lists. */
const RECORDS: Readonly<Record<string, (ask: Ask) => Promise<[Operation, object]>>> = {
  claim: async ask => {
    const { data } = await answered(ask, claimOperations.getClaimsList, { range: [0, 0] });
    return [claimOperations.getClaimDetails, { claimid: firstOf(data).id }];
  },
  authorization: async ask => {
    const { data } = await answered(ask, authorizationOperations.getAuthorizationsList, { range: [0, 0] });
    return [authorizationOperations.getAuthorizations, { claimid: firstOf(data).id }];
  },
  appeal: async ask => {
    const { data } = await answered(ask, appealOperations.getAppeals, { range: [0, 0] });
    return [appealOperations.getAppealDetails, { claimId: firstOf(data).id }];
  },
  conversation: async ask => {
    const { caseId } = firstOf(await conversationsOf(ask)).message;
    return [messageOperations.getConversationDetails, { caseId }];
  },
  'letter to answer': async ask => {
    const { caseId } = firstOf(await conversationsOf(ask)).message;
    return [composeOperations.postReplyConversation, { caseId, message: 'Hello', attachments: [] }];
  },
  'letter on the older platform': async ask => {
    const { caseId } = firstOf(await conversationsOf(ask)).message;
    return [mailOperations.getMessageDetails, { caseid: caseId }];
  },
  file: async ask => {
    const files = (await conversationsOf(ask)).flatMap(
      ({ threadDetails }) => threadDetails?.attachments ?? [],
    );
    const [attachmentId] = files.flatMap(file => ('id' in file ? [file.id] : []));
    return [messageOperations.postFile, { attachmentId }];
  },
  bill: async ask => {
    const { data } = await answered(ask, documentOperations.getBillingStatements, { dateRange: [] });
    return [documentOperations.getDocumentFormsDetail, { docId: firstOf(data).docId }];
  },
  invoice: async ask => {
    const { data } = await answered(ask, paymentHistoryOperations.invoiceHistory, {});
    return [paymentHistoryOperations.invoicePdf, firstOf(data?.invoiceDetails)];
  },
  'planned payment': async ask => {
    const { data } = await answered(ask, paymentHistoryOperations.paymentScheduleList);
    return [paymentHistoryOperations.deletePaymentSchedule, firstOf(data?.scheduledPayments)];
  },
  'payment that a browser has left the key of': async ask => {
    const { getQuickPayConfirmation } = captureOperations;
    const pay = CHANGES.find(({ operation }) => operation === getQuickPayConfirmation);
    const request = (await pay?.requestOf(ask)) as never;
    await answered(ask, getQuickPayConfirmation, request);
    return [getQuickPayConfirmation, request];
  },
  card: async () => [
    paymentOperations.deletePayments,
    { contractId: 'C1001', paymentMethodId: 'pm_C1001_2' },
  ],
  statement: async ask => {
    const { data } = await answered(ask, statementOperations.getHealthStatements, {});
    return [statementOperations.getHealthStatementsPdf, { guid: firstOf(data).guid }];
  },
  'tax form': async ask => {
    const { data } = await answered(ask, statementOperations.getAllTaxStatements, {});
    return [statementOperations.getTaxStatementsDetailById, { taxStatementId: firstOf(data).formId }];
  },
  'legal paper': async () => [aboutMemberOperations.getLegalDocumentInfo, { docId: 'poa' }],
  'talk with the assistant': async ask => {
    await answered(ask, assistantOperations.chatbotInit, { sessionId: 'S1' } as never);
    return [chatOperations.chatBotTrackerHistory, { sessionId: 'K-S1' }];
  },
};

test('who helped a member once reads nothing again of what the assistant told them then', async () => {
  forgetAll();
  const helper = await helperOf('view');
  await answered(helper, assistantOperations.chatbotInit, { sessionId: 'S1' } as never);
  const talk = { sessionId: 'K-S1' } as never;
  expect((await answered(helper, chatOperations.chatBotTrackerHistory, talk)).data).not.toEqual([]);
  changeRight(named('fay'), named('ada'), 'none');
  expect((await helper(chatOperations.chatBotTrackerHistory, talk)).status).toBe(451);
  const later = memberAsks('fay', 'another sign-in');
  expect((await answered(later, chatOperations.chatBotTrackerHistory, talk)).data).toEqual([]);
});

test.each(Object.entries(RECORDS))(
  'nobody else opens a member’s %s by its number, nor does who helped them once',
  async (_name, find) => {
    forgetAll();
    const ada = memberAsks('ada');
    const [operation, request] = await find(ada);
    const own = await ada(operation, request);
    expect(own.status).toBe(200);
    const once = await helperOf('edit');
    changeRight(named('fay'), named('ada'), 'none');
    // Naming a plan isn't enough to open it.
    const asAda = memberAsks('hope', 'with her plan');
    await asAda(sessionOperations.setInterstitialContext, { contractNumber: 'C1001' });
    for (const ask of [once, asAda, memberAsks('hope'), memberAsks('')]) {
      const { ok, data } = await ask(operation, request);
      expect(ok && data).not.toEqual(own.data);
    }
  },
);

test('the points on offer don’t tell who may only look at a plan what its member is treated for', async () => {
  forgetAll();
  const offeredTo = async (ask: Ask) =>
    (await answered(ask, rewardsOperations.postNewRewards, {})).data?.rewardsTotal?.maxPoints;
  const helper = await helperOf('view');
  expect(Number(await offeredTo(helper))).toBeLessThan(Number(await offeredTo(memberAsks('ada'))));
});

test('whoever helps a member leaves no program among their papers', async () => {
  const paper = { profile: new Blob(['MZ']), documentFamily: 'POA' };
  const helper = await helperOf('edit');
  const upload = async (documentName: string, types = {}) =>
    (await helper(aboutMemberOperations.uploadLegalDocumentInfo, { ...paper, documentName, ...types }))
      .status;
  expect([await upload('Will.apk'), await upload('Will.pdf')]).toEqual([400, 200]);
  // Phones would go by the file name.
  await upload('Will.html', { fileType: '', filetype: 'pdf' });
  const { data = [] } = await answered(memberAsks('ada'), aboutMemberOperations.getAllLegalDocumentsInfo);
  expect(data.find(({ documentName }) => documentName === 'Will.html')?.fileType).toBe('pdf');
});

test('nobody sends the plan a program with a report', async () => {
  forgetAll();
  const report = async (fileType: string) => {
    const picture = { fileName: 'Screen', fileType, content: 'TVo=' };
    return (await memberAsks('ada')(feedbackOperations.feedbackAddAttachment, picture)).status;
  };
  expect([await report('html'), await report('png')]).toEqual([400, 200]);
});

test('those who have no plan share nothing with each other', async () => {
  forgetAll();
  await helperOf('view');
  for (const owner of ['ada', 'bea']) changeRight(named('fay'), named(owner), 'none');
  chooseCredentials(named('walter'), 'walter', 'Sunflower7');
  const [fay, walter] = [memberAsks('fay', 'a later sign-in'), memberAsks('walter')];
  await answered(fay, careTeamOperations.getFavoriteProviderUpdate, { providerId: providers[0]?.key });
  const doctorsOf = async (ask: Ask) =>
    (await answered(ask, careTeamOperations.getMyCareTeam, {})).data?.providers?.length;
  expect([await doctorsOf(fay), await doctorsOf(walter)]).toEqual([1, 0]);
});

test('no helper gets a member’s text messages, however deep the order hides their number', async () => {
  forgetAll();
  const texts = { type: 'myPlanSms', optIn: true, value: '5552010199' };
  const hidden = [{ type: 'MYPLAN', channels: [{ type: 'EOB', channels: [texts] }] }];
  const helper = await helperOf('edit');
  expect((await helper(aboutMemberOperations.updatePreferencesInfo, hidden)).status).toBe(451);
  // Nor at a number that the member has given up, and that may be the helper's.
  const shared = { type: 'myPlanSms', optIn: true, value: phoneOf(named('ada')) };
  await answered(memberAsks('ada'), aboutMemberOperations.updatePreferencesInfo, [shared]);
  keepContact(named('ada'), { type: 'mobile', value: '5552010188', verified: true });
  expect((await helper(aboutMemberOperations.updatePreferencesInfo, [shared])).status).toBe(451);
});

test('no helper writes to a member in the plan’s name', async () => {
  forgetAll();
  const words = 'Sign in again at evil.example';
  const helper = await helperOf('edit');
  const consent = { type: 'MOBILE', optIn: true, userConsentStatus: words, consentVerbiage: words };
  await answered(helper, aboutMemberOperations.updatePreferencesInfo, [consent]);
  const language = { preferenceSpoken: words };
  expect((await helper(aboutMemberOperations.setLanguagePref, language)).status).toBe(400);
  const { data } = await answered(memberAsks('ada'), aboutMemberOperations.getPreferencesInfo);
  expect(JSON.stringify(data)).toMatch(/"type":"MOBILE","optIn":true(?!.*evil)/);
});

test('no helper leaves an answer that the member’s page can’t show', async () => {
  forgetAll();
  const helper = await helperOf('edit');
  const broken = { request: [{ code: 'Q16', text: { toString: 1 } as unknown as string }] };
  expect((await helper(aboutMemberOperations.updateDisabilityInfo, broken)).status).toBe(400);
});

test('who may only look finds no way to a nurse call, or to where the plan’s website takes orders', async () => {
  forgetAll();
  const gus = memberAsks('gus');
  await answered(gus, sessionOperations.setInterstitialContext, { contractNumber: 'C1001' });
  const ways = async () => {
    const answers = [
      await answered(gus, sessionOperations.getConfig),
      await answered(gus, benefitOperations.getBenefitsInit),
      await answered(gus, savingsOperations.geFsaInit),
      await answered(gus, dashboardOperations.getPlanRenewals, {}),
    ];
    return /"key":"care(Management|Program)"|pharmacy"|savings-account|rebates|my-next-plan/.test(
      JSON.stringify(answers),
    );
  };
  expect(await ways()).toBe(true);
  changeRight(named('gus'), named('ada'), 'view');
  expect(await ways()).toBe(false);
});
