import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, signIn } from '@/app/signedInForTest';
import { myCareTeam } from '@/care/state';
import { formatDate } from '@/format/formatDate';
import { NavigationService } from '@/navigation/NavigationService';
import { circleOf } from '../../../sandbox/care/team/careTeams';
import { memberOf } from '../../../sandbox/members/accounts';
import { forgetAll } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { notedRequests } from '../../../sandbox/requests';

jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

beforeEach(behaveWell);

async function open(member: string) {
  const app = await signIn(member);
  await act(() => NavigationService.navigate('careTeam'));
  await screen.findByText('Family and friends');
  // Members without a doctor are asked to choose one.
  const later = screen.queryByText('Not now');
  if (later) await press(later);
  return app;
}

const remove = async (name: string) => {
  await press(screen.getByLabelText(`Remove, ${name}`));
  await screen.findByText(`Remove ${name}?`);
};

/** Opens the actions for a friend. */
const unfold = async (name: string) => press(await screen.findByText(name));

/** Chooses the last day that is offered. */
async function chooseDay() {
  await press(await screen.findByLabelText(/^Start date/));
  const days = await screen.findAllByText(/^\w+ 1, \d{4}$/);
  await press(days.at(-1) ?? screen.root);
}

async function agreeToTerms() {
  const agree = await screen.findByText('Agree');
  const [layoutMeasurement, contentOffset, contentSize] = [{ height: 200 }, { y: 0 }, { height: 100 }];
  await fireEvent.scroll(await screen.findByText(/What this app is for/), {
    nativeEvent: { layoutMeasurement, contentOffset, contentSize },
  });
  await press(screen.getAllByRole('checkbox').at(-1) ?? screen.root);
  await press(agree);
}

test('a doctor is removed after a question, and stays when the member changes their mind', async () => {
  await open('ada');
  await remove('Dr. Ruth Okafor');
  await press(screen.getByText('Cancel'));
  expect(screen.getByText('Dr. Ruth Okafor')).toBeOnTheScreen();
  await remove('Dr. Ruth Okafor');
  await press(screen.getAllByText('Remove').at(-1) ?? screen.root);
  expect(screen.queryByText('Dr. Ruth Okafor')).toBeNull();
  expect(screen.getByText('Linden Pharmacy')).toBeOnTheScreen();
  // In HMO plans, members always have a primary care doctor.
  expect(screen.queryByLabelText('Remove, Dr. Nadia Brandt')).toBeNull();
});

test('whose own doctor leaves the network reads until when the plan pays', async () => {
  await open('fay');
  expect(screen.getByText(/^Leaves Bea’s network on/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Primary care doctor until/)).toBeNull();
});

test.each([
  [400, /could not be removed/],
  [451, /but not change it/],
])('who could not be removed (%i) comes back, and the member hears why', async (status, words) => {
  await open('carl');
  orderMisbehaviour({ operation: 'deleteMyCareProfile', status });
  await unfold('Greta Sample');
  await remove('Greta Sample');
  await press(screen.getAllByText('Remove').at(-1) ?? screen.root);
  await screen.findByText(words);
  await press(screen.getByText('OK'));
  expect(screen.getByText('Greta Sample')).toBeOnTheScreen();
});

test('an expired invitation is sent again and is open anew', async () => {
  await open('carl');
  expect(screen.getByText('Invited. 12 days left to answer')).toBeOnTheScreen();
  await press(screen.getByLabelText('Send again, Walter Sample'));
  await screen.findByText('The invitation is on its way to Walter Sample.');
  await screen.findByText('Invited. 30 days left to answer');
  expect(screen.queryByText('The invitation has expired')).toBeNull();
});

test('who may only look is offered no change', async () => {
  await open('fay');
  expect(screen.getByText('Harbor Medical Center')).toBeOnTheScreen();
  expect(screen.queryByText('Remove')).toBeNull();
  expect(screen.queryByText('Add')).toBeNull();
  for (const page of ['invitetoCareTeam', 'addPcp']) {
    await act(() => NavigationService.navigate('careTeam', { screen: page }));
    await screen.findByText('You can’t see this');
    expect(screen.queryByText('Invite')).toBeNull();
    await press(screen.getByLabelText('Back'));
  }
});

test.each([
  { fault: {}, told: 'The invitation is on its way to José O’Hale.', back: ['OK'] },
  { fault: { done: true, status: 504 }, told: /^We can’t tell yet/, back: ['Cancel', 'Leave'] },
])(
  'an invitation goes out once its terms are accepted, and then stands in the list ($fault)',
  async ({ fault, told, back }) => {
    await open('ada');
    orderMisbehaviour({ operation: 'putMyCareTeamUpdate', ...fault });
    await press(screen.getByText('Invite someone'));
    await press(await screen.findByText('Invite'));
    expect(screen.getByText('Choose how you know each other.')).toBeOnTheScreen();
    const fields = {
      'First name': 'José',
      'Last name': 'O’Hale',
      Email: 'nina@example.com',
      Phone: '555-201-0199',
    };
    for (const [label, text] of Object.entries(fields))
      await fireEvent.changeText(screen.getByLabelText(label), text);
    await press(screen.getByLabelText(/^Relationship to you/));
    await press(screen.getByText('Sister'));
    await press(screen.getByText('Invite'));
    await agreeToTerms();
    await screen.findByText(told);
    for (const step of back) await press(await screen.findByText(step));
    await screen.findByText('José O’Hale');
  },
);

test('a right that the member has only looked at isn’t chosen for the next person', async () => {
  await open('ada');
  await press(screen.getByText('Invite someone'));
  await press(await screen.findByRole('radio', { name: /^Edit/ }));
  await press(screen.getByText('Cancel'));
  await press(await screen.findByText('Invite someone'));
  expect(await screen.findByRole('radio', { name: /^View/ })).toBeChecked();
});

test('what a friend may do is changed, within the limit of two who may make changes', async () => {
  await open('carl');
  await unfold('Paula Lindgren');
  await press(screen.getByLabelText('Change access, Paula Lindgren'));
  expect(screen.queryByText('Edit')).toBeNull();
  await press(await screen.findByText('What may they do?'));
  await press(await screen.findByText('Edit'));
  await screen.findByText('Two people can act for you already');
  await press(screen.getByText('OK'));
  await press(screen.getByLabelText('Back'));
  await unfold('Greta Sample');
  await press(await screen.findByLabelText('Change access, Greta Sample'));
  await press(await screen.findByText('What may they do?'));
  await press(await screen.findByText('View'));
  await press(screen.getByText('Save'));
  await agreeToTerms();
  await screen.findByText('Family and friends');
  // Walter’s invitation has expired, so his rights aren't shown.
  await waitFor(() => expect(screen.getAllByText('View')).toHaveLength(2));
});

test('an emergency contact keeps the right that they have by now, and a third is refused when it is chosen', async () => {
  await open('carl');
  const choose = async (name: string) => {
    await unfold(name);
    await press(screen.getByLabelText(`Change access, ${name}`));
    await press(await screen.findByText('Call this person in an emergency'));
  };
  await choose('Oscar Lindgren');
  // A change on another device in the meantime.
  const carl = memberOf('carl');
  const oscar = () => carl && circleOf(carl).friends.find(({ firstName }) => firstName === 'Oscar');
  Object.assign(oscar() ?? {}, { privacySettings: 'view' });
  await press(screen.getByText('Save'));
  await agreeToTerms();
  await screen.findByText('Family and friends');
  expect(oscar()).toMatchObject({ emergencyContact: 'Y', privacySettings: 'view' });
  await choose('Walter Sample');
  await screen.findByText(/^You can have up to 2 emergency contacts/);
  await press(screen.getByText('OK'));
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

test('a caregiver is invited in three steps, which nobody passes without answering or answers twice', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('caregiver'));
  await press(await screen.findByText('Invite a caregiver'));
  await press(await screen.findByText('Continue'));
  expect(screen.getAllByText('All fields are required').length).toBeGreaterThan(0);
  const fields = {
    'First name': 'Nina',
    'Last name': 'Hale',
    Email: 'nina@example.com',
    Phone: '5552010199',
  };
  for (const [label, text] of Object.entries(fields))
    await fireEvent.changeText(screen.getByLabelText(label), text);
  expect(screen.getByLabelText('Phone').props.value).toBe('(555) 201-0199');
  await press(screen.getByLabelText(/^Relationship to you/));
  await press(screen.getByText('Sister'));
  await press(screen.getByLabelText(/^Language of the invitation/));
  await press(screen.getByText('Spanish'));
  await press(screen.getByText('Continue'));
  await press(await screen.findByText('Continue to the terms'));
  expect(screen.getByText('Choose what Nina may do.')).toBeOnTheScreen();
  await press(screen.getByText('View'));
  await press(screen.getByLabelText(/^How long/));
  await press(screen.getByText('Until a day that I choose'));
  await fireEvent.changeText(screen.getByLabelText('Last day'), formatDate(new Date(), 'MM/dd/yyyy') ?? '');
  expect(screen.getByText(/^This day can’t be chosen/)).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByLabelText('Last day'), '12/31/2050');
  await press(screen.getByText('Continue to the terms'));
  orderMisbehaviour({ operation: 'putMyCareTeamUpdate', status: 400, once: true });
  await agreeToTerms();
  await press(await screen.findByText('Try again'));
  await screen.findByText('Nina is invited');
  await press(screen.getByText('Done'));
  await screen.findByText('Nina Hale');
  expect(screen.getByText(/Until December 31, 2050/)).toBeOnTheScreen();
});

test('a caregiver is removed where they are changed, also when no answer tells so', async () => {
  await signIn('carl');
  await act(() => NavigationService.navigate('caregiver'));
  await unfold('Oscar Lindgren');
  await press(screen.getByLabelText('Change or remove, Oscar Lindgren'));
  expect(await screen.findByText('oscar.lindgren@example.com')).toBeOnTheScreen();
  await press(screen.getByText('Remove this caregiver'));
  orderMisbehaviour({ operation: 'deleteMyCareProfile', done: true, status: 504 });
  await press(await screen.findByText('Remove'));
  await screen.findByText(/Oscar Lindgren can no longer see your plan or help with it/);
  await waitFor(() => expect(screen.queryByText('Oscar Lindgren')).toBeNull());
});

test('“View” also ends a right that was given on another device meanwhile', async () => {
  await signIn('ada');
  const ada = memberOf('ada');
  const gus = () => ada && circleOf(ada).friends.find(({ firstName }) => firstName === 'Gus');
  Object.assign(gus() ?? {}, { privacySettings: 'view' });
  await act(() => NavigationService.navigate('caregiver'));
  await unfold('Gus Sample');
  await press(screen.getByLabelText('Change or remove, Gus Sample'));
  Object.assign(gus() ?? {}, { privacySettings: 'edit' });
  await press(await screen.findByText('Continue'));
  await press(await screen.findByText('Continue to the terms'));
  await agreeToTerms();
  await waitFor(() => expect(gus()?.privacySettings).toBe('view'));
});

test('where a team comes without its caregivers, nobody is said to be removed', async () => {
  const { refuse } = await signIn('carl');
  await act(() => NavigationService.navigate('caregiver'));
  await unfold('Oscar Lindgren');
  await press(screen.getByLabelText('Change or remove, Oscar Lindgren'));
  await press(await screen.findByText('Remove this caregiver'));
  refuse('POST /mycareteam/removeFriendsAndFamily', 503);
  refuse('POST /mycareteam/careTeams', 200, { data: { primaryCarePhysician: [], providers: [] } });
  await press(await screen.findByText('Remove'));
  await screen.findByText(/^We don’t know/);
  await press(screen.getByText('OK'));
});

test('a list that could not be read again says so, below the news of what was changed', async () => {
  await signIn('carl');
  await act(() => NavigationService.navigate('caregiver'));
  await unfold('Oscar Lindgren');
  await press(screen.getByLabelText('Change or remove, Oscar Lindgren'));
  await press(await screen.findByText('Remove this caregiver'));
  orderMisbehaviour({ operation: 'getFriendsAndFamily', status: 503 });
  await press(await screen.findByText('Remove'));
  await screen.findByText(/Oscar Lindgren can no longer see your plan or help with it/);
  await screen.findByText(/^This page may be out of date/);
  behaveWell();
  await press(await screen.findByText('Try again'));
  await waitFor(() => expect(screen.queryByText('Oscar Lindgren')).toBeNull());
  expect(screen.queryByText(/out of date/)).toBeNull();
});

test('a member of an HMO chooses a doctor and the day, and reads what happens next', async () => {
  await open('ada');
  await press(screen.getByText('Change'));
  const [choose] = await screen.findAllByText('Choose as my doctor');
  await press(choose ?? screen.root);
  await press(await screen.findByText('Confirm the change'));
  expect(screen.getByText('Choose the start date.')).toBeOnTheScreen();
  await chooseDay();
  orderMisbehaviour({ operation: 'addHMO', status: 400, once: true });
  await press(screen.getByText('Confirm the change'));
  await screen.findByText('Nothing has changed');
  await press(screen.getByText('Close'));
  await press(choose ?? screen.root);
  await chooseDay();
  await press(screen.getByText('Confirm the change'));
  await screen.findByText('The new doctor is chosen');
  expect(screen.getByText(/ will be your primary care doctor starting \w+ 1, \d{4}/)).toBeOnTheScreen();
  await press(screen.getByText('OK'));
  // The message disappears once the member leaves the page.
  await press(screen.getByText('Invite someone'));
  await press(screen.getByLabelText('Back'));
  await screen.findByText('Family and friends');
  expect(screen.queryByText('The new doctor is chosen')).toBeNull();
  // The previous doctor stays until then.
  expect(screen.getByText(/^Primary care doctor until/)).toBeOnTheScreen();
});

test('a doctor chosen for a relative is theirs, and the member reads so at each step', async () => {
  const { store } = await open('ada');
  await press(screen.getByText('Ben'));
  await press(await screen.findByText('Change'));
  await screen.findByText('Choose Ben’s primary care doctor');
  await screen.findAllByText('Choose for Ben');
  const compare = screen.getAllByLabelText(/^Compare, /).slice(0, 2);
  for (const button of compare) await press(button);
  await press(screen.getByText('Compare 2'));
  await press(screen.getAllByText(/^Dr\. /)[0]);
  const choose = await screen.findByText('Choose for Ben');
  const { compareProvidersRequest, providerCostDetailsRequest } = myCareTeam.read(store.getState());
  const ofBen = { partyId: expect.stringMatching(/-02$/) };
  expect([compareProvidersRequest, providerCostDetailsRequest]).toMatchObject([ofBen, ofBen]);
  expect(screen.queryByText('Book a visit')).toBeNull();
  await press(choose);
  await chooseDay();
  await press(screen.getByText('Confirm the change'));
  await screen.findByText(/ will be Ben’s primary care doctor starting /);
});

test.each<[string, number, object?]>([
  ['can’t be loaded', 500],
  ['are missing in the answer', 200, { data: { useEps: true } }],
])(
  'nobody is offered their own doctors for a child while the people on the plan %s',
  async (_why, ...answer) => {
    forgetAll();
    const { store, refuse } = await openApp();
    const allow = refuse('GET /pss/providers/lookup/init', ...answer);
    await enter(store, 'ada');
    await act(() => NavigationService.navigate('careTeam'));
    await press(await screen.findByText(/^Cleo/));
    await press(await screen.findByText('Change'));
    await screen.findByText('We can’t load this right now');
    allow();
    await press(screen.getByText('Try again'));
    await screen.findByText(/^1\. /);
    expect(screen.getAllByText(/^Pediatrics/)).not.toHaveLength(0);
  },
);

test.each([undefined, 'frog'])('doctors to choose from are near the member’s home (%s)', async layout => {
  const { store } = await signIn('ada');
  const elsewhere = { address: 'Heron Bay', selectedLocation: 'city/zip' } as const;
  store.dispatch(myCareTeam.actions.actionChangeSelectedLocation(elsewhere));
  await act(() => NavigationService.navigate('careTeam', { layout, screen: 'addPcp' }));
  await screen.findByText(/^1\. /);
  expect(myCareTeam.read(store.getState()).actionEpsFindCareRequest).toMatchObject({
    address: expect.stringMatching(/^\d+ .*Linden/),
  });
});

test('without an address the member is asked where, and the plan not for ever', async () => {
  orderMisbehaviour({ operation: 'getMyAccount', status: 500 });
  await signIn('ada');
  const asked = () => notedRequests().filter(({ operation }) => operation === 'getMyAccount').length;
  const before = asked();
  await act(() => NavigationService.navigate('careTeam', { screen: 'addPcp' }));
  await screen.findAllByText('Tell us where to search');
  expect(asked() - before).toBeLessThan(4);
});

test('who would lose the care centers of their plan hears it before they choose a day', async () => {
  await signIn('ivo');
  await act(() => NavigationService.navigate('careTeam', { screen: 'addPcp' }));
  const [choose] = await screen.findAllByText('Choose as my doctor');
  await press(choose ?? screen.root);
  await screen.findByText(/^This doctor doesn’t work at a Zerozuz/);
  expect(screen.queryByText('Confirm the change')).toBeNull();
  await press(screen.getByText('Continue anyway'));
  // The plan has just started, so the choice counts from its first day.
  await press(await screen.findByLabelText(/^Start date/));
  const [first] = await screen.findAllByRole('radio');
  await press(first ?? screen.root);
  await press(screen.getByText('Confirm the change'));
  await screen.findByText(/ is your primary care doctor now/);
});

test('a new doctor who starts after the old one has left the network is warned of', async () => {
  forgetAll();
  await enter((await openApp()).store, 'bea');
  await pageIs('pendingEmailVerification');
  await act(() => NavigationService.navigate('careTeam', { screen: 'addPcp' }));
  const [choose] = await screen.findAllByText('Choose as my doctor');
  await press(choose ?? screen.root);
  await screen.findByText('Confirm the change');
  expect(screen.queryByText(/Choose an earlier day/)).toBeNull();
  await chooseDay();
  await screen.findByText(/leaves your network on .*Choose an earlier day/);
});

test('who has no doctor is offered a search, and outside an HMO the choice counts at once, after a question', async () => {
  await signIn('carl');
  await act(() => NavigationService.navigate('careTeam'));
  await press(await screen.findByText('Not now'));
  await press(screen.getByText('Find a doctor'));
  // Whoever only saves a doctor, and so changes their team, isn't asked again.
  await press((await screen.findAllByLabelText(/^Add to care team, /))[0]);
  await press(screen.getByLabelText('Back'));
  await screen.findByText('Find a doctor');
  expect(screen.queryByText('Not now')).toBeNull();
  await press(screen.getByText('Find a doctor'));
  const [choose] = await screen.findAllByText('Choose as my doctor');
  await press(choose ?? screen.root);
  expect(screen.queryByText('The new doctor is chosen')).toBeNull();
  await press(screen.getByText('Confirm the change'));
  await screen.findByText('The new doctor is chosen');
  expect(screen.getByText(/ is your primary care doctor now/)).toBeOnTheScreen();
  await press(screen.getByText('OK'));

  const removeDoctor = async () => {
    await press(screen.getAllByLabelText(/^Remove, Dr\. /)[0]);
    await press(screen.getAllByText('Remove').at(-1));
  };
  orderMisbehaviour({ operation: 'deletePPO', status: 451, slow: 300, once: true });
  await removeDoctor();
  expect(screen.queryByText('Not now')).toBeNull();
  await press(await screen.findByText('OK'));
  expect(screen.queryByText('Not now')).toBeNull();
  await removeDoctor();
  await screen.findByText(/ is off your care team\.$/);
  expect(screen.queryByText('Not now')).toBeNull();
  await press(screen.getByLabelText('Close'));
  await screen.findByText('Not now');
});

test('who goes on without an answer sees whom the plan has now, and can stay with the doctor before', async () => {
  const { store } = await open('ada');
  await press(screen.getByText('Change'));
  const [choose] = await screen.findAllByText('Choose as my doctor');
  await press(choose ?? screen.root);
  await chooseDay();
  orderMisbehaviour({ operation: 'addHMO', spoilt: 'empty', once: true });
  await press(screen.getByText('Confirm the change'));
  await press(await screen.findByText('Close'));
  await screen.findByText(/^Primary care doctor until/);
  await press(screen.getByText('Change'));
  await screen.findAllByText('Choose as my doctor');
  await act(() => void store.dispatch(myCareTeam.actions.actionChangeDoctorName('Brandt')));
  await screen.findByLabelText('Choose as my doctor, Dr. Nadia Brandt');
});

test('the older page shows doctors and places in turn, and finds a physician by name', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('careTeam', { layout: 'frog', screen: 'careTeam' }));
  await press(await screen.findByText('Places of care'));
  expect(screen.getByText('Linden Pharmacy')).toBeOnTheScreen();
  expect(screen.getByLabelText('Is something wrong here? Tell us, Linden Pharmacy')).toBeOnTheScreen();
  expect(screen.queryByText('Dr. Ruth Okafor')).toBeNull();
  await act(() => NavigationService.navigate('careTeam', { layout: 'frog', screen: 'addPcp' }));
  await screen.findByText(/^1\. /);
  const name = screen.getByLabelText('Doctor’s name');
  const search = async (text: string) => {
    await fireEvent.changeText(name, text);
    return fireEvent(name, 'submitEditing');
  };
  await search('Ph');
  await screen.findByText(/^Enter at least three letters/);
  await press(screen.getByText('OK'));
  await search('Pham');
  await screen.findByText('1. Dr. Duc Pham');
  expect(screen.queryByText('Compare')).toBeNull();
  expect(screen.queryByText(/^2\. /)).toBeNull();
});
