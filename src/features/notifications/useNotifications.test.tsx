/*
 * Checks that a check begun for one member shows no alert after that member has signed out. The
 * test holds back each answer and releases it by hand, which lets the sign-out fall between a
 * request and its answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { showAlert } from '@/components/feedback/showAlert';
import type { ServiceResponse } from '@/services/response';
import { resetMember } from '@/slices/actions';
import { useNotifications } from './useNotifications';

jest.mock('@/components/feedback/showAlert', () => ({ showAlert: jest.fn() }));

test('whoever signs in while somebody looks whether a notification is deleted hears nothing of it', async () => {
  // Holds the resolvers of open requests; pop answers the newest.
  const answers: ((response: ServiceResponse) => void)[] = [];
  const { store } = storeForTest(() => new Promise(resolve => answers.push(resolve)));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const lose = () => act(async () => answers.pop()?.({ ok: false, status: 503 }));
  const { result } = await renderHook(() => useNotifications({}), { wrapper });
  await act(async () => answers.pop()?.({ ok: true, status: 200, data: [] }));
  await act(async () => void result.current.remove({ messageId: '1' }));
  await lose();
  // The 503 left the outcome unclear, so remove has requested the list again. That request is the
  // one still open.
  expect(answers).toHaveLength(1);
  await act(() => void store.dispatch(resetMember('signOut')));
  // This answer comes after the sign-out, so remove must end without an alert.
  await lose();
  expect(showAlert).not.toHaveBeenCalled();
});
