import { screen } from '@testing-library/react-native';
import { press, shown } from '@/app/signedInForTest';
import type { ChatPcpRecord } from '@/services/chat/templates';
import { behaveWell, orderMisbehaviour } from '../../../../../sandbox/misbehaviour';
import { ask, say } from '../../chatForTest';
import { renderAlerts } from './alerts';

beforeEach(behaveWell);

const firstOf = async (label: RegExp | string) => {
  const [first] = await screen.findAllByLabelText(label);
  if (!first) throw new Error(`Nothing is called ${label}`);
  return first;
};

test('a doctor is read about and chosen; then the list can only be read', async () => {
  await ask('I want another doctor');
  await press(await firstOf(/^More details/));
  await press(await screen.findByText('Locations'));
  await screen.findAllByText('Office hours');
  await press(screen.getByText('Reviews'));
  expect(screen.queryByText('Office hours')).toBeNull();
  await press(screen.getByLabelText('Close'));

  await press(await firstOf(/^Choose as my doctor/));
  await screen.findByText(/^Make .* my primary care doctor$/);
  expect(await firstOf(/^Choose as my doctor/)).toBeDisabled();
  expect(await firstOf(/^More details/)).toBeDisabled();

  // Whoever has changed their mind keeps the doctor of before.
  await shown(/is your primary care doctor from/);
  await say('I want another doctor');
  await press(await screen.findByLabelText('Choose as my doctor, Dr. Nadia Brandt'));
  await shown(/Dr\. Nadia Brandt stays your primary care doctor/);
});

test.each<[ChatPcpRecord | null, string[]]>([
  [{ isCurrentPCP: 'Y', untill: '03/31/2027' }, ['label_pcp', 'label_pcp_until 31 de marzo de 2027']],
  [{ untill: '03/31/2027', start: '04/01/2027' }, []],
  [{ acceptingNewPatients: { code: 'N', label: 'Takes nobody' } }, ['Takes nobody']],
  [{ acceptingNewPatients: { code: 'Y', label: 'Yes' } }, ['label_accepting_new_patients']],
  [{ acceptingNewPatients: { code: 'X', label: 'Odd' } }, []],
  [null, []],
])('of %j members are told %j', (record, messages) => {
  expect(renderAlerts(record, key => key, 'es').map(({ message }) => message)).toEqual(messages);
});

test('an ID card that could not be loaded is loaded again', async () => {
  orderMisbehaviour({ operation: 'getIdCard', status: 500 });
  await ask('show my id card');
  const again = await screen.findByText('Try again');
  behaveWell();
  await press(again);
  await screen.findByText('Show back');
});

test.each(['ada', 'emil'])('the ID card of %s is in the conversation, front and back', async member => {
  await ask('show my id card', member);
  await press(await screen.findByText('Show back'));
  await screen.findByText('Show front');
  expect(screen.getByText('Share or print as PDF')).toBeOnTheScreen();
});
