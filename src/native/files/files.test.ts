import { PermissionsAndroid, Platform, TurboModuleRegistry } from 'react-native';
import { fileName } from './fileName';
import { forgetFiles, saveFile } from './files';
import type * as sending from './fileToSend';
import { extensionOf } from './fileType';
import { showPdf } from './shownPdf';

/** What the app has asked of the phone's file system, in order. */
const mockAsked: unknown[][] = [];
let mockStatus = 200;
const mockPhone = { opens: true };
/** What an iPhone has stored for its member: the content by its path. */
const mockKept = new Map<string, string>();
let mockContent = '%PDF-1.7';
/** The path of the file that the app has looked into. */
let mockRead = '';
jest.mock('react-native-blob-util', () => {
  const note =
    (name: string) =>
    async (...details: unknown[]) =>
      void mockAsked.push([name, ...details]);
  return {
    fs: {
      dirs: {
        DocumentDir: '/documents',
        CacheDir: '/cache',
        DownloadDir: '/data/app/downloads',
        LegacyDownloadDir: '/downloads',
      },
      writeFile: note('write'),
      exists: async (path: string) => mockKept.has(path),
      hash: async (path: string) => mockKept.get(path) ?? mockContent,
      mv: async (from: string, to: string) => {
        mockAsked.push(['keep', from, to]);
        mockKept.set(to, mockContent);
      },
      cp: note('copy'),
      unlink: note('remove'),
    },
    config: () => ({
      fetch: (...details: unknown[]) => {
        mockAsked.push(['fetch', ...details]);
        const answer = Promise.resolve({ info: () => ({ status: mockStatus }), flush: note('forget') });
        return Object.assign(answer, { progress: () => answer });
      },
    }),
    // The library calls iPhones by other names than those of its own functions.
    ios: jest.requireActual('react-native-blob-util/ios').default,
    android: {
      addCompleteDownload: note('tell'),
      actionViewIntent: async (...details: unknown[]) => {
        mockAsked.push(['open', ...details]);
        if (!mockPhone.opens) throw new Error('No app installed');
      },
    },
    MediaCollection: { copyToMediaStore: note('store') },
  };
});

jest.mock('expo-file-system', () => ({
  File: class {
    constructor(address: string) {
      mockRead = decodeURIComponent(new URL(address).pathname);
    }
    open = () => ({ readBytesSync: () => Buffer.from(mockContent), close: () => {} });
  },
}));

jest.mock('expo-sharing', () => ({
  shareAsync: async (...details: unknown[]) => void mockAsked.push(['offer', ...details]),
}));

const notice = { title: '', message: '', buttonNeutral: '', buttonNegative: '', buttonPositive: '' };
const claims = { base64: 'w6\r\nk=\n', title: 'My/Claims', extension: 'csv' };

const iPhone = {
  presentPreview: async (...details: unknown[]) => {
    mockAsked.push(['show', ...details]);
    if (!mockPhone.opens) throw new Error('document is not supported');
  },
  addListener: () => {},
  removeListeners: () => {},
};

function runOn(os: 'ios' | 'android', version = 0) {
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(iPhone as never);
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  mockAsked.length = 0;
  mockKept.clear();
  mockPhone.opens = true;
}
afterEach(() => jest.restoreAllMocks());

test('an iPhone keeps a saved file where its member finds it, and shows it or offers it to other apps', async () => {
  runOn('ios');
  mockPhone.opens = false;
  await saveFile(claims, notice);
  expect(mockAsked).toEqual([
    ['write', '/cache/saved/My Claims.csv', 'w6k=', 'base64'],
    ['keep', '/cache/saved/My Claims.csv', '/documents/My Claims.csv'],
    ['show', 'file:///documents/My Claims.csv', undefined],
    ['offer', 'file:///documents/My%20Claims.csv', { mimeType: 'text/csv' }],
  ]);
  mockAsked.length = 0;
  await forgetFiles();
  expect(mockAsked.some(([, path]) => String(path).startsWith('/documents'))).toBe(false);
});

test('an iPhone keeps two documents of one name, and one that is saved again once', async () => {
  runOn('ios');
  const bill = { base64: '', title: 'Bill', extension: 'pdf' };
  for (const content of ['%PDF-June', '%PDF-July', '%PDF-June']) {
    mockContent = content;
    await saveFile(bill, notice);
  }
  expect([...mockKept]).toEqual([
    ['/documents/Bill.pdf', '%PDF-June'],
    ['/documents/Bill 2.pdf', '%PDF-July'],
  ]);
});

test.each([
  ['handed on', () => saveFile({ ...claims, share: true }, notice)],
  ['looked at', () => showPdf(claims)],
])('a sign-out leaves nothing that was %s in the app’s folders', async (_, keep) => {
  runOn('ios');
  await keep();
  await forgetFiles();
  const removed = mockAsked.filter(([step]) => step === 'remove').map(([, folder]) => `${folder}/`);
  const written = String(mockAsked[0]?.[1]);
  expect(removed.some(folder => written.startsWith(folder))).toBe(true);
});

test('a document is checked whatever signs are in its title', async () => {
  runOn('ios');
  await saveFile({ base64: '', title: 'Bill #3: 20% off', extension: 'pdf' }, notice);
  expect(mockRead).toBe('/cache/saved/Bill #3 20% off.pdf');
});

test('a form that is missing on the web, or a page in its place, is not kept as a document', async () => {
  runOn('ios');
  const form = {
    address: 'https://example.com/form',
    title: 'Form',
    extension: 'pdf',
  };
  await saveFile(form, notice);
  mockContent = '<!doctype html>';
  await expect(saveFile(form, notice)).rejects.toThrow();
  mockStatus = 404;
  await expect(saveFile(form, notice)).rejects.toThrow();
  expect(mockAsked.map(([step]) => step)).toEqual([
    'fetch',
    'keep',
    'show',
    'fetch',
    'remove',
    'fetch',
    'forget',
  ]);
});

test('Android adds it to the downloads without asking, and opens it', async () => {
  runOn('android', 33);
  const ask = jest.spyOn(PermissionsAndroid, 'request');
  await saveFile(claims, notice);
  expect(ask).not.toHaveBeenCalled();
  const entry = { name: 'My Claims.csv', parentFolder: '', mimeType: 'text/csv' };
  expect(mockAsked).toEqual([
    ['write', '/cache/saved/My Claims.csv', 'w6k=', 'base64'],
    ['store', entry, 'Download', '/cache/saved/My Claims.csv'],
    ['open', '/cache/saved/My Claims.csv', 'text/csv'],
  ]);
});

test.each([33, 28])('Android %d neither keeps a file that is only handed on, nor asks to', async version => {
  runOn('android', version);
  const ask = jest.spyOn(PermissionsAndroid, 'request');
  await saveFile({ ...claims, share: true }, notice);
  expect(ask).not.toHaveBeenCalled();
  expect(mockAsked.map(([step]) => step)).toEqual(['write', 'offer']);
});

test('a file that no app on an Android opens is kept, and the member can be told', async () => {
  runOn('android', 33);
  expect(await saveFile(claims, notice)).toBe('opened');
  mockPhone.opens = false;
  expect(await saveFile(claims, notice)).toBe('kept');
});

test.each([
  ['photo.JPG', 'jpeg', 'jpeg'],
  ['photo.JPG', undefined, 'jpg'],
  ['letter', 'application/pdf', 'pdf'],
  ['letter.docx', 'undefined', 'docx'],
])('%s of the type %s ends in "%s"', (name, type, expected) => {
  expect(extensionOf(name, type)).toBe(expected);
});

test('a file whose type the phone doesn’t know is sent with one', async () => {
  const { fileToSend } = jest.requireActual<typeof sending>('./fileToSend.ts');
  const bill = { filePath: 'file:///a', fileName: 'bill.pdf', type: '' };
  expect(await fileToSend(bill)).toMatchObject({ name: 'bill.pdf', type: 'application/pdf' });
});

test.each(['granted', 'denied'] as const)('an old Android asks first: %s', async answer => {
  runOn('android', 28);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  await saveFile(claims, notice);
  const steps = mockAsked.map(([step]) => step);
  expect(steps).toEqual(answer === 'granted' ? ['write', 'copy', 'tell', 'open'] : []);
  if (answer === 'granted') expect(mockAsked[1]?.[2]).toBe('/downloads/My Claims.csv');
});

test.each([
  ['Claims', 'Claims.pdf'],
  ['../../Tax: 2024?', 'Tax 2024.pdf'],
  ['Résumé', 'Résumé.pdf'],
  ['.', 'Document.pdf'],
  ['Letter', 'Letter.pdf', 'pdf/../../../SQLite/member.db'],
])('the title %j makes the file %j', (title, expected, extension = 'pdf') => {
  expect(fileName(title, extension)).toBe(expected);
});

test('a browser shows a document in a tab only until the member leaves, or the page', async () => {
  const leavePage = jest.fn();
  Object.assign(globalThis, { addEventListener: leavePage });
  const browser: typeof import('./files') = jest.requireActual('./files.web');
  const close = jest.fn();
  const open = jest.fn(() => ({ close, location: { replace: jest.fn() } }));
  Object.assign(globalThis, { navigator: {}, open });
  jest.spyOn(URL, 'createObjectURL').mockReturnValue('blob:card');
  const notice = { title: '', message: '', buttonNeutral: '', buttonNegative: '', buttonPositive: '' };
  for (const leave of [browser.forgetFiles, leavePage.mock.calls[0][1]]) {
    jest.clearAllMocks();
    const isShown = browser.saveFile(
      { text: 'My card', title: 'Card', extension: 'txt', share: true },
      notice,
    );
    // Safari blocks a tab that opens later.
    expect(open).toHaveBeenCalled();
    await isShown;
    expect(close).not.toHaveBeenCalled();
    await leave();
    expect(close).toHaveBeenCalled();
  }
});
