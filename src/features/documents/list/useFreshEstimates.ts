import { useDispatch, useSelector } from 'react-redux';
import { useModule } from '@/navigation/useModule';
import { documents } from '../state';

const WAS_OPEN = 'estimates were open';

/** Each press on the tab reloads the estimates, while the current ones stay visible. */
export function useFreshEstimates() {
  const dispatch = useDispatch();
  const { kept } = useModule();
  const { estimatesListRequest } = useSelector(documents.read);
  return () => {
    // The first time, the list loads itself.
    if (kept.has(WAS_OPEN) && estimatesListRequest)
      dispatch(documents.actions.asyncEstimatesListRequest(estimatesListRequest));
    kept.set(WAS_OPEN, true);
  };
}
