import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { memberOf } from '../../../sandbox/members/accounts';
import { memoryOf } from '../../../sandbox/memory';
import { letterBoxOf } from '../../../sandbox/messages/letterBox';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { incidentsOf } from '../../../sandbox/services/feedback';

beforeEach(behaveWell);

const pressText = async (text: string | RegExp) => press(await screen.findByText(text));
const asking = () => {
  const member = memberOf('ada');
  if (!member) throw new Error('Ada is gone');
  return { member, memory: memoryOf(member) };
};
const lettersWith = (words: string) =>
  JSON.stringify(letterBoxOf(asking()).conversations).split(words).length - 1;

test('a doctor’s wrong number is filed once, and told in one letter, also when the answer is lost', async () => {
  await signIn('ada');
  const provider = { displayName: 'Dr. Clara Winslow', nationalProviderNumber: '1000002904' };
  act(() => NavigationService.navigate('feedbackTool', { providerDeatails: provider }));
  await screen.findByText('What is wrong about Dr. Clara Winslow?');
  await pressText('Send report');
  await screen.findByText('Choose what is wrong.');
  await pressText('Something in the details is wrong');
  await pressText('Send report');
  await screen.findByText('Choose at least one.');
  await pressText('Phone number');
  orderMisbehaviour({ operation: 'postFeedbackSmartIT', done: true, status: 504, once: true });
  await pressText('Send report');
  await pressText('Try again');
  await screen.findByText('Thank you for telling us');
  expect(incidentsOf(asking())).toMatchObject([{ subject: 'Provider details: Phone number; ' }]);
  expect(lettersWith('NPI Number: 1000002904')).toBe(1);
});

test('a problem in words of the member’s own needs these words', async () => {
  await signIn('ada');
  act(() => NavigationService.navigate('feedbackTool', { screen: 'verifyScreenshot', imageData: '' }));
  await screen.findByText('What went wrong?');
  await pressText('Something else');
  await pressText('Send report');
  await screen.findByText('Write a word or two.');
  fireEvent.changeText(screen.getByLabelText('What is it?'), 'The map');
  await pressText('Send report');
  await screen.findByText('Thank you for telling us');
  expect(incidentsOf(asking())).toMatchObject([{ subject: 'Something else; The map' }]);
});
