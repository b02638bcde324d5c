/*
 * Runs `leavePage` with navigation mocked and compares what it dispatched and where it went.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { leavePage } from './leavePage';

const ways = (['goBack', 'returnTo', 'openPages'] as const).map(way =>
  jest.spyOn(NavigationService, way).mockImplementation(),
);

function leave(comingFrom?: string, state = {}) {
  const dispatch = jest.fn();
  leavePage({ dispatch, getState: () => state }, { comingFrom });
  // Leaves out the first dispatch, which is the same for every way. Actions come before navigation
  // in this list, whatever their real order.
  const done = () => [
    ...dispatch.mock.calls.slice(1).map(([{ type }]) => type),
    ...ways.flatMap(way => way.mock.calls.map(([page]) => Object(page).name ?? page ?? 'back')),
  ];
  return done;
}

beforeEach(jest.clearAllMocks);

// "constructor" must count as an unknown page: a lookup in a plain object would find an inherited
// member.
test.each<[string | undefined, object, string[]]>([
  [undefined, {}, ['CHANGE_OVERLAY_VISIBLE', 'back']],
  ['constructor', {}, ['CHANGE_OVERLAY_VISIBLE', 'back']],
  ['Welcome', {}, ['home']],
  ['prebillThankyou', {}, ['home']],
  ['findDoctorMatch', {}, ['CHANGE_OVERLAY_VISIBLE', 'back']],
  ['findDoctorMatch', { DoctorMatch: { wizardResults: true } }, ['ACTION_WIZARD_RESULTS']],
])('back from a page opened from %s, with %j', (comingFrom, state, expected) => {
  expect(leave(comingFrom, state)()).toEqual(expected);
});
