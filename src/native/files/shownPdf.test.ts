/** @jest-environment node */
import { TextDecoder } from 'node:util';
import { writePdf } from '../../../sandbox/writePdf';
import { showPdf } from './shownPdf.web';

// The one for phones only knows UTF-8.
Object.assign(globalThis, { TextDecoder });

test('a browser can’t recognise a document that the last member has read', async () => {
  const shown: Blob[] = [];
  jest.spyOn(URL, 'createObjectURL').mockImplementation(file => {
    shown.push(file as Blob);
    return 'blob:shown';
  });
  const letter = writePdf([{ width: 600, height: 800, content: '' }], { title: 'MRI', language: 'en' });
  const base64 = letter.toString('base64');
  await showPdf({ base64 });
  await showPdf({ base64 });
  const [first = '', second = ''] = await Promise.all(shown.map(file => file.text()));
  const withoutId = (text: string) => text.replace(/<\w{32}>/g, '');
  expect(first).not.toBe(second);
  expect(withoutId(first)).toBe(withoutId(letter.toString('latin1')));
});
