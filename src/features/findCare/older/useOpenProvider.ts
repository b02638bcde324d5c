/*
 * Leads from a suggestion to the provider's page. The suggestion lacks the address key that the
 * page needs, so the nearest office is looked up first, with the distance and networks of the
 * older search.
 */
import { useSelector, useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { SuggestedProvider } from '@/services/member/findCareChoices';
import { provider } from './search/state';
import { useNearestOffice } from './useNearestOffice';

const { actions } = provider;

/** Opens the page of a suggested provider, at their nearest office. */
export function useOpenProvider() {
  const { dispatch } = useStore();
  const { findCare: title } = useTexts('appNavigation');
  const { serviceMissing: message } = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const { searchRange: distance, networkCodeList } = useSelector(provider.read);
  const officeOf = useNearestOffice({ actions, networks: networkCodeList.join(), distance, title, message });

  return async (suggested: SuggestedProvider) => {
    const { id: providerKey = '', name: displayName } = suggested;
    // Stored before the lookup, so the name stays in the search even if no office is found.
    dispatch(actions.changeProviderName(displayName));
    const providerAddressKey = await officeOf(suggested);
    // Compared with undefined, not tested for truth, so a key of 0 still counts as an office. The
    // hook has already told the member if there was none.
    if (providerAddressKey === undefined) return;
    dispatch(actions.changeProviderKey(providerKey));
    dispatch(actions.changeAddressKey(providerAddressKey));
    navigate('providerDetails', { providerKey, providerAddressKey, data: { displayName } });
  };
}
