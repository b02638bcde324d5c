import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '../feedback/showAlert';
import { leavePage } from './leavePage';

jest.mock('../feedback/showAlert', () => ({ showAlert: jest.fn() }));
const ways = (['goBack', 'returnTo', 'openPages'] as const).map(way =>
  jest.spyOn(NavigationService, way).mockImplementation(),
);

function leave(comingFrom?: string, state = {}) {
  const dispatch = jest.fn();
  leavePage({ dispatch, getState: () => state }, { comingFrom });
  const done = () => [
    ...dispatch.mock.calls.slice(1).map(([{ type }]) => type),
    ...ways.flatMap(way => way.mock.calls.map(([page]) => Object(page).name ?? page ?? 'back')),
  ];
  return done;
}

beforeEach(jest.clearAllMocks);

test.each<[string | undefined, object, string[]]>([
  [undefined, {}, ['CHANGE_OVERLAY_VISIBLE', 'back']],
  ['constructor', {}, ['CHANGE_OVERLAY_VISIBLE', 'back']],
  ['Welcome', {}, ['home']],
  ['prebillThankyou', {}, ['home']],
  ['findDoctorMatch', {}, ['CHANGE_OVERLAY_VISIBLE', 'back']],
  ['findDoctorMatch', { DoctorMatch: { wizardResults: true } }, ['ACTION_WIZARD_RESULTS']],
  [undefined, { payment: { navScheduleVal: 'schedule' } }, ['CLEAR_TEMP_SCHEDULE_FLAG', 'Payments']],
  ['Welcome', { payment: { navScheduleVal: 'schedule' } }, ['home']],
  [
    'appointmentScheduling',
    { appointmentScheduling: { appointmentSchedulingSuccess: {} } },
    ['CHANGE_OVERLAY_VISIBLE', 'back'],
  ],
])('back from a page opened from %s, with %j', (comingFrom, state, expected) => {
  expect(leave(comingFrom, state)()).toEqual(expected);
});

test('a booking halfway is left only when the member says so', () => {
  const done = leave('appointmentScheduling');
  const [{ buttons = [], dismissable }] = jest.mocked(showAlert).mock.lastCall ?? [{}];
  expect(done()).toEqual([]);
  expect(dismissable).toBe(false);
  buttons[1]?.onPress?.();
  expect(done()).toEqual(['CHANGE_OVERLAY_VISIBLE', 'back']);
});
