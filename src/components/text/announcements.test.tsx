/*
 * Checks which words a phone is told to read out while a page changes. Each case lists the pages
 * to draw one after the other, and the words expected from all of them together. The announcing
 * function is replaced by a spy, which collects the words instead of speaking them.
 */
import { AccessibilityInfo } from 'react-native';
import { TimeGrid } from '../calendar/TimeGrid';
import { draw } from '../drawForTest';
import { MessageBanner } from '../feedback/MessageBanner';
import { FileList } from '../files/FileList';
import { AppText } from './AppText';
import { BoldText } from './BoldText';

/** Like an `HtmlViewer`, whose code loads later. */
const Viewer = ({ value }: { value: string }) => <AppText>{value}</AppText>;

/**
 * A file counts as running only while its note is "Sending", so a new note also ends the upload.
 */
const file = (name: string, note?: string) => ({
  key: name,
  name,
  note,
  isRunning: note === 'Sending',
  onRemove: () => {},
});

// The last words said are kept in the module for a second, across cases too, so neighbouring cases
// need different words.
test.each([
  {
    what: 'what comes or changes in a status',
    pages: [undefined, 'Checking', 'Checking', 'A new code is on its way.'].map(news => (
      <>
        <AppText>Type the code.</AppText>
        <AppText role="status">{news}</AppText>
      </>
    )),
    said: ['Checking', 'A new code is on its way.'],
  },
  {
    what: 'the words of a banner, and none of its markup',
    pages: [
      <MessageBanner key="bold" level="warning" title="Too much">
        <BoldText>{'You <b>owe</b> $5.'}</BoldText>
      </MessageBanner>,
      <MessageBanner key="html" level="warning">
        <Viewer value="<p>Fish &amp; chips</p>" />
      </MessageBanner>,
    ],
    said: ['Too much. You owe $5.', 'Fish & chips'],
  },
  {
    what: 'only once what goes and comes again at once',
    pages: ['first', null, 'second'].map(time =>
      time ? (
        <MessageBanner key={time} level="warning">
          Nothing here yet
        </MessageBanner>
      ) : (
        <AppText key="none" />
      ),
    ),
    said: ['Nothing here yet'],
  },
  {
    what: 'a file that has arrived, but none that was there before',
    pages: [
      [file('old.pdf')],
      [file('old.pdf'), file('new.pdf', 'Sending')],
      [file('old.pdf'), file('new.pdf', '2 KB')],
    ].map(files => <FileList key="files" title="Files" files={files} />),
    said: ['new.pdf, 2 KB'],
  },
  {
    what: 'the day whose times are there to choose',
    pages: ['2026-12-29', '2026-12-30'].map(day => (
      <TimeGrid key="times" day={day} times={[]} chosen={[]} onChange={() => {}} />
    )),
    said: ['Times on Tuesday, December 29', 'Times on Wednesday, December 30'],
  },
])('a phone says $what', async ({ pages, said }) => {
  // The spy outlives a case, so its calls are reset, or the words of earlier cases would be
  // counted.
  const say = jest
    .spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
    .mockReset()
    .mockImplementation(() => {});
  // Starts with an empty text, so that the first page already counts as a change.
  const { rerender } = await draw(<AppText />);
  for (const page of pages) await rerender(page);
  // Compares only the words, not the options passed with them.
  expect(say.mock.calls.map(([words]) => words)).toEqual(said);
});
