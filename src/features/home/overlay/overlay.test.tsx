import { act, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { press, signIn } from '@/app/signedInForTest';
import { draw } from '@/components/drawForTest';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { type Route, setRoute } from '@/services/platform';
import { changeOf } from './doctor';
import PreviewPane from './PreviewPane';

const tap = async (text: string) => press(await screen.findByText(text));

test('a tab of the older bar shows the care plan, and goes away with the page that it leads to', async () => {
  const { asked } = await signIn('emil');
  await press(screen.getByRole('tab', { name: 'My health' }));
  const [done] = await screen.findAllByText('I did this');
  await press(done);
  expect(asked).toContain('PUT /careplan/tasks/checkup for emil');

  await tap('Rewards');
  expect(navigationRef.getCurrentRoute()?.name).toBe('rewardsCenter');
  await act(() => navigationRef.goBack());
  expect(screen.queryByText('Rewards')).toBeNull();
});

const row = { key: 'deductible.individualDeductibleINN', deductibleAmount: '1500.00', amountSpent: '500.00' };
const amounts = { deductibles: [{ key: 'deductible.individualDeductible', data: [row] }] };

/** Pages side by side are only rendered once their width is known. */
const layOut = () =>
  act(() => {
    for (const { props } of screen.container.queryAll(({ props }) => props.onLayout))
      props.onLayout({ nativeEvent: { layout: { width: 335 } } });
  });

test.each<[tab: string, route: Route, shown: string | null]>([
  ['findCare', 'digital', 'Start a search'],
  ['findCare', 'legacy', null],
  ['coverage', 'digital', '$500 of $1,500 used'],
  ['coverage', 'legacy', null],
  ['claims', 'digital', null],
])('the tab "%s" on the %s platform previews: %s', async (tab, route, shown) => {
  setRoute(route);
  await draw(<PreviewPane tab={tab} />, { accumulators: { accumulators: amounts } });
  await layOut();
  const texts = screen.queryAllByText(/./).map(({ props }) => props.children);
  expect(texts.at(-1) ?? null).toBe(shown);
});

test('the member’s doctor is one press away', async () => {
  const openAddress = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const openPage = jest.spyOn(NavigationService, 'open').mockImplementation();
  const address = [{ addressLine1: '5 Elm & Oak St', city: 'Linden', state: 'KX', zipCode: '90012' }];
  const doctor = { id: '7', displayName: 'Dr. Mia Stone', telephoneNumber: '555-0177', address };
  const careTeamSuccess = { data: { primaryCarePhysician: [doctor] } };
  await draw(<PreviewPane tab="careTeam" />, { myCareTeam: { careTeamSuccess } });

  await tap('Get directions');
  expect(openAddress).toHaveBeenCalledWith(
    expect.stringMatching(/\?daddr=5%20Elm%20%26%20Oak%20St%20Linden%20KX%2090012$/),
  );
  await tap('See details');
  expect(openPage).toHaveBeenCalledWith('providerDetails', expect.objectContaining({ providerKey: '7' }));
});

test.each([
  ['ends in two weeks', { expirationDate: '2025-03-15' }, 'until'],
  ['ends in three weeks', { expirationDate: '2025-03-22' }, undefined],
  ['has no end', { effectiveDate: '2020-01-01', expirationDate: '9999-12-31' }, undefined],
  ['starts tomorrow', { effectiveDate: '2025-03-02' }, 'from'],
])('members are told of a doctor whose time %s: %s', (_when, doctor, told) => {
  expect(Object.keys(changeOf(doctor, new Date(2025, 2, 1)) ?? {})[0]).toBe(told);
});
