import { useStore } from 'react-redux';
import { getPosition } from '@/care/place/getPosition';
import { showAlert } from '@/components/feedback/showAlert';
import { provider } from '@/features/providerSearch/state';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { SuggestedProvider } from '@/services/member/findCareChoices';
import { ask } from '@/slices/flowMiddleware';

const { actions } = provider;

/** Opens the page of a suggested provider, at the nearest of their offices. */
export function useOpenProvider() {
  const store = useStore<object>();
  const { findCare } = useTexts('appNavigation');
  const { serviceMissing } = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();

  return async ({ id = '', npi, name, lastName }: SuggestedProvider) => {
    const { searchRange: distance, networkCodeList } = provider.read(store.getState());
    store.dispatch(actions.changeProviderName(name));
    const outcome = await ask(
      store,
      actions.closestLocationFilteredRequest({
        id,
        npi,
        name: lastName,
        distance,
        networks: networkCodeList.join(),
        ...getPosition(store.getState()),
      }),
    );
    if (outcome.ended === 'void') return;
    if (outcome.ended !== 'succeeded') {
      const forget = () => store.dispatch(actions.changeClosestLocationError(null));
      return showAlert({ title: findCare, message: serviceMissing, dismissable: false, onDismiss: forget });
    }
    const addressKey = outcome.answer as string | number;
    store.dispatch(actions.changeProviderKey(id));
    store.dispatch(actions.changeAddressKey(addressKey));
    navigate('providerDetails', {
      providerKey: id,
      providerAddressKey: addressKey,
      data: { displayName: name },
    });
  };
}
