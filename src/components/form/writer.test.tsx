import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { myAccount } from '@/member/account';
import type { ServiceResponse } from '@/services/response';
import { type InterstitialRecord, login } from '@/session/login';
import { savedFor } from '@/session/savedFor';
import { resetMember } from '@/slices/actions';
import { showAlert } from '../feedback/showAlert';
import { useChange } from './useChange';
import { useSending } from './useSending';

jest.mock('./useUnsent', () => ({ useUnsent: () => () => {} }));
jest.mock('../feedback/showAlert', () => ({ showAlert: jest.fn() }));
beforeEach(() => jest.mocked(showAlert).mockClear());

const { actions } = myAccount;
const done = { ok: true, status: 200, data: {} } as ServiceResponse;
const lost = { ok: false, problem: 'NETWORK_ERROR' } as ServiceResponse;

/** A signed-in member, and a plan that answers when the test says so. */
function signIn() {
  const answers: ((response: ServiceResponse) => void)[] = [];
  const { store } = storeForTest(() => new Promise(resolve => answers.push(resolve)));
  store.dispatch(savedFor.actions.changeSavedFor('P1'));
  store.dispatch(login.actions.requestUserInterstitialSuccess({} as InterstitialRecord));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const answer = (response: ServiceResponse) => act(async () => answers.shift()?.(response));
  return { store, wrapper, answer };
}

const words = { sent: 'sent', refused: 'refused', unknown: 'unknown' };

test('whoever signs in while somebody looks whether a letter has arrived hears nothing of it', async () => {
  const { store, wrapper, answer } = signIn();
  let tell = (_isThere: undefined) => {};
  const isListed = () =>
    new Promise<undefined>(resolve => {
      tell = resolve;
    });
  const { result, unmount } = await renderHook(
    () => useSending(actions.inviteDependentsRequest, { isWritten: true, words, isListed }),
    { wrapper },
  );
  await act(async () => void result.current.send({ userPartyId: '7', userEmail: 'a@example.com' }));
  await answer(lost);
  expect(result.current.state).toBe('unknown');
  await act(async () => void result.current.findOut());
  await answer(done);
  await act(() => void store.dispatch(resetMember('signOut')));
  await unmount();
  await act(async () => tell(undefined));
  expect(showAlert).not.toHaveBeenCalled();
});

test.each([
  ['signed out', 'signOut', []],
  ['opened another plan', 'contractChange', [[{ message: expect.stringMatching(/don’t know/) }]]],
] as const)('who has %s during a change hears of it only if it is theirs', async (_what, occasion, told) => {
  for (const isLooking of [false, true]) {
    jest.mocked(showAlert).mockClear();
    const { store, wrapper, answer } = signIn();
    const { result, unmount } = await renderHook(() => useChange(), { wrapper });
    const request = actions.deleteThirdPartyAppsRequest({ id: '7' });
    const look = actions.getThirdPartyAppsRequest({});
    await act(async () => void result.current.change({ request, look, isDone: () => true }));
    if (isLooking) await answer(lost);
    await act(() => void store.dispatch(resetMember(occasion)));
    await unmount();
    await answer(lost);
    expect(jest.mocked(showAlert).mock.calls).toEqual(told);
  }
});
