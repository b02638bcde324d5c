/*
 * Renders the assistant's templates in an open chat with data that is incomplete or written in
 * different ways. The first test takes its names from the templates table itself, so a new
 * template is covered as soon as it is listed there. Messages go straight into the chat's state,
 * and the checks look at the text on the screen.
 */
import { act, screen } from '@testing-library/react-native';
import { behaveWell } from '../../../../sandbox/misbehaviour';
import { openChat } from '../chatForTest';
import { assistantMessage } from '../conversation/messages';
import { chatBot } from '../state';
import { templates } from './templates';

beforeEach(behaveWell);

/** Malformed data that back ends may send. */
const HOLLOW = [
  null,
  {},
  { data: null },
  { data: {} },
  { data: [null, {}] },
  { data: { timePeriodSelection: [null, {}], statementsList: [null, {}] } },
  { address: {}, programs: 'none', acceptingNewPatients: null, questions: {} },
  { data: [{ services: {}, amounts: [null, {}], address: [null], programs: [null] }] },
];

/** What members would see if a template showed missing data or couldn't be rendered. */
const RAW = /undefined|\bnull\b|NaN|\[object|Invalid|can’t show this/;

test.each(HOLLOW)('every template makes do with %j', async metaInfo => {
  const { store } = await openChat();
  for (const templateType of Object.keys(templates)) {
    const message = assistantMessage({ templateType, metaInfo } as Parameters<typeof assistantMessage>[0]);
    await act(async () => {
      store.dispatch(chatBot.actions.updateChatConversation([message]));
      // Templates load by dynamic import, so a new message needs a moment before there is text to
      // check.
      await new Promise(resolve => setTimeout(resolve, 20));
    });
    // The template's name is kept with the text, so that a failure shows which template it came
    // from.
    const raw = screen.queryAllByText(RAW).map(({ props }) => [templateType, props.children]);
    expect(raw).toEqual([]);
  }
});

test('a payment has its whole day, however that is written, and no time', async () => {
  const { store } = await openChat();
  const data = ['December 1, 2026', '1 de diciembre de 2026', '12/01/2026 10:12:33'].map(pymtReceivedDt => ({
    pymtReceivedDt,
  }));
  await act(async () => {
    const message = assistantMessage({ templateType: 'paymentHistory', metaInfo: { data } });
    store.dispatch(chatBot.actions.updateChatConversation([message]));
  });
  // The $ ties the day to the end of the text: "12/01/2026 10:12:33" would not match, so a time
  // left on the screen fails the test.
  for (const day of ['December 1, 2026', '1 de diciembre de 2026', '12/01/2026'])
    await screen.findByText(new RegExp(`${day}$`));
});
