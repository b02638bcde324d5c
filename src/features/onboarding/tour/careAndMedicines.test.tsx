/*
 * Drives the signed-in app through the tour's pages on doctors, urgent care and prescriptions,
 * while the sandbox answers slowly, with errors or with spoilt data. The tests share openTour,
 * which signs a member in, sets the step and orders the faults. Those that recover call behaveWell
 * before they press "Try again", so the second request succeeds. The last test needs no app and
 * checks how prices are read from benefit records.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/slices/flowMiddleware';
import { behaveWell, type Misbehaviour, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import type { getExploreMyPlanItems, StepOf } from '../events';
import { unboxYourPlan } from '../state';
import { pharmacyPrices } from './medicines/pharmacyPrices';

// Faults outlive the test that ordered them unless they are cleared, and would then spoil the next
// one.
beforeEach(behaveWell);

/** Opens the tour at the page of this step. */
async function openTour(
  member: string,
  subSubCapability: StepOf<typeof getExploreMyPlanItems>,
  ...faults: Misbehaviour[]
) {
  const { store } = await signIn(member);
  const { postRecordEventRequest, ubypInitRequest } = unboxYourPlan.actions;
  await act(async () => {
    const step = { capability: 'UBYP', subCapability: 'EXPLORE_MY_PLAN', subSubCapability };
    // The step is recorded before the tour's data is asked for, and both are awaited in turn, so
    // the data can already reflect the step when the tour opens.
    await ask(store, postRecordEventRequest({ ...step, eventRecordTimestamp: '' }));
    await ask(store, ubypInitRequest());
  });
  // Faults are ordered after signing in and loading the tour's first data, so they hit the
  // requests of the page under test and not the way to it.
  faults.forEach(orderMisbehaviour);
  await act(() => NavigationService.navigate('unboxYourPlan', { screen: 'ExploreMyPlan' }));
}

const pick = async (name: string) => {
  // The label goes on with the name of the person chosen now, so only its beginning is matched.
  await press(await screen.findByLabelText(/^Whose doctors\?/));
  await press(screen.getByText(name));
};

test('whoever has been picked is asked about: the doctor of somebody else comes too late', async () => {
  await openTour('ada', 'PROVIDERS_PCP', { operation: 'getUbypProviderDetail', slow: 400, once: true });
  await pick('Cleo Marguerite');
  await screen.findByText('Dr. Lucía Ferrer');
  // The wait of 600 outlasts the delay of 400 ordered above. Without it, the check below would
  // pass simply because the late answer hadn't come yet.
  await act(() => new Promise(resolve => setTimeout(resolve, 600)));
  expect(screen.queryByText('Dr. Nadia Brandt')).toBeNull();
  // The next page mounts useDoctors anew and has to find the choice in the store.
  await press(screen.getByText('Continue'));
  await screen.findByText('Your other doctors');
  expect(screen.getByLabelText('Whose doctors?, Cleo Marguerite')).toBeOnTheScreen();
});

// The faults cover both requests of useDoctors, and an answer that arrives without an error but is
// spoilt. None of them may end in the message for an empty list.
test.each<Misbehaviour>([
  { operation: 'getProviderInit', status: 500 },
  { operation: 'getUbypProviderDetail', status: 500 },
  { operation: 'getUbypProviderDetail', spoilt: 'hollow' },
])('a failure is told as one, not as having no doctor: %p', async fault => {
  await openTour('ada', 'PROVIDERS_PCP', fault);
  const again = await screen.findByText('Try again');
  expect(screen.queryByText(/No primary care doctor/)).toBeNull();
  behaveWell();
  await press(again);
  await screen.findByText('Dr. Nadia Brandt');
});

test('who has no doctor chooses one, for a relative too, and finds them on the tour', async () => {
  await openTour('ivo', 'PROVIDERS_PCP');
  await pick('Jana');
  await press(await screen.findByText('Find a doctor'));
  await screen.findByText('Choose Jana’s primary care doctor');
  const [choose] = await screen.findAllByText('Choose for Jana');
  // findAllByText fails if it finds nothing, so the fallback to the root is there for the type,
  // which allows a missing element.
  await press(choose ?? screen.root);
  await press(await screen.findByText('Continue anyway'));
  await press(await screen.findByLabelText(/^Start date/));
  // Matches the first day of a month followed by a four-digit year; the last match is the one
  // chosen.
  const days = await screen.findAllByText(/^\w+ 1, \d{4}$/);
  await press(days.at(-1) ?? screen.root);
  await press(screen.getByText('Confirm the change'));
  await screen.findByText(/ will be Jana’s primary care doctor starting /);
  // The tour page stayed mounted underneath and held its old answer. The new doctor appears
  // because useDoctors sees that the care team has changed and asks again.
  await act(() => NavigationService.goBack());
  await screen.findByLabelText(/^Directions, /);
  expect(screen.queryByText(/No primary care doctor/)).toBeNull();
});

test('who may only look is not sent to a page that refuses them', async () => {
  await openTour('fay', 'INTRO');
  for (const title of ['The doctor you see first', 'Can’t wait, but no emergency?']) {
    // Pages are passed until the title shows. If it never does, the loop ends with a failure once
    // there is no "Continue" to find.
    while (!screen.queryByText(title)) await press(await screen.findByText('Continue'));
    // Waiting for the cards gives the next checks their meaning, since buttons are also absent
    // while a page is loading.
    await screen.findAllByText('Directions');
    expect(screen.queryByText('Find a doctor')).toBeNull();
    expect(screen.queryByLabelText(/^Add to care team/)).toBeNull();
  }
});

test('911 comes first, whatever else is late, and a cost that didn’t come is no cost of zero', async () => {
  await openTour(
    'ada',
    'PROVIDERS_URGENT_CARE',
    { operation: 'getUbypPZNContent', slow: 300 },
    { operation: 'getExploreMyPlanInit', status: 500 },
  );
  await screen.findByText('Call 911');
  // The heading belongs to the editors' content, which is held back by 300. Its absence proves
  // that the emergency advice didn't wait for it.
  expect(screen.queryByText('Can’t wait, but no emergency?')).toBeNull();
  const again = await screen.findByText('Try again');
  expect(screen.queryByText(/\$0/)).toBeNull();
  behaveWell();
  await press(again);
  await screen.findByText('$60');
  expect(screen.getByText('after deductible')).toBeOnTheScreen();
});

test('a place is on the care team once the plan says so', async () => {
  await openTour('ada', 'PROVIDERS_URGENT_CARE', { operation: 'getFavoriteProviderUpdate', status: 400 });
  const [add] = await screen.findAllByLabelText(/^Add to care team, /);
  await press(add ?? screen.root);
  await screen.findByText(/could not be changed/);
  // A refused save must show the failure and not the success notice, so the notice has to follow
  // the plan's answer rather than the press.
  expect(screen.queryByText(/is on your care team now/)).toBeNull();
  behaveWell();
  await press(screen.getAllByLabelText(/^Add to care team, /)[0] ?? screen.root);
  await screen.findByText(/is on your care team now/);
});

// Pairs the request that fails with a text from the part that doesn't need it. That text must be
// there while "Try again" is showing.
test.each([
  ['getUrgentCarePharmacy', 'Ask the pharmacist'],
  ['getUbypPZNContent', / miles from your home$/],
])('without %s the rest of the page stands, and another try brings it', async (operation, rest) => {
  await openTour('ada', 'PRESCRIPTIONS_COVERAGE', { operation, status: 500 });
  const again = await screen.findByText('Try again');
  expect((await screen.findAllByText(rest)).length).toBeGreaterThan(0);
  behaveWell();
  await press(again);
  await screen.findByText('Ask the pharmacist');
  await waitFor(() => expect(screen.getAllByText(/ miles from your home$/)).toHaveLength(2));
});

test('medicine has a price for each kind of pharmacy that sells it', () => {
  const called = (key: string, text = '') => ({ label: [{ key, text }] });
  // Builds the benefit of one kind of pharmacy, with one value for each text. Without texts it has
  // a label but no price.
  const priced = (kind: string, ...texts: string[]) => ({
    ...called(`benefits.groupings.${kind}.value`),
    value: texts.map(text => ({ valueKeyText: [{ key: 'benefitstext.copay', text }] })),
  });
  const tiers = [
    { ...called('1', 'Generic'), childBenefit: [priced('standardPharmacy', '$5', '$7')] },
    { ...called('2', 'Special'), childBenefit: [priced('preferredPharmacy', '33%')] },
    { ...called('3', 'Not covered'), childBenefit: [priced('preferredPharmacy')] },
  ];
  const memberBenefit = [{ ...called('benefits.headers.rx.value'), childBenefit: tiers }];
  const titles = { standardPharmacy: 'Standard', preferredPharmacy: 'Preferred' };
  // Three tiers give two rows. Of "$5" and "$7" the last one counts, a kind of pharmacy that a
  // tier lacks becomes null, and the tier without any price is left out.
  expect(pharmacyPrices({ memberBenefit }, titles)).toEqual([
    { standardPharmacy: { title: 'Standard', tierType: 'Generic', value: '$7' }, preferredPharmacy: null },
    { standardPharmacy: null, preferredPharmacy: { title: 'Preferred', tierType: 'Special', value: '33%' } },
  ]);
});
