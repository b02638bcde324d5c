/*
 * Runs the provider pages of the older layouts against the sandbox, from the search to the choice
 * of a primary care doctor. openFound signs a member in and opens a doctor from the results, and
 * chooseDay picks the first day. The tests add the warning, a refused request and the cases
 * without a warning or without the choice. The sandbox is shared state, so it is reset before each
 * test.
 */
import { act, screen } from '@testing-library/react-native';
import { pageIs } from '@/app/appForTest';
import { press, pressText, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { providers } from '../../../../sandbox/care/providers';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';

// The position is denied throughout, so that no result depends on where a device is.
jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

// A fault ordered by one test must not reach the next.
beforeEach(behaveWell);

/**
 * Serves both as the button's text and as the start of its accessibility label.
 */
const CHOOSE = 'Choose as my doctor';

/** Searches for a physician, and opens the first one who isn't already the member's. */
async function openFound(member: string, layout: string) {
  await signIn(member);
  await act(() => NavigationService.navigate('careTeam', { layout, screen: 'addPcp' }));
  await screen.findAllByText(CHOOSE);
  const [button] = screen.getAllByLabelText(new RegExp(`^${CHOOSE}, `));
  // The label reads like “Choose as my doctor, Dr. X”, so the part after the first comma and space
  // is the name. The label can sit in either of two props.
  const name = String(button?.props.accessibilityLabel ?? button?.props['aria-label']).split(', ')[1] ?? '';
  // The results are numbered, as in “2. Dr. X”. Matching the number too finds the title in the
  // list.
  await pressText(new RegExp(`^\\d+\\. ${name}$`));
  await screen.findByText('Office hours');
}

async function chooseDay() {
  await press(await screen.findByLabelText(/^Start date/));
  const days = await screen.findAllByText(/^\w+ 1, \d{4}$/);
  // Takes the last of the matching days. The pattern accepts the first of a month, such as “May 1,
  // 2030”, but not “May 11, 2030”.
  await press(days.at(-1) ?? screen.root);
}

test('on the page of a doctor whom the search found, the member chooses them, reads why not, and tries again', async () => {
  await openFound('ivo', 'frog');
  await pressText(CHOOSE);
  // Declining the warning must end the attempt, so the button to confirm may not appear.
  await pressText('Don’t change');
  expect(screen.queryByText('Confirm the change')).toBeNull();
  await pressText(CHOOSE);
  await pressText('Continue anyway');
  await chooseDay();
  // The fault counts once, so the first confirmation is refused and the second one below goes
  // through.
  orderMisbehaviour({ operation: 'addHMO', status: 400, once: true });
  await pressText('Confirm the change');
  await screen.findByText(/^We couldn’t complete your request/);
  expect(screen.queryByText('Nothing has changed')).toBeNull();

  await pressText(CHOOSE);
  await pressText('Continue anyway');
  // The day is still selected.
  await pressText('Confirm the change');
  await screen.findByText('The new doctor is chosen');
  await pressText('OK');
  await pageIs('careTeam');
  await screen.findByText(/^Primary care doctor from/);
});

// Only one of the older pages warns members about losing their care centers. On that page, all plans ask for a day.
test.each([
  ['ivo', 'navreimagined'],
  ['carl', 'frog'],
])('%s is asked at once from when on the doctor counts (%s)', async (member, layout) => {
  // No “Continue anyway” is pressed here, so a warning in between would keep chooseDay from
  // finding the start date.
  await openFound(member, layout);
  await pressText(CHOOSE);
  await chooseDay();
  await pressText('Confirm the change');
  await screen.findByText(/ will be your primary care doctor starting \w+ 1, \d{4}/);
});

test('all places of a doctor are named, also where the directory tells them apart', async () => {
  await signIn('emil');
  // With a single office the loop below would have no other place to look for.
  const doctor = providers.find(({ offices, person }) => person && offices.length > 1);
  await act(() => NavigationService.navigate('providerDetails', { providerKey: doctor?.key }));
  await screen.findByText('Other locations');
  for (const { place } of doctor?.offices ?? [])
    expect(screen.getAllByText(new RegExp(place.addressLine1 ?? '')).length).toBeGreaterThan(0);
});

test('who did not look for a physician is not offered the choice', async () => {
  await signIn('ivo');
  const doctor = providers.find(({ specialties }) => specialties[0]?.category === '01');
  // Opened directly by its key, without the search that openFound goes through.
  await act(() => NavigationService.navigate('providerDetails', { providerKey: doctor?.key }));
  await screen.findByText('Office hours');
  expect(screen.queryByText(CHOOSE)).toBeNull();
});
