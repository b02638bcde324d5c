import { act, screen, waitFor, within } from '@testing-library/react-native';
import { press, shown, signIn } from '@/app/signedInForTest';
import { pickFile } from '@/native/files/pickFile';
import { NavigationService } from '@/navigation/NavigationService';
import { memberOf } from '../../../../sandbox/members/accounts';
import { memoryOf } from '../../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';

jest.mock('@/native/files/pickFile', () => ({ pickFile: jest.fn() }));

beforeEach(behaveWell);

test('on an older plan everything stands on one page, and each entry leads to where it is changed', async () => {
  await signIn('emil');
  await act(() => NavigationService.navigate('myAccount'));
  await shown('12 Harbor Street');
  await shown('Dr. Nadia Brandt');
  await press(await screen.findByRole('link', { name: 'Flora Sample' }));
  await shown('Linden, KX 90012');
  await press(screen.getByLabelText('Back'));
  await press(await screen.findByLabelText(/^Change: E-?mail/i));
  await shown('Contact information');
});

test('a link leads to who the member is, and a press on a language opens it', async () => {
  await signIn('emil');
  await act(() => NavigationService.navigate('myAccount', { layout: 'frog', screen: 'profileMemberInfo' }));
  await shown('Emil Sample');
  await shown(/^[A-Z][a-z]+ \d+, 19\d\d$/);
  await press(await screen.findByLabelText('Change: We speak with you in'));
  await shown(/^This is how we speak with you/);
  expect(await screen.findAllByRole('button', { name: 'Save' })).toHaveLength(1);
});

test('a photo that the plan keeps is still there, and one that is deleted is gone', async () => {
  await signIn('emil');
  const emil = memberOf('emil');
  if (!emil) throw new Error('Nobody is called emil');
  memoryOf(emil).set('photo', 'AAAA');
  await act(() => NavigationService.navigate('myAccount'));
  const remove = async () => {
    await press(await screen.findByText('Change photo'));
    await press(await screen.findByText('Delete photo'));
  };
  orderMisbehaviour({ operation: 'deletePhoto', refuses: true, once: true });
  await remove();
  await shown(/Nothing was changed/);
  await screen.findByLabelText('Your photo');
  await remove();
  await waitFor(() => expect(screen.queryByLabelText('Your photo')).toBeNull());
});

test('who chooses the photo they have already isn’t told that nothing was changed', async () => {
  const file = {
    name: 'me.png',
    type: 'image/png',
    size: 3,
    isPhoto: true,
    address: 'me',
    read: async () => 'AAAA',
  };
  jest.mocked(pickFile).mockResolvedValue(file);
  await signIn('emil');
  await act(() => NavigationService.navigate('myAccount'));
  const choose = async () => {
    await press(await screen.findByRole('button', { name: 'Change photo' }));
    await press(await screen.findByText('Choose a photo'));
  };
  await choose();
  await screen.findByLabelText('Your photo');
  await choose();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Change photo' })).toBeEnabled());
  expect(screen.queryByText(/Nothing was changed/)).toBeNull();
});

test('who is called in an emergency can be deleted, and is gone from the page', async () => {
  await signIn('emil');
  await act(() => NavigationService.navigate('myAccount'));
  await press(await screen.findByLabelText('Remove: Spouse'));
  const question = await screen.findByLabelText('Stop calling Flora Sample in an emergency?');
  await press(within(question).getByText('Yes, remove'));
  await waitFor(() => expect(screen.queryByLabelText('Remove: Spouse')).toBeNull());
});
