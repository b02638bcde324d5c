import { behavioralHealthEvent } from './behavioralHealthEvent';

test.each([
  [8, 'call', 'USE_CASE_8_LUCET_PHONE'],
  ['8', 'later', 'USE_CASE_8_LUCET_SSO'],
  [3, 'later', 'CARE_CONTENT_ID_3_REMIND_ME_LATER'],
  [3, 'visit', 'CARE_CONTENT_ID_3'],
] as const)('offer %s, answered by "%s", is %s', (id, choice, name) => {
  expect(behavioralHealthEvent(id, choice).subSubCapability).toBe(name);
});
