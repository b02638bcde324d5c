import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useIsHere } from '@/components/form/useIsHere';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import { ask } from '@/slices/flowMiddleware';
import type { ServiceOfEstimate } from '../search/wanted';
import type { ProviderFacts } from '../selectors';
import { myCareTeam } from '../state';
import { useFindCareEvent } from '../useFindCareEvent';

const { actions } = myCareTeam;
const MAP = 'providerMap';

/** Chooses the provider for one part of a treatment. Once that is saved, the member returns to the estimate. */
export function useSelectProvider({ claimNumber, carePathId, question, search }: ServiceOfEstimate) {
  const store = useStore<object>();
  const dispatch = useDispatch();
  const tell = useFindCareEvent();
  const language = useLanguage();
  const { screen, pop } = useModule();
  const isSaving = useSelector((root: object) => Boolean(myCareTeam.read(root).saveSOSProviderFetching));
  const [problem, setProblem] = useState<'notSaved' | 'saveUnknown'>();
  const isHere = useIsHere();

  /**
   * The provider of this part in the current estimate: null if none is chosen, undefined if that can't be found out.
   */
  const findChosen = async () => {
    const outcome = await ask(store, actions.getSosSetDefaultsRequest(question));
    const answer = outcome.ended === 'succeeded' ? outcome.answer : null;
    const part = answer?.carePathServices?.find(
      service => service.carePathServiceHeader?.claimNumber === claimNumber,
    );
    return part && (part.providerDetails ?? null);
  };
  const select = async (provider: ProviderFacts, kind?: 'hospital') => {
    tell('SOS_PROVIDER_SELECTION', 'SELECT_THIS_PROVIDER');
    setProblem(undefined);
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
    if (outcome.ended === 'void') return;
    dispatch(actions.countChoice());
    // Checks the estimate itself, because it is more reliable than the answer, and the member sees it next.
    const chosen = await findChosen();
    const isChosen = chosen && String(chosen.providerKey) === String(providerKey);
    const isLost = chosen === undefined && outcome.ended === 'failed' && outcome.isUnanswered;
    if (isLost) return setProblem('saveUnknown');
    if (chosen === undefined ? outcome.ended !== 'succeeded' : !isChosen) return setProblem('notSaved');
    if (!isHere.current) return;
    dispatch(actions.changePopBackFromMap(screen === MAP));
    pop();
  };
  return { select, isSaving, problem };
}

/** After a choice on the map, closes the list behind it as well. */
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
