import { greetingAt } from './greeting';
import { lossByBiometrics, lossByPassword, maskUserId } from './losses';

test.each([
  ['00:00:00', 'eveningGreeting'],
  ['00:00:01', 'morningGreeting'],
  ['11:59:59', 'eveningGreeting'],
  ['12:00:00', 'afternoonGreeting'],
  ['16:59:59', 'eveningGreeting'],
  ['17:00:00', 'eveningGreeting'],
])('at %s the greeting is %s', (time, greeting) => {
  expect(greetingAt(new Date(`2026-05-04T${time}`))).toBe(greeting);
});

/** C: a sign-in is stored. T: biometrics are on. S: a user id is stored. E: saving it is on. */
const flags = (on: string) => ({
  credentialStored: on.includes('C'),
  touchEnabled: on.includes('T'),
  saveUserIdStored: on.includes('S'),
  saveUserIdEnabled: on.includes('E'),
});
const kept = { credentials: 'nina01', saved: 'nina01' };

test.each([
  ['', '', undefined],
  ['T', '', undefined],
  ['E', '', undefined],
  ['CT', 'nina01', 'biometrics'],
  ['CTSE', 'NI****', 'biometrics'],
  ['C', 'Nina01', undefined],
  ['C', 'otto', 'biometrics'],
  ['CE', 'nina01', undefined],
  ['CE', '', 'biometrics'],
  ['CS', 'ni****', 'savedUserId'],
  ['CSE', 'ni****', undefined],
  ['CSE', 'ot**', 'everything'],
  ['SE', 'NI****', undefined],
  ['SE', 'otto', 'savedUserId'],
  ['S', 'ni****', 'savedUserId'],
])('with "%s" on the device and "%s" on the screen, a password costs %s', (on, shown, loss) => {
  expect(lossByPassword(flags(on), { ...kept, shown })).toBe(loss);
});

test('what the device fails to give back keeps nobody from signing in', () => {
  const nothing = { credentials: '', saved: '', shown: 'ni****' };
  expect(lossByPassword(flags('CSE'), nothing)).toBeUndefined();
  expect(lossByPassword(flags('SE'), nothing)).toBeUndefined();
});

test.each([
  ['CT', '', undefined],
  ['CTSE', 'ni****', undefined],
  ['CTE', 'ni****', undefined],
  ['CTS', 'ni****', 'savedUserId'],
  ['CTSE', 'otto', 'biometrics'],
])('with "%s" on the device and "%s" on the screen, face or finger cost %s', (on, shown, loss) => {
  expect(lossByBiometrics(flags(on), { ...kept, shown })).toBe(loss);
});

test.each([
  ['nina01', 'ni****'],
  ['ab', 'ab'],
  ['', ''],
])('"%s" shows as "%s"', (userId, masked) => {
  expect(maskUserId(userId)).toBe(masked);
});
