import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackEnd, tokensOf } from '@/app/backEndForTest';
import { createStore } from '@/app/store';
import { closeAlert, useAlertToDraw } from '@/components/feedback/showAlert';
import { pickFile } from '@/native/files/pickFile';
import { storeAccessTokenForAPI } from '@/session/tokens';
import { forgetAll } from '../../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { messages } from '../state';
import { useMessageFiles } from './useMessageFiles';

jest.mock('@/native/files/pickFile', () => ({ pickFile: jest.fn() }));

const settle = () => new Promise(resolve => setTimeout(resolve, 50));
const UPLOAD = 'POST /messagecentersvc/addAttachment';

async function write() {
  forgetAll();
  behaveWell();
  storeAccessTokenForAPI(tokensOf('ada'));
  const backEnd = startBackEnd();
  const store = createStore(backEnd.send);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const page = await renderHook(() => ({ ...useMessageFiles(), alert: useAlertToDraw() }), { wrapper });
  const shown = () => page.result.current;
  const add = async (name: string) => {
    const file = { name, type: '', size: 4, isPhoto: false, address: name, read: async () => btoa(name) };
    jest.mocked(pickFile).mockResolvedValue(file);
    await act(async () => {
      void shown().openFile();
      await settle();
    });
  };
  const names = () => messages.read(store.getState()).savedAttachments.map(({ fileName }) => fileName);
  return { ...backEnd, ...page, shown, add, names };
}

test('a file that did not arrive waits for another try, and counts towards the limit', async () => {
  const { shown, add, names } = await write();
  await add('one.pdf');
  orderMisbehaviour({ operation: 'addAttachment', status: 400, once: true });
  await add('two.pdf');
  await add('three.pdf');
  expect(names()).toEqual(['one.pdf', 'three.pdf']);
  expect(shown()).toMatchObject({
    hasRoom: false,
    rows: [{}, {}, { name: 'two.pdf', onRetry: expect.any(Function) }],
  });
  await add('four.pdf');
  expect(shown().alert?.message).toBe('There is room for 3. Remove a file first.');
  await act(() => closeAlert(shown().alert?.id ?? 0));

  await act(async () => void (await shown().rows.at(-1)?.onRetry?.()));
  await act(settle);
  await act(() => void shown().rows[0]?.onRemove());
  expect(names()).toEqual(['three.pdf', 'two.pdf']);
});

test('an upload that is given up, or whose page is left, does not reach the message', async () => {
  const { shown, add, names, hold, unmount } = await write();
  for (const giveUp of [() => void shown().rows[0]?.onRemove(), unmount]) {
    const answer = hold(UPLOAD);
    await add('late.pdf');
    expect(shown().rows).toHaveLength(1);
    await act(giveUp);
    answer();
    await act(settle);
    expect(names()).toEqual([]);
  }
});
