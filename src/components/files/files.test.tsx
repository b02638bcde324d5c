import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { readableSize } from '@/format/readableSize';
import { type FileSource, NoCameraError, pickFile } from '@/native/files/pickFile';
import { AppButton } from '../buttons/AppButton';
import { draw } from '../drawForTest';
import { AlertHost } from '../feedback/AlertHost';
import { AppText } from '../text/AppText';
import { type FileRules, refusalOf, SEVEN_MEGABYTES } from './fileRules';
import { type PickedFile, useFilePicker } from './useFilePicker';

jest.mock('@/native/files/pickFile', () => ({
  ...jest.requireActual('@/native/files/pickFile'),
  pickFile: jest.fn(),
}));

const room = { largestPhoto: 1000, most: 3 };

test.each<[FileSource, string, string, number, ReturnType<typeof refusalOf>, FileRules?]>([
  ['gallery', 'knee.jpeg', 'image/jpeg', SEVEN_MEGABYTES, undefined],
  ['gallery', 'knee.jpeg', 'image/jpeg', SEVEN_MEGABYTES + 1, 'size'],
  ['camera', 'knee', '', 10, 'type'],
  ['camera', 'knee.gif', 'image/gif', 9e9, 'size'],
  ['gallery', 'scan', 'image/tiff', 10, undefined],
  ['files', 'Scan.PDF', '', 10, undefined],
  ['files', 'scan.tif', 'image/tiff', 10, 'type'],
  ['files', 'film.mov', 'video/quicktime', 9e9, 'type'],
  ['files', 'bill.docx', '', 9e9, 'size'],
  ['gallery', 'knee.jpeg', 'image/jpeg', 1001, 'size', { ...room, held: 3 }],
  ['files', 'knee.jpeg', 'image/jpeg', 1001, 'size', { ...room, held: 3 }],
  ['files', 'bill.pdf', '', 1001, 'number', { ...room, held: 3 }],
  ['files', 'bill.pdf', '', 1001, undefined, { ...room, held: 2 }],
])('from %s, %s (%s, %d bytes): %s', (source, name, type, size, refusal, rules = {}) => {
  const isPhoto = type.startsWith('image/');
  expect(refusalOf({ name, type, size, isPhoto }, source, rules)).toBe(refusal);
});

test('sizes are told in the largest unit that fits', () => {
  expect([0, 500, 1536, 1_048_575, 7_000_000].map(readableSize)).toEqual([
    '0 Bytes',
    '500 Bytes',
    '1.5 KB',
    '1024 KB',
    '6.68 MB',
  ]);
});

function Attachments() {
  const [files, setFiles] = useState<PickedFile[]>([]);
  const picker = useFilePicker({ most: 1, held: files.length });
  const add = async (picking: Promise<PickedFile | undefined>) => {
    const file = await picking;
    if (file) setFiles([...files, file]);
  };
  return (
    <>
      <AppButton title="Camera" onPress={() => add(picker.openCamera())} />
      <AppButton title="File" onPress={() => add(picker.openFile())} />
      {files.map(({ fileName, readableSize: size, content }) => (
        <AppText key={fileName}>{`${fileName}, ${size}, ${content}`}</AppText>
      ))}
      <AlertHost />
    </>
  );
}

const press = (name: string) => fireEvent.press(screen.getByText(name));

test('a file arrives with its content, and no more than the screen takes', async () => {
  const read = async () => btoa('letter');
  const bill = { name: 'bill.pdf', type: '', size: 6, isPhoto: false, address: 'file:///bill.pdf', read };
  jest.mocked(pickFile).mockResolvedValue(bill);
  await draw(<Attachments />);
  await press('File');
  expect(screen.getByText(`bill.pdf, 6 Bytes, ${btoa('letter')}`)).toBeOnTheScreen();
  await press('File');
  expect(screen.getByText('There is room for 1. Remove a file first.')).toBeOnTheScreen();
  await press('OK');
  expect(screen.getAllByText(/^bill.pdf/)).toHaveLength(1);
});

test('who keeps the camera closed to the app is told about the settings from the second time on', async () => {
  jest.mocked(pickFile).mockRejectedValue(new Error('No access to the camera'));
  await draw(<Attachments />);
  await press('Camera');
  expect(screen.queryByText('The app has no access')).toBeNull();
  await press('Camera');
  expect(screen.getByText('The app has no access')).toBeOnTheScreen();
  await press('Cancel');
});

test('a device without a camera says so', async () => {
  jest.mocked(pickFile).mockRejectedValue(new NoCameraError());
  await draw(<Attachments />);
  await press('Camera');
  expect(screen.getByText('This device can’t take photos')).toBeOnTheScreen();
  await press('OK');
});
