/*
 * Tests that useDeletion stays silent when the store is reset for a sign-out halfway through a
 * deletion. Requests stay pending until the test answers them, so it can place the reset between
 * two failures.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { showAlert } from '@/components/feedback/showAlert';
import type { MessageThread } from '@/services/member/mail';
import type { ServiceResponse } from '@/services/response';
import { resetMember } from '@/slices/actions';
import { useDeletion } from './useDeletion';

jest.mock('@/components/feedback/showAlert', () => ({ showAlert: jest.fn() }));

test('whoever signs in while somebody looks whether a letter is deleted hears nothing of it', async () => {
  const answers: ((response: ServiceResponse) => void)[] = [];
  const { store } = storeForTest(() => new Promise(resolve => answers.push(resolve)));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  // Fails the newest pending request. If none is pending, nothing happens.
  const lose = () => act(async () => answers.pop()?.({ ok: false, status: 503 }));
  const { result } = await renderHook(() => useDeletion(), { wrapper });
  await act(async () => void result.current.remove({ message: { messageid: '1' } } as MessageThread));
  // The deletion gets no usable answer, so the hook goes on to look for the thread in its folder.
  await lose();
  await act(() => void store.dispatch(resetMember('signOut')));
  // One of them is the report about the first failure.
  while (answers.length) await lose();
  expect(showAlert).not.toHaveBeenCalled();
});
