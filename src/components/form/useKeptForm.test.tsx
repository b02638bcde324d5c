import { act, fireEvent, screen } from '@testing-library/react-native';
import { forgetForms, keepForm, readForm } from '@/session/keptForms';
import { draw } from '../drawForTest';
import { AppInput } from './AppInput';
import { useForm } from './useForm';
import { useKeeping } from './useKeeping';
import { useKeptForm } from './useKeptForm';

jest.mock('@/native/storage/secureStore', () => jest.requireActual('@/native/storage/secureStoreForTest'));
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);
jest.mock('./useUnsent', () => ({ useUnsent: () => () => {} }));

const of = (partyId: string) => ({ savedFor: { partyId } });

function Letter({ kept, ...memory }: ReturnType<typeof useKeptForm<{ text: string }>>) {
  const form = useForm(kept ?? { text: '' });
  const keep = () => memory.keep(form.values);
  useKeeping(form.values, form.values.text !== '', { keep, forget: memory.forget });
  return <AppInput label="Letter" {...form.field('text')} />;
}

function Page() {
  const memory = useKeptForm<{ text: string }>('letter');
  return memory.kept === undefined ? null : <Letter {...memory} />;
}

const text = async () => (await screen.findByLabelText('Letter')).props.value;

test('what stood in a form is there for the same member alone, until it is discarded', async () => {
  draw(<Page />, of('ada'));
  fireEvent.changeText(await screen.findByLabelText('Letter'), 'My knee');
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  screen.unmount();
  draw(<Page />, of('ada'));
  expect(await text()).toBe('My knee');
  screen.unmount();

  await forgetForms();
  draw(<Page />, of('ada'));
  expect(await text()).toBe('');
  screen.unmount();

  await keepForm('letter', { text: 'Of ada' }, of('ada'));
  expect(await readForm('letter', of('bea'))).toBeNull();
  expect(await readForm('letter', of('ada'))).toEqual({ text: 'Of ada' });
});
