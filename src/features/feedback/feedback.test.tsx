/*
 * Runs the feedback forms in the signed-in app against the sandbox, and then looks into the
 * sandbox's memory to see what has arrived. The screen alone couldn't show whether a report was
 * filed twice or a picture was left out. Lost answers, failures and delays are ordered for single
 * operations, and each test starts from good behaviour again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, pressText, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { memberOf } from '../../../sandbox/members/accounts';
import { memoryOf } from '../../../sandbox/memory';
import { letterBoxOf } from '../../../sandbox/messages/letterBox';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { incidentsOf } from '../../../sandbox/services/feedback';

// Misbehaviour can outlast the test that ordered it, such as the failing upload below, which isn't
// limited to once.
beforeEach(behaveWell);

const asking = () => {
  // An unknown name gives no member. Throwing here names the cause, and lets the type of member be
  // certain below.
  const member = memberOf('ada');
  if (!member) throw new Error('Ada is gone');
  return { member, memory: memoryOf(member) };
};
/**
 * Counts how often the words occur in all conversations: text that contains them twice splits into
 * three parts, and 3 - 1 = 2. None at all gives 0.
 */
const lettersWith = (words: string) =>
  JSON.stringify(letterBoxOf(asking()).conversations).split(words).length - 1;

test('a doctor’s wrong number is filed once, and told in one letter, also when the answer is lost', async () => {
  await signIn('ada');
  const provider = { displayName: 'Dr. Clara Winslow', nationalProviderNumber: '1000002904' };
  await act(() => NavigationService.navigate('feedbackTool', { providerDeatails: provider }));
  await screen.findByText('What’s wrong about Dr. Clara Winslow?');
  await pressText('Send report');
  await screen.findByText('Choose what is wrong.');
  await pressText('Something in the details is wrong');
  await pressText('Send report');
  await screen.findByText('Choose at least one.');
  await pressText('Phone number');
  // The report is filed, but its answer is lost as a 504. As this happens once, the second try
  // gets through, and the sandbox would show a duplicate if it were filed again.
  orderMisbehaviour({ operation: 'postFeedbackSmartIT', done: true, status: 504, once: true });
  await pressText('Send report');
  await pressText('Try again');
  await screen.findByText('Thank you for telling us');
  // For an array, toMatchObject also compares the length, so a second incident would fail here.
  expect(incidentsOf(asking())).toMatchObject([{ subject: 'Provider details: Phone number; ' }]);
  expect(lettersWith('NPI Number: 1000002904')).toBe(1);
});

test('a problem in words of the member’s own needs these words', async () => {
  await signIn('ada');
  await act(() => NavigationService.navigate('feedbackTool', { screen: 'verifyScreenshot', imageData: '' }));
  await screen.findByText('What went wrong?');
  await pressText('Something else');
  await pressText('Send report');
  await screen.findByText('Write a word or two.');
  await fireEvent.changeText(screen.getByLabelText('What is it?'), 'The map');
  await pressText('Send report');
  await screen.findByText('Thank you for telling us');
  expect(incidentsOf(asking())).toMatchObject([
    {
      subject: 'Something else; The map',
      reach: expect.stringContaining('Email'),
    },
  ]);
});

test('a page without a menu can be reported from where it is', async () => {
  await signIn('kay');
  await act(() => NavigationService.navigate('careLaunchpad'));
  await press(await screen.findByLabelText('Do you need help?'));
  await pressText('Report a problem');
  // Either the form or the picture is accepted as the first page, since the test is about getting
  // there from a page without a menu.
  await screen.findByText(/^(What went wrong\?|Use this picture)$/);
});

test('a picture of the page goes along once the member has seen it, and holds no report up', async () => {
  await signIn('ada');
  // Opens the form and goes as far as choosing the problem. The number of files is compared twice,
  // because neither showing the picture nor accepting it may upload anything.
  const open = async () => {
    await act(() =>
      NavigationService.navigate('feedbackTool', {
        screen: 'verifyScreenshot',
        imageData: 'data:image/png;base64,UEFHRQ==',
      }),
    );
    await screen.findByLabelText('The page that you came from');
    expect(letterBoxOf(asking()).files.size).toBe(filesBefore);
    await pressText('Use this picture');
    await pressText('A page doesn’t work');
    expect(letterBoxOf(asking()).files.size).toBe(filesBefore);
  };
  // Read by open only when it is called, so the value can be raised below for the second round.
  let filesBefore = letterBoxOf(asking()).files.size;
  await open();
  await pressText('Send report');
  await screen.findByText('Thank you for telling us');
  // The files are listed in the order in which they were added, so the last one is the picture
  // just sent.
  const [file] = [...letterBoxOf(asking()).files.values()].slice(-1);
  expect(file).toMatchObject({ fileName: expect.stringMatching(/^MBS_FeedBack_.+_\d+\.png$/) });
  // The content is the part of the data address after the comma, without the prefix that names its
  // type.
  expect(file?.content()).toBe('UEFHRQ==');
  expect(lettersWith(file?.id ?? 'no file')).toBe(1);
  // Two separators in a row would show that an empty part had been put into the text.
  expect(lettersWith('; ;')).toBe(0);

  await pressText('Done');
  // The first round has left one file behind, and the second must start from that number.
  filesBefore += 1;
  orderMisbehaviour({ operation: 'feedbackAddAttachment', status: 500 });
  await open();
  await pressText('Send report');
  await screen.findByText('Thank you for telling us');
  expect(screen.getByText(/couldn’t send the picture/)).toBeOnTheScreen();
  // One incident from each round: the failed upload cost the second report its picture, but not
  // its filing.
  expect(incidentsOf(asking())).toHaveLength(2);
});

test('a report that is given up while it waits for its picture isn’t sent', async () => {
  const { hold } = await signIn('ada');
  // The upload stays unanswered until this function is called, which keeps the report waiting for
  // its picture.
  const letPictureArrive = hold('POST /messagecentersvc/saveAttachments');
  await act(() =>
    NavigationService.navigate('feedbackTool', { screen: 'verifyScreenshot', imageData: 'data:,UEFHRQ==' }),
  );
  await pressText('Use this picture');
  await pressText('A page doesn’t work');
  await fireEvent.press(await screen.findByText('Send report'));
  await press(screen.getByLabelText('Back'));
  await pressText('Leave');
  // The upload ends only after the member has left. If the report still went on from there, an
  // incident would appear.
  await act(async () => letPictureArrive());
  expect(incidentsOf(asking())).toEqual([]);
});

test('nobody is promised an answer that can’t reach them', async () => {
  await signIn('fay');
  await act(() => NavigationService.navigate('feedbackTool', { screen: 'verifyScreenshot', imageData: '' }));
  await pressText('Some information is wrong');
  // queryByText gives null for a missing text, where getByText would throw. The promise has to be
  // absent before sending, and the button to the messages afterwards.
  expect(screen.queryByText(/find our answer in your messages/)).toBeNull();
  await pressText('Send report');
  await screen.findByText('Thank you for telling us');
  expect(screen.queryByText('Go to my messages')).toBeNull();
});
