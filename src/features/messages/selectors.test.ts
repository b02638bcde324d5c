/*
 * Tests the selectors on hand-made root states: plans, people and topics as picker options, and
 * the announcements left on an iPhone. The filled states start from a slice's initialState and add
 * just the answers that the selectors read.
 */
import { dashboard } from '@/member/dashboard';
import {
  getAlertContent,
  getInactivePlanInfor,
  getPlanInfor,
  getTaxStatementsTopic,
  getTopics,
  peopleOn,
} from './selectors';
import { messages } from './state';

const topic = (gnInkeTskTypeName: string, gnInkeBusinessId: string) => ({
  gnInkeTskTypeName,
  gnInkeBusinessId,
});
const labels = (options: readonly { label: string }[]) => options.map(({ label }) => label);

test('what a message can be about, before and after the back end has told it', () => {
  // This root has no messages slice at all, and the lists must still be empty arrays.
  for (const choicesIn of [getPlanInfor, getInactivePlanInfor, getTopics]) expect(choicesIn({})).toEqual([]);
  expect(getTaxStatementsTopic({})).toBeUndefined();

  const ada = { firstName: 'Ada', lastName: 'Sample' };
  const activeContracts = [{ planName: 'Sample HMO', relationships: [ada] }];
  const inactiveContracts = [{ planName: 'Last year', relationships: [] }];
  // These differ only in upper and lower case. The lookup compares exactly, so it must return the
  // second.
  const topics = [topic('request my 1095-b tax form', '1'), topic('Request My 1095-B Tax Form', '2')];
  const root = {
    messages: {
      ...messages.initialState,
      planInfoSuccess: { data: { activeContracts, inactiveContracts } },
      messageTopicsSuccess: { data: [topic('Claim Status', '3')], topics },
    },
  };
  expect(labels(getPlanInfor(root))).toEqual(['Sample HMO']);
  expect(labels(getInactivePlanInfor(root))).toEqual(['Last year']);
  expect(labels(getTopics(root))).toEqual(['Claim Status']);
  // The label becomes the full name, while title and value keep the short one.
  expect(peopleOn(getPlanInfor(root)[0])).toEqual([
    { ...ada, title: 'Ada', value: 'Ada', label: 'Ada Sample' },
  ]);
  expect(getTaxStatementsTopic(root)).toBe(topics[1]);
});

test('an iPhone shows no news about other phones', () => {
  // Only the prefix `android-specific-` is filtered out, so `android-news` stays.
  const alerts = [{ id: 'android-specific-update' }, { id: 'android-news' }];
  const root = { dashboard: { ...dashboard.initialState, dashboardContentSuccess: { data: { alerts } } } };
  expect(getAlertContent(root)).toEqual([{ id: 'android-news' }]);
});
