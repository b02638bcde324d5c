import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { noteReach } from '@/services/reach';
import { useHomeAddress } from './useHomeAddress';

test('a home that the line has lost is asked for again once it is good again', async () => {
  noteReach('NETWORK_ERROR');
  const { store, sent } = storeForTest(() => ({ ok: false, problem: 'NETWORK_ERROR' }));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(useHomeAddress, { wrapper });
  await waitFor(() => expect(result.current).toBe(true));
  const before = sent.length;
  await act(() => noteReach(null));
  await waitFor(() => expect(sent.length).toBeGreaterThan(before));
});
