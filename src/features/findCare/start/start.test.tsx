/*
 * Tests finding care in two ways. Most tests sign a member in, open the real screens and press and
 * type as a member would, while the sandbox answers and can be told to fail or to spoil its data.
 * The others call `meantBy`, `searchForTerm`, `kindFor` and `linkRules` directly with small
 * made-up data. Screen tests begin with `open`, which returns once the start page shows its place;
 * `behaveWell` runs before each test, so that misbehaviour ordered in one doesn't reach the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { linkRules } from './footerLink';
import { kindFor, meantBy, searchForTerm } from './searchFor';

// Without a position from the device, searches start from the member's home, which is the text
// that `open` waits for.
jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

beforeEach(behaveWell);

/**
 * Misbehaviour that should affect the loading of the start page must be ordered before this is
 * called.
 */
async function open(member = 'ada') {
  await signIn(member);
  await act(() => NavigationService.navigate('findCare'));
  await screen.findByText('Near your home');
}

/**
 * Returns after the press without waiting for the place to be found, so that callers can wait for
 * either the new page or an error.
 */
async function searchNear(place: string) {
  await press(screen.getByText('Change place'));
  await fireEvent.changeText(screen.getByLabelText(/a ZIP code/), place);
  await press(screen.getByText('Search here'));
}

const BEYOND_THE_STATE_LINE = '80410';

// Pharmacies skip the question about the state, so that step needs no extra press. Specialists
// bring it up, and after "Search here anyway" the dentists open without it.
test('away from home members hear once how far the plan reaches, and find a pharmacy anywhere', async () => {
  await open();
  await searchNear(BEYOND_THE_STATE_LINE);
  await press(await screen.findByText('Find a pharmacy'));
  await screen.findByText('Help with medicines');
  await press(screen.getByLabelText('Back'));
  await press(screen.getByText('Specialists'));
  await press(await screen.findByText('Search here anyway'));
  await screen.findByText('Medical specialists');
  await press(screen.getByLabelText('Back'));
  await press(screen.getByText('Dentists'));
  await screen.findByText(/^\d+ found/);
});

test('with a Medicare supplement, no network ends at the state line', async () => {
  await open('carl');
  await searchNear(BEYOND_THE_STATE_LINE);
  await press(screen.getByText('Urgent care centers'));
  await screen.findByText(/^Any doctor who takes Medicare will do/);
});

// The second press shows that the form is still open after a failure and can be sent again.
// Closing it must leave the old place in force.
test.each([
  { status: 500, told: /can’t look up this place right now/ },
  { status: 404, told: /can’t find this place/ },
])('a place that is not found ($status) changes nothing', async ({ status, told }) => {
  await open();
  orderMisbehaviour({ operation: 'getLocationStateIndex', status });
  await searchNear('Heron Bay');
  await screen.findByText(told);
  await press(screen.getByText('Search here'));
  await screen.findByText(told);
  await press(screen.getByLabelText('Close'));
  expect(screen.getByText('Near your home')).toBeOnTheScreen();
});

test('a common search without a name is no button', async () => {
  orderMisbehaviour({ operation: 'getCommonSearchesRequest', spoilt: 'patchy' });
  await open();
  // Waits until the searches are there. Otherwise the next check would pass just because the list
  // is still empty.
  await screen.findByText('Back pain');
  expect(screen.queryByRole('button', { name: '' })).toBeNull();
});

test('the member’s own doctor is one press away, and members find who searches by name only', async () => {
  await open();
  await press(await screen.findByText('Dr. Nadia Brandt'));
  await press(await screen.findByLabelText('Back'));
  await press(screen.getByLabelText('Search in, All'));
  await press(screen.getByText('Provider name'));
  await fireEvent.changeText(screen.getByLabelText('A doctor’s name'), 'brandt');
  await screen.findByText('Brandt');
  expect(screen.queryByText('Specialties')).toBeNull();
});

test('the search key takes what was likeliest meant: doctors of that specialty, not all specialists', async () => {
  await open();
  const field = screen.getByLabelText(/symptom/);
  await fireEvent.changeText(field, 'heart doctor');
  // The member presses search before the suggestions have arrived.
  await fireEvent(field, 'submitEditing');
  // The count must not start with 0, so an empty result can't pass. Waiting here covers both the
  // suggestions and the search that follows them.
  await screen.findByText(/^[1-9]\d* found/);
  // Some doctors have two specialties, but nobody with another one should be listed.
  expect(screen.getByText(/^1\d found/)).toBeOnTheScreen();
  expect(screen.getAllByText('Cardiology').length).toBeGreaterThan(5);

  await press(screen.getByText('Filter and sort'));
  await press(screen.getByText('More filters'));
  await press(await screen.findByLabelText(/^Specialty/));
  expect(screen.queryByText('All')).toBeNull();
  // The specialty came from the suggestion. Choosing "Any" takes it away and leaves its category,
  // so the heading becomes "Specialists".
  await press(screen.getByRole('radio', { name: 'Any' }));
  await press(screen.getByText('Apply'));
  expect(await screen.findByRole('heading', { name: 'Specialists' })).toBeOnTheScreen();
});

test('whoever names a language sees the doctors who speak it, with a filter to take off', async () => {
  await open();
  const field = screen.getByLabelText(/symptom/);
  await fireEvent.changeText(field, 'dermatologist who speaks Spanish');
  await fireEvent(field, 'submitEditing');
  await screen.findByText('1 found', { exact: false });
  expect(screen.getByText('Speaks: Spanish')).toBeOnTheScreen();
});

test('who to call stands there before anything is typed, while nothing answers, and where nothing is found', async () => {
  await open();
  expect(screen.getByText('Call 911')).toBeOnTheScreen();
  // Ordered only after the start page has loaded, so that it is the suggestions that fail.
  orderMisbehaviour({ operation: '*', status: 503 });
  await fireEvent.changeText(screen.getByLabelText(/symptom/), 'my baby is blue');
  await screen.findByText('Try again');
  for (const help of ['Call 911', 'Call 988', 'Ask a nurse, day and night'])
    expect(screen.getByText(help)).toBeOnTheScreen();
  // Ends the failure within the test, so that the next text gets a real but empty answer.
  behaveWell();
  await fireEvent.changeText(screen.getByLabelText(/symptom/), 'qqwwxx');
  await screen.findByText(/^Nothing found for this/);
  expect(screen.getByText('Ask a nurse, day and night')).toBeOnTheScreen();
});

// Each row takes another path through `meantBy` or the pages behind it. "linden general hospital"
// equals a provider's name except for capitals, so it opens that provider. "i woke up and my ear
// is ringing" has eight words, more than the four that `tellsMore` allows for a name, so the nurse
// is offered along with the specialty.
test.each([
  ['my baby is blue', 'Emergency room', /Linden General Hospital, Emergency Room/],
  ['chest pain', 'Who treats “Chest pain”', 'Hospitals and facilities: Emergency room'],
  ['I feel suicidal', 'Who treats “Thoughts of suicide”', 'Mental health: Psychiatry'],
  ['i woke up and my ear is ringing', 'Ear, nose and throat', 'Ask a nurse, day and night'],
  ['linden general hospital', 'Linden General Hospital', /Union Avenue/],
  ['medicine by mail', 'Medicines by mail', 'Order medicines by mail'],
])('the search key leads who writes "%s" to what helps', async (words, title, found) => {
  await open();
  const field = screen.getByLabelText(/symptom/);
  await fireEvent.changeText(field, words);
  await fireEvent(field, 'submitEditing');
  // Looks for one or more matches, since a title can stand on the page several times.
  await screen.findAllByText(title);
  expect((await screen.findAllByText(found)).length).toBeGreaterThan(0);
});

/**
 * `as const` keeps `category` as the literal that the provider type asks for, instead of any
 * string.
 */
const dang = { category: 'physicians', name: 'Dr. Long Dang', lastName: 'Dang' } as const;
const crisis = { type: 'condition', term: 'Thoughts of suicide', parent: '12' } as const;

// An empty object means a search by name. "dr long dang" lacks the dot, so it isn't an exact
// match, but without its title all its words are in the name. "long illness" shares only the first
// name, so it falls through to the suggested term.
test.each([
  ['Dang', {}],
  ['Dang, Long', {}],
  ['dr long dang', {}],
  ['Dr. Long Dang', { provider: dang }],
  ['long illness', { term: crisis }],
])('"%s" means %j, whatever else a back end suggests', (text, meant) => {
  expect(meantBy(text, { terms: [crisis], providers: [dang] })).toEqual(meant);
});

// The same advice after widening shows that the second search found nobody either. The greater
// distance must not count as a filter to remove.
test('a name that nobody has nearby is looked for farther away', async () => {
  await open();
  const field = screen.getByLabelText(/symptom/);
  await fireEvent.changeText(field, 'Nobodyhere');
  await fireEvent(field, 'submitEditing');
  await screen.findByText(/^Check how a name is written/);
  await press(screen.getByText('Search within 100 miles'));
  await screen.findByText(/^Check how a name is written/);
  expect(screen.queryByText('Remove all filters')).toBeNull();
});

// Goes straight to the route instead of using `open`, so the start page is never part of the way.
test('who needs care at once gets there in one step', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('urgentCare'));
  await screen.findByText(/^[1-9]\d* found/);
  expect(screen.getByText('Urgent care centers')).toBeOnTheScreen();
  expect(screen.getByText('Call 911')).toBeOnTheScreen();
});

// The id is one of the names in `SURGERY_CENTERS`, so '12' is joined to the web category '304'.
test('places for operations are searched for by a code of their own', () => {
  const codes = { id: 'Ambulatory Surgical Center', opdWebCategoryCodes: ['304'] };
  const wanted = searchForTerm({ type: 'specialty', term: 'Surgery without a night in hospital', ...codes });
  expect(wanted.ambulatorySurCenterCode).toBe('12-304');
});

const DENTISTS = { displayCode: '04' };
const KINDS = [{ displayCode: '02' }, { displayCode: '12', triageCategories: [DENTISTS] }];

// '06' leads to the kind '02' and 'MHF' to '12', while '09' is looked up among the triage
// categories of '12'. '01' is a known code, but `KINDS` here has no such kind, so the result is
// undefined, as for the unlisted '89'.
test.each([
  ['06', KINDS[0]],
  ['MHF', KINDS[1]],
  ['09', DENTISTS],
  ['01', undefined],
  ['89', undefined],
  [undefined, undefined],
])('the specialty %s stands for the kind of care %j', (code, kind) => {
  // Compares by identity: the result must be the very object from the list, not a copy.
  expect(kindFor(code, KINDS)).toBe(kind);
});

// The second row shows that the caregiver's link goes before the Medicare link. In the first, the
// id has no caregiver's link, so Medicare decides. An empty type rules out the caregiver's link in
// the third, and the last id is in neither list.
test.each([
  ['mentalHealthSubstance', 'externalLink', true, true, 'mentalHealthSubstanceMedicareLink'],
  ['calveraDepartmentOfHealth', 'externalLink', true, true, 'calveraDepartmentOfHealthDelegateLink'],
  ['calveraDepartmentOfHealth', '', true, false, 'calveraDepartmentOfHealthLink'],
  ['nationallyLabel', 'externalLink', true, true, 'nationallyLabelLink'],
])(
  'the link %s of type "%s" (caregiver %s, Medicare %s) leads to %s',
  (id, type, isCaregiver, hasMedicare, key) => {
    const visitor = { planType: 'Health', isPellar: false, isPrepaidDental: false };
    expect(linkRules.linkKeyOf({ id, key: id, type }, { ...visitor, isCaregiver, hasMedicare })).toBe(key);
  },
);
