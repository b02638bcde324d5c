import { sendEvent } from '@/services/analytics';
import type { Creator } from '@/slices/actions';
import { useOutcome } from '@/slices/useOutcome';
import { useDownload } from '../../files/useDownload';
import { useDownloadFailure } from '../../files/useDownloadFailure';

interface WalletOptions {
  /** Names the pass. */
  title: string;
  /** Takes the place of the alert when the back end gives no pass. */
  onFailed?: () => void;
}

/**
 * `const addToWallet = useAddToWallet(actions.passRequest, { title: 'ID card' })`, then
 * `addToWallet(walletPassRequest(card))`: the request's answer is the pass in Base64. Phones open it in their wallet,
 * browsers save it.
 */
export function useAddToWallet<Payload>(
  request: Creator<Payload, string | null>,
  { title, onFailed }: WalletOptions,
) {
  const download = useDownload();
  const tellFailure = useDownloadFailure();
  const fail = onFailed ?? (() => tellFailure());

  return useOutcome(request, {
    failed: fail,
    succeeded: async pass => {
      if (!pass) return fail();
      const file = { title, extension: 'pkpass', type: 'application/vnd.apple.pkpass' };
      if (await download({ ...file, base64: pass }))
        sendEvent('id card scenario', 'id card', 'adding id card to digital pass');
    },
  });
}
