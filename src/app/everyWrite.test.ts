import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { registeredSlices } from '@/slices/registry';

const SOURCES = join(__dirname, '..');
const textOf = (file: string) => readFileSync(join(SOURCES, file), 'utf8');
const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' });

/** Slices without a `writes.test.tsx` of their own, and why. */
const OTHERWISE: Readonly<Record<string, string>> = {
  DoctorMatch: 'Keeps a doctor on a list that no page of today draws.',
  ageInModule: 'The quiz and its ticks are read again with the checklist: ageIn/ageIn.test.tsx.',
  careLaunchpad: 'Takes tasks off a list that is read again: healthCenter/checklist.test.tsx.',
  carePlan: 'No page of today opens it.',
  chatBot: 'The conversation goes on where the plan has got to: assistant/assistant.test.tsx.',
  dashboard: 'Shortcuts and notes of the home, which is read again.',
  memberSettings: 'What the plan is told of the session: nobody waits for its end.',
  notifications: 'The list is read again.',
  omniChannel: 'Only notes that terms were accepted before a link leaves the app.',
  provider: 'Keeps a doctor on a list that is read again.',
  registration: 'Nobody has signed in yet: registration/member/registration.test.tsx.',
  resetPassword: 'Nobody has signed in yet: registration/password/password.test.tsx.',
  settings: 'The language: menu/menu.test.tsx.',
  tou: 'First terms: components/outside/terms/terms.test.tsx.',
  unboxYourPlan: 'An answer to one question, sent again with the next press: onboarding/survey.',
};

test('what members send is tried with all that can go wrong on its way', () => {
  const slices = new Map(
    files
      .filter(file => /(?<!\.test)\.ts$/.test(file) && !file.startsWith('slices'))
      .flatMap(file =>
        [...textOf(file).matchAll(/const (\w+) = makeSlice\(\s*'(\w+)'/g)].map(found => ({ file, found })),
      )
      .map(({ file, found: [, variable = '', name = ''] }) => {
        require(join(SOURCES, file));
        return [variable, name];
      }),
  );
  const tried = files
    .filter(file => file.endsWith('writes.test.tsx'))
    .flatMap(file =>
      [...textOf(file).matchAll(/testWrites\((\w+)/g)].map(([, variable = '']) => slices.get(variable)),
    );
  const writing = [...registeredSlices().values()]
    .filter(({ calls }) => Object.values(calls).some(({ writes }) => writes))
    .map(({ name }) => name);
  expect(writing.filter(name => !tried.includes(name)).sort()).toEqual(Object.keys(OTHERWISE).sort());
});
