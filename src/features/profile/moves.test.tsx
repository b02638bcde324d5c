/*
 * Checks that a new mailing address reaches two other features: the ID cards and the place where
 * searches for care begin. Both are read from the store before and after the change, for two
 * members in turn.
 */
import { act, waitFor } from '@testing-library/react-native';
import { signIn } from '@/app/signedInForTest';
import { myCareTeam } from '@/care/state';
import { idCard } from '@/features/idCard/state';
import { myAccount } from '@/member/account';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/slices/flowMiddleware';

const next = { addressLine1: '14 Harbor Street', city: 'Linden', state: 'KX', zipCode: '90012' };

test.each(['ada', 'emil'])(
  'once %s has moved, cards go to the new home, and searches begin there',
  async member => {
    const { store } = await signIn(member);
    const place = () => myCareTeam.read(store.getState()).ChangeSelectedLocation;
    const cardsSay = () => idCard.read(store.getState()).idCards?.[0]?.homeAddress?.addressline1;
    // Both old values are loaded first, so the later checks prove that values already held are
    // replaced, not just fetched for the first time.
    await act(() => NavigationService.navigate('idCard'));
    await waitFor(() => expect(cardsSay()).toBe('12 Harbor Street'));
    await act(() => NavigationService.navigate('findCare'));
    await waitFor(() => expect(place()?.address).toMatch(/^12 Harbor Street/));

    const move = myAccount.actions.changeUpdateAddressRequest({ ...next, type: 'mailingAddress' });
    await act(() => ask(store, move));
    // Nothing navigates between the change and this check, so the place must follow by itself. The
    // cards are checked only after their page is opened again.
    await waitFor(() => expect(place()).toMatchObject({ address: '14 Harbor Street Linden, KX 90012' }));
    await act(() => NavigationService.navigate('idCard'));
    await waitFor(() => expect(cardsSay()).toBe('14 Harbor Street'));
  },
);
