/*
 * Sends operations of many services through `makeSend` and checks the requests that come out,
 * without any network. `setUp` replaces `fetch` with a function that records each request and then
 * lets the test decide the answer. Most rules are rows of one table, which compares verb, address
 * and body exactly. The tests after it cover passwords, provider searches, failures, time limits
 * and the reporting of chat failures. They read the recorded requests by position, so the order in
 * which a test sends matters.
 */
import { assistantOperations } from './chat/assistant';
import { reportingChatFailures } from './chat/failureReports';
import { makeSend } from './client';
import { loginOperations } from './login/signIn';
import { accumulatorOperations } from './member/accumulators';
import { careLaunchpadOperations } from './member/careLaunchpad';
import { careManagementOperations } from './member/careManagement';
import { claimOperations } from './member/claims';
import { contactOperations } from './member/contactData';
import { documentOperations } from './member/documents';
import { eventOperations } from './member/events';
import { featureInitOperations } from './member/featureInit';
import { messageOperations } from './member/messages';
import { notificationOperations } from './member/notifications';
import { rewardsOperations } from './member/rewards';
import { statementOperations } from './member/statements';
import { videoOperations } from './member/videos';
import { paymentScheduleOperations } from './older/payments';
import { providerSearchOperations } from './older/providerSearch';
import type { Operation } from './operation';
import { codeOperations } from './registration/codes';
import { identificationOperations } from './registration/identification';

/**
 * What "{tx}" in an operation's path turns into here. The "1" comes from `newTransactionId` in
 * `setUp`, so both must change together. An id in the request itself doesn't replace it: the case
 * with "12345" has that id in its body and still "1" in its address.
 */
const TX = 'transactionId=1&sourceSystem=mobile&tenantId=CalveraVaska';

/**
 * Each call gives a `send` with an empty record of its own, so tests don't see each other's
 * requests. Without an argument, every request is answered with status 200 and `{}`.
 */
function setUp(answer: (request: Request) => Promise<Response> = async () => Response.json({})) {
  const sent: { verb: string; address: string; headers: Headers; body: string }[] = [];
  const send = makeSend({
    // The host is named after the back end, so an expected address also proves which back end an
    // operation belongs to.
    addressOf: backEnd => `https://${backEnd}.test/api`,
    // Login gets no bearer token, which leaves the header free for the basic authentication that
    // the password test looks for.
    headersOf: (backEnd): Record<string, string> =>
      backEnd === 'login' ? {} : { Authorization: 'Bearer token' },
    // The device is empty, so a body shows only what the operation adds to it, such as
    // `deviceChannel` and `os` for an identification.
    context: () => ({ device: {}, newTransactionId: () => '1' }),
    fetch: async (input, init) => {
      // Building a `Request` fills in the verb, resolves the address and carries over the abort
      // signal, on which the test of a silent server depends.
      const request = new Request(input, init);
      // The entry is added before the answer is made, so requests that fail or never get an answer
      // are recorded too.
      sent.push({
        verb: request.method,
        address: request.url,
        headers: request.headers,
        body: await request.text(),
      });
      // The body has been read by now and can't be read a second time. An `answer` function can
      // still use the address, the headers and the signal.
      return answer(request);
    },
  });
  return { send, sent };
}

const video = { lang: 'en', uuid: false, videoId: 'v1' };
/**
 * Two of these fields end up in the body and `isConversationsAccumulated` in the address, so one
 * request shows how they are divided.
 */
const folder = { convMode: 'inbox', deleteIndicator: 'No', isConversationsAccumulated: true };
/**
 * The "&" in `term` must arrive as "%26", or it would start a new parameter.
 */
const search = {
  url: 'https://search.test/suggestions?',
  distance: 5,
  latitude: 1,
  longitude: -2,
  term: 'a&b',
};

/**
 * Each row holds the rule, the operation, its request, the verb with the address, and the body. A
 * body that is left out or undefined means that none may be sent. Fields must stand in the order
 * in which they are sent, because the bodies are compared as text.
 */
const CASES: [string, Operation, unknown, string, unknown?][] = [
  [
    'defaults stand in for what is not given',
    claimOperations.getClaimsList,
    { search: '', claimAppealed: ['Claims Appealed'], members: [] },
    `POST https://member.test/api/claims/?${TX}`,
    {
      planYear: '',
      type: '',
      providers: '',
      range: [0, 19],
      sortType: '',
      sortOrder: '',
      searchKeyword: '',
      search: '',
      claimAppealed: 'Y',
      status: '',
      dateRange: null,
      members: [],
    },
  ],
  [
    'a range is sent as it is, even empty',
    documentOperations.getEstimatesList,
    { docType: 'Advance EOB', sortOrder: '' },
    `POST https://member.test/api/documents/estimates?${TX}`,
    { docType: 'Advance EOB', sortOrder: null, range: [null, null] },
  ],
  [
    'an empty choice of tasks is none',
    careLaunchpadOperations.getCareLaunchTasks,
    { selectedStatus: ['Available'], selectedCategories: [], range: [0, 30], sortBy: '' },
    `POST https://member.test/api/careplan/tasks?${TX}`,
    {
      status: ['Available'],
      categories: null,
      conditions: null,
      range: [0, 30],
      sortBy: null,
      sortOrder: null,
    },
  ],
  [
    'rewards come ten at a time, the latest first',
    rewardsOperations.postNewRewards,
    { range: [], sortBy: null },
    `POST https://member.test/api/rewardsvc/rewards?${TX}`,
    {
      range: [0, 10],
      memberName: [],
      activityType: [],
      sortBy: 'activityDate',
      sortOrder: 'desc',
      cipId: [],
    },
  ],
  [
    'a day is a value of its own',
    careManagementOperations.getNurseHours,
    1_800_000_000_000,
    `GET https://member.test/api/care-management-svc/nurseHours?${TX}&date=1800000000000`,
  ],
  [
    'false is not given',
    notificationOperations.getRegisterDevice,
    { hccId: 'h', pushOptIn: false, isCvk: true },
    `POST https://member.test/api/mobile/notify/register?${TX}`,
    {
      hccId: 'h',
      pushOptIn: '',
      manufacturer: '',
      deviceName: '',
      model: '',
      deviceId: '',
      locale: '',
      os: '',
      osId: '',
      osVersion: '',
      appVersion: '',
      token: '',
      segment: '',
    },
  ],
  [
    'an empty county is present, an empty city is not given',
    contactOperations.getAddressUpdate,
    { type: 'mailingAddress', addressLine2: 'Apt 2', city: '', countyCode: '' },
    `PUT https://member.test/api/accountmanagement/addresses?${TX}`,
    {
      type: 'mailingAddress',
      addressLine1: null,
      addressLine2: null,
      city: null,
      countyCode: '',
      zipCode: null,
      state: null,
      country: 'USA',
    },
  ],
  [
    'a choice goes without what belongs to others',
    contactOperations.getOptInUpdate,
    { optInInd: false, type: 'EOB' },
    `POST https://member.test/api/accountmanagement/optIn?${TX}&optInInd=false&type=EOB`,
    undefined,
  ],
  [
    'but false is present',
    paymentScheduleOperations.updateApo,
    { scheduleId: 's/1', contractId: 'c', suspendAPO: false },
    'POST https://older.test/api/member/payments/putPaymentSchedule/s%2F1',
    { contractId: 'c', apoInd: true, suspendAPO: false },
  ],
  [
    'misspelt names stay',
    eventOperations.postFindCareMEDC,
    { subCapability: 'search' },
    'POST https://member.test/api/pss/pdm/eventTracking',
    {
      capability: null,
      language: null,
      subCapabilty: 'SEARCH',
      subSubCapbility: null,
      additionalAttributes: null,
    },
  ],
  [
    'the plan is told a state in capitals, and "" for whatever a stranger has not said',
    identificationOperations.postIdentification,
    { role: 'delegate', appId: 'pellar', context: 'register', state: 'kx' },
    'POST https://registration.test/api/identifications/delegate',
    {
      transactionId: null,
      appId: 'pellar',
      context: 'register',
      ...{ firstName: '', lastName: '', dob: '', zip: '', userId: '', memberNumber: '', lastFourSSN: '' },
      ...{ email: '', phone: '', gender: '', addressLineOne: '', city: '', state: 'KX', token: '' },
      ...{ sourceSystem: 'mobile', languagePreference: 'en', companyId: '1' },
      device: { deviceChannel: 'MOBILE', os: 'android' },
    },
  ],
  [
    'a code for a new password goes with a flag in words, which others leave out',
    codeOperations.getResetPasswordVerification,
    { appId: 'pellar', token: 't', transactionId: '12345', updateEmail: 'false' },
    `POST https://registration.test/api/verifications/send/codes?${TX}`,
    {
      ...{ appId: 'pellar', context: null, token: 't', updateEmail: 'false', transactionId: '12345' },
      ...{ sourceSystem: 'mobile', languagePreference: 'en', companyId: '1' },
    },
  ],
  [
    '"&" may follow "?"',
    accumulatorOperations.getAccumulatorGraphData,
    { viewType: 'indv' },
    `POST https://member.test/api/benefits/graph?&${TX}`,
    { viewType: 'indv', personNumber: '', networkType: '', benefitType: '' },
  ],
  [
    'a path without its first "/" reaches the same place',
    messageOperations.getMessageCenterNotification,
    { ...folder, isPreviewPaneDataRequired: true, isCallFromDashboard: false },
    `POST https://member.test/api/messagecentersvc/getConversations?${TX}&isConversationsAccumulated=true&isPreviewPaneDataRequired=true&isCallFromDashboard=false`,
    { convMode: 'inbox', deleteIndicator: 'No' },
  ],
  [
    'an optional part is left out',
    videoOperations.getSundaySkyGraphqlInfo,
    video,
    `GET https://member.test/api/dashboard/graphql/sundaySkyInfo?language=en&uuidonly=false&${TX}&videoId=v1`,
  ],
  [
    'or sent',
    videoOperations.getSundaySkyGraphqlInfo,
    { ...video, placement: 'home' },
    `GET https://member.test/api/dashboard/graphql/sundaySkyInfo?language=en&uuidonly=false&${TX}&videoId=v1&placement=home`,
  ],
  [
    'a value cannot leave its place in the address',
    statementOperations.getTaxStatementsDetailById,
    { taxStatementId: '../idCards?x=1&' },
    `GET https://member.test/api/documents/taxStatements/..%2FidCards%3Fx%3D1%26?${TX}`,
  ],
  [
    'a feature names where its services stand',
    featureInitOperations.getFeatureInit,
    { classRoute: '/pss/providers/lookup' },
    `GET https://member.test/api/pss/providers/lookup/init?${TX}`,
  ],
  [
    'a full address is taken as it is',
    providerSearchOperations.getSmartSearch,
    { ...search, plan: '', networks: ['A', 'B'] },
    'GET https://search.test/suggestions?distance=5&latitude=1&longitude=-2&term=a%26b&networks=A%2CB',
  ],
];

// The default turns a missing body into "", which is also what the recorded request gives when it
// has none.
test.each(CASES)('%s', async (_rule, operation, request, line, body = '') => {
  const { send, sent } = setUp();
  expect(await send(operation, request)).toMatchObject({ ok: true, status: 200 });
  // Exactly one request may go out: a repeated or additional one would fail here.
  expect(sent).toHaveLength(1);
  expect(`${sent[0]?.verb} ${sent[0]?.address}`).toBe(line);
  // "" is compared as it is, since `JSON.stringify` would turn it into a pair of quotes. As text,
  // null, "" and a missing field all differ, which is what many of the rules are about.
  expect(sent[0]?.body).toBe(body && JSON.stringify(body));
  expect(sent[0]?.headers.get('Authorization')).toBe('Bearer token');
});

test('a password travels as basic authentication or as a form, and does not come back', async () => {
  const { send, sent } = setUp();
  // "&" and "=" would split a form field if they weren't escaped. "ñ" takes two bytes in UTF-8, so
  // it shows whether the password is encoded as UTF-8: it becomes "%C3%B1" in the form.
  const credentials = { username: 'ana', password: 'a&b=ñ' };
  // The calls run one after the other, so `sent[0]` is the basic authentication and `sent[1]` the
  // form.
  const answers = [
    await send(loginOperations.getUser, credentials),
    await send(loginOperations.requestMemberLogin, { ...credentials, target: 'https://plan.test/' }),
  ];
  expect(sent[0]).toMatchObject({ address: 'https://login.test/api/login', body: '' });
  expect(sent[0]?.headers.get('Authorization')).toBe(`Basic ${Buffer.from('ana:a&b=ñ').toString('base64')}`);
  expect(sent[1]?.body).toBe('USERNAME=ana&PASSWORD=a%26b%3D%C3%B1&TARGET=https%3A%2F%2Fplan.test%2F');
  expect(sent[1]?.headers.get('Content-Type')).toBe('application/x-www-form-urlencoded');
  expect(sent[1]?.headers.get('SOURCE_SYSTEM')).toBe('mobile');
  // The whole answers are searched, including any `config` with the headers of the request.
  expect(JSON.stringify(answers)).not.toMatch(/Basic|PASSWORD|a&b/);
});

// Every request carries the name "Lee". The last column is what the provider search may pass on:
// the name counts only if the criterion is of the type "name". The pharmacy search keeps it in all
// four cases.
test.each([
  ['a name', { searchCriterion: { type: 'name' }, showUrgentCareBanner: false }, 'Lee'],
  ['a specialty', { searchCriterion: { type: 'specialty' }, showUrgentCareBanner: false }, ''],
  ['a picked provider', { searchCriterion: { type: 'name', id: '7' } }, 'Lee'],
  ['urgent care', { showUrgentCareBanner: null }, ''],
])('an older provider search by %s', async (_kind, request, providerName) => {
  const { send, sent } = setUp();
  await send(providerSearchOperations.postProviderSearch, { ...request, start: 0, providerName: 'Lee' });
  await send(providerSearchOperations.postPharmacySearch, { ...request, start: 9, providerName: 'Lee' });
  const [provider, pharmacy] = sent.map(({ body }) => JSON.parse(body));
  expect(provider).toMatchObject({ start: 1, end: 30, sortColumn: 'PROGRAM', providerName });
  expect(pharmacy).toMatchObject({ start: 1, end: 25, sortColumn: 'DISTANCE', providerName: 'Lee' });
  // `toMatchObject` overlooks additional fields, so the absence of `segment` needs a check of its
  // own.
  expect(pharmacy).not.toHaveProperty('segment');
});

// Runs even if a test fails halfway. With fake timers left on, the 50 ms wait in the last test
// would never end.
afterEach(() => {
  jest.useRealTimers();
});

test('whatever goes wrong, a record comes back', async () => {
  const { getInit } = documentOperations;
  // The outer `data` below is the field of the service response, the inner one belongs to the
  // body. A refusal keeps its body, so callers can still read the code in it.
  const refused = setUp(async () => Response.json({ data: { responseCode: '-1' } }, { status: 451 }));
  expect(await refused.send(getInit)).toMatchObject({
    ok: false,
    status: 451,
    problem: 'CLIENT_ERROR',
    data: { data: { responseCode: '-1' } },
  });
  const offline = setUp(() => Promise.reject(new TypeError('fetch failed')));
  expect(await offline.send(getInit)).toMatchObject({ ok: false, problem: 'NETWORK_ERROR' });

  // The clock must be replaced before `send` starts its time limit, or advancing it would have no
  // effect.
  jest.useFakeTimers();
  // Like a real `fetch` without an answer, this promise settles only when its signal is aborted.
  const silent = setUp(
    ({ signal }) =>
      new Promise((_answer, reject) => signal.addEventListener('abort', () => reject(signal.reason))),
  );
  // Not awaited yet: the answer can't come until the clock has been moved on.
  const answer = silent.send(getInit);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await answer).toMatchObject({ ok: false, status: undefined, problem: expect.any(String) });
});

test('a large answer may take as long as the line needs, while something of it comes', async () => {
  jest.useFakeTimers();
  // `{"papers":3}` has 12 characters. One comes every 20 seconds and the end takes another 20, so
  // the answer needs 260 seconds. That is far beyond the minute after which a silent request has
  // failed, but within the 600 seconds that pass below.
  const pieces = [...JSON.stringify({ papers: 3 })];
  const slowly = new ReadableStream({
    async pull(stream) {
      await new Promise(resolve => setTimeout(resolve, 20_000));
      const piece = pieces.shift();
      if (piece) stream.enqueue(new TextEncoder().encode(piece));
      else stream.close();
    },
  });
  const answer = setUp(async () => new Response(slowly)).send(documentOperations.getInit);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(await answer).toMatchObject({ ok: true, data: { papers: 3 } });
});

test('a failed answer of the assistant is reported once, even when the report fails too', async () => {
  // The report gets status 500 as well. If failed reports were reported in turn, more than two
  // addresses would be recorded.
  const { send, sent } = setUp(async () => Response.json({}, { status: 500 }));
  const reporting = reportingChatFailures(send);
  await reporting(assistantOperations.chatBotTranscript, { sessionId: 'secret', utcOffSet: 5 });
  // Leaves time for a report that is sent after the answer has been handed back, and for a second
  // one that shouldn't come.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(sent.map(({ address }) => new URL(address).pathname)).toEqual([
    '/api/printChatHistory',
    '/api/member/track',
  ]);
  // The name must match in full, so an address with a query string would fail. The list must have
  // exactly one event.
  expect(JSON.parse(sent[1]?.body ?? '')).toMatchObject({
    eventList: [{ name: 'https://chat.test/api/printChatHistory', status: 500, isError: true }],
  });
});
