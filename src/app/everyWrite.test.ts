import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { registeredSlices } from '@/slices/registry';
import { nameOf } from '../../sandbox/answering';
import { CHANGES } from '../../sandbox/changesForTest';

const SOURCES = join(__dirname, '..');
const textOf = (file: string) => readFileSync(join(SOURCES, file), 'utf8');
const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' });

/** Slices without a `writes.test.tsx`, and why. */
const OTHERWISE: Readonly<Record<string, string>> = {
  DoctorMatch: 'Keeps a doctor on a list that no page of today draws.',
  ageInModule: 'The quiz and its ticks are read again with the checklist: ageIn/ageIn.test.tsx.',
  careLaunchpad: 'Takes tasks off a list that is read again: healthCenter/checklist.test.tsx.',
  carePlan: 'No page of today opens it.',
  chatBot: 'The conversation goes on where the plan has got to: assistant/assistant.test.tsx.',
  dashboard: 'Shortcuts and notes of the home, which is read again.',
  memberSettings: 'What the plan is told of the session: nobody waits for its end.',
  omniChannel: 'Only notes that terms were accepted before a link leaves the app.',
  payment: 'Each payment has a key, and is looked for afterwards: payments/processing/pay.test.ts.',
  provider: 'Keeps a doctor on a list that is read again.',
  registration: 'Nobody has signed in yet: registration/member/registration.test.tsx.',
  resetPassword: 'Nobody has signed in yet: registration/password/password.test.tsx.',
  settings: 'The language: menu/menu.test.tsx.',
  tou: 'First terms: components/outside/terms/terms.test.tsx.',
};

/** Calls that sound like a change but aren't marked as one, and why. */
const NO_CHANGE: Readonly<Record<string, string>> = {
  'login.getForceUpdate': 'Asks for the newest version of the app.',
  'login.postForceUpdate': 'Asks for the newest version of the app.',
  'messages.putMessageReadStatus': 'A mark that the folder tells again.',
  'messages.putUpdateConversation': 'A mark, taken back when it is refused: messages/letterBox.test.ts.',
  'myCareTeam.careTeamUpdateVirtualHealthRequest': 'Asks which visits by video there are.',
  'myCareTeam.getPreCheckAddEstimateRequest': 'Asks whether there is room for another estimate.',
  'registration.resendPersonalInformationRequest': 'Its page reads the code of each answer.',
  'registration.sendRegistrationCodeRequest': 'Its page reads the code of each answer.',
  'resetPassword.putSecurityAnswers': 'Its page reads the code of each answer.',
  'resetPassword.sendResetPasswordVerificationCodeRequest': 'Its page reads the code of each answer.',
};

/** Changes that are allowed even to people who may only view somebody's plan, by what they change. */
const FOR_EVERYBODY: Readonly<Record<string, readonly string[]>> = {
  'something of the signed-in person': [
    'linkMemberToDelegate',
    'postCarePlanBehavioralHealth',
    'postDashboardPreferences',
    'putStarRatingReviewsUpdate',
    'saveTermsOfUse',
    'updateLanguage',
    'updateSecurityQuestions',
  ],
  'prices and first steps, apart from the member’s own': [
    'getDeleteEstimateRequest',
    'postRecordEvent',
    'postSosCopyEstimate',
    'saveSOSProvider',
  ],
  'nothing that is kept': [
    'chatBotTranscript',
    'createPass',
    'getUpdateActivity',
    'getValidateAddress',
    'postEventTracking',
    'postOneTimePaymentConsent',
    'postUpdatePopupStatus',
    'sendEmail',
    'sendSms',
    'submitRatingCall',
  ],
  'a letter box, which nobody but the member opens': [
    'deleteMessage',
    'feedbackAddAttachment',
    'postReplyConversation',
    'putArchiveConversation',
    'putUpdateDraftMessage',
    'replyMessage',
  ],
  'the way in, before anybody has signed in': ['postSecurityHints', 'putResetPassword'],
};

const CHANGING =
  /\b(add|archive|book|cancel|copy|create|delete|fav|invite|link|mail|remove|reply|resend|save|schedule|submit|update|upload)\b/i;
const wordsOf = (name: string) => name.replace(/([a-z])([A-Z])/g, '$1 $2');

const sliceFiles = () => files.filter(file => /(?<!\.test)\.ts$/.test(file) && !file.startsWith('slices'));

beforeAll(() => {
  for (const file of sliceFiles()) if (/makeSlice\(/.test(textOf(file))) require(join(SOURCES, file));
});

test('a call that changes something says so', () => {
  const unmarked = [...registeredSlices().values()].flatMap(({ name: slice, calls }) =>
    Object.entries(calls).flatMap(([name, { service, writes }]) => {
      if (!service || writes) return [];
      const { verb = 'post', path = '' } = typeof service === 'function' ? {} : service;
      const place =
        path
          .replace(/[?[{].*/, '')
          .split('/')
          .findLast(Boolean) ?? '';
      const changes = ['put', 'delete'].includes(verb) || CHANGING.test(wordsOf(`${name} ${place}`));
      return changes && verb !== 'get' ? [`${slice}.${name}`] : [];
    }),
  );
  // Add `writes` to the call, or say in NO_CHANGE why it isn't a change.
  expect(unmarked.sort()).toEqual(Object.keys(NO_CHANGE).sort());
});

test('whether somebody may change a plan that isn’t theirs is tried for each change', () => {
  const written = [...registeredSlices().values()].flatMap(({ calls }) =>
    Object.values(calls).flatMap(({ service, writes }) => (writes && nameOf(service)) || []),
  );
  const judged = [
    ...CHANGES.map(({ operation }) => nameOf(operation)),
    ...Object.values(FOR_EVERYBODY).flat(),
  ];
  // Add the change to sandbox/changesForTest.ts or, if everybody may make it, to FOR_EVERYBODY.
  expect([...new Set(written)].filter(name => !judged.includes(name))).toEqual([]);
});

test('what shows a write is an answer that comes', () => {
  const slices = [...registeredSlices().values()];
  const answers = slices.flatMap(({ calls, typeOf }) =>
    Object.values(calls).flatMap(({ service, success }) => (service ? [typeOf(success)] : [])),
  );
  const named = slices.flatMap(({ calls, typeOf }) =>
    Object.values(calls).flatMap(({ shownBy }) => (shownBy ? [typeOf(shownBy)] : [])),
  );
  expect(named.filter(type => !answers.includes(type))).toEqual([]);
});

test('what members send is tried with all that can go wrong on its way', () => {
  const slices = new Map(
    sliceFiles().flatMap(file =>
      [...textOf(file).matchAll(/const (\w+) = makeSlice\(\s*'(\w+)'/g)].map(
        ([, variable = '', name = '']) => [variable, name] as const,
      ),
    ),
  );
  const tried = files
    .filter(file => file.endsWith('writes.test.tsx'))
    .flatMap(file =>
      [...textOf(file).matchAll(/testWrites\((\w+)/g)].map(([, variable = '']) => slices.get(variable)),
    );
  const writing = [...registeredSlices().values()]
    .filter(({ calls }) => Object.values(calls).some(({ writes }) => writes))
    .map(({ name }) => name);
  // Add a writes.test.tsx for the slice, or say in OTHERWISE why it doesn't need one.
  expect(writing.filter(name => !tried.includes(name)).sort()).toEqual(Object.keys(OTHERWISE).sort());
});
