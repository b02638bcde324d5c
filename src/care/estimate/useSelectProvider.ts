import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import { ask } from '@/slices/flowMiddleware';
import type { ServiceOfEstimate } from '../search/wanted';
import type { ProviderFacts } from '../selectors';
import { myCareTeam } from '../state';
import { useFindCareEvent } from '../useFindCareEvent';

const { actions } = myCareTeam;
const MAP = 'providerMap';

/** The back end confirms with something, whatever it is. */
const isConfirmed = (answer: unknown) => Object.keys(Object(answer)).length > 0;

/** Chooses who does one part of a treatment. Once that is saved, the member is back at their estimate. */
export function useSelectProvider({
  claimNumber,
  position,
  carePathId,
  question,
  search,
}: ServiceOfEstimate) {
  const store = useStore<object>();
  const dispatch = useDispatch();
  const tell = useFindCareEvent();
  const language = useLanguage();
  const { screen, pop } = useModule();
  const [hasFailed, setFailed] = useState(false);

  const select = async (provider: ProviderFacts, kind?: 'hospital') => {
    tell('SOS_PROVIDER_SELECTION', 'SELECT_THIS_PROVIDER');
    setFailed(false);
    const { providerKey = '', providerLocationKey, networkList = [] } = provider;
    const isHospital = kind === 'hospital';
    const outcome = await ask(
      store,
      actions.saveSOSProvider({
        carepathid: carePathId,
        providerkey: providerKey,
        language,
        claimNumber,
        addressKey: isHospital ? providerKey : providerLocationKey,
        providerParStatus: provider.providerParStatus,
        networkList: isHospital
          ? networkList
          : networkList.map(({ networkCode, networkName }) => ({ networkCode, networkName })),
        isPharmacy: provider.isPharmacy,
        isPpnProvider: provider.isPpnProvider,
        saveType: kind ?? '',
        serviceLocationId: provider.serviceLocationId,
        estimate: search.estimate,
        setNo: search.setNo === undefined ? undefined : String(search.setNo),
      }),
    );
    if (outcome.ended !== 'succeeded' || !isConfirmed(outcome.answer)) return setFailed(true);
    dispatch(actions.changePrevButton(position));
    // The estimate is shown as it stands now.
    await ask(store, actions.getSosSetDefaultsRequest(question));
    dispatch(actions.changePopBackFromMap(screen === MAP));
    pop();
  };
  return { select, hasFailed };
}

/** Who has chosen on the map goes back past the list, too. */
export function useLeaveOnceChosen() {
  const dispatch = useDispatch();
  const { pop } = useModule();
  const isChosen = useSelector((root: object) => myCareTeam.read(root).popBackFromMap);
  const leave = useEffectEvent(() => {
    dispatch(actions.changePopBackFromMap(false));
    pop();
  });
  useEffect(() => {
    if (isChosen) leave();
  }, [isChosen]);
}
