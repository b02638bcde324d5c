import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { provider } from './search/state';

const { actions } = provider;

/** Starts again without any filters from an earlier visit, and loads the plan's networks. */
export function useOlderStart() {
  const dispatch = useDispatch();
  const begin = useEffectEvent(() => {
    dispatch(actions.sendNetworkListRequest({}));
    dispatch(actions.changeSubCategoryCode(''));
    dispatch(actions.changeCategoryCode('ALL'));
    dispatch(actions.changeProviderName(''));
    dispatch(actions.changeCareType(''));
    dispatch(actions.changeSpecialityType(''));
    dispatch(actions.changePrefProvider(false));
  });
  useEffect(() => begin(), []);
}
