import { useSelector, useStore } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { ProviderEntry } from '@/services/member/providerRecords';
import { ask } from '@/slices/flowMiddleware';
import { isFavorite, withFavorite } from '../selectors';
import { myCareTeam } from '../state';

const { actions } = myCareTeam;

type Saved = Omit<ProviderEntry, 'distance' | 'estimatedCostShare'>;

/** Saves a provider to the care team, or takes them off it: shown at once, and taken back when refused. */
export function useSaveProvider(provider: Saved) {
  const store = useStore<object>();
  const { notSaved } = useTexts('providerSearch');
  const changed = useSelector((root: object) => myCareTeam.read(root).favoriteProviderFlagArray);
  const maySave = useSelector((root: object) => mayEdit(root, 'manageCareTeam'));
  const isSaved = isFavorite(provider, changed);

  const mark = (isNowSaved: boolean) => {
    const { favoriteProviderFlagArray } = myCareTeam.read(store.getState());
    store.dispatch(
      actions.changeFavoriteProviderFlagArray(withFavorite(favoriteProviderFlagArray, provider, isNowSaved)),
    );
  };
  const toggle = async () => {
    const { providerKey, providerAddressKey, firstName, middleName, lastNameOrBusinessName } = provider;
    const { primarySpecialty, tarnellAssignedNumber: cvNum } = provider;
    sendEvent(
      'find care scenario',
      isSaved ? 'remove from care team' : 'add to care team',
      'provide details',
    );
    mark(!isSaved);
    const request = isSaved
      ? actions.deleteFavoriteProviderRequest({ providerKey, providerAddressKey })
      : actions.changeUpdateFavoriteProviderRequest({
          firstName,
          middleName,
          lastName: lastNameOrBusinessName,
          providerId: providerKey,
          addressKey: providerAddressKey,
          primarySpecialty,
          cvNum,
        });
    const outcome = await ask(store, request);
    if (outcome.ended === 'succeeded' || outcome.ended === 'void') return;
    mark(isSaved);
    showAlert({ message: notSaved });
  };
  return { isSaved, maySave, toggle };
}
