import { act, screen, waitFor } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import { press, shown, signIn } from '@/app/signedInForTest';
import { pickFile } from '@/native/files/pickFile';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, type Misbehaviour, orderMisbehaviour } from '../../../../sandbox/misbehaviour';

jest.mock('@/native/files/pickFile', () => ({ pickFile: jest.fn() }));

beforeEach(behaveWell);

const last = (found: TestInstance[]) => found.at(-1) as TestInstance;

/** Fills in the form for another paper. */
async function choosePaper(name: string) {
  await press(await shown('Add a document'));
  await press(await screen.findByRole('combobox'));
  await press(screen.getByRole('radio', { name: 'Living will' }));
  const isPhoto = name.endsWith('.jpg');
  jest
    .mocked(pickFile)
    .mockResolvedValue({ name, type: '', size: 3, isPhoto, address: '', read: async () => 'AAAA' });
  await press(await shown('Choose a file'));
  await shown(name);
}

async function deletePaper(fault: Partial<Misbehaviour>) {
  await signIn('ada');
  await act(() => NavigationService.navigate('legalSettings'));
  await press(await screen.findByLabelText('Open: Power of attorney.pdf'));
  orderMisbehaviour({ operation: 'deleteLegalDocumentInfo', ...fault });
  await press(await screen.findByRole('button', { name: 'Delete' }));
  await press(last(screen.getAllByRole('button', { name: 'Delete' })));
}

test('a paper that the plan goes on keeping is still there', async () => {
  await deletePaper({ refuses: true });
  await shown(/Nothing was changed/);
  await press(last(screen.getAllByLabelText('Back')));
  await shown('Power of attorney.pdf');
});

test('a paper is gone once the plan’s list says so, also when its answer was lost', async () => {
  await deletePaper({ status: 504, done: true });
  await shown('Add a document');
  expect(screen.queryByText('Power of attorney.pdf')).toBeNull();
});

test('whoever has added a paper learns so, also when the answer or the list doesn’t come: they would send it again', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('legalSettings'));
  await choosePaper('will.pdf');
  orderMisbehaviour({ operation: 'uploadLegalDocumentInfo', status: 504, done: true, once: true });
  await press(await shown('Attach'));
  await shown(/^We don’t know yet/);
  await press(await shown('Cancel'));
  await shown('It may have arrived');
  await press(await shown('Leave'));
  // The list has been reloaded and includes the document.
  await shown('will.pdf');

  await choosePaper('will.pdf');
  orderMisbehaviour({ operation: 'getAllLegalDocumentsInfo', status: 500 });
  await press(await shown('Attach'));
  await shown('We have your document. will.pdf');
  await shown('Try again');
});

test('a photo of a paper, which the app can’t open, can be deleted, too', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('legalSettings'));
  await choosePaper('will.jpg');
  await press(await shown('Attach'));
  await press(await screen.findByLabelText('Delete: will.jpg'));
  await press(last(screen.getAllByRole('button', { name: 'Delete' })));
  await waitFor(() => expect(screen.queryByLabelText('Delete: will.jpg')).toBeNull());
});
