/*
 * Shows a notice with a way to ask again when the member's network codes couldn't be loaded, and
 * nothing otherwise.
 */
import { useDispatch, useSelector } from 'react-redux';
import { MissingNotice } from '@/components/page/MissingNotice';
import { useAskAgain } from '@/components/page/useAskAgain';
import { getOrvStatus } from '@/member/plan/contracts';
import { networks } from '@/member/plan/networks';
import { useTexts } from '@/member/texts';
import { getNetworkCodes } from '../selectors';

/** Warns that, without the member's networks, a search also finds providers whom the plan doesn't pay. */
export function NetworksMissing() {
  const { networksMissing } = useTexts('providerSearch');
  const dispatch = useDispatch();
  const orvStatus = useSelector(getOrvStatus);
  // Both conditions are needed: missing codes alone can mean that no answer has come yet, and an
  // error doesn't matter while there are codes to search with.
  const isMissing = useSelector(
    (root: object) => getNetworkCodes(root) === undefined && networks.read(root).networkCodesError !== null,
  );
  const askAgain = () => dispatch(networks.actions.networkCodesRequest({ orvStatus }));
  useAskAgain(isMissing ? 'failed' : 'shown', askAgain);
  return isMissing ? <MissingNotice askAgain={askAgain}>{networksMissing}</MissingNotice> : null;
}
