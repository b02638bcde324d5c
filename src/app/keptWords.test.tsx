import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { signOut } from '@/session/signOut';
import { behaveWell } from '../../sandbox/misbehaviour';
import { enter, pageIs } from './appForTest';
import { press, signIn } from './signedInForTest';

beforeEach(behaveWell);

type Open = () => void;
const { navigate } = NavigationService;
const doctor = { displayName: 'Dr. Clara Winslow', nationalProviderNumber: '1000002904' };

const forms: [string, string, Open, string[], string, string][] = [
  [
    'a problem report',
    'ada',
    () => navigate('feedbackTool', { screen: 'verifyScreenshot', imageData: '' }),
    [],
    'In your words (optional)',
    'The map is empty',
  ],
  [
    'a report about a doctor',
    'ada',
    () => navigate('feedbackTool', { providerDeatails: doctor }),
    [],
    'In your words (optional)',
    'She has moved',
  ],
  ['an invitation', 'ada', () => navigate('caregiver'), ['Invite a caregiver'], 'First name', 'Walter'],
];

test.each(forms)(
  '%s is still there after the session of %s has ended',
  async (_form, member, open, ways, label, text) => {
    const { store } = await signIn(member);
    const field = async () => {
      act(open);
      for (const way of ways) await press(await screen.findByText(way));
      return screen.findByLabelText(label);
    };
    fireEvent.changeText(await field(), text);
    await act(async () => signOut(store.dispatch, 'loginExpired'));
    await enter(store, member);
    await pageIs('home');
    expect((await field()).props.value).toBe(text);
  },
);
