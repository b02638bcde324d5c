import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { showAlert } from '@/components/feedback/showAlert';
import { NavigationService } from '@/navigation/NavigationService';
import type { ProviderEntry } from '@/services/member/providerRecords';
import { signOut } from '@/session/signOut';
import { freeDays, visits } from '../../../sandbox/booking/calendar';
import { providerNamed } from '../../../sandbox/care/providers';
import { entryOf } from '../../../sandbox/care/records';
import { forgetAll } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { booking } from './state';

beforeEach(async () => {
  behaveWell();
  await AsyncStorage.clear();
});

// Closes the alerts, so that they don't cover those of the next test.
afterEach(() => act(() => showAlert({ replacesAll: true })()));

function recordOf(name: string): ProviderEntry {
  const provider = providerNamed(name);
  return entryOf({ provider, office: provider.offices[0] }, 'en');
}

const openBooking = (name: string) =>
  act(() => NavigationService.navigate('appointmentScheduling', { address: recordOf(name) }));

async function open(member: string, name: string) {
  const app = await signIn(member);
  await openBooking(name);
  return app;
}

const choose = async (field: string, choice: string) => {
  await press(await screen.findByRole('combobox', { name: new RegExp(field) }));
  await pressText(choice);
};

async function toReview() {
  await shown('What is the visit for?');
  await choose('Kind of visit', 'Follow-up');
  await pressText('Continue');
  await shown('When can you come?');
  await pressText(/^Continue with/);
  await shown('How can the office reach you?');
  await pressText('Continue');
  await shown('Check before you book');
}

test('a visit is booked once, at the time that the button names, and then stands in the office’s book', async () => {
  await open('ada', 'Dr. Ruth Okafor');
  await toReview();
  await shown('About $45 for an office visit');
  const button = await shown(/^Book .+ at/);
  await act(async () => {
    await fireEvent.press(button);
    await fireEvent.press(button);
  });
  await shown('Your visit is booked');
  expect(visits()).toMatchObject([
    { patient: 'Ada', isConfirmed: true, reach: '(202) 555-0101, ada@example.com' },
  ]);
});

test('who books for somebody else reads that the office will contact that person', async () => {
  forgetAll();
  await enter((await openApp()).store, 'gus');
  await pressText('Ada Sample');
  await pageIs('home');
  await openBooking('Dr. Ruth Okafor');
  await choose('Kind of visit', 'Follow-up');
  await pressText('Continue');
  await pressText(/^Continue with/);
  await shown('The office will contact Ada');
  await shown('(202) 555-0101');
  await pressText('Continue');
  await shown('What Ada pays');
  await shown('How the office reaches Ada');
  await shown('ada@example.com');
  await pressText(/^Book .+ at/);
  await shown('Ada’s visit is booked');
});

test.each([
  { fault: { status: 503 }, isTaken: true, told: /has just been taken/ },
  { fault: { spoilt: 'nulls' as const }, isTaken: true, told: /has just been taken/ },
  { fault: { status: 503 }, isTaken: false, told: 'Your visit is booked' },
])(
  'where the answer is lost ($fault), the office tells whether the visit stands; it is booked anew unless its time is taken ($isTaken)',
  async ({ fault, isTaken, told }) => {
    await open('ada', 'Dr. Ruth Okafor');
    await toReview();
    orderMisbehaviour({ operation: 'appointmentSchedule', done: true, once: true, ...fault });
    await pressText(/^Book .+ at/);
    await shown('We don’t know whether your visit is booked');
    if (!isTaken) visits().pop();
    await pressText('The office has no such visit: book it now');
    await shown(told);
    expect(visits()).toHaveLength(1);
  },
);

test('a visit that may be booked is told of also after a sign-out, before there are two', async () => {
  const { store } = await open('ada', 'Dr. Ruth Okafor');
  await toReview();
  orderMisbehaviour({ operation: 'appointmentSchedule', done: true, status: 504, once: true });
  await pressText(/^Book .+ at/);
  await shown('We don’t know whether your visit is booked');
  await act(async () => signOut(store.dispatch));
  await enter(store, 'ada');
  await pageIs('home');
  await openBooking('Dr. Ruth Okafor');
  await shown('We don’t know whether your visit is booked');
  await pressText('The office has no visit booked for me');
  await shown('What is the visit for?');
});

test('before a second visit with the same doctor the member reads of the first, also from another tab', async () => {
  await open('ada', 'Dr. Ruth Okafor');
  await toReview();
  const book = await shown(/^Book .+ at/);
  await press(book);
  await shown('Your visit is booked');
  await act(() => NavigationService.navigate('home'));
  await act(() =>
    NavigationService.navigate('appointmentScheduling', {
      address: recordOf('Dr. Ruth Okafor'),
      again: 1,
    } as never),
  );
  await toReview();
  await pressText(/^Book .+ at/);
  await shown('Another visit with Dr. Ruth Okafor?');
  await shown(/^You have already booked: /);
  await pressText('Don’t book another');
  expect(visits()).toHaveLength(1);

  orderMisbehaviour({ operation: 'appointmentSchedule', status: 503 });
  await pressText(/^Book .+ at/);
  await pressText('Book another visit');
  await shown('We don’t know whether your visit is booked');
  const { key: providerKey } = providerNamed('Dr. Ruth Okafor');
  await act(() => NavigationService.navigate('findCare', { screen: 'providerDetails', providerKey }));
  await shown(/^We don’t know whether your visit is booked: /);
  await shown(/^You have already booked: /);
});

test('who has gone on meanwhile reads that nobody knows, and whom to call', async () => {
  await open('ada', 'Dr. Ruth Okafor');
  await toReview();
  orderMisbehaviour({ operation: 'appointmentSchedule', slow: 500, status: 503, once: true });
  const button = await shown(/^Book .+ at/);
  await act(async () => {
    await fireEvent.press(button);
  });
  await act(() => NavigationService.goBack());
  await pressText('Leave');
  await shown(/no answer from Dr. Ruth Okafor’s office/);
  expect(screen.getByText(/^Call the office: \(555\)/)).toBeVisible();
});

test('a time that somebody else took is named, and the rest is kept', async () => {
  await open('ada', 'Dr. Ruth Okafor');
  await toReview();
  const name = await shown(/^Book .+ at/);
  const { key } = providerNamed('Dr. Ruth Okafor');
  const [first] = freeDays(providerNamed('Dr. Ruth Okafor'));
  visits().push({
    office: key,
    times: [first?.timeSlots?.[0]?.ta ?? ''],
    patient: 'Gus',
    reach: '',
    reason: '',
    isConfirmed: true,
    confirmationNumber: 'V1',
  });
  await press(name);
  await shown(/has just been taken/);
  await pressText(/^Continue with/);
  await shown('How can the office reach you?');
  expect(screen.getByDisplayValue('ada@example.com')).toBeVisible();
});

test('who changes something after a refusal books what is whole, and reads of the refusal no more', async () => {
  await open('ada', 'Dr. Ruth Okafor');
  await toReview();
  const change = async (what: string) => press(await screen.findByLabelText(`Change: ${what}`));
  const back = async () => press(screen.getAllByLabelText('Back').at(-1) ?? screen.root);
  orderMisbehaviour({ operation: 'appointmentSchedule', status: 400, once: true });
  await pressText(/^Book .+ at/);
  await shown(/The office didn’t take this booking/);

  await change('How the office reaches you');
  await fireEvent.changeText(await screen.findByDisplayValue('ada@example.com'), '');
  await back();
  await shown('ada@example.com');
  expect(screen.queryByText(/The office didn’t take this booking/)).toBeNull();

  await change('Kind of visit');
  await choose('Kind of visit', 'First visit');
  await pressText('Continue');
  await shown('When can you come?');
  await back();
  await shown('What is the visit for?');
  // Changing the kind of visit has cleared the time, so the review isn't next.
  await back();
  await pressText('Stay here');
  await pressText('Continue');
  await pressText(/^Continue with/);
  await shown('First visit');
  await pressText(/^Book .+ at/);
  await shown('Your visit is booked');
  expect(visits()).toMatchObject([{ reach: '(202) 555-0101, ada@example.com' }]);
});

test('an office that confirms by hand is asked for up to three times, and nothing sounds booked', async () => {
  await open('ada', 'Dr. Odile Marchetti');
  await choose('Kind of visit', 'Follow-up');
  await pressText('Continue');
  await pressText('Yes');
  await pressText('Continue');
  await shown('When can you come?');
  for (const slot of screen.getAllByRole('checkbox').slice(0, 3)) await press(slot);
  await pressText('Continue with your preferred times (3)');
  await pressText('Continue');
  await pressText('Ask for one of these times');
  await shown('Nothing is booked yet');
  await shown('Do you need an interpreter?');
  expect(visits()).toMatchObject([{ isConfirmed: false, times: { length: 3 } }]);
});

test('the office’s questions come one by one, and what can’t be answered can be passed', async () => {
  await open('ada', 'Dr. Lucía Ferrer');
  await choose('Kind of visit', 'Follow-up');
  await pressText('Continue');
  for (const question of ['How strong is the pain?', 'Who comes with the child?']) {
    await shown(question);
    await pressText('Continue');
  }
  await shown('No free times');
});

test('an office that books by phone only says so itself, instead of offering times', async () => {
  await open('ada', 'Dr. Javier Ortega');
  await choose('Kind of visit', 'Follow-up');
  await pressText('Continue');
  await shown('We book this by phone only');
  await shown(/^Call the office: \(555\)/);
  await press(screen.getByLabelText('Back'));
  await shown('What is the visit for?');
  await pressText('Continue');
  await shown('We book this by phone only');
});

test('who goes back before the next question has come stays there, and nothing is no question', async () => {
  await open('ada', 'Dr. Nadia Brandt');
  await choose('Kind of visit', 'First visit');
  await pressText('Continue');
  await pressText('Yes');
  await pressText('Continue');
  await pressText('Asthma');
  orderMisbehaviour({ operation: 'DocAsapQuestionnaireRequest', slow: 500, once: true });
  await act(async () => {
    await fireEvent.press(screen.getByText('Continue'));
  });
  await press(screen.getByLabelText('Back'));
  await act(() => new Promise(resolve => setTimeout(resolve, 700)));
  await shown('Do you smoke?');
  await pressText('Continue');
  await shown('Do you have any of these?');
  orderMisbehaviour({ operation: 'DocAsapQuestionnaireRequest', spoilt: 'nulls', once: true });
  await pressText('Continue');
  await shown(/next step didn’t load/);
  await pressText('Continue');
  await shown(/^When was your last check-up/);
});

test('another kind of visit leaves behind what was chosen of the one before', async () => {
  const { store } = await open('ada', 'Dr. Nadia Brandt');
  await choose('Kind of visit', 'Follow-up');
  await pressText('Continue');
  await choose('More information', 'Test results');
  await pressText('Continue');
  await shown('Do you smoke?');
  await press(screen.getByLabelText('Back'));
  await press(screen.getByLabelText('Back'));
  await choose('Kind of visit', 'First visit');
  const sent = jest.spyOn(store, 'dispatch');
  await pressText('Continue');
  await shown('Do you smoke?');
  const { type } = booking.actions.actionDocAsapQuestionRequest;
  const [question] = sent.mock.calls.flatMap(([action]) =>
    Reflect.get(action, 'type') === type ? action : [],
  );
  expect(question).toMatchObject({ payload: { reasonId: '1', secondAppointmentType: undefined } });
});

test('no price is told for a day on which the plan doesn’t pay the doctor', async () => {
  await open('ada', 'Dr. Clara Winslow');
  await toReview();
  await shown(/You may have to pay for the whole visit/);
  expect(screen.queryByText(/for an office visit/)).toBeNull();
});

test('who may only look at a plan learns so before the first question', async () => {
  await open('fay', 'Dr. Ruth Okafor');
  await shown('You can’t see this');
});
