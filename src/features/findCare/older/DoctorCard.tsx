import Heart from 'lucide-react-native/icons/heart';
import { useSelector, useStore } from 'react-redux';
import { CareProfile } from '@/care/provider/CareProfile';
import { useReachActions } from '@/care/provider/useReachActions';
import { numberOf } from '@/care/selectors';
import { showAlert } from '@/components/feedback/showAlert';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { OlderProvider } from '@/services/older/providerSearch';
import { ask } from '@/slices/flowMiddleware';
import { keptProviders, provider as olderSearch } from './search/state';

const { actions, read } = olderSearch;
const { addProviderRequest, removeProviderRequest } = keptProviders.actions;

/** A provider on the older platform, whom the member can save. */
export function DoctorCard({ provider, number }: { provider: OlderProvider; number: number }) {
  const store = useStore<object>();
  const texts = useTexts('providerSearch');
  const { changeNotKnown } = useTexts('general');
  const { navigate } = useModule<CareScreens>();
  const reach = useReachActions();
  const onlyLooks = useSelector(mayOnlyLook);
  const { providerKey = '', providerLocationKey: locationKey, displayName = '' } = provider;
  const addressKey = provider.providerAddressKey ?? locationKey;

  /** The member's own change takes precedence, because the list of saved providers is only reloaded when it opens. */
  const [changed, setChanged] = useKeptState<boolean | undefined>(`${providerKey} ${locationKey}`, undefined);
  const isKept = changed ?? provider.isMyProvider;

  const toggle = async () => {
    setChanged(!isKept);
    const { networkCodeList } = read(store.getState());
    const outcome = await ask(
      store,
      isKept
        ? actions.sendUnSavedProviderRequest({ providerKey, locationKey, networkCodeList })
        : actions.sendSavedProviderRequest({ providerKey, locationKey }),
    );
    if (outcome.ended === 'failed')
      showAlert({ message: outcome.isUnanswered ? changeNotKnown : texts.notSaved });
    if (outcome.ended !== 'succeeded') return setChanged(undefined);
    store.dispatch(
      isKept ? removeProviderRequest(providerKey) : addProviderRequest({ ...provider, isMyProvider: true }),
    );
  };
  return (
    <CareProfile
      provider={{ ...provider, distance: numberOf(provider.distance) }}
      number={number}
      onPress={() =>
        navigate('providerDetails', {
          providerKey,
          providerAddressKey: addressKey,
          data: { displayName },
        })
      }
      actions={[
        ...(onlyLooks
          ? []
          : [{ icon: Heart, title: isKept ? texts.kept : texts.keep, isChosen: isKept, onPress: toggle }]),
        ...reach({ telephoneNumber: provider.telephoneNumber, place: provider }),
      ]}
    />
  );
}
