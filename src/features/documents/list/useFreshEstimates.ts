import { useDispatch, useSelector } from 'react-redux';
import { useModule } from '@/navigation/useModule';
import { documents } from '../state';

const WAS_OPEN = 'estimates were open';

/** Each press on their tab asks for the estimates anew. Those that are here stay on show meanwhile. */
export function useFreshEstimates() {
  const dispatch = useDispatch();
  const { kept } = useModule();
  const { estimatesListRequest } = useSelector(documents.read);
  return () => {
    // The first time the list asks by itself.
    if (kept.has(WAS_OPEN) && estimatesListRequest)
      dispatch(documents.actions.asyncEstimatesListRequest(estimatesListRequest));
    kept.set(WAS_OPEN, true);
  };
}
