/*
 * Draws the terms with a test store and checks what the member can press, what is sent and what
 * the host hears. `show` draws them and collects the host's calls in `heard`, in order. `layOut`
 * then supplies the heights that a test renderer doesn't measure, which decide whether the text
 * counts as read. An `AlertHost` stands beside the terms so that the tests can find and press the
 * buttons of alerts.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { dashboard } from '@/member/dashboard';
import type { ServiceResponse } from '@/services/response';
import { metrics } from '../../drawForTest';
import { AlertHost } from '../../feedback/AlertHost';
import { TermsOfUse } from './TermsOfUse';

/**
 * The content must not be empty: `useTermsText` turns an empty one into a failure.
 */
const text: ServiceResponse = { ok: true, status: 200, data: { data: { opt_content: '<p>Be kind.</p>' } } };

async function show(
  terms: Partial<ComponentProps<typeof TermsOfUse>>,
  answers: Record<string, ServiceResponse> = {},
) {
  // Answers are chosen by verb, and a verb without its own gets the text. So `{ post }` changes
  // only the saving, and the terms still load.
  const { store, sent } = storeForTest(({ verb }) => answers[verb] ?? text);
  const heard: unknown[][] = [];
  // The kind is kept only if the host receives one, hence `['accepted', 'EMAIL_TOU']` but plain
  // `['accepted']`.
  const hears = (name: string) => (kind?: string) => void heard.push(kind ? [name, kind] : [name]);
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <TermsOfUse
          touType="EMAIL_TOU"
          onAcceptPress={hears('accepted')}
          onDeclinePress={hears('declined')}
          onDismissPress={hears('dismissed')}
          {...terms}
        />
        <AlertHost />
      </Provider>
    </SafeAreaProvider>,
  );
  return { store, sent, heard };
}

const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await fireEvent.press(button);
};

/** Sets the height of the text's box. The text itself is 500 high. */
async function layOut(height: number) {
  // Waits, as the box is drawn only once the text has arrived.
  const box = await screen.findByLabelText('Terms of use');
  await fireEvent(box, 'layout', { nativeEvent: { layout: { height } } });
  // Both events are needed, since a text of height 0 doesn't count as read. With a box of 500 the
  // text fits and is read at once; with 300 it has to be scrolled.
  await fireEvent(box, 'contentSizeChange', 300, 500);
  return box;
}

test('a long text can be agreed to from its end on', async () => {
  await show({ touType: 'SMS_TOU' });
  const box = await layOut(300);
  const agree = screen.getByRole('button', { name: 'Agree' });
  const scrollTo = (y: number) =>
    fireEvent.scroll(box, {
      nativeEvent: { layoutMeasurement: { height: 300 }, contentOffset: { y }, contentSize: { height: 500 } },
    });
  // The end begins 20 points early, at 500 - 20 = 480. Here 300 + 179 = 479 falls just short, and
  // 300 + 180 reaches it.
  await scrollTo(179);
  expect(agree).toBeDisabled();
  await scrollTo(180);
  expect(agree).toBeEnabled();
});

test('whoever ticks the box before the end of the text hears what is missing, and the Tab key stops at it', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReset();
  await show({ touType: 'INITIAL_LOGIN_TOU' });
  await layOut(300);
  expect(say).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('checkbox'));
  const missing = 'Scroll to the end to continue.';
  expect(say.mock.calls).toEqual([[missing, expect.anything()]]);
  expect(screen.getByText(missing)).toHaveProp('tabIndex', 0);
});

test('without the tick nothing is agreed to, and the tick is enough to go on', async () => {
  const { heard } = await show({});
  await layOut(500);
  // The text fits its box, so the button can be pressed, but without the tick this leads only to
  // an alert. After its OK the button stays disabled until the box is ticked.
  await press('Agree');
  await press('OK');
  expect(heard).toEqual([]);
  expect(screen.getByRole('button', { name: 'Agree' })).toBeDisabled();
  await fireEvent.press(screen.getByRole('checkbox'));
  await press('Agree');
  expect(heard).toEqual([['accepted', 'EMAIL_TOU']]);
});

/**
 * The request succeeds, but its code isn't '0', so the consent counts as not saved.
 */
const oddCode: ServiceResponse = { ok: true, status: 200, data: { responseCode: '7' } };

test.each([
  ['current', 'Agree', { ok: true, status: 200, data: { responseCode: '0' } }, [['accepted']]],
  ['current', 'Agree', oddCode, []],
  ['older', 'Agree', oddCode, []],
  ['older', 'Disagree', { ...oddCode, data: { responseCode: '0' } }, [['declined']]],
  ['current', 'Agree', { ok: false, status: 500 }, []],
] as const)(
  '%s first terms, "%s" answered with %j: the host hears %j',
  async (generation, button, post, calls) => {
    const { heard, sent } = await show({ touType: 'INITIAL_LOGIN_TOU', generation }, { post });
    await layOut(500);
    await fireEvent.press(screen.getByRole('checkbox'));
    await press(button);
    await waitFor(() => expect(heard).toEqual(calls));
    // `useConsent` wraps the kind in two arrays. The version is empty because the text's answer
    // has none.
    const consent = { type: [['INITIAL_LOGIN_TOU']], consent: button === 'Agree', version: '' };
    expect(sent).toContainEqual({ path: '/accountmanagement/termsOfUse', request: consent });
    // An empty `heard` matches before any answer, so only this message shows that the failure has
    // arrived.
    if (!calls.length) await screen.findByText(/could not save/);
  },
);

test.each([
  [500, /right now/, null],
  [451, /You can’t see this/, '451'],
])('a text refused with status %i is explained', async (status, notice, permission) => {
  // Only the loading fails. Status 451 also leaves its mark in the dashboard's state, while 500
  // leaves `null` there.
  const { store, heard } = await show({}, { get: { ok: false, status } });
  await screen.findByText(notice);
  await press('OK');
  expect(heard).toEqual([['dismissed']]);
  expect(dashboard.read(store.getState()).delegatePermissionStatus).toBe(permission);
});
