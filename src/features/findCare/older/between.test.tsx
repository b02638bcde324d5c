import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { press, signIn } from '@/app/signedInForTest';
import { openPartner } from '@/care/partner/openPartner';
import { myCareTeam } from '@/care/state';
import { readPosition } from '@/native/device/position';
import { NavigationService } from '@/navigation/NavigationService';
import type { FooterLink } from '@/services/member/findCareChoices';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import type { Visitor } from '../start/footerLink';
import { olderLinkRules } from './linkRules';

jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

beforeEach(() => {
  behaveWell();
  jest.mocked(readPosition).mockResolvedValue('denied');
});

async function open(layout: string) {
  const app = await signIn('ada');
  await act(() => NavigationService.navigate('findCare', { layout }));
  return app;
}

const cards = () => screen.getAllByText(/^\d+\. /);

test('the list begins with everybody near, grows, and keeps what it has when no more comes', async () => {
  await open('frog');
  await screen.findByText(/^10 of /);
  await press(screen.getByText('View more'));
  await screen.findByText(/^20 of /);
  expect(cards()).toHaveLength(20);
  orderMisbehaviour({ operation: 'getFindCareProvidersList', status: 500, once: true });
  await press(screen.getByText('View more'));
  await press(await screen.findByText('Try again'));
  await screen.findByText(/^30 of /);
});

test('on the map, members who look again where they are still see a doctor', async () => {
  jest.mocked(readPosition).mockResolvedValue({ latitude: 38.41, longitude: -75.64 });
  const { store } = await open('frog');
  await press(await screen.findByText('Map'));
  const place = () => myCareTeam.read(store.getState()).ChangeSelectedLocation;
  for (let look = 0; look < 2; look++) {
    const before = place();
    await press(await screen.findByLabelText('Where you are'));
    await waitFor(() => expect(place()).not.toBe(before));
    await screen.findByText(/^1\. /);
  }
});

test('a kind of care and its specialty count once they are applied, and a name of two letters is refused', async () => {
  await open('frog');
  const all = String((await screen.findByText(/found ·/)).props.children);
  await press(await screen.findByText('Pharmacies'));
  await screen.findByText('Specialty pharmacy');
  await press(screen.getByLabelText('Close'));
  expect(screen.getByText(all)).toBeOnTheScreen();

  orderMisbehaviour({ operation: 'getFindCareSubCategoryCodes', status: 500, once: true });
  await press(screen.getByText('Specialists'));
  await press(await screen.findByText('Try again'));
  await press(await screen.findByRole('radio', { name: 'Cardiology' }));
  expect(screen.getByText(all)).toBeOnTheScreen();
  await press(screen.getByText('Apply'));
  await waitFor(() => expect(screen.queryByText(all)).toBeNull());
  const doctors = String((await screen.findByText(/^[1-9]\d* found/)).props.children);

  await press(screen.getByText('Filter and sort'));
  await press(screen.getByText('More filters'));
  await fireEvent.changeText(screen.getByLabelText('Name of a doctor or a place'), 'xy');
  await press(screen.getByText('Apply'));
  await press(await screen.findByText('OK'));
  expect(await screen.findByText(doctors)).toBeOnTheScreen();
});

test('the start page before tiles leads to a doctor at their nearest office, and to such a list', async () => {
  await open('navreimagined');
  await screen.findByText('Near your home');
  await fireEvent.changeText(screen.getByLabelText(/symptom/), 'brandt');
  await screen.findByText('Doctors and places');
  orderMisbehaviour({ operation: 'getClosestLocationFiltered', status: 500 });
  await press(screen.getByText('Brandt'));
  await screen.findByText('We can’t load this right now');
  await press(screen.getByText('OK'));
  behaveWell();
  await fireEvent.changeText(screen.getByLabelText(/symptom/), 'heart doctor');
  await press(await screen.findByText('Cardiology'));
  await screen.findByText(/^10 of /);
});

const visitor: Visitor = {
  isCaregiver: false,
  hasMedicare: false,
  planType: 'Health',
  isPellar: false,
  isPrepaidDental: false,
};

test.each<[string, Partial<Visitor>, string | undefined]>([
  ['doctorsAndHospitalsWorldwide', {}, undefined],
  ['careEstimates', {}, 'careEstimatesLink'],
  ['careEstimates', { planType: 'Dental' }, undefined],
  ['vaskaDentalCarePrepaidPlan', { isPrepaidDental: true }, undefined],
  [
    'calveraDepartmentOfHealth',
    { isCaregiver: true, hasMedicare: true },
    'calveraDepartmentOfHealthDelegateLink',
  ],
  ['calveraDepartmentOfHealth', { hasMedicare: true }, 'calveraDepartmentOfHealthMedicareLink'],
  ['mentalHealthSubstance', { hasMedicare: true }, 'mentalHealthSubstanceLink'],
])('the older link %s for %o leads to %s', (key, who, textKey) => {
  const link: FooterLink = { id: key, key, type: 'externalLink' };
  const { isFor, linkKeyOf } = olderLinkRules;
  expect(isFor({ ...visitor, ...who }, link) ? linkKeyOf(link, { ...visitor, ...who }) : undefined).toBe(
    textKey,
  );
});

test.each([
  ['app', true, ['app'], undefined],
  ['app', false, [], undefined],
  ['', true, [], 'site'],
])('the partner with the app "%s", which opens: %s', async (app, canOpen, opened, responseURL) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(canOpen);
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  const openPage = jest.spyOn(NavigationService, 'open').mockReset().mockReturnValue(undefined);
  await openPartner('landing', { zerozuzIosApp: app, zerozuzAndroidApp: app, zerozuzAppLink: 'site' });
  expect(openURL.mock.calls.flat()).toEqual(opened);
  expect(openPage.mock.calls).toEqual(responseURL ? [['webView', { responseURL }]] : []);
  jest.restoreAllMocks();
});
